import type { WineBottle } from '@/services/model/records/wineRecords';

/** `connected`: an appliance that accepts commands; `listOnly`: only a list of wines; `inventory`: a food inventory. */
export type Cellar = 'connected' | 'listOnly' | 'inventory';

/** `moreBottles` adds bottles to a wine that is already in the list. */
export type Change = 'newWine' | 'moreBottles' | 'changedWine';

interface SaveRow {
  /** Whether to ask if the zone should be set to the wine's temperature. Skipped if it already has it. */
  asksAboutZone: boolean;
  request: 'sendNewBottle' | 'sendMoreBottles' | 'editBottle';
  leadsTo: 'wines' | 'origin';
}

/** The steps of saving a bottle, by type of cellar and change. */
export const saveTable: Readonly<Record<Cellar, Readonly<Record<Change, SaveRow>>>> = {
  connected: {
    newWine: { asksAboutZone: true, request: 'sendNewBottle', leadsTo: 'wines' },
    moreBottles: { asksAboutZone: true, request: 'sendMoreBottles', leadsTo: 'wines' },
    changedWine: { asksAboutZone: true, request: 'editBottle', leadsTo: 'wines' },
  },
  listOnly: {
    newWine: { asksAboutZone: false, request: 'sendNewBottle', leadsTo: 'wines' },
    moreBottles: { asksAboutZone: false, request: 'sendMoreBottles', leadsTo: 'wines' },
    changedWine: { asksAboutZone: false, request: 'editBottle', leadsTo: 'wines' },
  },
  inventory: {
    newWine: { asksAboutZone: false, request: 'sendNewBottle', leadsTo: 'origin' },
    moreBottles: { asksAboutZone: false, request: 'sendMoreBottles', leadsTo: 'origin' },
    changedWine: { asksAboutZone: false, request: 'editBottle', leadsTo: 'origin' },
  },
};

export interface Saving {
  /** The stored wine, or the one in the route's parameters. */
  wine: Partial<WineBottle>;
  /** The changed fields. When adding, `quantity` is the number of added bottles. */
  entered: Partial<WineBottle>;
  isAdding: boolean;
  stored: readonly WineBottle[];
}

/**
 * The same wine of the same year in the list. Manually entered wines have no `vivinoWineId`, and are always treated as
 * new.
 */
export const knownWine = ({ vivinoWineId, year = null }: Partial<WineBottle>, stored: readonly WineBottle[]) =>
  vivinoWineId ? stored.find((wine) => wine.vivinoWineId === vivinoWineId && wine.year === year) : undefined;

/** Determines the table's row and what to send: of a wine in the list only the changed fields. */
export function changeOf({ wine, entered, isAdding, stored }: Saving): { change: Change; bottle: Partial<WineBottle> } {
  if (!isAdding) return { change: 'changedWine', bottle: { ...entered, id: wine.id } };
  const quantity = entered.quantity ?? 1;
  const known = knownWine({ ...wine, ...entered }, stored);
  if (known) return { change: 'moreBottles', bottle: { ...entered, id: known.id, quantity } };
  const { id: _, ...bottle } = { ...wine, ...entered, quantity };
  return { change: 'newWine', bottle };
}

import type { WineBottle } from '@/services/model/records/wineRecords';

/** `connected` takes commands, `listOnly` just holds a list of wines, and `inventory` is that of food. */
export type Cellar = 'connected' | 'listOnly' | 'inventory';

/** `moreBottles` are those of a wine that the list knows already. */
export type Change = 'newWine' | 'moreBottles' | 'changedWine';

interface SaveRow {
  /** Whether the bottle's zone should take the wine's temperature. Only asked where the zone hasn't got it. */
  asksAboutZone: boolean;
  request: 'sendNewBottle' | 'editBottle';
  leadsTo: 'wines' | 'origin';
}

/** What saving a bottle does. */
export const saveTable: Readonly<Record<Cellar, Readonly<Record<Change, SaveRow>>>> = {
  connected: {
    newWine: { asksAboutZone: true, request: 'sendNewBottle', leadsTo: 'wines' },
    moreBottles: { asksAboutZone: true, request: 'editBottle', leadsTo: 'wines' },
    changedWine: { asksAboutZone: true, request: 'editBottle', leadsTo: 'wines' },
  },
  listOnly: {
    newWine: { asksAboutZone: false, request: 'sendNewBottle', leadsTo: 'wines' },
    moreBottles: { asksAboutZone: false, request: 'editBottle', leadsTo: 'wines' },
    changedWine: { asksAboutZone: false, request: 'editBottle', leadsTo: 'wines' },
  },
  inventory: {
    newWine: { asksAboutZone: false, request: 'sendNewBottle', leadsTo: 'origin' },
    moreBottles: { asksAboutZone: false, request: 'editBottle', leadsTo: 'origin' },
    changedWine: { asksAboutZone: false, request: 'editBottle', leadsTo: 'origin' },
  },
};

export interface Saving {
  /** As the list has it, or as the page was opened with it. */
  wine: Partial<WineBottle>;
  /** What the person has entered since. While adding, `quantity` counts the added bottles only. */
  entered: Partial<WineBottle>;
  isAdding: boolean;
  stored: readonly WineBottle[];
}

/** Wines that were entered by hand have no id at the rating service, and none of them is another one. */
const knownWine = ({ vivinoWineId }: Partial<WineBottle>, stored: readonly WineBottle[]) =>
  vivinoWineId ? stored.find((wine) => wine.vivinoWineId === vivinoWineId) : undefined;

/** Which row of the table counts, and the wine as it's sent. A known one keeps whatever hasn't been entered anew. */
export function changeOf({ wine, entered, isAdding, stored }: Saving): { change: Change; bottle: Partial<WineBottle> } {
  if (!isAdding) return { change: 'changedWine', bottle: { ...wine, ...entered } };
  const quantity = entered.quantity ?? 1;
  const known = knownWine(wine, stored);
  if (known) return { change: 'moreBottles', bottle: { ...known, ...entered, quantity: known.quantity + quantity } };
  const { id: _, ...bottle } = { ...wine, ...entered, quantity };
  return { change: 'newWine', bottle };
}

import type { WineBottle } from '@/services/model/records/wineRecords';

/** `moreBottles` adds bottles to a wine that is already in the list. */
type Change = 'newWine' | 'moreBottles' | 'changedWine';

interface Saving {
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

/** Which change it is, and what to send: of a wine in the list only the changed fields. */
export function changeOf({ wine, entered, isAdding, stored }: Saving): { change: Change; bottle: Partial<WineBottle> } {
  if (!isAdding) return { change: 'changedWine', bottle: { ...entered, id: wine.id } };
  const quantity = entered.quantity ?? 1;
  const known = knownWine({ ...wine, ...entered }, stored);
  if (known) return { change: 'moreBottles', bottle: { ...entered, id: known.id, quantity } };
  const { id: _, ...bottle } = { ...wine, ...entered, quantity };
  return { change: 'newWine', bottle };
}

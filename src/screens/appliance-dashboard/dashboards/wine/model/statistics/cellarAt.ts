import { timeOf } from '@/app/core/timeOf';
import type { WineActivity, WineBottle } from '@/services/model/records/wineRecords';

/** Recreates a wine that was removed from the list, from its entry in the history. */
const goneWine = ({ typeActivity: _, wineId: id, ...activity }: WineActivity) =>
  ({ ...activity, id, quantity: 0 }) as WineBottle;

/**
 * The wines with their numbers of bottles at an earlier time. It reverts all later entries of the history, newest
 * first.
 */
export function cellarAt(
  wines: readonly WineBottle[],
  activities: readonly WineActivity[],
  moment: Date,
): readonly WineBottle[] {
  const then = new Map(wines.map((wine) => [wine.id, wine]));
  for (const activity of activities) {
    if (timeOf(activity.createdAt) <= moment.getTime()) break;
    const { wineId, typeActivity, quantity } = activity;
    const wine = then.get(wineId) ?? goneWine(activity);
    const before = wine.quantity + (typeActivity === 'ADDED_ONE' ? -quantity : quantity);
    if (typeActivity === 'ADDED') then.delete(wineId);
    else then.set(wineId, { ...wine, quantity: Math.max(0, before) });
  }
  return [...then.values()];
}

import type { WineActivity, WineBottle } from '@/services/model/records/wineRecords';

/** A wine that has left the list since, as its history tells of it. */
const goneWine = ({ typeActivity: _, wineId: id, ...activity }: WineActivity) =>
  ({ ...activity, id, quantity: 0 }) as WineBottle;

/** The wines with their bottles as they were at a moment: whatever has happened since is undone, the latest first. */
export function cellarAt(
  wines: readonly WineBottle[],
  activities: readonly WineActivity[],
  moment: Date,
): readonly WineBottle[] {
  const then = new Map(wines.map((wine) => [wine.id, wine]));
  for (const activity of activities) {
    if (Date.parse(activity.createdAt) <= moment.getTime()) break;
    const { wineId, typeActivity, quantity } = activity;
    const wine = then.get(wineId) ?? goneWine(activity);
    const before = wine.quantity + (typeActivity === 'ADDED_ONE' ? -quantity : quantity);
    if (typeActivity === 'ADDED') then.delete(wineId);
    else then.set(wineId, { ...wine, quantity: Math.max(0, before) });
  }
  return [...then.values()];
}

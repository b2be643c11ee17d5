import type { WineActivity, WineBottle, WineHistoryPage } from '@/services/model/records/wineRecords';
import { wholeWine } from './wholeWine';

const NO_HISTORY: WineHistoryPage = { activities: [], total: 0 };

const newestFirst = (a: WineActivity, b: WineActivity) =>
  Number(a.createdAt < b.createdAt) - Number(a.createdAt > b.createdAt);

/**
 * Merges a page into the known history. Pages may arrive in any order, overlap, or be filtered. Only unfiltered ones
 * contain the total number of entries.
 */
export function mergeHistory(known = NO_HISTORY, page: WineHistoryPage, isFiltered: boolean): WineHistoryPage {
  const byId = new Map([...known.activities, ...page.activities].map((activity) => [activity.id, activity]));
  const activities = [...byId.values()].sort(newestFirst);
  return { activities, total: Math.max(isFiltered ? known.total : page.total, activities.length) };
}

/** The number of all entries. Where the service doesn't tell it, a full page means that there may be as many again. */
export const totalOf = ({ activities, total }: Partial<WineHistoryPage>, limit: number) =>
  total ?? (activities!.length < limit ? activities!.length : 2 * activities!.length);

/**
 * The entries with their wines as these are now: rated, tagged or priced later on. An entry itself may say little more
 * of its wine than the name.
 */
export function withPresentWines(
  activities: readonly WineActivity[],
  wines: readonly WineBottle[],
): readonly WineActivity[] {
  const present = new Map(wines.map((wine) => [wine.id, wine]));
  return activities.map((activity) => {
    const { id, wineId, typeActivity, createdAt, quantity } = activity;
    return { ...(present.get(wineId) ?? wholeWine(activity)), id, wineId, typeActivity, createdAt, quantity };
  });
}

import type { WineActivity, WineHistoryPage } from '@/services/model/records/wineRecords';

const NO_HISTORY: WineHistoryPage = { activities: [], total: 0 };

const newestFirst = (a: WineActivity, b: WineActivity) => (a.createdAt < b.createdAt ? 1 : -1);

/**
 * Merges a page into the known history. Pages may arrive in any order, overlap, or be filtered. Only unfiltered ones
 * contain the total number of entries.
 */
export function mergeHistory(known = NO_HISTORY, page: WineHistoryPage, isFiltered: boolean): WineHistoryPage {
  const byId = new Map([...known.activities, ...page.activities].map((activity) => [activity.id, activity]));
  const activities = [...byId.values()].sort(newestFirst);
  return { activities, total: Math.max(isFiltered ? known.total : page.total, activities.length) };
}

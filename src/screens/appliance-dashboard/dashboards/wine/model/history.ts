import type { WineActivity, WineHistoryPage } from '@/services/model/records/wineRecords';

const NO_HISTORY: WineHistoryPage = { activities: [], total: 0 };

const newestFirst = (a: WineActivity, b: WineActivity) => (a.createdAt < b.createdAt ? 1 : -1);

/** Pages come in any order, overlap, and may be filtered: what is known stays, and only the whole tells how long it is. */
export function mergeHistory(known = NO_HISTORY, page: WineHistoryPage, isFiltered: boolean): WineHistoryPage {
  const byId = new Map([...known.activities, ...page.activities].map((activity) => [activity.id, activity]));
  const activities = [...byId.values()].sort(newestFirst);
  return { activities, total: Math.max(isFiltered ? known.total : page.total, activities.length) };
}

import type { WineActivity } from '@/services/model/records/wineRecords';
import { suits, type Dish } from '../../model/dishes';

const MOST = 5;

/** The first distinct wines in the history that match a dish. */
export function pastMatches(activities: readonly WineActivity[], dish: Dish): readonly WineActivity[] {
  const found = new Map<string, WineActivity>();
  for (const activity of activities) {
    if (found.size === MOST) break;
    if (!found.has(activity.wineId) && suits(dish, activity)) found.set(activity.wineId, activity);
  }
  return [...found.values()];
}

import { cloudDateOf, isoDay } from '@/app/core/dates';
import type { WineActivity } from '@/services/model/records/wineRecords';
import type { Article } from '@/screens/content/articles/model/Article';
import { WCEventType } from '../../model/wineEnums';

type Activity = Pick<WineActivity, 'id' | 'createdAt' | 'typeActivity'>;

const { ADDED, ADDED_ONE, REMOVED, TASTED } = WCEventType;

const dayOf = (moment: string) => isoDay(cloudDateOf(moment));

/** Groups activities by local day, in the order of their first appearance. */
export function getGroupedDailyActivities<Each extends Activity>(activities: readonly Each[]): Each[][] {
  const days = new Set(activities.map(({ createdAt }) => dayOf(createdAt)));
  return [...days].map((day) => activities.filter(({ createdAt }) => dayOf(createdAt) === day));
}

export const getAddedAndRemovedActions = <Each extends Activity>(activities: readonly Each[]) => ({
  addedActions: activities.filter(({ typeActivity }) => typeActivity === ADDED || typeActivity === ADDED_ONE),
  removedActions: activities.filter(({ typeActivity }) => typeActivity === REMOVED || typeActivity === TASTED),
});

/** A key that changes when one of the lists changes. */
export const getActionsFlatListKey = (added: readonly Activity[], removed: readonly Activity[]) =>
  [added, removed].map((list) => list.map(({ id }) => id).join()).join('/');

/**
 * Articles, newest first, each under its date, with what happened in the cellar on its day and on the days up to the
 * article above it. No activity is given twice.
 */
export function getArticlesAndHistoryData<Entry extends Pick<Article, 'date' | 'isFavorite'>, Each extends Activity>(
  articles: readonly Entry[],
  activities: readonly Each[],
  onlyFavorites = false,
) {
  const placed = new Set<Each>();
  const unlessPlaced = (list: Each[]) => (list[0] && placed.has(list[0]) ? [] : list);
  const onDays = (test: (day: string) => boolean) => activities.filter(({ createdAt }) => test(dayOf(createdAt)));

  return articles
    .filter(({ isFavorite }) => isFavorite || !onlyFavorites)
    .map((article, place, shown) => {
      const itsDay = isoDay(article.date);
      const above = shown[place - 1];
      const history = onDays((day) => day === itsDay);
      const recent = onDays((day) => day > itsDay && (!above || day < isoDay(above.date)));
      const entry = {
        article,
        history: unlessPlaced(history),
        groupedRecentActivities: getGroupedDailyActivities(unlessPlaced(recent)),
      };
      for (const activity of [...history, ...recent]) placed.add(activity);
      return { [article.date]: entry };
    });
}

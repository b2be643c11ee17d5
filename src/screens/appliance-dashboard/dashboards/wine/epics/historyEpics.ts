/*
 * Loads a cellar's history, either one page or, with fromStats, the whole of it. The whole is
 * requested with the total known from the state as its limit. If the response shows that there are
 * more entries, it's stored and the same request is dispatched again. Filtered entries are stored
 * apart from these.
 */
import { map } from 'rxjs';
import { httpClients } from '@/services/httpClients';
import type { WineHistoryPage } from '@/services/model/records/wineRecords';
import { totalOf } from '../model/history';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { cellarEpic } from './cellarEpic';
import { ifUnknown } from './ifUnknown';

const { actions } = wineCellarSlice;
const { winecellarMicroservice: client } = httpClients;

/**
 * The limit for a whole history as long as its total is unknown or 0.
 */
const WITHOUT_TOTAL = 100;

export const historyEpics = [
  cellarEpic('retrieveAllActivities', {
    on: actions.retrieveAllActivities,
    // Not 'latest': the request for the newest entries after a change must not cancel the one for the whole history.
    order: 'sideBySide',
    call(macAddress, { fromStats, ...wanted }, state) {
      const { total } = wineCellarSlice.select(state).histories[macAddress] ?? {};
      // With a stored total of 250 the limit is 250. Without one, or with 0, it's 100. A plain
      // page keeps the limit it asked for.
      const limit = fromStats ? total || WITHOUT_TOTAL : wanted.limit;
      // The limit travels with the page, as store needs it to see whether the response was cut
      // off.
      return client.getMyActivities({ ...wanted, macAddress, limit }).pipe(
        ifUnknown<{ payload: WineHistoryPage }>({ payload: { activities: [], total: 0 } }),
        map((answer) => ({ ...answer, data: { page: answer.data.payload, limit } })),
      );
    },
    store({ page: { activities, total }, limit = 0 }, macAddress, wanted) {
      const page = { activities, total: totalOf({ activities, total }, limit) };
      const filteredActivities = Object.keys(wanted.filter ?? {}).length > 0;
      // With a limit of 100, a total of 250 and 100 entries this is true. Once the limit is 250
      // it's false, even if fewer entries arrive, so the request can't repeat forever. The page is
      // stored before the repeat, which takes its limit from the stored total.
      const isCut = wanted.fromStats && page.total > limit && page.activities.length < page.total;
      return [
        actions.storeAllActivities({ macAddress, data: page, filteredActivities }),
        ...(isCut ? [actions.retrieveAllActivities({ ...wanted, macAddress })] : []),
      ];
    },
    // A page of it doesn't tell what became of the whole.
    loader: (isLoading, { fromStats }) => (isLoading && fromStats ? actions.setActivitiesFailed(false) : undefined),
    onFailure: (_, { fromStats }) => (fromStats ? [actions.setActivitiesFailed(true)] : []),
  }),

  /** The history with the current filters. */
  cellarEpic('retrieveAllFilteredActivities', {
    on: actions.retrieveAllFilteredActivities,
    call: (macAddress, wanted) => client.getMyActivities({ ...wanted, macAddress }),
    store: ({ payload: data }, macAddress) => actions.storeAllFilteredActivities({ macAddress, data }),
  }),
];

/*
 * Tests the texts, choices, filters and merging of the wine history, and finally the hook that
 * reads it from a store. The clock stands still for the whole file. The three entries of `history`
 * are shared by several tests; their ids run from 'a', the oldest, to 'c', the newest, so an order
 * can be written as 'cba'.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { narrowedHistory } from '@/services/model/records/narrowedHistory';
import type { WineActivity } from '@/services/model/records/wineRecords';
import type { WCEventType } from '../model/wineEnums';
import { createKuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { mergeHistory } from '../model/history';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { getActionIcon, getActionText, getFormattedDate } from './model/eventTexts';
import { historyChoices } from './model/historyChoices';
import { historyQueryOf, noFilters, type HistoryFilters } from './model/historyFilters';
import { useHistory } from './useHistory';

/**
 * Months count from 0, so this is 5 February, half an hour after midnight. An entry from 23:59 is
 * then only 31 minutes old but must read 'Yesterday', which shows that calendar days count and not
 * hours.
 */
const now = new Date(2026, 1, 5, 0, 30);
beforeAll(() => void vi.setSystemTime(now));
afterAll(() => void vi.useRealTimers());
afterEach(() => void vi.unstubAllEnvs());

test.each([
  [new Date(2026, 1, 5, 0, 1), 'Today'],
  [new Date(2026, 1, 4, 23, 59), 'Yesterday'],
  [new Date(2026, 1, 3, 12), '03.02.2026'],
])('%s reads as %s', (moment, text) => expect(getFormattedDate(moment.toISOString(), now)).toBe(text));

test('a time that names no time zone is read as UTC', () => {
  // Kolkata is five and a half hours ahead of UTC, so 20:00 UTC on the 3rd is 01:30 on the 4th
  // there, which is 'Today'. Read as local time, the entry would still belong to the 3rd.
  vi.stubEnv('TZ', 'Asia/Kolkata');
  expect(getFormattedDate('2026-02-03T20:00:00', new Date(2026, 1, 4, 12))).toBe('Today');
});

test('a wine that was drunk counts as removed', () => {
  // Compares text and icon together. The last check makes sure that the first two don't pass just
  // because all events look alike.
  const signsOf = (event: WCEventType) => [getActionText(event), getActionIcon(event)];
  expect(signsOf('TASTED')).toEqual(signsOf('REMOVED'));
  expect(signsOf('ADDED_ONE')).toEqual(signsOf('ADDED'));
  expect(signsOf('ADDED')).not.toEqual(signsOf('REMOVED'));
});

const event = (id: string, day: number, more: Partial<WineActivity>): WineActivity => ({
  id,
  wineId: id,
  typeActivity: 'ADDED',
  createdAt: new Date(2026, 0, day).toISOString(),
  quantity: 1,
  ...more,
});
/**
 * The entries differ in form on purpose: grapes are a list or a single string, a year is a number,
 * null or missing, and a rating can be 0.
 */
const history = [
  event('a', 1, { type: 'RED', region: 'Rioja', grapes: ['Graciano'], year: 2016, userRating: 4 }),
  event('b', 2, { type: 'WHITE', region: 'Loire', grapes: 'Chenin', year: null, tags: ['Everyday'] }),
  event('c', 3, { type: 'RED', typeActivity: 'TASTED', userRating: 0 }),
];

test('regions and grapes can be chosen by name', () => {
  // The names come out sorted, although Rioja precedes Loire in the history, and the entry without
  // a region or grapes adds nothing.
  const { regions, grapes } = historyChoices(history);
  expect([regions, grapes].map((choices) => choices.map(({ value }) => value))).toEqual([
    ['', 'Loire', 'Rioja'],
    ['', 'Chenin', 'Graciano'],
  ]);
});

// Without filters, the newest entry comes first. One matching tag is enough: 'b' is found by two
// tags though it has only 'Everyday'. Different filters must all match, as with region and rating.
test.each<[Partial<HistoryFilters>, string]>([
  [{}, 'cba'],
  [{ isOldestFirst: true }, 'abc'],
  [{ types: ['RED'] }, 'ca'],
  [{ typeActivity: 'TASTED' }, 'c'],
  [{ grape: 'Chenin' }, 'b'],
  [{ region: 'Rioja', rating: 4 }, 'a'],
  [{ tags: ['Everyday', 'To keep'] }, 'b'],
  [{ vintage: 1 }, 'a'],
])('a history narrowed to %o is %s', (filters, ids) => {
  const found = narrowedHistory(history, historyQueryOf({ ...noFilters, ...filters }));
  expect(found.map(({ id }) => id).join('')).toBe(ids);
});

test('entries of the same moment keep their places when they are read again', () => {
  // All three entries have the same time, so sorting by time can't tell them apart. Only a merge
  // that keeps the known order passes when the same page arrives again.
  const page = { activities: ['a', 'b', 'c'].map((id) => event(id, 1, {})), total: 3 };
  const once = mergeHistory(undefined, page, false);
  expect(mergeHistory(once, page, false).activities).toEqual(once.activities);
});

test('“oldest first” begins with the oldest entries also before the whole history is there', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, wineCellarSlice] }]);
  const { storeAllActivities, storeAllFilteredActivities } = wineCellarSlice.actions;
  // `recent` holds 'b' and 'c', so the store knows two of three entries and lacks the oldest.
  const [oldest, ...recent] = history;
  const macAddress = 'a';
  // The entries below are stored under this same id, so they belong to the active appliance.
  store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  const known = { activities: recent, total: 3 };
  store.dispatch(storeAllActivities({ macAddress, data: known, filteredActivities: false }));
  store.dispatch(storeAllFilteredActivities({ macAddress, data: { activities: [oldest!], total: 3 } }));
  const idsWith = (isOldestFirst: boolean) =>
    valueOnce(store, () => useHistory({ ...noFilters, isOldestFirst })).activities.map(({ id }) => id);
  // Oldest first has to begin with 'a' from the separately stored page, not with 'b', the oldest
  // of the known entries. Newest first shows the known ones.
  expect([idsWith(true), idsWith(false)]).toEqual([['a'], ['c', 'b']]);

  // The page of the former filters, until the new one has come.
  store.dispatch(storeAllFilteredActivities({ macAddress, data: { activities: [recent[1]!], total: 3 } }));
  // The page stored last holds 'c' alone. The hook is expected to show the two known entries
  // instead, with the older one first.
  expect(idsWith(true)).toEqual(['b', 'c']);
});

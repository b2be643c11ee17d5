/*
 * Checks the pure functions behind the explore page: grouping by day, placing activities under
 * articles, rotating banners and naming the cellar's trouble. Small builders make the records, so
 * each case lists just what differs from a working, connected cellar.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Appliance } from '@/appliances/model/Appliance';
import { getArticlesAndHistoryData, getGroupedDailyActivities } from './activities';
import { bannersAfter } from './bannersAfter';
import { getWcErrorState } from './getWcErrorState';

// Undoes the time zone stub, which would otherwise shift the days in later tests.
afterEach(() => void vi.unstubAllEnvs());

/**
 * Builds a local time in May 2026, as months count from 0, and gives it as UTC. Reading it back
 * locally returns the same day in whatever zone the tests run.
 */
const at = (day: number, hour = 12) => new Date(2026, 4, day, hour, 30).toISOString();
const added = (id: string, createdAt: string) => ({ id, createdAt, typeActivity: 'ADDED' as const });

test('activities are grouped by the local day', () => {
  // 'a' at 23:30 and 'c' at 0:30 share the 10th although 'b' stands between them; 'b' at 0:30 on
  // the 11th is closer to 'a' but has its own group.
  const groups = getGroupedDailyActivities([added('a', at(10, 23)), added('b', at(11, 0)), added('c', at(10, 0))]);
  expect(groups.map((group) => group.map(({ id }) => id))).toEqual([['a', 'c'], ['b']]);

  // Kolkata is 5:30 ahead of UTC. Read as UTC, 20:00 becomes 1:30 on the 11th and 8:00 becomes
  // 13:30 on the 10th, hence two groups from one written date.
  vi.stubEnv('TZ', 'Asia/Kolkata');
  const [evening, morning] = [added('d', '2026-05-10T20:00:00'), added('e', '2026-05-10T08:00:00')];
  expect(getGroupedDailyActivities([evening, morning])).toEqual([[evening], [morning]]);
});

test('each activity stands once, with the article of its day or the next older one', () => {
  // Two articles share the 20th: the first takes 'same' and the newer activity of the 25th, the
  // second stays empty. The 15th falls to the article of the 10th.
  const [newer, same, between] = [added('newer', at(25)), added('same', at(20)), added('between', at(15))];
  const articles = [at(20, 9), at(20, 8), at(10)].map((date) => ({ date }));
  expect(getArticlesAndHistoryData(articles, [newer, same, between]).flatMap(Object.values)).toMatchObject([
    { history: [same], groupedRecentActivities: [[newer]] },
    { history: [], groupedRecentActivities: [] },
    { history: [], groupedRecentActivities: [[between]] },
  ]);
});

test('banners are shown one after the other, and none after the last', () => {
  // After 'b' the index equals the length, so the third place stays empty and resets it to 0.
  expect(bannersAfter(5, ['a', 'b'], () => true)).toEqual(['a', 'b', undefined, 'a', 'b']);
  expect(bannersAfter(2, [])).toEqual([undefined, undefined]);
});

const offline = { connectionStatus: { category: 'DISCONNECTED' } } as const;

// Each row holds changed parameters, changed appliance fields, `isChecked` and the expected state.
test.each<[Record<string, string | undefined>, Partial<Appliance>, boolean, string]>([
  [{}, {}, true, 'none'],
  [{ onOffStatus: '0' }, offline, true, 'is_off'],
  [{ onOffStatus: '0' }, { series: '562Rank8' }, true, 'none'],
  [{}, { series: '562Rank8', ...offline }, true, 'is_off'],
  [{}, offline, true, 'not_connected'],
  [{ remoteCtrValid: '0' }, offline, false, 'is_remote_control_off'],
  [{ errors: undefined }, {}, true, 'error'],
  [{ errors: '12' }, {}, false, 'none'],
])('a cellar with %o and %o, checked: %s, is %s', (status, record, isChecked, state) => {
  // An explicit undefined overrides the default here, and the next step then drops that parameter
  // from the shadow altogether.
  const values = Object.entries({ onOffStatus: '1', remoteCtrValid: '1', errors: '00', ...status });
  const parameters = Object.fromEntries(
    values.flatMap(([name, parNewVal]) => (parNewVal ? [[name, { parNewVal, lastUpdate: '' }]] : [])),
  );
  const cellar: Appliance = {
    macAddress: 'a',
    applianceTypeName: 'WC',
    connectionStatus: { category: 'CONNECTED' },
    lastShadow: { parameters },
    ...record,
  };
  expect(getWcErrorState(cellar, isChecked)).toBe(state);
});

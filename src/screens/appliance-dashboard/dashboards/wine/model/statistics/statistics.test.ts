/*
 * Checks the cellar's statistics: its figures, its state at an earlier time, its value week by
 * week and the boxes with last month's bottles. Most of them go backwards from the present,
 * undoing later entries of the history, so the tests compare the results with sums worked out
 * forwards or by hand. The sample wines and a history generated for them serve the broad checks,
 * and single events serve the exact ones. The present moment is passed in, so that results don't
 * depend on the day of the run.
 */
import { describe, expect, test, vi } from 'vitest';
import { pastOf } from '@/services/clients/wines/pastOf';
import { otherSampleWines, sampleWines } from '@/services/clients/wines/sampleWines';
import type { WineActivity, WineBottle } from '@/services/model/records/wineRecords';
import { withPresentWines } from '../history';
import { otherGrapeType } from '../wineEnums';
import { cellarAt } from './cellarAt';
import { cellarFigures } from './cellarFigures';
import {
  CellarValueFilters,
  getChartData,
  getRowData,
  getSelectedMonthWinesValue,
  retrieveWinesValuesData,
} from './cellarValue';
import { getLastMonthTotalBottlesByType, getTagValues, getWinesType } from './typeStats';
import { getValueAndVoteFormattedData } from './valueAndVote';

const NOW = new Date('2026-03-18T12:00');
/**
 * The ids become indexes, so that an event can name a wine of this list, such as "0".
 */
const wines = sampleWines.map((wine, index): WineBottle => ({ ...wine, id: String(index) }));
const past = pastOf(wines, NOW.getTime());
const bottles = (list: readonly WineBottle[]) => cellarFigures(list).bottles;

/**
 * One bottle for 10 euros unless stated otherwise. The time doubles as the id, so two events at
 * the same time would share one.
 */
const event = (createdAt: string, typeActivity: WineActivity['typeActivity'], more: Partial<WineActivity> = {}) =>
  ({
    id: createdAt,
    wineId: 'a',
    createdAt,
    typeActivity,
    quantity: 1,
    price: 10,
    type: 'RED',
    ...more,
  }) as WineActivity;

describe('the cellar at an earlier moment', () => {
  test('has what its history had added up to by then', () => {
    for (const day of ['2024-10-01', '2026-01-20', '2026-02-18', '2026-03-18T12:00']) {
      const moment = new Date(day);
      const change = ({ typeActivity, quantity }: WineActivity) =>
        typeActivity === 'ADDED' || typeActivity === 'ADDED_ONE' ? quantity : -quantity;
      // An entry at the very moment counts as done, just as `cellarAt` stops at the first entry
      // that isn't later.
      const until = past.filter(({ createdAt }) => new Date(createdAt) <= moment);
      expect(bottles(cellarAt(wines, past, moment))).toBe(until.reduce((sum, each) => sum + change(each), 0));
    }
    // Before the first entry there are no wines at all, rather than wines with 0 bottles, since
    // undoing "ADDED" deletes the wine.
    expect(cellarAt(wines, past, new Date('2024-07-01'))).toEqual([]);
  });

  test('has the wines that have been deleted since, and not those that were new', () => {
    const gone = { ...otherSampleWines[0]!, wineId: 'gone', quantity: 2 };
    // The newest entry has to come first, as `cellarAt` stops at the first one that is old enough.
    // Undoing the removal recreates the missing wine with 0 + 2 bottles, and undoing the addition
    // deletes wine "0", so the length stays the same.
    const history = [event('2026-03-10', 'REMOVED', gone), event('2026-03-09', 'ADDED', { wineId: '0' })];
    const then = cellarAt(wines, history, new Date('2026-03-01'));
    expect(then).toHaveLength(wines.length);
    expect(then.find(({ id }) => id === 'gone')).toMatchObject({ name: 'Malbec', quantity: 2 });
  });
});

test('figures: nothing is counted twice, and what is missing is neither 0 nor a country', () => {
  const figures = cellarFigures(wines);
  const sum = (list: readonly { bottles: number }[]) => list.reduce((total, each) => total + each.bottles, 0);
  // The countries add up to the total only because no bottle here lacks one; `countBy` would leave
  // it out.
  for (const list of [figures.types, figures.countries, figures.grapes]) expect(sum(list)).toBe(figures.bottles);
  expect(figures.grapes).toContainEqual({ grape: otherGrapeType, bottles: 3, type: 'ALL' });
  expect(figures.averageVote).toBeCloseTo(4.02, 1);
  // Without rated wines the average is 0, not the NaN of a division by zero.
  expect(cellarFigures([])).toMatchObject({ bottles: 0, value: 0, averageVote: 0, countries: [] });
});

test('the statistics of 1,000 wines are computed without a noticeable delay', () => {
  // The wines repeat, but need ids of their own: `cellarAt` keeps them in a map by id, where
  // duplicates would collapse into one.
  const many = Array.from({ length: 1000 }, (_, index): WineBottle => ({ ...wines[index % 15]!, id: String(index) }));
  const history = pastOf(many, NOW.getTime());
  const start = performance.now();
  cellarFigures(cellarAt(many, history, new Date('2026-02-18')));
  expect(performance.now() - start).toBeLessThan(200);
});

test('types, and how far a figure has moved', () => {
  // The first number is compared with the second. The difference comes without its sign, which
  // `isNegative` holds: 2 against 5 gives 3 and true.
  expect([getTagValues(3, 3), getTagValues(2, 5)]).toEqual([
    { value: 0, isNegative: false },
    { value: 3, isNegative: true },
  ]);
  expect(getWinesType([], 0)).toEqual([{ type: 'ALL', bottles: 0, graphId: 0 }]);
  const counts = getLastMonthTotalBottlesByType([
    { type: 'RED', quantity: 2 },
    { type: 'WHITE', quantity: 1 },
    { type: 'RED', quantity: 3 },
  ]);
  expect(counts).toMatchObject({ RED: 5, WHITE: 1, ROSÉ: 0, ALL: 6 });
});

// Row 0 holds the most expensive wines and starts at 91, so 90.5 is still in row 1. Stars are
// rounded down, 4.5 to 4, and a missing rating counts as none. A missing price shares the last row
// with 0.
test.each([
  [90.5, 4.5, 1, 'star4'],
  [91, 5, 0, 'star5'],
  [30.5, 0.5, 3, 'star0'],
  [null, undefined, 4, 'star0'],
  [0, 1, 4, 'star1'],
] as const)('a bottle for %s euros with %s stars stands in row %i, %s', (price, rating, row, stars) => {
  // The cell counts bottles, not wines, hence 2 for a single wine.
  expect(getValueAndVoteFormattedData([{ price, rating, quantity: 2 }])[row]![stars]).toBe(2);
});

describe('the value week by week', () => {
  const history = [event('2026-03-17T10:00', 'ADDED_ONE'), event('2026-03-02T10:00', 'TASTED', { price: 30 })];

  test('goes back from now, and tells nothing of weeks ahead', () => {
    const weeks = retrieveWinesValuesData(100, NOW, history, '2026-02-20', NOW);
    // Read from the right: the week ahead has no value, and the current one has the present 100.
    // Undoing the 10 added last week leaves 90, and undoing the 30 drunk two weeks earlier gives
    // 120. The oldest week starts before the first activity, so it's 0 instead of 120.
    expect(getChartData(CellarValueFilters.TOTAL, weeks).map(({ y }) => y)).toEqual([0, 120, 90, 90, 100, null]);
    // Unlike the value, the changes of a week ahead are 0, not null.
    expect(getChartData(CellarValueFilters.ADDED, weeks).map(({ y }) => y)).toEqual([0, 0, 0, 10, 0, 0]);
    expect(getChartData(CellarValueFilters.TOTAL, weeks, true).map(({ y }) => y)).toEqual([0, 0, 0, 0, 0, 0]);
  });

  test('ends with the present value, whatever was added this week', () => {
    const added = [event('2026-03-18T10:00', 'ADDED', { price: 80 }), ...history];
    const weeks = retrieveWinesValuesData(180, NOW, added, '2026-02-20', NOW);
    // The 80 of today are included in the current week's 180, but undone for the weeks before: 180
    // - 80 - 10 = 90.
    expect(getChartData(CellarValueFilters.TOTAL, weeks).map(({ y }) => y)).toEqual([0, 120, 90, 90, 180, null]);
  });

  test('begins with its first wines, also in the week in which they came', () => {
    const first = [event('2026-03-18T10:00', 'ADDED', { price: 600 })];
    const weeks = retrieveWinesValuesData(600, NOW, first, '2026-03-18T10:00', NOW);
    // The current week also starts before the first activity, but the present value takes
    // precedence over the 0 for such weeks.
    expect(getChartData(CellarValueFilters.TOTAL, weeks).map(({ y }) => y)).toEqual([0, 0, 0, 0, 600, null]);
  });

  test('begins on the day of its first wines, whose time names no time zone', () => {
    vi.stubEnv('TZ', 'America/New_York');
    const weeks = retrieveWinesValuesData(100, NOW, [], '2026-03-04T02:00:00', NOW);
    // Taken as UTC, 02:00 is 21:00 of the previous day in New York, so the week starting at the
    // next midnight already has its 100. Taken as local time, it would lie after that midnight,
    // and the week would show 0.
    expect(getChartData(CellarValueFilters.TOTAL, weeks).map(({ y }) => y)).toEqual([0, 0, 100, 100, 100, null]);
  });

  test('counts a price that was entered later from the beginning', () => {
    const unpriced = [event('2026-03-05', 'ADDED', { wineId: '0', price: null }), event('2026-03-04', 'TASTED')];
    const priced = withPresentWines(unpriced, [{ ...wines[0]!, price: 50 }]);
    // The first entry takes the price from its wine in the list. The second one's wine isn't
    // there, so the entry keeps its own 10.
    expect(priced.map(({ price }) => price)).toEqual([50, 10]);
  });

  test('at a moment of an earlier month is undone back to it', () => {
    const valueAt = (moment: string) => getSelectedMonthWinesValue(100, history, new Date(moment), NOW);
    // Any moment of the current month gives the present value, even its first day. For the earlier
    // month both entries are undone: 100 + 30 - 10 = 120.
    expect([valueAt('2026-03-01T00:00'), valueAt('2026-02-10T00:00')]).toEqual([100, 120]);
    // Also what was added a moment ahead of a slow clock.
    const latest = [...history, event('2026-03-18T12:05', 'ADDED')];
    // The entry after `NOW` is undone too: 110 + 30 - 20 = 120. If it were cut off at the present,
    // the result would be 130.
    expect(getSelectedMonthWinesValue(110, latest, new Date('2026-02-10T00:00'), NOW)).toBe(120);
  });

  test('stands below the bottles of the last month, beside the month before', () => {
    const [added, removed] = [event('1', 'ADDED', { quantity: 5 }), event('2', 'TASTED', { quantity: 2 })];
    const boxes = getRowData(
      40,
      { lastMonthAddedWines: [added], lastMonthRemovedWines: [removed] },
      { twoMonthsAgoAddedWines: [added, removed], twoMonthsAgoRemovedWines: [] },
    );
    // The first tag compares bottles added with bottles removed, 5 against 2. The others compare
    // with the month before: 5 against 5 + 2, and 2 against 0.
    expect(boxes.map(({ value, statsTag }) => [value, statsTag.value, statsTag.isNegative])).toEqual([
      [40, 3, false],
      [5, 2, true],
      [2, 2, false],
    ]);
  });
});

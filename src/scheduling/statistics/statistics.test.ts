/*
 * Runs the real store against a test cloud and checks which answer ends up in the slice. The tests
 * dispatch a request, wait until its own key is recorded as answered or failed, and then read the
 * data through the selectors. `control` makes the cloud fail, answer late or change an appliance,
 * which is how races and errors are brought about.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { beforeAll, expect, test, vi } from 'vitest';
import { withCloud } from '../../../cloud/test/withCloud';
import { periodOf } from '@/_shared/blocks/statistics/model/periods';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { acPeriodOf } from './air-conditioner/model/acPeriods';
import { periodRequest } from './model/periodRequest';
import type { FilterDate } from './model/vocabulary';
import { questionOf } from './state/questionOf';
import { statisticsSlice } from './state/statisticsSlice';

// Honolulu is ten hours behind UTC all year, so an evening there is already the next day in UTC.
// Code that mixes local and UTC days gives wrong dates here.
beforeAll(() => void vi.stubEnv('TZ', 'Pacific/Honolulu'));

const world = withCloud();
/**
 * Read anew on each call, since the store replaces its state instead of changing it.
 */
const state = () => world.store.getState();
const { actions, selectors } = statisticsSlice;

const { control } = world;

const macOf = (type: string) => world.applianceOf(type).macAddress;

const isAnswered = ({ type, payload }: PayloadAction<unknown>) =>
  selectors.isAnswered(state(), type, questionOf(state(), payload));
const hasFailed = ({ type, payload }: PayloadAction<unknown>) =>
  selectors.hasFailed(state(), type, questionOf(state(), payload));

/**
 * The wait is for this very request, not for any answer of its type. It ends at once if the key is
 * already recorded, so a test that needs a fresh answer has to ask something else in between.
 */
async function ask(request: PayloadAction<unknown>, outcome = isAnswered) {
  world.store.dispatch(request);
  await vi.waitFor(() => expect(outcome(request)).toBe(true));
}

function modesBy(filter: FilterDate) {
  // `periodRequest` copies just the dates, so `step` has to be added to the request separately.
  const { step, ...period } = acPeriodOf(filter);
  return actions.retrieveAcStatisticsProgram({ ...periodRequest(macOf('AC'), period), filter, step });
}

const modes = () => selectors.getAcProgramsStatistics(state())[macOf('AC')];

test('only the later of two requests is used, and the cloud’s names of weeks match the chart’s', async () => {
  // Not awaited, so that the next request is made while this one is still under way.
  world.store.dispatch(modesBy('YEAR'));
  await ask(modesBy('WEEK'));
  const weeks = Object.keys(modes() ?? {});
  expect(weeks.length).toBeGreaterThanOrEqual(5);
  expect(acPeriodOf('WEEK').labels).toEqual(expect.arrayContaining(weeks));
  expect(isAnswered(modesBy('YEAR'))).toBe(false);
});

test('a period of one’s own has the same bars as a fixed one, though the cloud tells it day by day', async () => {
  // Both rounds use the month's dates and step; `filter` is the sole difference between their
  // requests.
  const { step, ...period } = acPeriodOf('MONTH');
  const request = { ...periodRequest(macOf('AC'), period), step };
  const energy = () => selectors.getInfluxStatistics(state())[macOf('AC')] || [];
  const seen = [];
  for (const filter of ['MONTH', 'CUSTOM'] as const) {
    await ask(actions.retrieveAcStatisticsProgram({ ...request, filter }));
    await ask(actions.retrieveInfluxStatistics({ ...request, filter }));
    // Energy is compared in whole kWh, so that small differences from adding up days don't count.
    seen.push([Object.keys(modes() ?? {}), energy().map(({ date, kWh }) => `${date} ${Math.round(kWh ?? 0)}`)]);
  }
  expect(seen[1]).toEqual(seen[0]);
});

test("a failed request gets no other period's stored answer, but its own", async () => {
  await ask(modesBy('MONTH'));
  const months = modes();
  // Takes the month's place in the slice, which holds one answer per type.
  await ask(modesBy('DAY'));

  // Two faults, for the two requests below.
  await control('faults', { path: 'operation-mode', status: 500, times: 2 });
  await ask(modesBy('SEASON'), hasFailed);
  expect(isAnswered(modesBy('SEASON'))).toBe(false);
  await ask(modesBy('MONTH'), hasFailed);
  // The slice held the answer for DAY before this failure. The month's data and key being there
  // again shows that its earlier answer was brought back.
  expect([isAnswered(modesBy('MONTH')), modes()]).toEqual([true, months]);
});

test('requests for mode changes are served in turn, and a failure leaves what was there', async () => {
  const inMonth = (offset: number) =>
    actions.storeRetrieveChangeMode(periodRequest(macOf('WH'), periodOf('month', offset, Date.now())));
  // A set keeps the order of insertion: first the value from before the requests, then the first
  // timestamp of either answer. Three values mean that the earlier request was served too, not
  // dropped in favour of the later one.
  const seen = new Set<unknown>();
  const stop = world.store.subscribe(() => seen.add(selectors.getRetrieveChangeMode(state())[0]?.timestamp));
  // The delay keeps the first request open while the second is dispatched.
  await control('faults', { path: 'change-mode', delayMs: 200 });
  world.store.dispatch(inMonth(-2));
  await ask(inMonth(-1));
  stop();
  const [, first = '', second = ''] = [...seen].map(String);
  expect([seen.size, first < second]).toEqual([3, true]);

  // An answer that isn't JSON has to count as a failure and must not empty the list.
  await control('faults', { path: 'change-mode', answer: 'html' });
  await ask(inMonth(-3), hasFailed);
  expect(selectors.getRetrieveChangeMode(state())[0]?.timestamp).toBe(second);
});

test('what was never recorded is an empty list, though the service leaves out the payload', async () => {
  // Loads real entries first; otherwise the empty list at the end could simply be the initial
  // state.
  await ask(actions.storeRetrieveChangeMode(periodRequest(macOf('WH'), periodOf('month', -1, Date.now()))));
  expect(selectors.getRetrieveChangeMode(state())).not.toEqual([]);
  const fetched = vi.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ payload: null }));
  const longAgo = { macAddress: macOf('WH'), from: '2001-01-01', to: '2001-01-31' };
  await ask(actions.storeRetrieveChangeMode(longAgo));
  await ask(actions.retrieveRefStatistics(longAgo));
  // For the trend it is enough that the request counts as answered in spite of the null payload.
  await ask(actions.retrieveTemperatureTrend(longAgo));
  // The spy replaces the global `fetch`, which later tests need again.
  fetched.mockRestore();
  expect([selectors.getRetrieveChangeMode(state()), selectors.openDoorStatistics(state())]).toEqual([[], []]);
});

test("a water heater's meters grow as it heats", async () => {
  const heater = macOf('HW');
  // Parameters are converted by `Number`; a missing one gives NaN, which fails the comparison
  // below rather than passing as zero.
  const reading = (name: 'energyTotalCp' | 'temp') =>
    Number(appliancesSlice.selectors.getAppliance(state(), heater)?.lastShadow?.parameters?.[name]?.parNewVal);
  const before = reading('energyTotalCp');
  await control(`appliances/${heater}/status`, { temp: String(reading('temp') + 10) });
  // The new meter reading arrives some time after the change, hence the polling. A rise of 10 in
  // `temp` has to add more than 0.9 to the meter.
  await vi.waitFor(() => expect(reading('energyTotalCp')).toBeGreaterThan(before + 0.9));
});

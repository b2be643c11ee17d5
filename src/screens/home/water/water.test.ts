/*
 * Runs drinks, reports and goals through the store against the test cloud, and checks that the
 * phone and the cloud end up with the same day. A drink goes out through logDrink, its answer
 * empties sentTotals, and readToday then fetches the report that has the last word. Faults are set
 * just before the drink they are meant for. The first three tests count from the amount that
 * readToday returns, not from 0.
 */
import { addDays } from 'date-fns';
import { expect, onTestFinished, test, vi } from 'vitest';
import { holdBack } from '../../../../cloud/test/holdBack';
import { withCloud } from '../../../../cloud/test/withCloud';
import { isoDay } from '@/app/core/dates';
import { logDrink } from './logDrink';
import { waterSlice } from './state/waterSlice';

const world = withCloud();
const { actions } = waterSlice;
const water = () => waterSlice.select(world.store.getState());
const drink = (quantity: number) => logDrink(quantity, '+')(world.store.dispatch, world.store.getState);
const isRefused = () => waterSlice.selectors.isIntakeRefused(world.store.getState());
/**
 * A failed request counts as answered too, since its epic also dispatches totalAnswered. This
 * therefore waits for the end of a request, not for its success.
 */
const answered = () => expect.poll(() => water().sentTotals).toEqual([]);
const fault = (how: object) => world.control('faults', { path: 'drink-water', ...how });

async function readToday() {
  const today = isoDay(new Date());
  world.store.dispatch(actions.retrieveWaterTrackingReport({ view: 'DAILY', startDate: today, endDate: today }));
  await expect.poll(() => water().report?.progress).toBe('ready');
  return water().waterConsumed;
}

test('two quick drinks both count, even if the first request is slow', async () => {
  const before = await readToday();
  await fault({ delayMs: 300 });
  drink(250);
  drink(500);
  await answered();
  expect(await readToday()).toBe(before + 750);
});

test('a report from before a drink, which comes after it, doesn’t take it back', async () => {
  const amount = await readToday();
  // Has to be in place before readToday dispatches, or the report would pass through with the old
  // amount already applied.
  const report = holdBack('GET widget/water-tracking');
  const reading = readToday();
  await vi.waitFor(() => expect(report.answered).toHaveBeenCalled());
  drink(50);
  await answered();
  report.release();
  expect(await reading).toBe(amount + 50);
});

test('neither a drink too many nor a refused one changes the day', async () => {
  const before = await readToday();
  // Brings the day to exactly 4900 from any start: after 750, this drinks 4150. Another 200 would
  // make 5100 and is turned down on the phone, while two drinks of 50 still fit.
  drink(4900 - before);
  expect(drink(200)).toBe(false);
  await answered();

  await fault({ status: 400 });
  drink(50);
  await answered();
  expect(water().waterConsumed).toBe(4900);
  await readToday();
  expect(isRefused()).toBe(true);

  // The cloud has this one, although its answer is lost.
  await fault({ answer: 'cut', isChange: true });
  drink(50);
  await answered();
  expect(isRefused()).toBe(true);
  expect(await readToday()).toBe(4950);
  expect(isRefused()).toBe(false);

  drink(50);
  await answered();
  expect(await readToday()).toBe(5000);
});

test('a new day starts at 0, whatever the day before has left', async () => {
  expect(await readToday()).toBeGreaterThan(0);
  vi.useFakeTimers({ toFake: ['Date'], now: addDays(new Date(), 1) });
  onTestFinished(() => void vi.useRealTimers());
  expect(await readToday()).toBe(0);
});

test('on a day without a record a new phone learns the goal from the days before', async () => {
  // Only writes to the store. The cloud never hears of 500, so the 2000 expected below has to come
  // from its records.
  world.store.dispatch(actions.saveWaterTrackingGoal(500));
  // Only Date is faked, so the timers that polling relies on keep running.
  vi.useFakeTimers({ toFake: ['Date'], now: addDays(new Date(), 2) });
  onTestFinished(() => void vi.useRealTimers());
  await readToday();
  await expect.poll(() => water().goal).toBe(2000);
});

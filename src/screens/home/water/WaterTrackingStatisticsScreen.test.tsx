/*
 * Checks that a failed report hides the statistics page only as long as nothing has been read for
 * the period. It drives the water slice directly with the actions for asking, saving and failing,
 * and draws the screen anew after each failure. The title of the average card stands for the
 * statistics being in sight.
 */
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { expect, test } from 'vitest';
import { periodOf } from '@/_shared/blocks/statistics/model/periods';
import { isoDay } from '@/app/core/dates';
import { addTexts } from '@/app/core/translate';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { waterSlice } from './state/waterSlice';
import texts from './texts/en.json';
import { WaterTrackingStatisticsScreen } from './WaterTrackingStatisticsScreen';

const { retrieveWaterTrackingReport, saveWaterTrackingStatistics, reportFailed } = waterSlice.actions;

const title = texts['WIDGET.WATER_TRACKING_STATISTICS.AVERAGE_INTAKE_TITLE'];

test('the statistics stay in sight when they can’t be read again', () => {
  addTexts(texts);
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [waterSlice] }]);
  const today = isoDay(new Date());
  // The current week, which is also the period the screen opens with. A report for other dates
  // wouldn't be the one that the screen looks for.
  const { from, to } = periodOf('week', 0, today);
  const ask = () => store.dispatch(retrieveWaterTrackingReport({ view: 'WEEKLY', startDate: from, endDate: to }));
  const isInSight = () =>
    drawOnce(
      store,
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <WaterTrackingStatisticsScreen />
      </SafeAreaInsetsContext>,
    ).includes(title);
  // First round: the request fails before any data has been saved, so the card can't be there.
  ask();
  store.dispatch(reportFailed());
  expect(isInSight()).toBe(false);
  const statistics = [{ date: today, amount: 1500, goal: 2000 }];
  store.dispatch(saveWaterTrackingStatistics({ statistics, existPreviousData: false }));
  // Second round: the same period is asked for again after a successful read, and this time the
  // failure must leave the saved day in sight.
  ask();
  store.dispatch(reportFailed());
  expect(isInSight()).toBe(true);
});

/*
 * Renders the probe's dashboard and its status text once each against a real store, and checks
 * which words come out. The first table covers the note about keeping the app open, which depends
 * on a running cooking, on the probe's warnings and on a mocked hook. The second stores one scan
 * for a running cooking and reads the text that results. Each case builds its own store, so no
 * cooking carries over to the next.
 */
import { NavigationContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import * as closedApp from '@/app/frame/permissions/useReachesClosedApp';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { session } from '@/session/register';
import { manualPlan } from '../model/plans';
import { ActivityInfoSP } from '../ActivityInfoSP';
import { accessoriesSlice, probeActions } from '../state/accessoriesSlice';
import { startCooking } from '../state/cookings';
import texts from '../texts/en.json';
import { ProbeDashboard } from './ProbeDashboard';

// The second and fourth rows differ only in the warnings: with them off, the note appears although
// the closed app can be reached.
test.each([
  { isCooking: true, reachesClosedApp: false, isTold: true },
  { isCooking: true, reachesClosedApp: true, isTold: false },
  { isCooking: false, reachesClosedApp: false, isTold: false },
  { isCooking: true, reachesClosedApp: true, warnings: false, isTold: true },
])('who cooks without notifications is told to keep the app open: %o', ({ isCooking, reachesClosedApp, ...rest }) => {
  // Warnings count as on unless a row says otherwise.
  const { warnings = true, isTold } = rest;
  addTexts(texts);
  vi.spyOn(closedApp, 'useReachesClosedApp').mockReturnValue(reachesClosedApp);
  const store = createKuvStore();
  store.register([frame, session, { name: 'test', slices: [appliancesSlice, accessoriesSlice, notificationsSlice] }]);
  const settings = { macAddress: 'probe', settings: { warnings } };
  store.dispatch(notificationsSlice.actions.storeNotificationSettings(settings));
  if (isCooking) store.dispatch(startCooking('probe', manualPlan(55)));
  const page = drawOnce(
    store,
    <NavigationContext value={{ isFocused: () => true } as never}>
      <ProbeDashboard macAddress="probe" />
    </NavigationContext>,
  );
  expect(page.includes('Keep the app open')).toBe(isTold);
});

// The goal is 55 in each row: 30 lies below it, 55 meets it exactly and 61 is 6 above. The last
// row is a scan without a reading.
test.each([
  [30, 'Cooking'],
  [55, 'Goal reached'],
  [61, 'Overcooking'],
  [undefined, 'Looking for the probe'],
])('at %s °C the home says of a probe that waits for 55 °C: %s', (temperature, expected) => {
  addTexts(texts);
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [appliancesSlice, accessoriesSlice] }]);
  store.dispatch(startCooking('probe', manualPlan(55)));
  // Copies the program that was just started, so the goal of 55 stays and only the starting
  // temperature is set.
  const program = { ...accessoriesSlice.selectors.getCookingOf(store.getState(), 'probe')!, startTemp: 20 };
  store.dispatch(probeActions.editProbeCommand({ id: 'probe', program }));
  store.dispatch(probeActions.storeLastScan({ id: 'probe', scan: { temperature } }));
  expect(drawOnce(store, <ActivityInfoSP macAddress="probe" />)).toContain(expected);
});

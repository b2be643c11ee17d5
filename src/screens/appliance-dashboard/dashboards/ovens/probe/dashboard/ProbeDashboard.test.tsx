import { NavigationContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { addTexts } from '@/app/core/translate';
import * as closedApp from '@/app/frame/permissions/useReachesClosedApp';
import { frame } from '@/app/frame/register';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { session } from '@/session/register';
import { manualPlan } from '../model/plans';
import { accessoriesSlice } from '../state/accessoriesSlice';
import { startCooking } from '../state/cookings';
import texts from '../texts/en.json';
import { ProbeDashboard } from './ProbeDashboard';

test.each([
  { isCooking: true, reachesClosedApp: false, isTold: true },
  { isCooking: true, reachesClosedApp: true, isTold: false },
  { isCooking: false, reachesClosedApp: false, isTold: false },
])('who cooks without notifications is told to keep the app open: %o', ({ isCooking, reachesClosedApp, isTold }) => {
  addTexts(texts);
  vi.spyOn(closedApp, 'useReachesClosedApp').mockReturnValue(reachesClosedApp);
  const store = createKuvStore();
  store.register([frame, session, { name: 'test', slices: [appliancesSlice, accessoriesSlice] }]);
  if (isCooking) store.dispatch(startCooking('probe', manualPlan(55)));
  const page = drawOnce(
    store,
    <NavigationContext value={{ isFocused: () => true } as never}>
      <ProbeDashboard macAddress="probe" />
    </NavigationContext>,
  );
  expect(page.includes('Keep the app open')).toBe(isTold);
});

import { awaitOpening } from '@/app/core/awaitOpening';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { doneTutorials, isDoneIn } from '@/app/frame/tutorials/doneTutorials';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isBusy } from '@/appliances/state/isBusy';
import { navigateThroughOnboarding } from '../onboarding/navigateThroughOnboarding';
import { walkthroughsOf } from './model/walkthroughs';
import { mayShowTutorials } from './state/mayShowTutorials';

/** The walkthrough that an appliance shows before its dashboard, if the person hasn't seen it. */
async function findDueWalkthrough(appliance: Appliance) {
  for (const { route, atFirstOpening } of walkthroughsOf(appliance)) {
    const key = await atFirstOpening?.(appliance);
    if (key && !isDoneIn(doneTutorials.getDoneTutorials(), key)) return route;
  }
  return undefined;
}

/** Opens an appliance's dashboard. The first time that it's at rest, its walkthrough or onboarding is shown before. */
export const openAppliance =
  (macAddress: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const appliance = appliancesSlice.selectors.getAppliance(getState(), macAddress);
    if (!appliance) return;
    const params = { activeApplianceId: macAddress };

    const isAwaited = awaitOpening(macAddress);
    // Whoever wants to stop a program doesn't wait for an introduction.
    if (isBusy(getState(), macAddress)) return NavigationService.navigate(Screen.ApplianceDashboardWithTab, params);
    const due = mayShowTutorials(getState()) ? await findDueWalkthrough(appliance) : undefined;
    if (!isAwaited()) return;
    if (due) return NavigationService.navigate(due, params);

    await dispatch(
      navigateThroughOnboarding({
        id: macAddress,
        appliance,
        screenAfterOnboarding: Screen.ApplianceDashboardWithTab,
        screenAfterOnboardingParams: params,
      }),
    );
  };

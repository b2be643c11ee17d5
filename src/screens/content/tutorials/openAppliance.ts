import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { doneTutorials, isDoneIn } from '@/app/frame/tutorials/doneTutorials';
import { getSeriesVersion } from '@/appliances/model/seriesVersion';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { navigateThroughOnboarding } from '../onboarding/navigateThroughOnboarding';
import { walkthroughsOf } from './model/walkthroughs';
import { mayShowTutorials } from './state/mayShowTutorials';

/** Opens an appliance's dashboard. The first time its walkthrough or onboarding is shown before. */
export const openAppliance =
  (macAddress: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { getAppliance, getCommandsOf } = appliancesSlice.selectors;
    const appliance = getAppliance(getState(), macAddress);
    if (!appliance) return;
    const params = { activeApplianceId: macAddress };

    const modelVersion = getSeriesVersion(getCommandsOf(getState(), macAddress)?.applianceModel?.attributes);
    const due = walkthroughsOf(appliance).find(({ atFirstOpening }) => {
      const key = atFirstOpening?.(appliance, modelVersion);
      return key && !isDoneIn(doneTutorials.getDoneTutorials(), key);
    });
    if (due && mayShowTutorials(getState())) return NavigationService.navigate(due.route, params);

    await dispatch(
      navigateThroughOnboarding({
        id: macAddress,
        appliance,
        screenAfterOnboarding: Screen.ApplianceDashboardWithTab,
        screenAfterOnboardingParams: params,
      }),
    );
  };

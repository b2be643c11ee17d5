import { awaitOpening } from '@/app/core/awaitOpening';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import type { Appliance } from '@/appliances/model/Appliance';
import type { OnboardingWayOn } from './model/routes';
import { checkIfOnboardingShowed } from './Onboardings';

export interface ThroughOnboarding extends Pick<
  OnboardingWayOn,
  'screenAfterOnboarding' | 'screenAfterOnboardingParams' | 'screenSkipOnboarding'
> {
  /** The appliance's MAC address. */
  id?: string;
  appliance?: Partial<Appliance>;
  eventCode?: string;
  /** Also shows it if it was shown before. */
  skipVisualizationCheck?: boolean;
}

/** Imported lazily, as the home's cards use this module but rarely need the loaders. */
const loaders = () => import('./onboardingLoaders');
const tellFailure = (error: unknown) => logger.warn('An onboarding could not be asked for', error);

/** Leads to a screen, and shows its onboarding if the person hasn't seen that yet. */
export const navigateThroughOnboarding =
  ({ id, appliance = {}, eventCode, skipVisualizationCheck, ...wayOn }: ThroughOnboarding): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Not the appliance: a second press of it that is still waiting then opens nothing.
    const isAwaited = awaitOpening(eventCode ?? Screen.Onboarding);
    const { screenAfterOnboarding: after, screenAfterOnboardingParams: params = {} } = wayOn;
    const target = wayOn.screenSkipOnboarding ?? after;
    const wasShown = !!id && (await checkIfOnboardingShowed(id));
    if (!isAwaited()) return;

    if (wasShown && target && !skipVisualizationCheck)
      return NavigationService.navigate<RouteName>(target, { ...params, firstAccessOnDashboard: false });

    if (eventCode) {
      const loaded = await loaders().catch(tellFailure);
      if (loaded) await dispatch(loaded.retrieveOnboardingByEventCode({ eventCode, ...wayOn }, isAwaited));
      else if (target && isAwaited()) NavigationService.navigate(target, wayOn.screenAfterOnboardingParams);
      return;
    }

    const { macAddress, applianceTypeName: applianceType, brand, series, seriesVersion } = appliance;
    const asked = { macAddress, applianceType, brand, series, seriesVersion: seriesVersion || undefined };
    loaders()
      .then(({ retrieveApplianceOnboarding }) =>
        dispatch(
          retrieveApplianceOnboarding({ ...asked, params: { ...wayOn, firstAccessOnDashboard: true } }, isAwaited),
        ),
      )
      .catch(tellFailure);

    if (after && id) NavigationService.navigate<RouteName>(after, { ...params, activeApplianceId: id });
  };

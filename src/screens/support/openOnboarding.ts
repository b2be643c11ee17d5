/*
 * Reopens an onboarding by id or event code. A stored copy is shown directly; otherwise one of the
 * two loaders passed in is asked, by event code if there is one, else by the appliance's model.
 * The options about where to go afterwards travel along on each path.
 */
import { awaitOpening } from '@/app/core/awaitOpening';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { Appliance } from '@/appliances/model/Appliance';
import { getOnboarding } from '../content/onboarding/Onboardings';
import type { OnboardingWayOn } from '../content/onboarding/model/routes';
import type { ApplianceOnboarding, EventOnboarding } from '../content/onboarding/onboardingLoaders';

export interface OnboardingOptions extends OnboardingWayOn {
  id?: string;
  eventCode?: string | null;
  appliance?: Appliance;
}

interface OnboardingLoaders {
  retrieveOnboardingByEventCode(asked: EventOnboarding): unknown;
  retrieveApplianceOnboarding(asked: ApplianceOnboarding): unknown;
}

/** Shows an onboarding again: from local storage if available, else from the cloud. */
export async function openOnboarding(options: OnboardingOptions, loaders: OnboardingLoaders): Promise<null | void> {
  const { id, eventCode, appliance, nextOnboardingEventCode = null, hideSkipButton = false } = options;
  const { screenAfterOnboarding = null, screenAfterOnboardingParams = {}, screenSkipOnboarding = null } = options;
  const wayOn = { screenAfterOnboarding, screenAfterOnboardingParams, screenSkipOnboarding };
  const params = { ...wayOn, nextOnboardingEventCode, hideSkipButton };

  // `||` rather than `??`, so that an empty id also gives way to the event code.
  const key = id || eventCode;
  if (!key) {
    logger.error('Onboarding id and eventCode are null in openOnboarding()');
    return null;
  }

  // Registered before the storage is read, since the answer is needed for the time after that
  // wait.
  const isAwaited = awaitOpening(key);
  const stored = await getOnboarding(key);
  // Checked before anything is shown or requested, so an opening that is no longer awaited ends
  // here without navigating.
  if (!isAwaited()) return;
  if (stored) {
    NavigationService.navigate(Screen.Onboarding, {
      ...params,
      data: { step: stored.steps, id: stored.eventCode },
    });
  } else if (eventCode) {
    // Reached when nothing is stored. With an id alone and no appliance, neither branch applies
    // and nothing opens.
    await loaders.retrieveOnboardingByEventCode({ eventCode, ...wayOn, forceVisualization: true });
  } else if (appliance) {
    const { macAddress, applianceTypeName: applianceType, brand, series, seriesVersion, unitName } = appliance;
    // `seriesVersion` is left out entirely when empty, instead of being sent as an undefined key.
    const model = { applianceType, brand, series, unitName, ...(seriesVersion && { seriesVersion }) };
    await loaders.retrieveApplianceOnboarding({ macAddress, ...model, params });
  }
}

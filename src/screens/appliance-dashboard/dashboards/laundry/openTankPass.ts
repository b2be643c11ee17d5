/*
 * Starts the onboarding for its event code and names 'TankPass' as the screen that follows.
 */
import { OnboardingEventCodes } from '@/appliances/model/OnboardingEventCodes';
import { navigateThroughOnboarding } from '@/screens/content/onboarding/navigateThroughOnboarding';

export const openTankPass = () =>
  navigateThroughOnboarding({
    eventCode: OnboardingEventCodes.WASH_DOSIVANT_ONBOARDING,
    screenAfterOnboarding: 'TankPass',
  });

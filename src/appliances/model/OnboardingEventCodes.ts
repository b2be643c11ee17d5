import { members } from './phases/members';

/** The events for which the cloud may send a short introduction. */
export const OnboardingEventCodes = members('WASH_DOSIVANT_ONBOARDING', 'WIDGET_FOOD_LOCATOR');
export type OnboardingEventCodes = keyof typeof OnboardingEventCodes;

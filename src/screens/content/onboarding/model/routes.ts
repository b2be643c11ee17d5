import type { RouteName, RouteParams } from '@/app/core/Routes';
import type { OnboardingStep } from '@/services/model/onboardingEndpoints';

/** Where an onboarding leads. Without a screen it goes back. */
export interface OnboardingWayOn {
  screenAfterOnboarding?: RouteName | null;
  screenAfterOnboardingParams?: RouteParams & { activeApplianceId?: string };
  screenSkipOnboarding?: RouteName | null;
  /** Another onboarding, which follows this one unless it's skipped. */
  nextOnboardingEventCode?: string | null;
  hideSkipButton?: boolean;
  firstAccessOnDashboard?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** `id` is the event code. */
    Onboarding: OnboardingWayOn & { data: { step: readonly OnboardingStep[]; id: string } };
  }
}

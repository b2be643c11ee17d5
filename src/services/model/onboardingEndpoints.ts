import { endpoints, type Body } from './endpoint';
import { get, withoutSession } from './rows';
import { maybe } from './shape';

/** The texts are in the language of the request. */
export interface OnboardingStep {
  title: string;
  description: string;
  /** The name of a bundled animation. */
  animation?: string;
  /** The address of a picture. */
  image?: string;
}

/** A short introduction to an appliance or a feature. */
export interface OnboardingRecord {
  eventCode: string;
  steps: readonly OnboardingStep[];
}

export type OnboardingQuery = Record<string, string | undefined>;

export const onboardingEndpoints = endpoints({
  retrieveOnboarding: get<(query: OnboardingQuery) => Body<OnboardingRecord | null>>('onboarding', withoutSession, {
    holds: { payload: maybe({ steps: [{}] }) },
  }),
});

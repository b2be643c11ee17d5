/*
 * Binds the loaders from useOnboarding to openOnboarding, so that callers pass only the options.
 */
import { useOnboarding } from '../content/onboarding/useOnboarding';
import { openOnboarding, type OnboardingOptions } from './openOnboarding';

export function useOpenOnboarding() {
  const loaders = useOnboarding();
  return (options: OnboardingOptions) => openOnboarding(options, loaders);
}

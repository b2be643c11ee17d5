/*
 * Plugs the tutorials into the app: the finished ones are loaded through the session's
 * preparation, and the onboarding screen's code on demand.
 */
import { beforeSession } from '@/app/core/session';
import type { Subsystem } from '@/app/core/Subsystem';
import { loadDoneTutorials } from '@/app/frame/tutorials/doneTutorials';

export const tutorials: Subsystem = {
  name: 'tutorials',
  brings: [beforeSession.with(loadDoneTutorials)],
  screens: {
    Onboarding: {
      load: async () => (await import('../onboarding/OnboardingScreen')).OnboardingScreen,
      subject: { params: { data: 'object' } },
    },
  },
};

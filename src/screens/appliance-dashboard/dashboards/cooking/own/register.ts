import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;
const durations = () => import('../durations/PersonalDurations');

/** The person's own recipes, their own durations, and multilevel cooking. */
export const ownCooking: Subsystem = {
  name: 'ownCooking',
  screens: {
    AddRecipe: { load: async () => (await import('./editor/AddRecipe')).AddRecipe, subject },
    RecipeCustomDetail: {
      load: async () => (await import('./detail/RecipeCustomDetail')).RecipeCustomDetail,
      subject: { ...subject, params: { id: 'string' } },
    },
    MultilevelCookingScreen: {
      load: async () => (await import('../multilevel/MultilevelCookingScreen')).MultilevelCookingScreen,
      subject,
    },
    MultilevelCookingScreenManagement: {
      load: async () =>
        (await import('../multilevel/MultilevelCookingScreenManagement')).MultilevelCookingScreenManagement,
      subject,
    },
    MultilevelCookingProgramsDetails: {
      load: async () =>
        (await import('../multilevel/MultilevelCookingProgramsDetails')).MultilevelCookingProgramsDetails,
      subject,
    },
    PersonalizedHabitsScreen: { load: async () => (await durations()).PersonalizedHabitsScreen, subject },
    PersonalizedHabitsGuidedScreen: { load: async () => (await durations()).PersonalizedHabitsGuidedScreen, subject },
  },
};

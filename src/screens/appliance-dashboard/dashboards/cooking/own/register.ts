/*
 * Maps each screen's name to a function that imports its component on demand, so that registering
 * the screens doesn't load their code. The subsystem's `subject` asks for an active appliance, and
 * the custom recipe's detail also declares a string parameter `id`.
 */
import type { Subsystem } from '@/app/core/Subsystem';

/**
 * Both habits screens come out of this one module. It's wrapped in a function so that the import
 * starts when one of their loaders runs, not when this object is created.
 */
const durations = () => import('../durations/PersonalDurations');

/** The person's own recipes, their own durations, and multilevel cooking. */
export const ownCooking: Subsystem = {
  name: 'ownCooking',
  subject: { activeAppliance: true },
  screens: {
    AddRecipe: { load: async () => (await import('./editor/AddRecipe')).AddRecipe },
    RecipeCustomDetail: {
      load: async () => (await import('./detail/RecipeCustomDetail')).RecipeCustomDetail,
      subject: { params: { id: 'string' } },
    },
    MultilevelCookingScreen: {
      load: async () => (await import('../multilevel/MultilevelCookingScreen')).MultilevelCookingScreen,
    },
    MultilevelCookingScreenManagement: {
      load: async () =>
        (await import('../multilevel/MultilevelCookingScreenManagement')).MultilevelCookingScreenManagement,
    },
    MultilevelCookingProgramsDetails: {
      load: async () =>
        (await import('../multilevel/MultilevelCookingProgramsDetails')).MultilevelCookingProgramsDetails,
    },
    PersonalizedHabitsScreen: { load: async () => (await durations()).PersonalizedHabitsScreen },
    PersonalizedHabitsGuidedScreen: { load: async () => (await durations()).PersonalizedHabitsGuidedScreen },
  },
};

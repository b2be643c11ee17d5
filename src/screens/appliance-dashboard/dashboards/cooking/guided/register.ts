/*
 * Registers the screens of guided cooking by route name, each with a loader that imports its
 * module on demand. The question pages of a flow mostly share one steps module, while the pages
 * with a suggested program come from modules of their own. Two of the defrost screens also declare
 * the route parameters that they work with.
 */
import type { Subsystem } from '@/app/core/Subsystem';

/**
 * Repeated imports of one path give the same module, so the screens that share this function also
 * share one copy of the steps. Nothing is loaded until a loader calls it.
 */
const oven = () => import('./oven/ovenSteps');
const probe = () => import('./probe/probeSteps');
const microwave = () => import('./microwave/microwaveSteps');
const defrost = () => import('./defrost/defrostSteps');
const hob = () => import('./hob/hobSteps');

/**
 * The keys are the names used for navigation and can differ from the component behind them:
 * TolviProbeSuggestedProgram loads OvenGuidedSuggestedProgram. Renaming a component therefore
 * needs no new key.
 */
export const guidedCooking: Subsystem = {
  name: 'guidedCooking',
  subject: { activeAppliance: true },
  screens: {
    ProbeForm: { load: async () => (await oven()).ProbeForm },
    GuidedCookingProbeSelection: { load: async () => (await oven()).GuidedCookingProbeSelection },
    CookingTechnique: { load: async () => (await oven()).CookingTechnique },
    MeatDonenessTolviProbe: { load: async () => (await oven()).MeatDonenessTolviProbe },
    FoodTypeTolviProbe: { load: async () => (await import('./FoodTypeTolviProbe')).FoodTypeTolviProbe },
    TolviProbeSuggestedProgram: {
      load: async () => (await import('./oven/OvenGuidedSuggestedProgram')).OvenGuidedSuggestedProgram,
    },
    CookingProbeStandAlone: { load: async () => (await probe()).CookingProbeStandAlone },
    ProbeCookingMode: { load: async () => (await probe()).ProbeCookingMode },
    EverydayCookingFoodTypeSelection: { load: async () => (await microwave()).EverydayCookingFoodTypeSelection },
    EverydayCookingFoodSelection: { load: async () => (await microwave()).EverydayCookingFoodSelection },
    EverydayCookingWeightSelection: { load: async () => (await microwave()).EverydayCookingWeightSelection },
    ProbeSelectionEveryDayCooking: { load: async () => (await microwave()).ProbeSelectionEveryDayCooking },
    SuggestedProgramEverydayCookingMW: {
      load: async () =>
        (await import('./microwave/SuggestedProgramEverydayCookingMW')).SuggestedProgramEverydayCookingMW,
    },
    FoodCategorySelectionDefrostByFoodMW: { load: async () => (await defrost()).FoodCategorySelectionDefrostByFoodMW },
    WeightSelectionDefrostByFoodMW: {
      load: async () => (await defrost()).WeightSelectionDefrostByFoodMW,
      subject: { params: { category: 'string' } },
    },
    SuggestedProgramDefrostByFood: {
      // The proposal depends on both the category and the weight, so both are declared, whereas
      // the weight page before it has just the category.
      load: async () => (await import('./defrost/SuggestedProgramDefrostByFood')).SuggestedProgramDefrostByFood,
      subject: { params: { category: 'string', weight: 'number' } },
    },
    FoodType: { load: async () => (await hob()).FoodType },
    FoodSelection: { load: async () => (await hob()).FoodSelection },
    CookingMode: { load: async () => (await hob()).CookingMode },
    ProbeSelection: { load: async () => (await hob()).ProbeSelection },
    MeatDoneness: { load: async () => (await hob()).MeatDoneness },
    CoilSelectionGuidedCookingIH: { load: async () => (await hob()).CoilSelectionGuidedCookingIH },
    SuggestedSpecialProgram: {
      load: async () => (await import('./hob/SuggestedSpecialProgram')).SuggestedSpecialProgram,
    },
  },
};

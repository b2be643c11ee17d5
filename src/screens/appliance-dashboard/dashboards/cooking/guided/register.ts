import type { Subsystem } from '@/app/core/Subsystem';

export const guidedCooking: Subsystem = {
  name: 'guidedCooking',
  subject: { activeAppliance: true },
  screens: {
    ProbeForm: { load: async () => (await import('./oven/ovenSteps')).ProbeForm },
    GuidedCookingProbeSelection: { load: async () => (await import('./oven/ovenSteps')).GuidedCookingProbeSelection },
    CookingTechnique: { load: async () => (await import('./oven/ovenSteps')).CookingTechnique },
    MeatDonenessTolviProbe: { load: async () => (await import('./oven/ovenSteps')).MeatDonenessTolviProbe },
    FoodTypeTolviProbe: { load: async () => (await import('./FoodTypeTolviProbe')).FoodTypeTolviProbe },
    TolviProbeSuggestedProgram: {
      load: async () => (await import('./oven/OvenGuidedSuggestedProgram')).OvenGuidedSuggestedProgram,
    },
    CookingProbeStandAlone: { load: async () => (await import('./probe/probeSteps')).CookingProbeStandAlone },
    ProbeCookingMode: { load: async () => (await import('./probe/probeSteps')).ProbeCookingMode },
    EverydayCookingFoodTypeSelection: {
      load: async () => (await import('./microwave/microwaveSteps')).EverydayCookingFoodTypeSelection,
    },
    EverydayCookingFoodSelection: {
      load: async () => (await import('./microwave/microwaveSteps')).EverydayCookingFoodSelection,
    },
    EverydayCookingWeightSelection: {
      load: async () => (await import('./microwave/microwaveSteps')).EverydayCookingWeightSelection,
    },
    ProbeSelectionEveryDayCooking: {
      load: async () => (await import('./microwave/microwaveSteps')).ProbeSelectionEveryDayCooking,
    },
    SuggestedProgramEverydayCookingMW: {
      load: async () =>
        (await import('./microwave/SuggestedProgramEverydayCookingMW')).SuggestedProgramEverydayCookingMW,
    },
    FoodCategorySelectionDefrostByFoodMW: {
      load: async () => (await import('./defrost/defrostSteps')).FoodCategorySelectionDefrostByFoodMW,
    },
    WeightSelectionDefrostByFoodMW: {
      load: async () => (await import('./defrost/defrostSteps')).WeightSelectionDefrostByFoodMW,
      subject: { params: { category: 'string' } },
    },
    SuggestedProgramDefrostByFood: {
      load: async () => (await import('./defrost/SuggestedProgramDefrostByFood')).SuggestedProgramDefrostByFood,
      subject: { params: { category: 'string', weight: 'number' } },
    },
    FoodType: { load: async () => (await import('./hob/hobSteps')).FoodType },
    FoodSelection: { load: async () => (await import('./hob/hobSteps')).FoodSelection },
    CookingMode: { load: async () => (await import('./hob/hobSteps')).CookingMode },
    ProbeSelection: { load: async () => (await import('./hob/hobSteps')).ProbeSelection },
    MeatDoneness: { load: async () => (await import('./hob/hobSteps')).MeatDoneness },
    CoilSelectionGuidedCookingIH: { load: async () => (await import('./hob/hobSteps')).CoilSelectionGuidedCookingIH },
    SuggestedSpecialProgram: {
      load: async () => (await import('./hob/SuggestedSpecialProgram')).SuggestedSpecialProgram,
    },
  },
};

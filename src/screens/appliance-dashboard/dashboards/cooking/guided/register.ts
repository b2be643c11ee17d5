import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;

export const guidedCooking: Subsystem = {
  name: 'guidedCooking',
  screens: {
    ProbeForm: { load: async () => (await import('./oven/ovenSteps')).ProbeForm, subject },
    GuidedCookingProbeSelection: {
      load: async () => (await import('./oven/ovenSteps')).GuidedCookingProbeSelection,
      subject,
    },
    CookingTechnique: { load: async () => (await import('./oven/ovenSteps')).CookingTechnique, subject },
    MeatDonenessTolviProbe: { load: async () => (await import('./oven/ovenSteps')).MeatDonenessTolviProbe, subject },
    FoodTypeTolviProbe: { load: async () => (await import('./FoodTypeTolviProbe')).FoodTypeTolviProbe, subject },
    TolviProbeSuggestedProgram: {
      load: async () => (await import('./oven/OvenGuidedSuggestedProgram')).OvenGuidedSuggestedProgram,
      subject,
    },
    CookingProbeStandAlone: { load: async () => (await import('./probe/probeSteps')).CookingProbeStandAlone, subject },
    ProbeCookingMode: { load: async () => (await import('./probe/probeSteps')).ProbeCookingMode, subject },
    EverydayCookingFoodTypeSelection: {
      load: async () => (await import('./microwave/microwaveSteps')).EverydayCookingFoodTypeSelection,
      subject,
    },
    EverydayCookingFoodSelection: {
      load: async () => (await import('./microwave/microwaveSteps')).EverydayCookingFoodSelection,
      subject,
    },
    EverydayCookingWeightSelection: {
      load: async () => (await import('./microwave/microwaveSteps')).EverydayCookingWeightSelection,
      subject,
    },
    ProbeSelectionEveryDayCooking: {
      load: async () => (await import('./microwave/microwaveSteps')).ProbeSelectionEveryDayCooking,
      subject,
    },
    SuggestedProgramEverydayCookingMW: {
      load: async () =>
        (await import('./microwave/SuggestedProgramEverydayCookingMW')).SuggestedProgramEverydayCookingMW,
      subject,
    },
    FoodCategorySelectionDefrostByFoodMW: {
      load: async () => (await import('./defrost/defrostSteps')).FoodCategorySelectionDefrostByFoodMW,
      subject,
    },
    WeightSelectionDefrostByFoodMW: {
      load: async () => (await import('./defrost/defrostSteps')).WeightSelectionDefrostByFoodMW,
      subject: { ...subject, params: { category: 'string' } },
    },
    SuggestedProgramDefrostByFood: {
      load: async () => (await import('./defrost/SuggestedProgramDefrostByFood')).SuggestedProgramDefrostByFood,
      subject: { ...subject, params: { category: 'string', weight: 'number' } },
    },
    FoodType: { load: async () => (await import('./hob/hobSteps')).FoodType, subject },
    FoodSelection: { load: async () => (await import('./hob/hobSteps')).FoodSelection, subject },
    CookingMode: { load: async () => (await import('./hob/hobSteps')).CookingMode, subject },
    ProbeSelection: { load: async () => (await import('./hob/hobSteps')).ProbeSelection, subject },
    MeatDoneness: { load: async () => (await import('./hob/hobSteps')).MeatDoneness, subject },
    CoilSelectionGuidedCookingIH: {
      load: async () => (await import('./hob/hobSteps')).CoilSelectionGuidedCookingIH,
      subject,
    },
    SuggestedSpecialProgram: {
      load: async () => (await import('./hob/SuggestedSpecialProgram')).SuggestedSpecialProgram,
      subject,
    },
  },
};

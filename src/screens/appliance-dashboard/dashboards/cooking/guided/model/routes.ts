/*
 * Declares which parameters each page of the guided flows receives, by merging them into the app's
 * central table of routes. The oven's pages share one set, so the answers about the probe can be
 * handed on from page to page.
 */
import type { NoParams } from '@/app/core/Routes';

/** Whether an oven cooks with a probe. For ovens with two probes, the id of the chosen one. */
export type ProbeValue = boolean | string;

export interface OvenStepParams {
  probe?: ProbeValue;
  multipleProbe?: boolean;
  /**
   * The proposal uses this id to look up the probe at hand; without it, no particular probe is
   * asked for.
   */
  idSelectedProbe?: string;
  probeStandAlone?: boolean;
  /** For product analytics. */
  wowFeature?: string;
}

export interface ProbeStepParams {
  /** The text key of the food category that was chosen first. */
  foodCategoryLabel?: string;
  subtitle?: string;
}

/**
 * Merging affects types only and adds no page at run time. The import at the top keeps this file a
 * module, which the merge needs.
 */
declare module '@/app/core/Routes' {
  interface Routes {
    ProbeForm: OvenStepParams & { probeStatusList?: readonly { idProbe: string }[] };
    GuidedCookingProbeSelection: OvenStepParams;
    CookingTechnique: OvenStepParams;
    FoodTypeTolviProbe: OvenStepParams & ProbeStepParams;
    MeatDonenessTolviProbe: OvenStepParams;
    /**
     * The proposal needs withoutMeatDoneness to mark the doneness step as skipped.
     */
    TolviProbeSuggestedProgram: OvenStepParams & { selected?: string; withoutMeatDoneness?: boolean };

    CookingProbeStandAlone: NoParams;
    ProbeCookingMode: ProbeStepParams;

    EverydayCookingFoodTypeSelection: NoParams;
    EverydayCookingFoodSelection: NoParams;
    EverydayCookingWeightSelection: NoParams;
    ProbeSelectionEveryDayCooking: { asksTemperature?: boolean };
    SuggestedProgramEverydayCookingMW: NoParams;

    FoodCategorySelectionDefrostByFoodMW: NoParams;
    WeightSelectionDefrostByFoodMW: { category: string };
    SuggestedProgramDefrostByFood: { category: string; weight: number };

    FoodType: NoParams;
    FoodSelection: NoParams;
    CookingMode: NoParams;
    ProbeSelection: NoParams;
    MeatDoneness: NoParams;
    CoilSelectionGuidedCookingIH: { noMeatDonesses?: boolean };
    SuggestedSpecialProgram: { noMeatDonesses?: boolean; selectedCoil?: number };
  }
}

import type { GuidedChoices, SuggestedCycle } from '@/services/model/records/guidedCooking';
import { FoodTypesProbeStandAlone, OvenCookingTechniques, OvenFoodTypes } from '../../model/guidedCookingConstants';
import type { OvenStepParams, ProbeStepParams } from './routes';

const redMeats: readonly unknown[] = [OvenFoodTypes.BEEF, OvenFoodTypes.LAMB];

/** Doneness is only asked with a probe, as nothing else can measure it. */
export const asksDoneness = (
  { technique, foodCategory }: GuidedChoices,
  { probe, foodCategoryLabel }: OvenStepParams & ProbeStepParams,
) =>
  (!!probe && redMeats.includes(foodCategory) && technique === OvenCookingTechniques.ROASTING) ||
  foodCategoryLabel === FoodTypesProbeStandAlone.MEAT;

/** The question to return to from a microwave's proposal; undefined if it's simply the previous page. */
export function stepBeforeProposal({ noRange, canProbeBeUsed }: SuggestedCycle) {
  if (noRange) return canProbeBeUsed ? 'ProbeSelectionEveryDayCooking' : 'EverydayCookingFoodSelection';
  return canProbeBeUsed ? undefined : 'EverydayCookingWeightSelection';
}

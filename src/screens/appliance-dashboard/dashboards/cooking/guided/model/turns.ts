import type { GuidedChoices, SuggestedCycle } from '@/services/model/records/guidedCooking';
import { FoodTypesProbeStandAlone, OvenCookingTechniques, OvenFoodTypes } from '../../model/guidedCookingConstants';
import type { OvenStepParams, ProbeStepParams } from './routes';

const redMeats: readonly unknown[] = [OvenFoodTypes.BEEF, OvenFoodTypes.LAMB];

/** Only a probe can tell how well an oven's roast is done. */
export const asksDoneness = (
  { technique, foodCategory }: GuidedChoices,
  { probe, foodCategoryLabel }: OvenStepParams & ProbeStepParams,
) =>
  (!!probe && redMeats.includes(foodCategory) && technique === OvenCookingTechniques.ROASTING) ||
  foodCategoryLabel === FoodTypesProbeStandAlone.MEAT;

/** The last question that a microwave's proposal came by; nothing where that is simply the page before. */
export function stepBeforeProposal({ noRange, canProbeBeUsed }: SuggestedCycle) {
  if (noRange) return canProbeBeUsed ? 'ProbeSelectionEveryDayCooking' : 'EverydayCookingFoodSelection';
  return canProbeBeUsed ? undefined : 'EverydayCookingWeightSelection';
}

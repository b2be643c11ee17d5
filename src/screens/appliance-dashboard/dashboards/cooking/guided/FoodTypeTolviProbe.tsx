import { useKuvRoute } from '@/app/core/useKuvRoute';
import { OvenFoodType } from './oven/ovenSteps';
import { ProbeFoodType } from './probe/probeSteps';

/** The oven and the stand-alone probe share this route. */
export const FoodTypeTolviProbe = () =>
  useKuvRoute<'FoodTypeTolviProbe'>().params.probeStandAlone ? <ProbeFoodType /> : <OvenFoodType />;

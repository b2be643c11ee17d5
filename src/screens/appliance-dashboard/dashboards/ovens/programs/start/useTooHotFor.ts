import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf, temperatureText } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { isKT } from '@/appliances/model/ApplianceType';
import { getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { getCookingObstacle } from '../state/cookingObstacles';

/** A kettle can't cool, so its starts say if the water is too hot. The last reading doesn't count while it's out of reach. */
export function useTooHotFor() {
  const isKnown = useAppSelector((state) => isKT(getActiveApplianceType(state)) && !getCookingObstacle(state));
  const temperature = numberOf(useParameter('temp'));
  return (goal: string | number | undefined) =>
    isKnown && temperature !== undefined && temperature > Number(goal)
      ? translate('KT.DASHBOARD.TOO_HOT', { temperature: temperatureText(temperature) })
      : undefined;
}

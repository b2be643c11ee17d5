import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { emptyTanksOf, unitValue } from '@/appliances/model/laundryStatus';
import { isVeskoDosivant } from '@/appliances/model/tankPass';

/** The active appliance's detergent tanks. Empty ones are only reported for subscribers of the tank pass. */
export function useDosivant() {
  const isInPass = useFromAppliance((appliance) =>
    isVeskoDosivant(appliance?.dvTransitionStatus, undefined, unitValue(appliance, 'dvMode')),
  );
  const emptyTanks = useFromAppliance(emptyTanksOf);
  const tanksStatus = useParameter('tanksStatus');
  return { isVeskoDosivant: isInPass, tanksStatus, emptyTanks, hasEmptyTanks: isInPass && emptyTanks.length > 0 };
}

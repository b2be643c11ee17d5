import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { emptyTanksOf, unitValue } from '@/appliances/model/laundryStatus';
import { isVeskoDosivant } from '@/appliances/model/tankPass';

/** The detergent tanks of the open appliance. Empty ones matter only inside the tank pass. */
export function useDosivant() {
  const isInPass = useFromAppliance((appliance) =>
    isVeskoDosivant(appliance?.dvTransitionStatus, undefined, unitValue(appliance, 'dvMode')),
  );
  const emptyTanks = useFromAppliance(emptyTanksOf);
  const tanksStatus = useParameter('tanksStatus');
  return { isVeskoDosivant: isInPass, tanksStatus, emptyTanks, hasEmptyTanks: isInPass && emptyTanks.length > 0 };
}

import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useParameter } from '@/appliances/hooks/useParameter';
import { emptyTanksOf } from '@/appliances/model/laundryStatus';
import { isInTankPass } from '@/appliances/model/tankPass';

/** The active appliance's detergent tanks. Empty ones are only reported for subscribers of the tank pass. */
export function useDosivant() {
  const isInPass = useFromAppliance(isInTankPass);
  const emptyTanks = useFromAppliance(emptyTanksOf);
  const tanksStatus = useParameter('tanksStatus');
  return { isVeskoDosivant: isInPass, tanksStatus, emptyTanks, hasEmptyTanks: isInPass && emptyTanks.length > 0 };
}

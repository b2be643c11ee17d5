import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { canDrive } from '@/screens/appliance-dashboard/model/reach';
import { getStartObstacle } from './state/getStartObstacle';

/** The translated reason why an appliance, by default the active one, can't start a program now; undefined if it can. */
export function useStartObstacle(named?: string) {
  const reach = useReach(named);
  const macAddress = useMacAddress(named);
  const busy = useAppSelector((state) => getStartObstacle(state, macAddress));
  return canDrive(reach)
    ? busy && translate(busy)
    : ['TITLE', 'DESCRIPTION'].map((part) => translate(`APPLIANCE_DASHBOARD.${reach}_${part}`)).join('. ');
}

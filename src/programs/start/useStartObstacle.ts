import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useReach } from '@/screens/appliance-dashboard/components/useReach';
import { canDrive } from '@/screens/appliance-dashboard/model/reach';
import { getStartObstacle } from './state/getStartObstacle';

/** Why the open appliance takes no program now, in words; nothing when it does. */
export function useStartObstacle() {
  const reach = useReach();
  const macAddress = useMacAddress();
  const busy = useAppSelector((state) => getStartObstacle(state, macAddress));
  return canDrive(reach)
    ? busy && translate(busy)
    : ['TITLE', 'DESCRIPTION'].map((part) => translate(`APPLIANCE_DASHBOARD.${reach}_${part}`)).join('. ');
}

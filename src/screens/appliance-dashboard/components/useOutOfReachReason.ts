import { translate } from '@/app/core/translate';
import { canDrive } from '../model/reach';
import { useReach } from './useReach';

/** Why an appliance can't be controlled now; undefined if it can. Defaults to the active appliance. */
export function useOutOfReachReason(named?: string) {
  const reach = useReach(named);
  return canDrive(reach) ? undefined : translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`);
}

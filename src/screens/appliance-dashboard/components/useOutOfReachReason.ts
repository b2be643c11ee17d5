import { translate } from '@/app/core/translate';
import { canDrive } from '../model/reach';
import { useReach } from './useReach';

/** Why the active appliance can't be controlled now; undefined if it can. */
export function useOutOfReachReason() {
  const reach = useReach();
  return canDrive(reach) ? undefined : translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`);
}

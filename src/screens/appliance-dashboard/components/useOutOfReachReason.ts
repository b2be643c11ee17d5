import { translate } from '@/app/core/translate';
import { canDrive } from '../model/reach';
import { useReach } from './useReach';

/** Why the open appliance can't be driven now; nothing when it can. */
export function useOutOfReachReason() {
  const reach = useReach();
  return canDrive(reach) ? undefined : translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`);
}

import { translate } from '@/app/core/translate';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';

/** Why the open purifier can't be driven now; nothing when it can. */
export function useOutOfReachReason() {
  const reach = useReach();
  return canDrive(reach) ? undefined : translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`);
}

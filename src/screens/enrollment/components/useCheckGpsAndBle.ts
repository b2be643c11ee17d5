import { firstValueFrom } from 'rxjs';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { GeolocationService } from '@/app/frame/utils/GeolocationService';
import { Permission } from '@/platform/permissions/types';

const PATIENCE_MS = 5000;

const geolocalPermission = () => firstValueFrom(PermissionsService.getInstance().checkOnly(Permission.location));

async function getDevicePosition() {
  // A browser would put its own question, without a reason.
  if ((await geolocalPermission()) !== 'granted') return undefined;
  const position$ = GeolocationService.getInstance().getCurrentPosition({ timeout: PATIENCE_MS });
  return firstValueFrom(position$).catch(() => undefined);
}

const checks = { geolocalPermission, getDevicePosition };

/** What the phone tells of its location. Neither asks the person anything. */
export const useCheckGpsAndBle = () => checks;

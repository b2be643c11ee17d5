import { firstValueFrom } from 'rxjs';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { GeolocationService } from '@/app/frame/utils/GeolocationService';
import { Permission } from '@/platform/permissions/types';

const PATIENCE_MS = 5000;

const geolocalPermission = () => firstValueFrom(PermissionsService.getInstance().checkOnly(Permission.location));

async function getDevicePosition() {
  // Doesn't trigger the permission dialog, as a browser's would appear without an explanation.
  if ((await geolocalPermission()) !== 'granted') return undefined;
  const position$ = GeolocationService.getInstance().getCurrentPosition({ timeout: PATIENCE_MS });
  return firstValueFrom(position$).catch(() => undefined);
}

const checks = { geolocalPermission, getDevicePosition };

/** The device's position and the location permission. Neither function opens a permission dialog. */
export const useCheckGpsAndBle = () => checks;

/*
 * Reads the phone's position for the enrollment without ever failing: a refusal, an error or a
 * timeout all give undefined, so callers can go on without a place.
 */
import { firstValueFrom } from 'rxjs';
import { PermissionsService } from '@/app/frame/permissions/PermissionsService';
import { GeolocationService } from '@/app/frame/utils/GeolocationService';
import { Permission } from '@/platform/permissions/types';

const PATIENCE_MS = 5000;

export const geolocalPermission = () => firstValueFrom(PermissionsService.getInstance().checkOnly(Permission.location));

/** Undefined without the location permission, or after a timeout. Never asks the person. */
export async function getDevicePosition() {
  try {
    if ((await geolocalPermission()) !== 'granted') return undefined;
    // The await is needed inside the try: a promise returned directly would reject outside the
    // catch.
    return await firstValueFrom(GeolocationService.getInstance().getCurrentPosition({ timeout: PATIENCE_MS }));
  } catch {
    return undefined;
  }
}

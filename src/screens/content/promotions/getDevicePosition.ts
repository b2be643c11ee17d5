import { firstValueFrom, timeout } from 'rxjs';
import { readPhonePosition } from '@/session/device/readPhonePosition';

const PATIENCE_MS = 3000;

/** Undefined without the location permission, or after a timeout. */
export const getDevicePosition = () =>
  firstValueFrom(readPhonePosition().pipe(timeout(PATIENCE_MS))).catch(() => undefined);

import { firstValueFrom, timeout } from 'rxjs';
import { readPhonePosition } from '@/services/utils/readPhonePosition';

const PATIENCE_MS = 3000;

/** Nothing where the phone may not tell, or takes long to. */
export const getDevicePosition = () =>
  firstValueFrom(readPhonePosition().pipe(timeout(PATIENCE_MS))).catch(() => undefined);

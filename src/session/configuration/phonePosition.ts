import { throwError, type Observable } from 'rxjs';
import { defineSlot } from '@/app/core/points';
import type { Position } from '@/services/configuration/model/discoverItems';

/** Returns the phone's position, as exactly as possible. Implemented by the location service when it's registered. */
export const phonePosition = defineSlot({
  read: (): Observable<Position> => throwError(() => new Error('No location service')),
});

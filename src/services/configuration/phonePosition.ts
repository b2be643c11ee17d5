import { throwError, type Observable } from 'rxjs';
import { defineSlot } from '@/app/core/points';
import type { Position } from './model/discoverItems';

/** Where the phone is, as exactly as it can tell. The location service fills this in when it's registered. */
export const phonePosition = defineSlot({
  read: (): Observable<Position> => throwError(() => new Error('No location service')),
});

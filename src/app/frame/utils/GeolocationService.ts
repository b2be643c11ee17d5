/*
 * Asks the platform for a position anew on each subscription. The wait ends with the first of an
 * answer, the caller's time limit or the end of the service.
 */
import { defer, takeUntil, timeout, type Observable } from 'rxjs';
import { Service } from '@/app/core/Service';
import { location } from '@/platform/location/location';
import type { Position } from '@/platform/location/types';

interface PositionOptions {
  enableHighAccuracy?: boolean;
  /** Milliseconds. */
  timeout?: number;
}

/** The phone's location. The caller has to check the permission first. */
export class GeolocationService extends Service {
  getCurrentPosition({ enableHighAccuracy = false, timeout: patience }: PositionOptions = {}): Observable<Position> {
    const position = defer(() => location.read({ highAccuracy: enableHighAccuracy }));
    // Without a limit, or with 0, the wait is open-ended. A limit that runs out is an error, while
    // the service's end completes the stream quietly.
    return (patience ? position.pipe(timeout(patience)) : position).pipe(takeUntil(this.destroyed$));
  }
}

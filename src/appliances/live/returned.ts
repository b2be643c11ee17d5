import { Observable, share } from 'rxjs';
import { appState } from '@/platform/app-state/appState';
import { network } from '@/platform/network/network';

/** After an absence of this length, much may have changed. */
const LONG_MS = 5000;

/**
 * Emits when the app is in the foreground again or has a network again: the time since which it was away, in
 * milliseconds, or undefined if that was only a moment.
 */
export const returned$ = new Observable<number | undefined>((subscriber) => {
  let leftAt: number | undefined;
  const listen = (isBack: boolean, sleptAt = Date.now()) => {
    if (!isBack) {
      leftAt ??= Date.now();
      return;
    }
    // If no "inactive" event came before, the device has slept or has changed its network.
    const since = leftAt ?? sleptAt;
    subscriber.next(leftAt === undefined || Math.abs(Date.now() - since) > LONG_MS ? since : undefined);
    leftAt = undefined;
  };
  const ends = [
    appState.subscribe(listen),
    // In the background there's no need to reconnect.
    network.subscribe((isOnline) => appState.isActive() && listen(isOnline)),
  ];
  return () => ends.forEach((end) => end());
}).pipe(share());

/** Emits as soon as the device has no network, long before a connection times out. */
export const offline$ = new Observable<void>((subscriber) =>
  network.subscribe((isOnline) => {
    if (!isOnline) subscriber.next();
  }),
);

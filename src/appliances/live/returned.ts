import { Observable, share } from 'rxjs';
import { appState } from '@/platform/app-state/appState';
import { network } from '@/platform/network/network';

/** After an absence of this length, much may have changed. */
const LONG_MS = 5000;

/**
 * Emits when the app is in the foreground again or has a network again. The value tells whether it was away for long.
 */
export const returned$ = new Observable<boolean>((subscriber) => {
  let leftAt: number | undefined;
  const listen = (isBack: boolean) => {
    if (!isBack) {
      leftAt ??= Date.now();
      return;
    }
    // If no "inactive" event came before, the device has slept or has changed its network.
    subscriber.next(leftAt === undefined || Date.now() - leftAt > LONG_MS);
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

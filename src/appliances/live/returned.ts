import { Observable, share } from 'rxjs';
import { appState } from '@/platform/app-state/appState';
import { network } from '@/platform/network/network';

/** An absence after which much may have changed. */
const LONG_MS = 5000;

/** Emits when the app is in front again or has a network again: whether it was away for long. */
export const returned$ = new Observable<boolean>((subscriber) => {
  let leftAt: number | undefined;
  const listen = (isBack: boolean) => {
    if (!isBack) {
      leftAt ??= Date.now();
      return;
    }
    // Without a farewell the device has slept, or has changed its network.
    subscriber.next(leftAt === undefined || Date.now() - leftAt > LONG_MS);
    leftAt = undefined;
  };
  const ends = [
    appState.subscribe(listen),
    // Behind other apps it's no use to hurry.
    network.subscribe((isOnline) => appState.isActive() && listen(isOnline)),
  ];
  return () => ends.forEach((end) => end());
}).pipe(share());

/** Emits as soon as the device knows that it has no network, long before a connection notices. */
export const offline$ = new Observable<void>((subscriber) =>
  network.subscribe((isOnline) => {
    if (!isOnline) subscriber.next();
  }),
);

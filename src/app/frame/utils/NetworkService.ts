/*
 * Shares one connectivity listener among its subscribers and replays the latest state to
 * newcomers. When the last one leaves, the listener is removed, and the next subscriber starts
 * afresh.
 */
import { Observable, shareReplay, takeUntil } from 'rxjs';
import { Service } from '@/app/core/Service';
import { connectivity } from '@/platform/connectivity/connectivity';
import type { ConnectivityState } from '@/platform/connectivity/types';

/** The phone's network. */
export class NetworkService extends Service {
  static override readonly outlivesSession = true;

  private readonly status$ = new Observable<ConnectivityState>((subscriber) => {
    let hasChanged = false;
    const leave = connectivity.subscribe((state) => {
      hasChanged = true;
      subscriber.next(state);
    });
    // Read only after listening, so no change in between is missed. Once a change has come, this
    // answer may be older and is dropped.
    connectivity.read().then(
      (state) => !hasChanged && subscriber.next(state),
      (error: unknown) => subscriber.error(error),
    );
    return leave;
  }).pipe(takeUntil(this.destroyed$), shareReplay({ bufferSize: 1, refCount: true }));

  /** Emits the current state and every change. */
  getStatus$ = () => this.status$;
}

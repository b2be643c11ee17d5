import { defer, filter, finalize, map, of, race, share, take, tap, type Observable } from 'rxjs';
import { patience } from '@/app/core/patience';
import { ble } from '@/platform/ble/ble';
import { bleEvent$ } from './bleStreams';

/**
 * Needed because the system's connect call has no timeout. In the background it may go on: the device's return wakes the
 * app, and nothing else would.
 */
const CONNECT_TIMEOUT_MS = 20_000;
const tooLate = patience(CONNECT_TIMEOUT_MS).pipe(
  map((): never => {
    throw new Error('The device does not answer');
  }),
);

const hangUp = (deviceId: string) => void ble.disconnect(deviceId).catch(() => {});

/**
 * The app's Bluetooth connections. Concurrent attempts to connect to a device share one request, as they would disturb
 * each other. Unsubscribing cancels a pending request, but keeps an established connection.
 */
export class BleLinks {
  private readonly mtus = new Map<string, number>();
  private readonly requests = new Map<string, Observable<number>>();
  private readonly stopListening = ble.on('disconnected', ({ deviceId }) => this.forget(deviceId));

  /** Emits the connection's MTU once it's established. */
  open(deviceId: string): Observable<number> {
    return defer(() => {
      const mtu = this.mtus.get(deviceId);
      return mtu === undefined ? (this.requests.get(deviceId) ?? this.request(deviceId)) : of(mtu);
    });
  }

  lost(deviceId: string): Observable<unknown> {
    return bleEvent$('disconnected').pipe(
      filter((event) => event.deviceId === deviceId),
      take(1),
    );
  }

  forget(deviceId: string) {
    this.mtus.delete(deviceId);
  }

  closeAll() {
    this.stopListening();
    for (const deviceId of this.mtus.keys()) hangUp(deviceId);
  }

  private request(deviceId: string) {
    const request$ = race(
      defer(() => ble.connect(deviceId)),
      tooLate,
    ).pipe(
      map(({ mtu }) => mtu),
      tap((mtu) => this.mtus.set(deviceId, mtu)),
      finalize(() => {
        this.requests.delete(deviceId);
        if (!this.mtus.has(deviceId)) hangUp(deviceId);
      }),
      share(),
    );
    this.requests.set(deviceId, request$);
    return request$;
  }
}

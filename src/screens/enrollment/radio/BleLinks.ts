import { defer, filter, finalize, map, of, share, take, tap, timeout, type Observable } from 'rxjs';
import { ble } from '@/platform/ble/ble';
import { bleEvent$ } from './bleStreams';

/** A phone would wait for a silent device for ever. */
const CONNECT_TIMEOUT_MS = 20_000;

const hangUp = (deviceId: string) => void ble.disconnect(deviceId).catch(() => {});

/**
 * The links that the app holds. Attempts to reach one device share one request, so that none fails or cuts another.
 * A link outlives those who have asked for it; a request doesn't.
 */
export class BleLinks {
  private readonly mtus = new Map<string, number>();
  private readonly requests = new Map<string, Observable<number>>();
  private readonly stopListening = ble.on('disconnected', ({ deviceId }) => this.forget(deviceId));

  /** Gives the link's MTU once it stands. */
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
    const request$ = defer(() => ble.connect(deviceId)).pipe(
      timeout(CONNECT_TIMEOUT_MS),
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

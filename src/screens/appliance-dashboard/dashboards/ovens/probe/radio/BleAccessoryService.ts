import {
  catchError,
  concat,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  finalize,
  ignoreElements,
  mergeMap,
  repeat,
  share,
  shareReplay,
  switchMap,
  takeWhile,
  timer,
  type Observable,
} from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { fromBase64 } from '@/platform/files/base64';
import { BleManagerService } from '@/screens/enrollment/radio/BleManagerService';
import { BleState } from '@/screens/enrollment/radio/model/BleState';
import type { ScannedDevice } from '@/screens/enrollment/radio/model/ScannedDevice';
import type { Accessory, ProbeReading } from '../model/Probe';
import { PROBE_SERVICE, READING_CHARACTERISTIC, readAdvertisement, readReading } from '../model/probeProtocol';
import type { AccessorySearch } from '../state/accessoriesSlice';

const SCAN_EVERY_MS = 8000;
const SCAN_PAUSE_MS = 1000;

const undecided = new Set<BleState>([BleState.Unknown, BleState.Resetting]);

/** Don't cache the instance: it's destroyed at the end of an enrollment, while a cooking may still be running. */
const manager = () => BleManagerService.getInstance();

const accessoriesAmong = ({ uuids, options: { only, without = [] } }: AccessorySearch) =>
  mergeMap(({ id: deviceId, localName, rssi, manufacturerData }: ScannedDevice): Accessory[] => {
    const told = readAdvertisement(fromBase64(manufacturerData ?? ''), uuids);
    if (!told || without.includes(told.id) || (only && only !== told.id)) return [];
    return [{ ...told, deviceId, name: localName ?? '', rssi: rssi ?? undefined }];
  });

/** Android takes permissions back from apps that haven't been used for months, and tells only who asks for them. */
const askAgain = () =>
  manager()
    .requestAccess()
    .pipe(
      ignoreElements(),
      catchError(() => EMPTY),
    );

/** Finds probes by their Bluetooth advertisements, and gets a reading per second over a connection. */
export class BleAccessoryService extends Service {
  /** A scan reports each device only once, so it's restarted regularly. All subscribers share it. */
  private readonly sightings$ = timer(0, SCAN_EVERY_MS).pipe(
    switchMap(() =>
      timer(SCAN_PAUSE_MS).pipe(
        switchMap(() => this.freshScan()),
        catchError((error: unknown) => {
          logger.log('Uncaught error in start-scan-ble-accessory epic:', error);
          return EMPTY;
        }),
      ),
    ),
    share(),
  );

  /** Shared, as Android refuses a second question while the first one is open. */
  readonly adapter$ = defer(() => concat(askAgain(), manager().getBleStatus$())).pipe(
    repeat({ delay: SCAN_PAUSE_MS }),
    filter((state) => !undecided.has(state)),
    distinctUntilChanged(),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

  search(wanted: AccessorySearch) {
    return this.sightings$.pipe(accessoriesAmong(wanted));
  }

  /** Starts a single scan immediately. */
  forceSearch(wanted: AccessorySearch) {
    return this.freshScan().pipe(accessoriesAmong(wanted));
  }

  /** Completes or fails when the connection ends. Unsubscribing disconnects. */
  listen({ deviceId }: Accessory): Observable<ProbeReading> {
    return defer(() => {
      const ble = manager();
      return ble.connect(deviceId).pipe(
        takeWhile(({ connectionInfo }) => connectionInfo.connected),
        switchMap(() => ble.discoverServices(deviceId)),
        switchMap(() => ble.monitorCharacteristic(deviceId, PROBE_SERVICE, READING_CHARACTERISTIC)),
        mergeMap(({ value = '' }) => [readReading(fromBase64(value)) ?? []].flat()),
        finalize(() => void ble.disconnect(deviceId).catch(() => {})),
      );
    });
  }

  private freshScan() {
    manager().stopScan();
    return manager().searchDevices();
  }
}

/*
 * Takes an appliance through enrollment by Bluetooth: scan, connect, discover, send the network's
 * credentials, read the log. Sending and reading both go through `whenConnected`, which connects
 * with retries, discovers the characteristics and runs the given work on them. Along the way they
 * move one shared state, which returns to StandBy when the connection's observable ends.
 * Parameters are checked on the call, but connecting waits for a subscriber. Failing to connect
 * completes a request without an error, while failures after that reach its subscriber.
 */
import {
  BehaviorSubject,
  catchError,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  finalize,
  map,
  repeat,
  retry,
  share,
  shareReplay,
  Subject,
  switchMap,
  takeUntil,
  tap,
  throwError,
  timer,
  type Observable,
} from 'rxjs';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { fromBase64, toBase64 } from '@/platform/files/base64';
import { BleManagerService, isBlank } from './BleManagerService';
import { discoverAppliance, type ConnectionData } from './discoverAppliance';
import { BleEnrollState } from './model/BleEnrollState';
import { APPLIANCE_MARKS, APPLIANCE_NAME } from './model/bleProtocol';
import { isExpectedAppliance } from '../model/enrollmentCheck';
import { isRefused } from './model/FirmwareLog';
import type { AnswerPair } from './model/gattRecords';
import { FIRMWARE_LOG_PACKET, makeWifiDataPacket } from './model/packets';
import type { ScannedDevice } from './model/ScannedDevice';
import { mqttLogger } from './mqttLogger';
import { raceToConnect } from './raceToConnect';

const ATTEMPT_STEP_MS = 5000;
const RETRIES = 5;
const RETRY_PAUSE_MS = 1000;
/**
 * Counted from the end of one read to the start of the next, so slow answers don't make reads
 * overlap.
 */
const LOG_PAUSE_MS = 1500;

export interface FirmwareData {
  /** A `FirmwareLog` as a JSON string; '' if the appliance has sent none. */
  message: string;
  macAddress: string;
}

interface Credentials {
  deviceIdentifier: string;
  wifiSsid: string;
  wifiPassword: string;
  /** The only appliance that may get them; any, if it isn't known yet. */
  macAddress?: string;
}

/**
 * One shared instance, so that callers can recognise this case by identity.
 */
export const OTHER_APPLIANCE = new Error('Another appliance has answered');

/**
 * `||` rather than `??`, so an empty local name also falls back to `name`.
 */
const isNamedLikeAppliance = ({ localName, name }: ScannedDevice) => APPLIANCE_NAME.test(localName || name || '');
/**
 * The mark is the last byte of the manufacturer data; missing or empty data counts as 0.
 */
const isMarked = ({ manufacturerData }: ScannedDevice) =>
  APPLIANCE_MARKS.includes(fromBase64(manufacturerData ?? '').at(-1) ?? 0);

/**
 * The order matters, as these are spread into positional parameters: service, characteristic to
 * write to, characteristic that answers.
 */
const uuidsOf = ({ serviceUuid, enrollCharUuid, monitorCharacteristicUuid }: ConnectionData) =>
  [serviceUuid, enrollCharUuid, monitorCharacteristicUuid] as const;

/** Finds appliances by Bluetooth, gives them the home's network and reads their log. */
export class BleEnrollService extends Service {
  private readonly enrollStateSubject = new BehaviorSubject<BleEnrollState>(BleEnrollState.StandBy);
  /**
   * A new subscriber gets the current state at once, and setting the same state twice emits once.
   */
  readonly enrollState$ = this.enrollStateSubject.pipe(
    distinctUntilChanged(),
    takeUntil(this.destroyed$),
    shareReplay({ bufferSize: 1, refCount: true }),
  );
  /** Emits when a device can't be reached. The request's own observable just completes in that case. */
  readonly emitterEventFailedDataChange = new Subject<{ errorDataChange: true }>();
  /**
   * Only used for logging. The work gets its connection as an argument, so data left from an
   * earlier device is never written to.
   */
  private currentConnectionData?: ConnectionData;

  destroy() {
    BleEnrollService.destroyInstance();
  }

  searchDevices(checksManufacturer = false): Observable<ScannedDevice> {
    return BleManagerService.getInstance()
      .searchDevices()
      .pipe(
        filter((device) => isNamedLikeAppliance(device) && (!checksManufacturer || isMarked(device))),
        tap((device) => logger.log('BleEnrolService.searchDevices() found connectable device [tresk]:', device)),
      );
  }

  stopBleScan(alsoDisconnects: boolean) {
    const manager = BleManagerService.getInstance();
    manager.stopScan();
    // Not awaited, and a failed disconnect is ignored; without the catch it would be an unhandled
    // rejection.
    if (alsoDisconnects && manager.connectedDevice) manager.disconnect(manager.connectedDevice.id).catch(() => {});
  }

  /** Emits the MAC address when the appliance has accepted the packet. Its log tells whether it joins the network. */
  sendWifiCredentialsToFw({ deviceIdentifier, wifiSsid, wifiPassword, macAddress }: Credentials): Observable<string> {
    // An empty password passes, as open networks have none; a blank network name doesn't.
    if (isBlank(deviceIdentifier) || isBlank(wifiSsid) || typeof wifiPassword !== 'string')
      return throwError(
        () => new Error(`BleEnrollService.enroll() error: invalid parameter: ${deviceIdentifier} ${wifiSsid}`),
      );
    logger.log(
      `sendWifiCredentialsToFw: BleEnrollService.enroll(deviceIdentifier=${deviceIdentifier}, wifiSsid=${wifiSsid})`,
      this.currentConnectionData,
    );
    // Deferred, so an error thrown while making the packets reaches the subscriber instead of the
    // caller, and each subscription makes its own.
    return defer(() => {
      // Created before connecting, so that credentials that are too long for a packet fail at once.
      const packets = [toBase64(makeWifiDataPacket(wifiSsid, wifiPassword)), toBase64(FIRMWARE_LOG_PACKET)] as const;
      return this.whenConnected(deviceIdentifier, (connection) => {
        // Must stay ahead of the write: the MAC address is known only after discovery, and this is
        // the last point before the password is sent.
        if (!isExpectedAppliance({ macAddress }, connection)) throw OTHER_APPLIANCE;
        this.moveTo(BleEnrollState.Writing);
        logger.log('writeCharacteristicWithAsyncResponse', deviceIdentifier, ...uuidsOf(connection));
        return BleManagerService.getInstance()
          .writeCharacteristicWithAsyncResponse(deviceIdentifier, ...uuidsOf(connection), ...packets, this.awaitAnswer)
          .pipe(
            map((answers) => {
              // The pair holds the first response and the last one, which are the same record if
              // only one came. A refusal is looked for in the first.
              if (isRefused(answers[0].value)) throw new Error('The appliance has refused the packet');
              this.answered(answers);
              return connection.macAddress;
            }),
          );
      });
    });
  }

  /**
   * A single read; continuous polling is `startFwLogging` with `repeats`.
   */
  pollingForFirmwareData(deviceIdentifier: string): Observable<FirmwareData> {
    logger.log('[BleEnrollService::pollingForFirmwareData]');
    return this.startFwLogging(deviceIdentifier, false);
  }

  /** Reads the log once or, with `repeats`, polls it until the connection is lost. */
  startFwLogging(deviceIdentifier: string, repeats: boolean): Observable<FirmwareData> {
    if (isBlank(deviceIdentifier)) return throwError(() => new Error('Invalid device id'));
    // `repeat` reacts to completion only, so a read that fails, for example by getting no answer,
    // ends the polling with that error.
    return this.whenConnected(deviceIdentifier, (connection) =>
      this.readLog(deviceIdentifier, connection).pipe(repeat({ count: repeats ? Infinity : 1, delay: LOG_PAUSE_MS })),
    );
  }

  /** Emits when the device is connected. */
  connect(deviceIdentifier: string) {
    // Deferred, so the state changes to Connecting on subscription and not on the call.
    return defer(() => {
      logger.log(`BleEnrollService._connect(deviceIdentifier=${deviceIdentifier})`);
      this.moveTo(BleEnrollState.Connecting);
      return raceToConnect(deviceIdentifier, ATTEMPT_STEP_MS).pipe(retry({ delay: pauseAfterFailure }));
    }).pipe(
      catchError(() => {
        logger.log('catch error emitterEventFailedDataExchange');
        this.emitterEventFailedDataChange.next({ errorDataChange: true });
        return EMPTY;
      }),
      takeUntil(this.destroyed$),
      finalize(() => this.moveTo(BleEnrollState.StandBy)),
      share(),
    );
  }

  /**
   * Should `connect` emit again, `switchMap` drops the running discovery and work and starts both
   * over on the new connection.
   */
  private whenConnected<T>(deviceIdentifier: string, work: (connection: ConnectionData) => Observable<T>) {
    return this.connect(deviceIdentifier).pipe(
      tap(() => this.moveTo(BleEnrollState.Connected)),
      switchMap(() => discoverAppliance(deviceIdentifier)),
      tap((connection) => (this.currentConnectionData = connection)),
      switchMap(work),
      takeUntil(this.destroyed$),
    );
  }

  private readLog(deviceIdentifier: string, connection: ConnectionData) {
    return defer(() => {
      // Each poll thus passes through StandBy, WaitingResponse and Enrolled; without this step,
      // the next one would still show Enrolled while its request is queued and written.
      this.moveTo(BleEnrollState.StandBy);
      return BleManagerService.getInstance().writeLoggingCharacteristicWithAsyncResponseArray(
        deviceIdentifier,
        ...uuidsOf(connection),
        toBase64(FIRMWARE_LOG_PACKET),
        this.awaitAnswer,
      );
    }).pipe(
      tap((answers) => this.answered(answers)),
      map(([, log]) => ({ message: log.value ?? '', macAddress: connection.macAddress })),
    );
  }

  /**
   * An arrow function, as it's handed over as a callback and needs its `this`. It's called once
   * the packets are written.
   */
  private readonly awaitAnswer = () => this.moveTo(BleEnrollState.WaitingResponse);

  private answered([one, other]: AnswerPair) {
    logger.log('Got async response:', one.value, other.value);
    this.moveTo(BleEnrollState.Enrolled);
  }

  private moveTo(state: BleEnrollState) {
    this.enrollStateSubject.next(state);
  }
}

/**
 * `failures` starts at 1. Failures 1 to 5 each lead to a new attempt after a second; the sixth is
 * passed on, also after that pause, which makes six attempts at most.
 */
function pauseAfterFailure(error: unknown, failures: number) {
  return timer(RETRY_PAUSE_MS).pipe(
    tap(() => {
      mqttLogger('[Retrying BLE Connection to device]');
      // Throwing inside the notifier is what makes `retry` give up; emitting makes it subscribe
      // again.
      if (failures > RETRIES) throw error;
    }),
  );
}

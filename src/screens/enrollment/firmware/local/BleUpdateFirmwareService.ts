/*
 * Talks to an appliance over Bluetooth in one-shot exchanges: connect, discover its
 * characteristics, write a packet, and take the first answer. Both the version request and the
 * switch to update mode go through ask, which builds on connect. The connection state is shared in
 * one subject that moves from StandBy to Connecting and WaitingResponse, and returns to StandBy
 * however the exchange ends. Destroying the service ends running exchanges.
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
  retry,
  share,
  shareReplay,
  switchMap,
  take,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import { hexOf } from '@/app/core/hexOf';
import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { toBase64 } from '@/platform/files/base64';
import { isMarked } from '../../model/bleDevices';
import { BleManagerService, NO_ANSWER } from '../../radio/BleManagerService';
import { discoverAppliance } from '../../radio/discoverAppliance';
import { BleEnrollState } from '../../radio/model/BleEnrollState';
import { nameCodeOf } from '../../radio/model/bleProtocol';
import { isRefused, readLog } from '../../radio/model/FirmwareLog';
import { FIRMWARE_INFO_PACKET, LOCAL_UPDATE_PACKET } from '../../radio/model/packets';
import { mqttLogger } from '../../radio/mqttLogger';
import { raceToConnect } from '../../radio/raceToConnect';

const ATTEMPT_STEP_MS = 3000;
/**
 * Counts repetitions after the first try, so a connection is tried up to six times, with a pause
 * of one second between tries.
 */
const RETRIES = 5;
const RETRY_PAUSE_MS = 1000;

const pauseBeforeRetry = () => timer(RETRY_PAUSE_MS).pipe(tap(() => mqttLogger('[Retrying BLE Connection to device]')));

/** The Bluetooth part of an update: reads the firmware version, and switches the appliance to update mode. */
export class BleUpdateFirmwareService extends Service {
  private readonly updateFirmwareStateSubject = new BehaviorSubject<BleEnrollState>(BleEnrollState.StandBy);
  /**
   * A late subscriber gets the current state at once, and repeated equal states are dropped.
   */
  readonly enrollState$ = this.updateFirmwareStateSubject.pipe(
    distinctUntilChanged(),
    takeUntil(this.destroyed$),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

  constructor() {
    super();
    logger.log('BleUpdateFirmwareService.init() - Initialized!');
  }

  destroy() {
    BleUpdateFirmwareService.destroyInstance();
  }

  /** Finds appliances of the type. */
  searchDevices(type: string) {
    // The type's code may appear in either of the two names, and either name may be absent. The
    // manufacturer data must carry the mark as well, so a matching name alone isn't enough.
    const code = nameCodeOf(type);
    return BleManagerService.getInstance()
      .searchDevices()
      .pipe(
        tap((device) => logger.log('search device for update firmware new', device)),
        filter(
          ({ localName, name, manufacturerData }) =>
            isMarked(manufacturerData) && [localName, name].some((told) => told?.includes(code)),
        ),
      );
  }

  readFirmwareInfo(deviceIdentifier: string) {
    return this.ask(deviceIdentifier, FIRMWARE_INFO_PACKET).pipe(
      map(({ answer, macAddress }) => ({ ...readLog(answer), macAddress })),
    );
  }

  /**
   * Makes the appliance open the access point to which the firmware file is uploaded. It may close Bluetooth for that
   * without an answer.
   */
  switchToLocalUpdate(deviceIdentifier: string) {
    return this.ask(deviceIdentifier, LOCAL_UPDATE_PACKET).pipe(
      map(({ answer }) => {
        // A refusal is thrown here, above the catchError, which passes it on because it isn't
        // NO_ANSWER.
        if (isRefused(answer)) throw new Error('The appliance has refused the update');
      }),
      catchError((error: unknown) => {
        // Silence counts as success, but then the stream completes without a value. Callers must
        // act on completion, since waiting for a value would miss this case.
        if (error !== NO_ANSWER) throw error;
        return EMPTY;
      }),
    );
  }

  /** Emits when the device is connected. */
  connect(deviceIdentifier: string) {
    // Deferred, so that the state changes to Connecting on subscription and not when the method is
    // called.
    return defer(() => {
      logger.log(`BleUpdateFirmwareService._connect(deviceIdentifier=${deviceIdentifier})`);
      this.updateFirmwareStateSubject.next(BleEnrollState.Connecting);
      // The retry sits inside the defer, so the state isn't set again between tries, and finalize
      // runs only after the last one.
      return raceToConnect(deviceIdentifier, ATTEMPT_STEP_MS).pipe(retry({ count: RETRIES, delay: pauseBeforeRetry }));
    }).pipe(
      takeUntil(this.destroyed$),
      finalize(() => this.updateFirmwareStateSubject.next(BleEnrollState.StandBy)),
      share(),
    );
  }

  private ask(deviceIdentifier: string, packet: Uint8Array) {
    // The take(1) below unsubscribes from the connection after the first answer, which triggers
    // finalize in connect and brings the state back to StandBy.
    return this.connect(deviceIdentifier).pipe(
      switchMap(() => discoverAppliance(deviceIdentifier)),
      switchMap(({ serviceUuid, enrollCharUuid, monitorCharacteristicUuid, macAddress }) => {
        // The characteristics come from the discovery, so nothing can be written before it has
        // finished. The callback reports WaitingResponse, and the MAC address is passed along for
        // identifying the appliance.
        logger.log('Request packet:', hexOf(packet, ' '));
        return BleManagerService.getInstance()
          .writeLoggingCharacteristicWithAsyncResponse(
            deviceIdentifier,
            serviceUuid,
            enrollCharUuid,
            monitorCharacteristicUuid,
            toBase64(packet),
            () => this.updateFirmwareStateSubject.next(BleEnrollState.WaitingResponse),
          )
          .pipe(map(({ value }) => ({ answer: value, macAddress })));
      }),
      take(1),
      takeUntil(this.destroyed$),
    );
  }
}

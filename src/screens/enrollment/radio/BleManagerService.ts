import {
  catchError,
  concat,
  defer,
  delay,
  distinct,
  distinctUntilChanged,
  EMPTY,
  filter,
  finalize,
  first,
  forkJoin,
  from,
  ignoreElements,
  lastValueFrom,
  map,
  merge,
  Observable,
  of,
  share,
  shareReplay,
  Subject,
  switchMap,
  take,
  takeUntil,
  takeWhile,
  tap,
  throwError,
  timeout,
  timer,
  toArray,
  type ObservableInput,
} from 'rxjs';
import { Service } from '@/app/core/Service';
import { ble } from '@/platform/ble/ble';
import type { Sighting } from '@/platform/ble/types';
import { BleLinks } from './BleLinks';
import { bleEvent$, traced, wholeAnswers } from './bleStreams';
import { BleState } from './model/BleState';
import { isLog } from './model/FirmwareLog';
import type { AnswerPair, CharacteristicRecord, ConnectionEvent, ServiceRecord } from './model/gattRecords';
import type { BleDevice, ScannedDevice } from './model/ScannedDevice';
import { mqttLogger } from './mqttLogger';

/** Delays state changes, as an adapter's short intermediate states would make pages flicker. */
const STATE_DELAY_MS = 500;
const ANSWER_TIMEOUT_MS = 10_000;

export const NO_ANSWER = new Error('The appliance does not answer');
/** The first two services are standard ones (generic access and generic attribute), followed by the device's own. */
const STANDARD_SERVICES = 2;

const fail = (message: string) => throwError(() => new Error(message));
const isFilled = (text: unknown) => typeof text === 'string' && text !== '';
export const isBlank = (text: unknown) => typeof text !== 'string' || text.trim() === '';
const deviceIsConnectable = ({ isConnectable }: Sighting) => isConnectable !== false;
const recordOf = (uuid: string, value?: string): CharacteristicRecord => ({ id: uuid, uuid, value });

function logCall(operation: string, values: Record<string, unknown> = {}) {
  const given = Object.entries(values).map(([name, value]) => `${name}=${String(value)}`);
  mqttLogger(`BleManagerService.${operation}(${given.join(', ')})`);
}

/** All use of Bluetooth goes through this service. Its observables are shared, and stop without subscribers. */
export class BleManagerService extends Service {
  /** The last connected device; null after it has disconnected. */
  connectedDevice: BleDevice | null = null;
  private readonly links = new BleLinks();
  private readonly sightings = new Map<string, ScannedDevice>();
  private readonly scanStopped$ = new Subject<void>();
  private foundDevice$: Observable<ScannedDevice> | null = null;
  private lastExchange: Promise<unknown> = Promise.resolve();

  private readonly bleStatus$: Observable<BleState> = traced(
    { as: 'init() - _bleStatus$', starts: 'Monitoring Ble state...', failure: ' - error: ' },
    () => merge(ble.state(), bleEvent$('state')),
  ).pipe(
    delay(STATE_DELAY_MS),
    distinctUntilChanged(),
    takeUntil(this.destroyed$),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

  private readonly enableBle$ = this.shared(
    this.bleStatus$.pipe(
      take(1),
      switchMap((state) =>
        state === BleState.PoweredOff
          ? from(ble.enable()).pipe(catchError(() => EMPTY))
          : fail('BLE is not turned OFF!'),
      ),
    ),
  );

  constructor() {
    mqttLogger('new BleManagerService()');
    super();
    mqttLogger('BleManagerService.init() - Initialized!');
  }

  destroy() {
    BleManagerService.destroyInstance();
  }

  getBleStatus$() {
    return this.bleStatus$;
  }

  /** Requests the permission if the system needs one, and emits the resulting state. */
  requestAccess(): Observable<BleState> {
    const isSettled = (state: BleState) => state !== BleState.Unknown && state !== BleState.Resetting;
    const asked = defer(() => ble.requestAccess().then(() => ble.state()));
    // On iOS the state is unknown until the permission dialog is answered.
    return this.shared(concat(asked, this.bleStatus$).pipe(first(isSettled)));
  }

  /** Completes without a value if the person declines. */
  enableBle() {
    return this.enableBle$;
  }

  /**
   * A single scan, shared by all subscribers. It emits each device once, and again if its name or its mark only comes
   * later: an iPhone tells them as it hears them.
   */
  searchDevices(): Observable<ScannedDevice> {
    logCall('searchDevices');
    return (this.foundDevice$ ??= this.bleStatus$.pipe(
      take(1),
      switchMap((state) =>
        state === BleState.PoweredOn ? this.scan() : fail(`BLE must be ${BleState.PoweredOn} to start scanning!`),
      ),
      filter(deviceIsConnectable),
      distinct(({ id, name, localName, manufacturerData }) => `${id} ${!!(localName ?? name)} ${!!manufacturerData}`),
      map(({ id, name, localName, rssi, manufacturerData }) => ({
        id,
        name,
        localName,
        rssi,
        manufacturerData,
        mtu: null,
      })),
      tap((device) => this.sightings.set(device.id, device)),
      takeUntil(merge(this.scanStopped$, this.destroyed$)),
      finalize(() => {
        mqttLogger('BleManagerService.searchDevices() - _foundDevice$ finalized');
        this.foundDevice$ = null;
      }),
      share(),
    ));
  }

  /** Ends the scan for all subscribers, so that the next one emits every device again. */
  stopScan() {
    this.scanStopped$.next();
  }

  /** Emits on connect and disconnect. Unsubscribing cancels a pending attempt, but keeps an established connection. */
  connect(deviceIdentifier: string): Observable<ConnectionEvent> {
    logCall('connect', { deviceIdentifier });
    const link$ = this.links.open(deviceIdentifier).pipe(
      switchMap((mtu) => {
        const device = this.deviceOf(deviceIdentifier, mtu);
        return merge(this.links.lost(deviceIdentifier).pipe(map(() => false)), of(true)).pipe(
          tap((connected) => (this.connectedDevice = connected ? device : null)),
          map((connected) => ({ connectionInfo: { device, connected } })),
        );
      }),
    );
    return this.operation('connect', 'Connecting...', () => link$);
  }

  discoverServices(deviceIdentifier: string): Observable<ServiceRecord[]> {
    logCall('discoverServices', { deviceIdentifier });
    if (!isFilled(deviceIdentifier)) return fail(`Invalid deviceIdentifier ${deviceIdentifier}!`);
    const trace = { as: 'discoverServices() - discover observable', starts: 'Starting discovering...' };
    return this.shared(
      traced(trace, async () => {
        const services = await ble.discover(deviceIdentifier);
        return services.filter(({ uuid }) => uuid).map(({ uuid }) => ({ id: uuid, uuid }));
      }),
    );
  }

  getCharacteristicsForService(deviceIdentifier: string, serviceUuid: string): Observable<CharacteristicRecord[]> {
    logCall('getCharacteristicsForService', { deviceIdentifier, serviceUuid });
    if (!isFilled(deviceIdentifier)) return fail(`Invalid deviceIdentifier ${deviceIdentifier}!`);
    if (!isFilled(serviceUuid)) return fail(`Invalid serviceUuid ${serviceUuid}!`);
    return this.operation('getCharacteristicsForService', 'Listing characteristics...', async () => {
      const service = (await ble.discover(deviceIdentifier)).find(({ uuid }) => uuid === serviceUuid);
      return (service?.characteristicUuids ?? []).filter(Boolean).map((uuid) => recordOf(uuid));
    });
  }

  /** Fails when the connection is lost. */
  monitorCharacteristic(deviceId: string, serviceUuid: string, characteristicUuid: string) {
    const address = { deviceId, serviceUuid, characteristicUuid };
    logCall('monitorCharacteristic', address);
    const notifications$ = bleEvent$('notification').pipe(
      filter((sent) => sent.deviceId === deviceId && sent.characteristicUuid === characteristicUuid),
      map(({ value }) => recordOf(characteristicUuid, value)),
    );
    const trace = {
      as: 'monitorCharacteristic() - observable',
      starts: 'Monitoring...',
      stops: 'Stopping monitoring...',
    };
    return this.shared(
      traced(trace, () =>
        merge(
          notifications$,
          from(ble.setNotifying(address, true)).pipe(ignoreElements()),
          this.links.lost(deviceId).pipe(switchMap(() => fail(`Device ${deviceId} was disconnected`))),
        ).pipe(finalize(() => void ble.setNotifying(address, false).catch(() => {}))),
      ),
    );
  }

  readCharacteristic(deviceId: string, serviceUuid: string, characteristicUuid: string) {
    const address = { deviceId, serviceUuid, characteristicUuid };
    logCall('readCharacteristic', address);
    return this.operation('readCharacteristic', 'Reading...', async () =>
      recordOf(characteristicUuid, await ble.read(address)),
    );
  }

  /** The value isn't logged or returned, as it may be the packet with the password. */
  writeCharacteristicWithResponse(
    deviceId: string,
    serviceUuid: string,
    characteristicUuid: string,
    value: string,
  ): Observable<CharacteristicRecord> {
    const address = { deviceId, serviceUuid, characteristicUuid };
    logCall('writeCharacteristicWithResponse', address);
    if (isBlank(deviceId)) return fail(`Invalid BLE device identifier: ${deviceId}!`);
    if (isBlank(serviceUuid)) return fail(`Invalid BLE service UUID: ${serviceUuid}!`);
    if (isBlank(characteristicUuid)) return fail(`Invalid BLE characteristic UUID: ${characteristicUuid}!`);
    if (typeof value !== 'string') return fail('Invalid Base64 value!');
    return this.operation('writeCharacteristicWithResponse', 'Writing...', async () => {
      await ble.write(address, value);
      return recordOf(characteristicUuid);
    });
  }

  /** Emits the first response and the log. */
  writeCharacteristicWithAsyncResponse(
    deviceId: string,
    serviceUuid: string,
    writeUuid: string,
    answerUuid: string,
    wifiPacket: string,
    logPacket: string,
    onWaiting: () => void,
  ): Observable<AnswerPair> {
    return this.exchange(deviceId, serviceUuid, writeUuid, answerUuid, [wifiPacket, logPacket], isLog, onWaiting);
  }

  /** Emits the first response, which may only say that the request has arrived, and the log. */
  writeLoggingCharacteristicWithAsyncResponseArray(
    deviceId: string,
    serviceUuid: string,
    writeUuid: string,
    answerUuid: string,
    packet: string,
    onWaiting: () => void,
  ): Observable<AnswerPair> {
    return this.exchange(deviceId, serviceUuid, writeUuid, answerUuid, [packet], isLog, onWaiting);
  }

  /** Emits the response to any other request. */
  writeLoggingCharacteristicWithAsyncResponse(
    deviceId: string,
    serviceUuid: string,
    writeUuid: string,
    answerUuid: string,
    packet: string,
    onWaiting: () => void,
  ): Observable<CharacteristicRecord> {
    const isAny = () => true;
    return this.exchange(deviceId, serviceUuid, writeUuid, answerUuid, [packet], isAny, onWaiting).pipe(
      map(([answer]) => answer),
    );
  }

  getServiceIndexWithOffset(index: number) {
    logCall('getServiceIndexWithOffset', { index });
    if (!Number.isFinite(index)) throw new Error(`Invalid service index: ${index}`);
    return index + STANDARD_SERVICES;
  }

  async disconnect(deviceIdentifier: string) {
    const device = this.deviceOf(deviceIdentifier, this.connectedDevice?.mtu ?? null);
    this.connectedDevice = null;
    this.links.forget(deviceIdentifier);
    logCall('_disconnect', { deviceIdentifier });
    try {
      await ble.disconnect(deviceIdentifier);
      return { device, connected: false };
    } catch (error) {
      mqttLogger('BleManagerService._disconnect() - promise rejection error: ', error);
      throw error;
    } finally {
      mqttLogger('BleManagerService._disconnect() - disconnected!');
    }
  }

  protected override onDestroy() {
    this.links.closeAll();
  }

  private scan() {
    return traced({ as: 'searchDevices() - _foundDevice$', starts: '', failure: ' - error: ' }, () =>
      merge(bleEvent$('sighting'), from(ble.startScan()).pipe(ignoreElements())).pipe(
        finalize(() => void ble.stopScan().catch(() => {})),
      ),
    );
  }

  /**
   * Writes the packets and collects responses, up to the one that is awaited. How many come before that, and whether it
   * comes at all, is up to the appliance: only silence is an error. Responses can't be matched to a request, so
   * exchanges are queued, and a running one is completed even if its caller has unsubscribed.
   */
  private exchange(
    deviceId: string,
    serviceUuid: string,
    writeUuid: string,
    answerUuid: string,
    packets: string[],
    isAwaited: (answer: string | undefined) => boolean,
    onWaiting: () => void,
  ) {
    const inTurn$ = new Observable<AnswerPair>((caller) => {
      const run = () => {
        if (caller.closed) return undefined;
        const answers$ = this.monitorCharacteristic(deviceId, serviceUuid, answerUuid).pipe(
          wholeAnswers,
          takeWhile(({ value }) => !isAwaited(value), true),
          takeUntil(timer(ANSWER_TIMEOUT_MS)),
          // The connection may be closed after the first response.
          catchError(() => EMPTY),
          toArray(),
          map((answers): AnswerPair => {
            const [receipt, last] = [answers[0], answers.at(-1)];
            if (!receipt || !last) throw NO_ANSWER;
            return [receipt, last];
          }),
        );
        const writes = packets.map((packet) =>
          this.writeCharacteristicWithResponse(deviceId, serviceUuid, writeUuid, packet),
        );
        const written$ = concat(...writes).pipe(
          timeout(ANSWER_TIMEOUT_MS),
          tap({ complete: () => caller.closed || onWaiting() }),
        );
        return lastValueFrom(forkJoin([answers$, written$]).pipe(takeUntil(this.destroyed$)));
      };
      this.lastExchange = this.lastExchange.then(run).then(
        (done) => {
          if (done) caller.next(done[0]);
          caller.complete();
        },
        (error: unknown) => caller.error(error),
      );
    });
    return this.shared(inTurn$);
  }

  private deviceOf(id: string, mtu: number | null): BleDevice {
    const { name = null, localName = null, rssi = null } = this.sightings.get(id) ?? {};
    return { id, name, localName, mtu, rssi };
  }

  private operation<T>(name: string, starts: string, work: () => ObservableInput<T>) {
    return this.shared(traced({ as: `${name}() - observable`, starts }, work));
  }

  private shared<T>(stream: Observable<T>) {
    return stream.pipe(takeUntil(this.destroyed$), share());
  }
}

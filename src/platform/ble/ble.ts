import { PermissionsAndroid, type EventSubscription } from 'react-native';
import BleManager, { BleScanMode } from 'react-native-ble-manager';
import { appState } from '../app-state/appState';
import { fromBase64, toBase64 } from '../files/base64';
import { IS_IOS, NEEDS_LOCATION_FOR_BLUETOOTH } from '../platformFlags';
import { systemSettings } from '../settings/systemSettings';
import type { AdapterState, Ble, BleEvents, CharacteristicAddress } from './types';

/**
 * The maximum size of a characteristic's value. With a lower limit the library would split a value into several writes.
 */
const MAX_VALUE_BYTES = 512;
const SMALLEST_MTU = 23;
const HEADER_BYTES = 3;

const states: Partial<Record<string, AdapterState>> = {
  on: 'PoweredOn',
  off: 'PoweredOff',
  turning_on: 'PoweredOff',
  turning_off: 'PoweredOff',
  resetting: 'Resetting',
  unsupported: 'Unsupported',
  unauthorized: 'Unauthorized',
};

/** What Android asks the person for. */
function neededPermissions() {
  const { BLUETOOTH_SCAN, BLUETOOTH_CONNECT, ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;
  return NEEDS_LOCATION_FOR_BLUETOOTH ? [ACCESS_FINE_LOCATION] : [BLUETOOTH_SCAN, BLUETOOTH_CONNECT];
}

/** Android also reports the adapter as on to an app without the permission. */
let isRefused = false;
const stateOf = (state: string) => (isRefused ? 'Unauthorized' : (states[state] ?? 'Unknown'));

let starting: Promise<void> | undefined;
/** Started lazily: iOS asks for the permission as soon as the library starts. */
const started = <T>(call: () => Promise<T>) => (starting ??= BleManager.start({ showAlert: false })).then(call);

const at = ({ deviceId, serviceUuid, characteristicUuid }: CharacteristicAddress) =>
  [deviceId, serviceUuid, characteristicUuid] as const;

/** After a refusal the permission may be given in the phone's settings, which reports nothing. */
function onReturn(listener: (state: AdapterState) => void) {
  return appState.subscribe(async (isActive) => {
    if (!isActive || !isRefused) return;
    const granted = await Promise.all(neededPermissions().map((permission) => PermissionsAndroid.check(permission)));
    isRefused = granted.includes(false);
    if (!isRefused) listener(await ble.state());
  });
}

const events: { [Event in keyof BleEvents]: (listener: (detail: BleEvents[Event]) => void) => EventSubscription } = {
  state(listener) {
    const subscription = BleManager.onDidUpdateState(({ state }) => listener(stateOf(state)));
    const leave = onReturn(listener);
    return {
      remove() {
        subscription.remove();
        leave();
      },
    };
  },
  sighting: (listener) =>
    BleManager.onDiscoverPeripheral(({ id, name, rssi, advertising }) =>
      listener({
        id,
        rssi,
        name: name ?? null,
        localName: advertising.localName ?? null,
        manufacturerData: advertising.manufacturerRawData
          ? toBase64(Uint8Array.from(advertising.manufacturerRawData.bytes))
          : null,
        isConnectable: advertising.isConnectable,
      }),
    ),
  notification: (listener) =>
    BleManager.onDidUpdateValueForCharacteristic(({ peripheral, service, characteristic, value }) =>
      listener({
        deviceId: peripheral,
        serviceUuid: service.toLowerCase(),
        characteristicUuid: characteristic.toLowerCase(),
        value: toBase64(Uint8Array.from(value)),
      }),
    ),
  disconnected: (listener) => BleManager.onDisconnectPeripheral(({ peripheral }) => listener({ deviceId: peripheral })),
};

/** On iOS the MTU is negotiated automatically. */
const mtuOf = (deviceId: string) =>
  IS_IOS
    ? BleManager.getMaximumWriteValueLengthForWithoutResponse(deviceId).then((bytes) => bytes + HEADER_BYTES)
    : BleManager.requestMTU(deviceId, MAX_VALUE_BYTES);

const EXPLORE_WITHIN_MS = 10_000;
const tooLate = () =>
  new Promise<never>((_, reject) =>
    setTimeout(() => reject(new Error('The device does not tell its services')), EXPLORE_WITHIN_MS),
  );

let lastExplored: Promise<unknown> = Promise.resolve();
/** An iPhone's library mixes up devices that are explored at the same time: one of them would never get its answer. */
function exploreInTurn(deviceId: string) {
  const answer = lastExplored.then(() => Promise.race([BleManager.retrieveServices(deviceId), tooLate()]));
  lastExplored = answer.catch(() => {});
  return answer;
}

export const ble: Ble = {
  state: () => started(() => BleManager.checkState()).then(stateOf),
  async requestAccess() {
    if (IS_IOS) return started(async () => {});
    const needed = neededPermissions();
    const answers = await PermissionsAndroid.requestMultiple(needed);
    isRefused = needed.some((permission) => answers[permission] !== 'granted');
  },
  enable: () => (IS_IOS ? systemSettings.open('bluetooth') : started(() => BleManager.enableBluetooth())),
  // By default Android listens for a tenth of the time only.
  startScan: () => started(() => BleManager.scan({ scanMode: BleScanMode.LowLatency })),
  stopScan: () => started(() => BleManager.stopScan()),
  async connect(deviceId) {
    // Otherwise Android gives up after half a minute, and a locked phone can't search for the device instead.
    await started(() => BleManager.connect(deviceId, { autoconnect: !appState.isActive() }));
    return { mtu: await mtuOf(deviceId).catch(() => SMALLEST_MTU) };
  },
  disconnect: (deviceId) => started(() => BleManager.disconnect(deviceId)),
  async discover(deviceId) {
    const { services = [], characteristics = [] } = await exploreInTurn(deviceId);
    return services.map(({ uuid }) => ({
      uuid: uuid.toLowerCase(),
      characteristicUuids: characteristics
        .filter(({ service }) => service.toLowerCase() === uuid.toLowerCase())
        .map(({ characteristic }) => characteristic.toLowerCase()),
    }));
  },
  read: async (address) => toBase64(Uint8Array.from(await BleManager.read(...at(address)))),
  write: (address, value) => BleManager.write(...at(address), [...fromBase64(value)], MAX_VALUE_BYTES),
  setNotifying: (address, isOn) =>
    isOn ? BleManager.startNotification(...at(address)) : BleManager.stopNotification(...at(address)),
  on(event, listener) {
    const subscription = events[event](listener);
    return () => subscription.remove();
  },
};

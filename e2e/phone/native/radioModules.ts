import { setTimeout as pause } from 'node:timers/promises';
import type { AdapterState, BleEvents } from '../../../src/platform/ble/types';
import { remoteRadios } from '../../../src/platform/nearby/remoteRadios';
import type { Platform } from '../bundles';
import type { Engine } from './Engine';

type Radios = ReturnType<typeof remoteRadios>;
type Done = (error: string | null, value?: unknown) => void;

const LOW_LATENCY = 2;
const EXPLORING_MS = 200;

const stateNames: Partial<Record<AdapterState, string>> = { PoweredOn: 'on', PoweredOff: 'off' };
const nameOf = (state: AdapterState) => stateNames[state] ?? state.toLowerCase();
const bytesOf = (base64: string) => [...Buffer.from(base64, 'base64')];

async function settle(work: Promise<unknown>, done: Done) {
  const [outcome] = await Promise.allSettled([work]);
  if (outcome.status === 'fulfilled') done(null, outcome.value);
  else done(String(outcome.reason));
}

/** A fake of the Bluetooth module. It reports UUIDs in capitals, as iOS does. */
function bleManager({ ble }: Radios, engine: Engine, { platform }: Owner) {
  const wanted = new Set<string>();
  /** An iPhone waits for a device until it comes, Android only if it's asked to. */
  async function connect(id: string, autoconnect?: boolean): Promise<unknown> {
    if (platform === 'android' && !autoconnect) return ble.connect(id);
    wanted.add(id);
    while (wanted.has(id) && engine.isOn) {
      const isThere = await ble.connect(id).then(
        () => true,
        () => false,
      );
      if (isThere) return undefined;
      await pause(100);
    }
    throw new Error('The connection was cancelled');
  }
  const at = (deviceId: string, serviceUuid: string, characteristicUuid: string) => ({
    deviceId,
    serviceUuid,
    characteristicUuid,
  });
  const emitter =
    <Event extends keyof BleEvents>(event: Event, toNative: (detail: BleEvents[Event]) => object) =>
    (listener: (event: object) => void) => ({
      remove: ble.on(event, (detail) => {
        // A locked phone finds nothing, also by a search that has begun before.
        if (event !== 'sighting' || !engine.isInBackground) engine.enter(() => listener(toNative(detail)));
      }),
    });
  /** The device whose services were asked for last. Of two at once, an iPhone's library forgets the first. */
  let explored = '';
  const servicesOf = async (id: string) => {
    explored = id;
    const [services] = await Promise.all([ble.discover(id), pause(EXPLORING_MS)]);
    if (platform === 'ios' && explored !== id) return new Promise(() => {});
    return {
      services: services.map(({ uuid }) => ({ uuid: uuid.toUpperCase() })),
      characteristics: services.flatMap(({ uuid, characteristicUuids }) =>
        characteristicUuids.map((each) => ({ service: uuid.toUpperCase(), characteristic: each.toUpperCase() })),
      ),
    };
  };

  return {
    start: (_: object, done: Done) => done(null),
    checkState: async (done: (state: string) => void) => done(nameOf(await ble.state())),
    enableBluetooth: (done: Done) => settle(ble.enable(), done),
    // By default, Android listens so rarely that it finds little.
    scan: ({ scanMode }: { scanMode?: number }, done: Done) =>
      platform === 'android' && scanMode !== LOW_LATENCY ? done(null) : settle(ble.startScan(), done),
    stopScan: (done: Done) => settle(ble.stopScan(), done),
    connect: (id: string, { autoconnect }: { autoconnect?: boolean }, done: Done) =>
      settle(connect(id, autoconnect), done),
    disconnect(id: string, _: boolean, done: Done) {
      wanted.delete(id);
      return settle(ble.disconnect(id), done);
    },
    requestMTU: (_id: string, _wish: number, done: Done) => done(null, 185),
    getMaximumWriteValueLengthForWithoutResponse: (_: string, done: Done) => done(null, 182),
    retrieveServices: (id: string, _: string[], done: Done) => settle(servicesOf(id), done),
    read: (id: string, service: string, uuid: string, done: Done) =>
      settle(ble.read(at(id, service, uuid)).then(bytesOf), done),
    // Data longer than `room` would be split into several writes, which an appliance can't read.
    write: (id: string, service: string, uuid: string, bytes: number[], room: number, done: Done) =>
      settle(ble.write(at(id, service, uuid), Buffer.from(bytes.slice(0, room)).toString('base64')), done),
    startNotification: (id: string, service: string, uuid: string, done: Done) =>
      settle(ble.setNotifying(at(id, service, uuid), true), done),
    stopNotification: (id: string, service: string, uuid: string, done: Done) =>
      settle(ble.setNotifying(at(id, service, uuid), false), done),
    onDidUpdateState: emitter('state', (state) => ({ state: nameOf(state) })),
    onDisconnectPeripheral: emitter('disconnected', ({ deviceId }) => ({ peripheral: deviceId })),
    onDiscoverPeripheral: emitter('sighting', ({ id, name, rssi, localName, isConnectable, manufacturerData }) => ({
      id,
      name,
      rssi,
      advertising: { localName, isConnectable, manufacturerRawData: { bytes: bytesOf(manufacturerData ?? '') } },
    })),
    onDidUpdateValueForCharacteristic: emitter('notification', (sent) => ({
      peripheral: sent.deviceId,
      service: sent.serviceUuid.toUpperCase(),
      characteristic: sent.characteristicUuid.toUpperCase(),
      value: bytesOf(sent.value),
    })),
  };
}

const JOINING_MS = 1000;
const FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';

function wifiManager({ wifi }: Radios, engine: Engine, { platform, granted }: Owner) {
  /** Whatever tells of networks nearby also tells where the phone is. */
  const located =
    <Args extends unknown[], Result>(call: (...args: Args) => Promise<Result>) =>
    async (...args: Args) => {
      if (platform === 'android' && !granted.has(FINE_LOCATION)) throw new Error('Location permission is not granted');
      return call(...args);
    };
  return {
    isEnabled: wifi.isEnabled,
    setEnabled: wifi.enable,
    loadWifiList: located(() => wifi.networks(false)),
    reScanAndLoadWifiList: located(() => wifi.networks(true)),
    connectToProtectedWifiSSID: located(({ ssid, password }: { ssid: string; password: string }) =>
      wifi.join(ssid, password),
    ),
    /** An iPhone answers at once, joins a moment later, and doesn't tell if it can't. */
    async connectToSSIDPrefix(prefix: string) {
      void pause(JOINING_MS)
        .then(() => (engine.isOn ? wifi.joinByPrefix(prefix) : undefined))
        .catch(() => undefined);
    },
    forceWifiUsageWithOptions: async () => {},
    disconnect: () => wifi.leave(''),
    disconnectFromSSID: wifi.leave,
    getCurrentWifiSSID: located(wifi.currentSsid),
  };
}

/**
 * A fake of the TCP sockets. Each is connected to the web server of an appliance, which has a self-signed certificate.
 */
function tcpSockets({ link, wifi }: Radios, engine: Engine, { platform }: Owner) {
  const received = new Map<number, string>();
  const trusting = new Set<number>();
  const registered = new Set<number>();
  /** An iPhone refuses the first connection, and asks the person whether the app may use the local network. */
  let mayUseLocalNetwork = platform === 'android';
  const tell = (name: string, id: number, more: object = {}) => engine.later(() => engine.emit(name, { id, ...more }));

  async function answer(id: number, head: string, content: string) {
    const [method, path = ''] = head.split(' ');
    const { status, data } = await link.request({
      path,
      body: method === 'POST' ? btoa(content) : undefined,
      timeoutMs: 0,
    });
    const text = `HTTP/1.1 ${status} OK\r\nContent-Length: ${Buffer.byteLength(data)}\r\n\r\n${data}`;
    tell('data', id, { data: Buffer.from(text).toString('base64') });
  }

  return {
    startTLS: (id: number, { rejectUnauthorized = true }) => rejectUnauthorized || trusting.add(id),
    async connect(id: number, host: string, _port: number, options: { interface?: string }) {
      if (platform === 'android' && options.interface) {
        const hasWifi = await wifi.currentSsid().catch(() => undefined);
        if (!hasWifi) return tell('error', id, { error: `Interface ${options.interface} unreachable` });
      }
      registered.add(id);
      if (!mayUseLocalNetwork) {
        mayUseLocalNetwork = true;
        return tell('error', id, { error: 'No route to host' });
      }
      if (host === '192.168.0.1' && trusting.has(id)) tell('connect', id, { connection: {} });
      else tell('error', id, { error: 'No connection' });
    },
    write(id: number, base64: string, msgId: number) {
      const request = (received.get(id) ?? '') + atob(base64);
      received.set(id, request);
      tell('written', id, { msgId });
      const [, head, content = ''] = /^(.*?)\r\n\r\n(.*)$/s.exec(request) ?? [];
      if (!head || content.length < Number(/Content-Length: (\d+)/.exec(head)?.[1] ?? 0)) return;
      answer(id, head, content).catch(({ message }: Error) => tell('error', id, { error: message }));
    },
    destroy(id: number) {
      if (registered.has(id)) tell('close', id);
      else engine.problems.push(`Fatal: No socket with id ${id}`);
    },
  };
}

export interface Owner {
  platform: Platform;
  /** The permissions that Android has asked the person for, without those that were refused. */
  granted: Set<string>;
  /** The person shares only an approximate location. */
  isVague: boolean;
  /** An iPad, not an iPhone. */
  isTablet?: boolean;
  /** The files in each share sheet that was opened. */
  offered: string[][];
}

/** Fakes of the modules for Bluetooth, Wi-Fi and sockets, connected to the radios that the local cloud simulates. */
export function radioModules(engine: Engine, cloud: string | undefined, owner: Owner) {
  const radios = remoteRadios(() => (cloud ? `${cloud.replace('http', 'ws')}/nearby` : ''));
  return {
    BleManager: bleManager(radios, engine, owner),
    WifiManager: wifiManager(radios, engine, owner),
    TcpSockets: tcpSockets(radios, engine, owner),
    PermissionsAndroid: {
      checkPermission: async (name: string) => owner.granted.has(name),
      async requestMultiplePermissions(names: string[]) {
        for (const name of names) if (!(owner.isVague && name === FINE_LOCATION)) owner.granted.add(name);
        return Object.fromEntries(names.map((name) => [name, owner.granted.has(name) ? 'granted' : 'denied']));
      },
    },
  };
}

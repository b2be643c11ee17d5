import { createHash } from 'node:crypto';
import { setTimeout as pause } from 'node:timers/promises';
import { defer, EMPTY, firstValueFrom, from, map, NEVER, of, switchMap, tap } from 'rxjs';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { LoggerService } from '@/app/core/LoggerService';
import { NavigationService } from '@/app/core/NavigationService';
import { rootConfig } from '@/app/core/rootConfig';
import { applianceLink } from '@/platform/appliance-link/applianceLink';
import { toBase64 } from '@/platform/files/base64';
import { wifi } from '@/platform/wifi/wifi';
import { EnrollmentMicroservice } from '@/services/clients/EnrollmentMicroservice';
import { enrollmentActions as road, enrollmentSelectors } from '../state/enrollmentSlice';
import { BleEnrollService } from './BleEnrollService';
import { BleManagerService } from './BleManagerService';
import { LocalPath } from './model/accessPoints';
import { Characteristic, ENROLL_SERVICE, macSuffixOf } from './model/bleProtocol';
import { readAnswer } from './model/FirmwareLog';
import { LOCAL_UPDATE_PACKET, makeWifiDataPacket } from './model/packets';
import { easyEnrollSlice } from './state/easyEnrollSlice';
import { stdEnrollSlice } from './state/stdEnrollSlice';
import { askAppliance, WifiEnrollService } from './WifiEnrollService';
import { WifiService } from './WifiService';

const time = vi.hoisted(() => ({ isShort: false }));
vi.mock('@/app/core/patience', async (load) => {
  const { patience } = await load<typeof import('@/app/core/patience')>();
  return { patience: (ms: number) => defer(() => (time.isShort ? of(undefined) : patience(ms))) };
});
const android = vi.hoisted(() => ({ version: 12 }));
vi.mock('@/platform/platformFlags', async (load) => ({
  ...(await load<object>()),
  get NEEDS_LOCATION_FOR_BLUETOOTH() {
    return android.version < 12;
  },
}));
vi.mock('./model/accessPoints', async (load) => ({ ...(await load<object>()), GREETING_MS: 1000 }));

const world = withCloud();
const { actions: ble, selectors } = easyEnrollSlice;
const HOME = { wifiName: 'Home', pwd: 'Kitchen-2026' };
const AWKWARD = { wifiName: 'Müller & Söhne', pwd: 'Grüße & 100% Küche' };

const state = () => world.store.getState();
const errorCode = () => enrollmentSelectors.error(state())?.errorCode;

const { control } = world;

async function place(wish: object = {}) {
  const { macAddress, serialNumber }: Record<'macAddress' | 'serialNumber', string> = await control('nearby', {
    model: 'OV',
    ...wish,
  });
  world.store.dispatch(road.setApplianceTypeName('OV'));
  world.store.dispatch(road.setSerialNumber(serialNumber));
  return { applianceTypeName: 'OV', macAddress, deviceId: macAddress.replaceAll('-', ':').toUpperCase() };
}

type Placed = Awaited<ReturnType<typeof place>>;

const roads = {
  Bluetooth: ({ deviceId }: Placed) => ble.startDeviceEnrollment({ deviceId }),
  'access point': (wanted: Placed) => stdEnrollSlice.actions.startStandardEnrollment(wanted),
};

const phone = async () => (await control('nearby')).phones[0];
const AT_REST = { isScanning: false, links: [], ssid: 'Home' };

beforeEach(async () => {
  await Promise.all(['enrollment', 'enrollmentRadios'].map((name) => world.store.loadLogic(name)));
  await control('nearby/switches', { bluetooth: 'PoweredOn', wifi: true, location: 'on' });
  await control('dialect', { isOn: false });
});

afterEach(async () => {
  world.store.dispatch(road.cleanEnrollmentStore());
  vi.restoreAllMocks();
  for (const { macAddress } of (await control('nearby')).appliances)
    await control(`nearby/appliances/${macAddress}`, { fault: 'hidden' });
});

describe.each(Object.entries(roads))('by %s', (_, start) => {
  test('credentials with special characters work, the appliance is added, and no password is logged', async () => {
    const appliance = await place();
    world.store.dispatch(road.saveCredentialsWifi(AWKWARD));
    world.store.dispatch(start(appliance));
    await expect.poll(() => enrollmentSelectors.getIsCompleted(state())).toBe(true);
    expect(await control(`appliances/${appliance.macAddress}`)).toMatchObject({ type: 'OV', isConnected: true });
    await expect.poll(phone).toEqual(AT_REST);

    const log = LoggerService.getInstance().getEntries().join('\n');
    const packet = toBase64(makeWifiDataPacket(AWKWARD.wifiName, AWKWARD.pwd));
    expect(log).toContain(AWKWARD.wifiName);
    for (const secret of [AWKWARD.pwd, encodeURIComponent(AWKWARD.pwd), packet]) expect(log).not.toContain(secret);
  });

  test.each([
    ['WRONG_PWD_WIFI', { ...HOME, pwd: 'Kitchen-2025' }, null],
    ['SSID_NOT_FOUND', { ...HOME, wifiName: 'Home 5G' }, null],
    ['IP_TIMEOUT', HOME, 'IP_TIMEOUT'],
  ])('%s is told, and doesn’t spoil the next attempt', async (expected, credentials, fault) => {
    const appliance = await place({ fault });
    world.store.dispatch(road.saveCredentialsWifi(credentials));
    world.store.dispatch(start(appliance));
    await expect.poll(errorCode).toBe(expected);
    await expect.poll(phone).toEqual(AT_REST);

    await control(`nearby/appliances/${appliance.macAddress}`, { fault: null });
    world.store.dispatch(road.saveCredentialsWifi(HOME));
    world.store.dispatch(ble.startBleFwLogging(appliance));
    world.store.dispatch(start(appliance));
    await expect.poll(() => errorCode() ?? enrollmentSelectors.getIsCompleted(state())).toBe(true);
  });

  test.each([0, 5, 50])('leaving after %d ms releases all resources', async (ms) => {
    const appliance = await place({ fault: 'neverArrives' });
    world.store.dispatch(road.saveCredentialsWifi(HOME));
    world.store.dispatch(start(appliance));
    await pause(ms);
    world.store.dispatch(road.resetEnrollmentData());
    // Wait long enough for pending messages to arrive.
    await pause(300);
    await expect.poll(phone).toEqual(AT_REST);
  });
});

test.each([
  ['Bluetooth', 'dropsLink', 'BLE_ERROR'],
  ['Bluetooth', 'refusesLink', 'BLE_ERROR'],
  ['access point', 'noAccessPoint', 'WIFI_ERROR'],
  ['access point', 'mute', 'WIFI_ERROR'],
] as const)('by %s, an appliance with the fault %s ends in %s', async (way, fault, expected) => {
  const appliance = await place({ fault });
  world.store.dispatch(road.saveCredentialsWifi(HOME));
  world.store.dispatch(roads[way](appliance));
  await expect.poll(errorCode).toBe(expected);
  await expect.poll(phone).toEqual(AT_REST);
});

test('a wrong password that overtakes the answer to the submission doesn’t spoil the next attempt', async () => {
  const appliance = await place();
  const { submitEnrollment } = EnrollmentMicroservice;
  const outcome = () => errorCode() ?? enrollmentSelectors.getIsCompleted(state());
  const isHome = async () => {
    const home: { macAddress: string; isConnected: boolean }[] = await control(`appliances?email=${world.cloud.email}`);
    return home.some(({ macAddress, isConnected }) => isConnected && macAddress === appliance.macAddress);
  };
  vi.spyOn(EnrollmentMicroservice, 'submitEnrollment')
    // The cloud accepts the first request, but the attempt fails before the response arrives.
    .mockImplementationOnce((record) => submitEnrollment(record).pipe(switchMap(() => NEVER)))
    // Because of that the appliance is added to the home before the second request is sent.
    .mockImplementationOnce((record) => from(vi.waitUntil(isHome)).pipe(switchMap(() => submitEnrollment(record))));
  await control('speed', { factor: 1 });
  world.store.dispatch(road.saveCredentialsWifi({ ...HOME, pwd: 'Kitchen-2025' }));
  world.store.dispatch(roads.Bluetooth(appliance));
  await expect.poll(outcome).toBe('WRONG_PWD_WIFI');

  await control('speed', { factor: 60 });
  world.store.dispatch(road.saveCredentialsWifi(HOME));
  world.store.dispatch(roads.Bluetooth(appliance));
  await expect.poll(outcome).toBe(true);
});

test('a change of network isn’t done because the cloud still takes the appliance for online', async () => {
  const appliance = await place({ owner: world.cloud.email });
  await control(`appliances/${appliance.macAddress}/connect`, {});
  expect(await control(`appliances/${appliance.macAddress}`)).toMatchObject({ isConnected: true });
  world.store.dispatch(road.setIsChangeWifi(true));
  const outcome = () => errorCode() ?? enrollmentSelectors.getIsCompleted(state());
  for (const [pwd, expected] of [
    ['Kitchen-2025', 'WRONG_PWD_WIFI'],
    [HOME.pwd, true],
  ] as const) {
    world.store.dispatch(road.saveCredentialsWifi({ ...HOME, pwd }));
    world.store.dispatch(roads.Bluetooth(appliance));
    await expect.poll(outcome).toBeTruthy();
    expect([outcome(), enrollmentSelectors.getSubmittedEnrollment(state())]).toEqual([expected, expected === true]);
  }
});

test.each([
  ['Bluetooth', null],
  ['access point', 'leavesAtOnce'],
] as const)(
  'by %s, a change of network isn’t done because an appliance has gone without a word',
  async (way, fault) => {
    const appliance = await place({ owner: world.cloud.email, fault });
    await control(`appliances/${appliance.macAddress}/connect`, {});
    // The link is lost before it has told of the wrong password.
    vi.spyOn(BleEnrollService.prototype, 'startFwLogging').mockReturnValue(EMPTY);
    // What it has told before was about the former network.
    const { greet } = WifiEnrollService.prototype;
    vi.spyOn(WifiEnrollService.prototype, 'greet').mockImplementation(function (this: WifiEnrollService) {
      return greet.call(this).pipe(map((told) => told.replace('"idle"', '"joined"')));
    });
    world.store.dispatch(road.setIsChangeWifi(true));
    world.store.dispatch(road.saveCredentialsWifi({ ...HOME, pwd: 'Kitchen-2025' }));
    world.store.dispatch(roads[way](appliance));
    await pause(3000);
    const { getIsCompleted, isHandedOver } = enrollmentSelectors;
    expect([errorCode(), getIsCompleted(state()), isHandedOver(state())]).toEqual([undefined, false, true]);
  },
);

test.each([
  ['Bluetooth', ({ deviceId }: Placed) => road.startBleFwConnection({ deviceId, applianceTypeName: 'OV' })],
  ['access point', () => stdEnrollSlice.actions.initWifi()],
])('an appliance that is pairing again is sent the network again, by %s', async (_, find) => {
  vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('WifiRadarStatusContainerView');
  const appliance = await place();
  world.store.dispatch(road.setPollingApplianceInfo(appliance));
  world.store.dispatch(find(appliance));
  await expect.poll(() => enrollmentSelectors.isHandedOver(state())).toBe(false);
});

/** The appliance has told that it has joined, but the cloud can't be reached. */
async function joinInVain(appliance: Placed) {
  vi.spyOn(EnrollmentMicroservice, 'submitEnrollment').mockImplementationOnce(() => {
    throw new Error('Lost');
  });
  world.store.dispatch(road.saveCredentialsWifi(HOME));
  world.store.dispatch(roads.Bluetooth(appliance));
  await expect.poll(errorCode).toBe('CLOUD_ERROR');
  const isJoined = async () => (await control(`nearby/appliances/${appliance.macAddress}`, {})).wifiState;
  await expect.poll(isJoined).toBe('joined');
}

test('an appliance that still tells of the network that it’s to leave is sent the new one', async () => {
  const appliance = await place({ owner: world.cloud.email });
  const { startFwLogging } = BleEnrollService.prototype;
  vi.spyOn(BleEnrollService.prototype, 'startFwLogging').mockImplementation(function (
    this: BleEnrollService,
    ...asked
  ) {
    const logs = startFwLogging.apply(this, asked);
    return logs.pipe(map((log) => ({ ...log, message: log.message.replace('"idle"', '"joined"') })));
  });
  world.store.dispatch(road.setIsChangeWifi(true));
  world.store.dispatch(road.setPollingApplianceInfo(appliance));
  world.store.dispatch(road.startBleFwConnection({ deviceId: appliance.deviceId, applianceTypeName: 'OV' }));
  await expect.poll(() => enrollmentSelectors.isHandedOver(state())).toBe(false);
});

test('an appliance that has told of its new network isn’t waited for again', async () => {
  const appliance = await place({ owner: world.cloud.email });
  world.store.dispatch(road.setIsChangeWifi(true));
  await joinInVain(appliance);
  await expect.poll(() => easyEnrollSlice.select(state()).lastFwLogging).toBe(null);
  world.store.dispatch(road.clearEnrollmentError());
  world.store.dispatch(road.registerAppliance(appliance));
  await expect.poll(() => errorCode() ?? enrollmentSelectors.getIsCompleted(state())).toBe(true);
});

test('that the time for its new network has passed isn’t an appliance’s word', async () => {
  const appliance = await place({ owner: world.cloud.email });
  const submit = vi.spyOn(EnrollmentMicroservice, 'submitEnrollment').mockImplementation(() => {
    throw new Error('Lost');
  });
  world.store.dispatch(road.setIsChangeWifi(true));
  time.isShort = true;
  world.store.dispatch(road.registerAppliance(appliance));
  await expect.poll(errorCode).toBe('CLOUD_ERROR');
  // It may have been given another network on its own screen since.
  time.isShort = false;
  world.store.dispatch(road.registerAppliance(appliance));
  await pause(500);
  expect(submit).toHaveBeenCalledOnce();
});

test('an appliance that has joined while the cloud was out of reach isn’t sent the network again', async () => {
  const appliance = await place();
  await joinInVain(appliance);
  world.store.dispatch(road.startBleFwConnection({ deviceId: appliance.deviceId, applianceTypeName: 'OV' }));
  await expect.poll(() => enrollmentSelectors.getBleRadarStatus(state())).toBe('CONNECT');
  await pause(200);
  expect(enrollmentSelectors.isHandedOver(state())).toBe(true);
});

test.each(Object.entries(roads))(
  'an appliance whose address a repair has changed is added by %s',
  async (way, start) => {
    const { macAddress, ...appliance } = await place();
    const { checkEnrollment } = EnrollmentMicroservice;
    vi.spyOn(EnrollmentMicroservice, 'checkEnrollment').mockImplementation((asked) =>
      checkEnrollment(asked).pipe(
        tap(({ data }) => Object.assign(data.payload.appliance!, { macAddress: 'aa-bb-cc-dd-ee-ff' })),
      ),
    );
    const lookUp = async () => {
      world.store.dispatch(
        road.checkApplianceEnrollmentPatch3({ serialNumber: enrollmentSelectors.serialNumber(state()) }),
      );
      await expect.poll(() => enrollmentSelectors.getCheckEnrollmentLoader(state())).toBe(false);
    };
    await lookUp();
    expect(enrollmentSelectors.getApplianceMacAddress(state())).toBe('aa-bb-cc-dd-ee-ff');
    if (way === 'Bluetooth') {
      world.store.dispatch(road.setDeviceId(appliance.deviceId));
      world.store.dispatch(road.startBleFwConnection(appliance));
      await vi.waitUntil(() => enrollmentSelectors.getApplianceMacAddress(state()) === macAddress, 5000);
      await lookUp();
    }
    world.store.dispatch(road.saveCredentialsWifi(HOME));
    world.store.dispatch(start({ ...appliance, macAddress: 'aa-bb-cc-dd-ee-ff' }));
    await expect.poll(() => errorCode() ?? enrollmentSelectors.getIsCompleted(state())).toBe(true);
  },
);

test('an appliance that only shares the name of the wanted one’s access point gets no password', async () => {
  const { macAddress, ...appliance } = await place();
  world.store.dispatch(road.saveCredentialsWifi(HOME));
  world.store.dispatch(roads['access point']({ ...appliance, macAddress: macAddress.replace('02', '06') }));
  await expect.poll(errorCode).toBe('OTHER_APPLIANCE');
  expect((await control('nearby')).appliances.at(-1).wifiState).toBe('idle');
});

test('a home’s router that answers in place of the appliance gets no password', async () => {
  const appliance = await place();
  // As without the location permission an iPhone doesn't tell that it's still at home.
  vi.spyOn(wifi, 'join').mockResolvedValue();
  const request = vi.spyOn(applianceLink, 'request');
  world.store.dispatch(road.saveCredentialsWifi(HOME));
  world.store.dispatch(roads['access point'](appliance));
  await expect.poll(errorCode).toBe('WIFI_ERROR');
  expect(new Set(request.mock.calls.map(([{ path }]) => path))).toEqual(new Set([LocalPath.debugInfo]));
});

test.each([
  ['PoweredOn', 'on', 'BleRadarStatus'],
  ['PoweredOn', 'off', 'NoGpsOnEnrollment'],
  ['PoweredOff', 'on', 'BleActivation'],
  ['Unauthorized', 'on', 'BleFailureOnEnrollment'],
  ['Unauthorized', 'on', 'NoGpsOnEnrollment', 11],
])(
  'with Bluetooth %s and the location %s the barrier check leads to %s',
  async (bluetooth, location, route, version = 12) => {
    android.version = version;
    const navigate = vi.spyOn(NavigationService, 'navigate');
    await control('nearby/switches', { bluetooth, location });
    world.store.dispatch(ble.bleCheckBarrier());
    await expect.poll(() => navigate.mock.calls).toEqual([[route]]);
    expect([selectors.bleStatus(state()), selectors.bleCheckLoader(state())]).toEqual([bluetooth, false]);
  },
);

test('Bluetooth is switched on, appliances are found, and cleaning up ends the search', async () => {
  const { deviceId } = await place();
  await control('nearby/switches', { bluetooth: 'PoweredOff' });
  world.store.dispatch(ble.initBle());
  await expect.poll(() => selectors.bleStatus(state())).toBe('PoweredOff');
  world.store.dispatch(ble.activateBle());
  await expect.poll(() => selectors.bleStatus(state())).toBe('PoweredOn');
  world.store.dispatch(ble.startSearching());
  await expect.poll(() => selectors.bleDevices(state())[deviceId]?.localName).toMatch(/^OV-/);
  world.store.dispatch(ble.cleanBle());
  await expect.poll(phone).toEqual(AT_REST);
});

test('a search while the location goes off leads to the page about it, and “back” not to the search again', async () => {
  vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('BleRadarStatus');
  const replace = vi.spyOn(NavigationService, 'replace');
  world.store.dispatch(ble.checkGpsService({ route: 'BleRadarStatus' }));
  await control('nearby/switches', { location: 'off' });
  await expect.poll(() => replace.mock.calls).toEqual([['NoGpsOnEnrollment']]);
});

test('an appliance that the app has connected to is found again, and a probe stays connected', async () => {
  const { deviceId } = await place();
  const probe = '02:4B:55:56:7C:01';
  const manager = BleManagerService.getInstance();
  await firstValueFrom(manager.connect(probe));
  world.store.dispatch(road.startBleFwConnection({ deviceId, applianceTypeName: 'OV' }));
  await expect.poll(() => enrollmentSelectors.getWifiNetworks(state())?.length).toBeGreaterThan(0);
  expect((await phone()).links).toEqual([probe, deviceId]);
  world.store.dispatch(ble.startSearching());
  await expect.poll(() => Object.keys(selectors.bleDevices(state()))).toContain(deviceId);
  expect((await phone()).links).toEqual([probe]);
});

test('requests that come together each get their own answer', async () => {
  const { deviceId, macAddress } = await place();
  const service = BleEnrollService.getInstance();
  const [before, taken, after] = await Promise.all([
    firstValueFrom(service.pollingForFirmwareData(deviceId)),
    firstValueFrom(service.sendWifiCredentialsToFw({ deviceIdentifier: deviceId, wifiSsid: 'Home', wifiPassword: '' })),
    firstValueFrom(service.pollingForFirmwareData(deviceId)),
  ]);
  expect([readAnswer(before.message).macAddress, taken, readAnswer(after.message).macAddress]).toEqual(
    Array(3).fill(macAddress),
  );
});

test('the phone lists the networks that an appliance can hear, and tells when it may not look', async () => {
  const service = WifiService.getInstance();
  const names = (await service.getWifiList())?.map(({ SSID }) => SSID);
  expect([names?.includes('Home'), names?.includes('Home 5G'), await service.getWifiStatus()]).toEqual([
    true,
    false,
    'ENABLED',
  ]);
  await control('nearby/switches', { location: 'off' });
  expect([await service.getWifiList(), await service.getWifiStatus()]).toEqual([null, 'DISABLED']);
  expect(await service.connectApplianceWifiOTA('OV', '')).toMatchObject({ status: 'CONNECTION_FAILED' });
  await control('nearby/switches', { location: 'refused' });
  expect(await service.getWifiStatus()).toBe('UNAUTHORIZED');
});

test.each([
  ['off', false],
  ['refused', false],
  ['off', true],
  ['refused', true],
])(
  'with the location %s, no list says that there are no networks (without Google’s services: %s)',
  async (location, isHuawei) => {
    vi.spyOn(rootConfig, 'isHuawei', 'get').mockReturnValue(isHuawei);
    await control('nearby/switches', { location });
    vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('WifisListAndroid');
    const replace = vi.spyOn(NavigationService, 'replace');
    const question = vi.spyOn(wifi, 'requestLocationAccess');
    world.store.dispatch(road.searchWifiNetworksFromStdFlow());
    await expect.poll(() => replace.mock.calls).toEqual([['NoGpsOnEnrollment']]);
    await expect.poll(() => enrollmentSelectors.getWifiListLoading(state())).toBe(false);
    expect(question).toHaveBeenCalledOnce();
  },
);

test.each(['off', 'refused'])(
  'with the location %s, a phone without Google’s services tells why it joins no access point',
  async (location) => {
    vi.spyOn(rootConfig, 'isHuawei', 'get').mockReturnValue(true);
    await control('nearby/switches', { location });
    vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('WifiRadarStatusContainerView');
    const replace = vi.spyOn(NavigationService, 'replace');
    world.store.dispatch(stdEnrollSlice.actions.initWifi());
    await expect.poll(() => replace.mock.calls).toEqual([['NoGpsOnEnrollment']]);
    // Each try would ask again for what has been refused.
    const { isDeclined } = await WifiService.getInstance().connectApplianceWifiOTA('OV', '');
    expect(isDeclined).toBe(location === 'refused');
  },
);

test('without Google’s services the location is asked for before networks are listed, not with the status', async () => {
  vi.spyOn(rootConfig, 'isHuawei', 'get').mockReturnValue(true);
  const asked: string[] = [];
  vi.spyOn(wifi, 'requestLocationAccess').mockImplementation(async () => asked.push('location') > 0);
  vi.spyOn(wifi, 'networks').mockImplementation(async () => (asked.push('networks'), []));
  const service = WifiService.getInstance();
  expect([await service.getWifiStatus(), ...asked]).toEqual(['ENABLED']);
  await service.getWifiList();
  expect(asked).toEqual(['location', 'networks']);
});

test('an appliance in update mode accepts a valid file through its access point', async () => {
  const { deviceId, macAddress } = await place();
  const service = WifiService.getInstance();
  const join = async (type: string) => (await service.connectApplianceWifiOTA(type, macSuffixOf(macAddress))).status;
  expect(await join('OV')).toBe('CONNECTION_FAILED');
  await expect(firstValueFrom(WifiEnrollService.getInstance().askForLog())).rejects.toThrow();

  await firstValueFrom(BleEnrollService.getInstance().connect(deviceId));
  const { request, answer } = Characteristic;
  await firstValueFrom(
    BleManagerService.getInstance().writeLoggingCharacteristicWithAsyncResponse(
      deviceId,
      ENROLL_SERVICE,
      request,
      answer,
      toBase64(LOCAL_UPDATE_PACKET),
      () => {},
    ),
  );
  expect([await join('DW'), await join('OV')]).toEqual(['CONNECTION_FAILED', 'CONNECTED']);

  const path = `${LocalPath.firmware}?version=2.0.0&md5=${createHash('md5').update('firmware').digest('hex')}`;
  expect((await askAppliance(path, btoa('firmwear'))).data).toContain('ERROR');
  await askAppliance(path, btoa('firmware'));
  await expect.poll(async () => (await askAppliance(LocalPath.updateStatus)).data).toContain('SUCCESS');
  expect(readAnswer((await askAppliance(LocalPath.debugInfo)).data).fwVersion).toBe('2.0.0');
});

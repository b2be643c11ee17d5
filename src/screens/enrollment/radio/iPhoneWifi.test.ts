import { beforeEach, expect, test, vi } from 'vitest';
import { wifi } from '@/platform/wifi/wifi';
import { isMeantAppliance } from './isMeantAppliance';
import { WifiService } from './WifiService';

vi.mock('@/platform/platformFlags', async (original) => ({ ...(await original<object>()), IS_IOS: true }));

const accessPoint = 'WIFIHOOD-4F2A';
let joined: string | undefined;

beforeEach(() => {
  vi.spyOn(wifi, 'isEnabled').mockResolvedValue(true);
  vi.spyOn(wifi, 'currentSsid').mockRejectedValue(new Error('Cannot detect SSID because LocationPermission is Denied'));
  vi.spyOn(wifi, 'joinByPrefix').mockImplementation(async (prefix) => {
    if (joined || !accessPoint.startsWith(prefix)) throw new Error('Already associated');
    joined = accessPoint;
  });
  vi.spyOn(wifi, 'leave').mockImplementation(async () => void (joined = undefined));
});

test('without the location, an iPhone that has joined the access point hands over the network there', async () => {
  const service = WifiService.getInstance();
  const join = (applianceTypeName: string, macAddress: string) =>
    service.autoConnectToAppliance({ applianceTypeName, macAddress });
  for (const macAddress of ['02-4b-55-56-4f-2a', '02-4b-55-56-00-01']) {
    expect([await join('HO', macAddress), await join('HO', macAddress)]).toEqual(['CONNECTED', 'CONNECTED']);
    expect(await join('WM', macAddress)).toBe('CONNECTION_FAILED');
    await service.leaveAppliance();
    expect(joined).toBeUndefined();
  }
});

test('an iPhone asks no second time after a “no”, or once the page was left', async () => {
  const service = WifiService.getInstance();
  const join = vi.spyOn(wifi, 'joinByPrefix').mockRejectedValueOnce(Object.assign(new Error(), { code: 'DECLINED' }));
  const { isDeclined } = await service.connectApplianceWifiOTA('HO', '0001');
  expect([isDeclined, join.mock.calls.length]).toEqual([true, 1]);

  const joining = service.connectApplianceWifiOTA('HO', '0001');
  void service.leaveAppliance();
  expect([(await joining).status, join.mock.calls.length]).toEqual(['CONNECTION_FAILED', 2]);
});

test('an iPhone, which can’t see who else is near, believes a silent appliance only by its digits', async () => {
  const service = WifiService.getInstance();
  const isMeant = (end: string) => isMeantAppliance({ macAddress: `02-4b-55-56-${end}` }, {});
  await service.autoConnectToAppliance({ applianceTypeName: 'HO', macAddress: '02-4b-55-56-00-01' });
  // Without the location the name isn't known.
  expect(await isMeant('4f-2a')).toBe(false);
  await service.leaveAppliance();

  vi.spyOn(wifi, 'currentSsid').mockImplementation(async () => joined ?? 'Home');
  await service.autoConnectToAppliance({ applianceTypeName: 'HO', macAddress: '02-4b-55-56-00-01' });
  expect(await Promise.all(['4f-2a', '4f-29', '4f-2b', '00-01'].map(isMeant))).toEqual([true, true, false, false]);
  expect(await isMeantAppliance({}, {})).toBe(false);
});

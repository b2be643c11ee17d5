/*
 * Runs enrollment from start to outcome against a simulated cloud and simulated appliances, over
 * Bluetooth and over an appliance's access point. A test places appliances through `control`,
 * starts a flow and then polls the store, because the work goes on after a dispatch returns. The
 * tests share one `world`, so the cleanup hides its appliances: one left nearby could make the
 * next test's appliance look ambiguous.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../cloud/test/withCloud';
import { NavigationService } from '@/app/core/NavigationService';
import { filterBleDevices } from '../model/bleDevices';
import { enrollmentActions as road, enrollmentSelectors } from '../state/enrollmentSlice';
import { easyEnrollSlice } from './state/easyEnrollSlice';
import { isMeantAppliance } from './isMeantAppliance';
import { stdEnrollSlice } from './state/stdEnrollSlice';
import { WifiService } from './WifiService';

// Only `VERDICT_MS` is replaced, and the rest of the module stays real. Vitest hoists this call
// above the imports, so modules that import the constant get 2000 from the start.
vi.mock('./epics/untilVerdict', async (load) => ({ ...(await load<object>()), VERDICT_MS: 2000 }));

const world = withCloud();
const { actions: ble, selectors } = easyEnrollSlice;
const HOME = { wifiName: 'Home', pwd: 'Kitchen-2026' };

const state = () => world.store.getState();
/**
 * A stored error code hides the completion flag, so a poll for `true` can't pass while an error
 * remains. `false` means neither an error nor completion so far.
 */
const outcome = () => enrollmentSelectors.error(state())?.errorCode ?? enrollmentSelectors.getIsCompleted(state());

const { control } = world;

/**
 * Waits for the cloud's serial number to reach the store, so a flow started afterwards has
 * something to compare the appliance with. The returned `deviceId` is the same address in the
 * Bluetooth notation: `0a-1b` becomes `0A:1B`.
 */
async function identify(wish: object) {
  const { macAddress, serialNumber }: Record<'macAddress' | 'serialNumber', string> = await control('nearby', wish);
  world.store.dispatch(road.checkApplianceEnrollmentPatch3({ serialNumber }));
  await expect.poll(() => enrollmentSelectors.serialNumberFromBE(state())).toBe(serialNumber);
  world.store.dispatch(road.saveCredentialsWifi(HOME));
  return { macAddress, deviceId: macAddress.replaceAll('-', ':').toUpperCase() };
}

/**
 * Asks the simulated appliance and not the store, so it shows whether a network name really
 * arrived there.
 */
const joinedBy = async (macAddress: string) => (await control(`nearby/appliances/${macAddress}`, {})).ssid;

describe('appliances that do no more than was promised', () => {
  beforeEach(async () => {
    // The stubs let a flow change pages without a navigator. They are set again for each test
    // because the cleanup restores the real methods.
    for (const way of ['navigate', 'replace'] as const) vi.spyOn(NavigationService, way).mockReturnValue();
    await Promise.all(['enrollment', 'enrollmentRadios'].map((name) => world.store.loadLogic(name)));
    await control('dialect', { isOn: true });
  });

  afterEach(async () => {
    world.store.dispatch(road.cleanEnrollmentStore());
    vi.restoreAllMocks();
    for (const { macAddress } of (await control('nearby')).appliances)
      await control(`nearby/appliances/${macAddress}`, { fault: 'hidden' });
  });

  test('are found, recognised and added by Bluetooth', async () => {
    const { macAddress, deviceId } = await identify({ model: 'REF' });
    world.store.dispatch(ble.startSearching());
    await expect.poll(() => filterBleDevices(selectors.bleDevices(state())).map(({ id }) => id)).toContain(deviceId);
    world.store.dispatch(road.startBleFwConnection({ deviceId, applianceTypeName: 'REF' }));
    await expect.poll(() => enrollmentSelectors.getWifiNetworks(state())?.length).toBeGreaterThan(0);
    // Connecting alone delivers the networks and the firmware version but must not complete
    // anything; that takes `startDeviceEnrollment`.
    expect([outcome(), enrollmentSelectors.getFirmwareVersion(state())]).toEqual([false, '1.0.0']);
    world.store.dispatch(ble.startDeviceEnrollment({ deviceId }));
    await expect.poll(outcome).toBe(true);
    expect(await control(`appliances/${macAddress}`)).toMatchObject({ type: 'REF', isConnected: true });
  });

  test('are looked up by their address alone if they don’t tell their number, whatever was typed before', async () => {
    const { macAddress } = await control('nearby', { model: 'REF' });
    const deviceId = macAddress.replaceAll('-', ':').toUpperCase();
    // A number left from earlier typing must not steer the lookup. The test ends by expecting it
    // gone, with the address stored in its dashed form.
    world.store.dispatch(road.setSerialNumber('3100000000000000'));
    world.store.dispatch(road.startBleFwConnection({ deviceId, applianceTypeName: 'REF' }));
    await vi.waitFor(() => expect(NavigationService.replace).toHaveBeenCalledWith('EnrollmentPatchCheck', undefined));
    expect(enrollmentSelectors.getApplianceMacAddress(state())).toBe(macAddress);
    expect(enrollmentSelectors.serialNumber(state())).toBeUndefined();
  });

  // The null case is the plain run without a fault; both must end in success.
  test.each([null, 'leavesAtOnce'])('are added through their access point, with the fault %s', async (fault) => {
    const { macAddress } = await identify({ model: 'OV', fault });
    world.store.dispatch(stdEnrollSlice.actions.startStandardEnrollment({ applianceTypeName: 'OV', macAddress }));
    await expect.poll(outcome).toBe(true);
  });

  test('get no password as long as they can be mistaken for each other', async () => {
    // Two appliances of the same model are now near, which is what makes the wanted one ambiguous.
    const neighbour = (await control('nearby', { model: 'OV' })).macAddress;
    const { macAddress } = await identify({ model: 'OV' });
    world.store.dispatch(stdEnrollSlice.actions.startStandardEnrollment({ applianceTypeName: 'OV', macAddress }));
    await expect.poll(outcome).toBe('OTHER_APPLIANCE');
    // Without this the first attempt's error would satisfy the next poll at once, and the
    // Bluetooth attempt would go untested.
    world.store.dispatch(road.clearEnrollmentError());
    world.store.dispatch(ble.startDeviceEnrollment({ deviceId: neighbour.replaceAll('-', ':').toUpperCase() }));
    await expect.poll(outcome).toBe('OTHER_APPLIANCE');
    // The error code alone wouldn't prove that the password was held back, so both appliances are
    // asked whether they joined a network.
    expect([await joinedBy(neighbour), await joinedBy(macAddress)]).toEqual([undefined, undefined]);
  });

  test('are believed without a comparison only while the phone can see that nobody else is near', async () => {
    const neighbour = (await control('nearby', { model: 'OV' })).macAddress;
    const { macAddress, serialNumber } = await control('nearby', { model: 'OV' });
    await WifiService.getInstance().autoConnectToAppliance({ applianceTypeName: 'OV', macAddress });
    // The cloud has told only the number, and the appliance only its address.
    const isMeant = () => isMeantAppliance({ serialNumber }, { macAddress });
    // A number on one side and an address on the other leave nothing to compare, and the neighbour
    // rules out belief by elimination.
    expect(await isMeant()).toBe(false);
    await control(`nearby/appliances/${neighbour}`, { fault: 'hidden' });
    expect(await isMeant()).toBe(true);
    await control('nearby/switches', { location: 'off' });
    // With location off the phone can't tell who is near, so even the lone appliance is refused,
    // and so is one that has told nothing.
    expect([await isMeant(), await isMeantAppliance({ macAddress }, {})]).toEqual([false, false]);
    // The shared cleanup restores neither the switch nor the connection, so the test does both
    // itself.
    await control('nearby/switches', { location: 'on' });
    await WifiService.getInstance().leaveAppliance();
  });

  test('change their network, although they don’t tell that they have joined it', async () => {
    const { macAddress, deviceId } = await identify({ model: 'OV', owner: world.cloud.email });
    // The appliance already has an owner and is connected before the flow starts, so this is a
    // change of network and not a first enrollment.
    await control(`appliances/${macAddress}/connect`, {});
    world.store.dispatch(road.setIsChangeWifi(true));
    world.store.dispatch(ble.startDeviceEnrollment({ deviceId }));
    await expect.poll(outcome).toBe(true);
  });
});

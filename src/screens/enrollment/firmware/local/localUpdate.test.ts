/*
 * Runs the firmware logic against a simulated cloud, phone and appliances, and checks what the
 * store, the navigation and the appliances end up with. Each case places an appliance nearby
 * through control, lets identify make it the current one, and then triggers a check or an update.
 * Since the work goes on in the background, results are polled. The store and the simulated world
 * are shared by all cases, so the hooks reset the switches and the enrollment around each one.
 */
import type { Action } from '@reduxjs/toolkit';
import { firstValueFrom } from 'rxjs';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { NavigationService } from '@/app/core/NavigationService';
import { enrollmentActions as road, enrollmentSelectors } from '../../state/enrollmentSlice';
import { otaSlice } from '../../state/otaSlice';
import { BleUpdateFirmwareService } from './BleUpdateFirmwareService';
import { FWVersionStatus } from './model/firmwareRecords';
import { failureOf, progressOf } from './model/updateSteps';
import { precedes } from './model/versions';
import { firmwareUpdateSlice } from './state/firmwareUpdateSlice';
import { getMayBeInstalling } from './state/getMayBeInstalling';

vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => vi.importActual('@/platform/files/transfers.native'));

const world = withCloud();
const { actions, selectors } = firmwareUpdateSlice;
const state = () => world.store.getState();
const OFFER = 'ApplianceConnectionStatusLocalOtaUpdate';

/**
 * The names of the pages opened since the last reset, in order.
 */
let opened: string[] = [];

const { control } = world;

const nearby = (serialNumber: string) => control(`nearby/appliances/${serialNumber}`, {});

/**
 * The default version 0.9.2 is older than the offered 1.0.0, so an update is available unless the
 * wish says otherwise.
 */
async function identify(wish: object = {}): Promise<string> {
  const { serialNumber } = await control('nearby', { model: 'OV', fwVersion: '0.9.2', ...wish });
  world.store.dispatch(road.checkApplianceEnrollmentPatch3({ serialNumber }));
  // The serial number arrives later than the dispatch, and a check started before that would
  // concern the previous appliance or none.
  await expect.poll(() => enrollmentSelectors.serialNumberFromBE(state())).toBe(serialNumber);
  return serialNumber;
}

/**
 * Runs a whole attempt and returns its final status.
 */
async function update() {
  world.store.dispatch(actions.startBleFwLogging());
  // Relies on the dispatch having set the loader already; if it were set later, this poll would
  // pass before the update began.
  await expect.poll(() => selectors.getFirmwareUpdateLoader(state())).toBe(false);
  // The loader can drop before the radios are released. Waiting for the end of the scan and for
  // the home network keeps one attempt from disturbing the next.
  await expect.poll(async () => (await control('nearby')).phones[0]).toMatchObject({ isScanning: false, ssid: 'Home' });
  expect(selectors.getFileToDownload(state())).toBeUndefined();
  return selectors.getFWStatus(state());
}

/**
 * Derives the title from the store in the same way as the pages do, so a case can tell an
 * unreached appliance from an unconfirmed installation.
 */
function toldFailure() {
  const { fwStatus, fwUpdateActionList } = selectors.mainSelector(state());
  return failureOf(fwStatus, fwUpdateActionList, getMayBeInstalling(state()), 'HINT').title;
}

beforeEach(async () => {
  const logics = ['enrollment', 'enrollmentRadios', 'firmware', 'localUpdate'];
  // The slices and epics are loaded on demand, so they must be present before a case dispatches
  // anything.
  await Promise.all(logics.map((name) => world.store.loadLogic(name)));
  // Single cases turn these switches on, and they would otherwise stay on for the next one.
  await control('firmware', { isDamaged: false });
  await control('dialect', { isOn: false });
  opened = [];
  // Records the page's name in place of navigating.
  vi.spyOn(NavigationService, 'navigate').mockImplementation((name) => void opened.push(name));
});

afterEach(() => {
  world.store.dispatch(road.cleanEnrollmentStore());
  vi.restoreAllMocks();
});

// Numbers are compared as numbers: 1.9.0 precedes 1.10.0 and rc.2 precedes rc.10, though as text
// the order would be reversed. A pre-release precedes its release, a leading v and a missing third
// number are accepted, and a name without a version precedes nothing.
test.each([
  ['1.9.0', '1.10.0', true],
  ['1.0.0', '1.0.0', false],
  ['2.0.0', '1.9.9', false],
  ['v1.2', '1.2.1+7', true],
  ['1.0.0-rc.2', '1.0.0-rc.10', true],
  ['1.0.0-rc.1', '1.0.0', true],
  ['1.0.0', '1.0.0-rc.1', false],
  ['nightly', '1.0.0', false],
])('%s precedes %s: %s', (one, other, isOlder) => expect(precedes(one, other)).toBe(isOlder));

describe('the check between two steps', () => {
  // Resolves to the one page that a check opens, either the offer or the step that was asked for.
  const check = async () => {
    opened = [];
    world.store.dispatch(otaSlice.actions.checkLocalOtaPage({ screen: 'WifiCredentials' }));
    await expect.poll(() => opened).toHaveLength(1);
    return opened[0];
  };

  test('offers newer firmware once for each appliance', async () => {
    await identify();
    // The awaits run one after the other, so the second check already knows that the offer was
    // made.
    expect([await check(), await check()]).toEqual([OFFER, 'WifiCredentials']);
    // Leaves a finished status behind, to show that identifying another appliance clears it and
    // allows a new offer.
    world.store.dispatch(actions.setFWStatusErrorUpdateSuccess(FWVersionStatus.UPDATE_SUCCESS));
    await identify();
    expect([await check(), selectors.getFWStatus(state())]).toEqual([OFFER, undefined]);
  });

  test('that replaces a running one still offers the update', async () => {
    await identify();
    world.store.dispatch(otaSlice.actions.checkLocalOtaPage({ screen: 'WifiCredentials' }));
    // Waits until the first check has received its answer, so that the second one interrupts it
    // late. An offer counted too early would make the second check skip it.
    await expect.poll(() => selectors.getFwInfo(state())).toBeDefined();
    expect(await check()).toBe(OFFER);
  });

  test.each([
    ['has the newest', { fwVersion: '1.0.0' }],
    ["is somebody else's", { owner: 'few@kuv.example' }],
  ])('continues directly for an appliance that %s', async (_, wish) => {
    await identify(wish);
    expect(await check()).toBe('WifiCredentials');
  });

  test('continues if the cloud names newer firmware, but no file', async () => {
    await identify();
    const { fetch: request } = globalThis;
    // Passes requests through unchanged and removes only the file's address from the firmware
    // answer.
    const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
      const answer = await request(address, options);
      if (!(address as string).includes('local-ota/firmware')) return answer;
      const { payload } = await answer.json();
      return Response.json({ payload: { ...payload, url: undefined } });
    });
    expect([await check(), selectors.getFwInfo(state())]).toMatchObject(['WifiCredentials', { availableUpdate: true }]);
    // Without an address the attempt fails before its first step is completed, so the list stays
    // empty.
    expect([await update(), selectors.getActionList(state())]).toEqual([FWVersionStatus.UPDATE_ERROR, []]);
    spy.mockRestore();
  });

  test('continues when the request fails', async () => {
    await identify();
    await control('faults', { path: 'local-ota/firmware', status: 404 });
    // A failed check leaves no firmware information and doesn't hold up the enrollment.
    expect([await check(), selectors.getFwInfo(state())]).toEqual(['WifiCredentials', undefined]);
  });

  test("that fails doesn't navigate if the person has left the page", async () => {
    await identify();
    await control('faults', { path: 'local-ota/firmware', status: 404 });
    world.store.dispatch(otaSlice.actions.checkLocalOtaPage({ screen: 'WifiCredentials' }));
    // Pretends that another page is on top while the request is still running.
    vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('AddDataTutorial');
    // The end of the check has to be awaited first, as an empty list would prove nothing before
    // it.
    await expect.poll(() => selectors.getIsChecking(state())).toBe(false);
    expect(opened).toEqual([]);
  });
});

describe('an update', () => {
  // The second dialect covers an appliance that doesn't say who it is; the update must succeed
  // with both.
  test.each([
    ['tells who it is', false],
    ['only tells what was promised', true],
  ])('is installed on an appliance that %s, and the next attempt finds nothing to do', async (_, isOn) => {
    await control('dialect', { isOn });
    const serialNumber = await identify();
    expect(await update()).toBe(FWVersionStatus.UPDATE_SUCCESS);
    expect([(await nearby(serialNumber)).fwVersion, progressOf(selectors.getActionList(state())).percentage]).toEqual([
      '1.0.0',
      100,
    ]);
    // The same appliance now has the offered version, so the second attempt ends without
    // installing.
    expect(await update()).toBe(FWVersionStatus.ALREADY_UPDATED);
  });

  test('finds an appliance that is still connected since an attempt that got no answer', async () => {
    await identify();
    // Brings the stored address into the form of a Bluetooth identifier: a0-b1 becomes A0:B1.
    const deviceId = enrollmentSelectors.getApplianceMacAddress(state())!.replaceAll('-', ':').toUpperCase();
    // Connects without sending a packet, so the update that follows meets an appliance which is
    // already connected.
    await firstValueFrom(BleUpdateFirmwareService.getInstance().connect(deviceId));
    world.store.dispatch(actions.startBleFwLogging());
    await expect.poll(() => enrollmentSelectors.getDeviceId(state())).toBe(deviceId);
    // Stops the attempt, which would otherwise run on into the next case.
    world.store.dispatch(actions.cleanBle());
  });

  test("that is cancelled disconnects the phone from the appliance's access point", async () => {
    const serialNumber = await identify();
    const network = async () => (await control('nearby')).phones[0]?.ssid;
    world.store.dispatch(actions.startBleFwLogging());
    // Cancelling only means something here once the phone has joined the appliance's network.
    await expect.poll(network).toMatch(/^OTA/);
    world.store.dispatch(actions.cleanBle());
    await expect.poll(network).toBe('Home');
    expect(selectors.mainSelector(state())).toMatchObject({ fwStatus: undefined, fileDownload: undefined });
    await control(`nearby/appliances/${serialNumber}`, { fault: 'hidden' });
  });

  test('whose file is damaged never reaches the appliance', async () => {
    await control('firmware', { isDamaged: true });
    const serialNumber = await identify();
    // Only the check has been completed, which gives 15 per cent and the download as the next
    // step. With UPDATE_ERROR below 40 per cent, the general failure title is chosen.
    expect([await update(), (await nearby(serialNumber)).update]).toEqual([FWVersionStatus.UPDATE_ERROR, 'NONE']);
    expect(progressOf(selectors.getActionList(state())).next).toMatch(/DOWNLOADING$/);
    expect(toldFailure()).toBe('DS.PAGE.FAILED_TITLE');
  });

  test('that may still be installing stays unconfirmed when the next attempt never reaches the appliance', async () => {
    await identify({ fault: 'failsUpdate' });
    await update();
    await control('firmware', { isDamaged: true });
    // Empties the list, so that the doubt can only come from the remembered mark and not from the
    // steps of the first attempt.
    world.store.dispatch(actions.resetActionList());
    expect([await update(), toldFailure()]).toEqual([
      FWVersionStatus.UPDATE_ERROR,
      expect.stringMatching(/UPDATE_ERROR/),
    ]);
  });

  // The mark belongs to a serial number and a time, and both decide whether it counts.
  test('that may still be installing is in doubt for its own appliance, until one has succeeded or time is up', () => {
    // Dispatches the actions in order and then reads the doubt. The state carries over, so each
    // call builds on the ones before it.
    const isInDoubtAfter = (...happened: Action[]) => {
      happened.forEach(world.store.dispatch);
      return getMayBeInstalling(state());
    };
    const endAs = actions.setFWStatusErrorUpdateSuccess;
    // Another serial number hides the mark without deleting it, and neither a connection error nor
    // a cleaned enrollment removes it.
    expect([
      isInDoubtAfter(road.setSerialNumber('1'), actions.setMayBeInstalling('1')),
      isInDoubtAfter(road.setSerialNumber('2')),
      isInDoubtAfter(road.setSerialNumber('1'), endAs(FWVersionStatus.CONNECTION_ERROR)),
      // Whoever begins anew may be told to restart the appliance before it has been identified.
      isInDoubtAfter(road.cleanEnrollmentStore()),
      isInDoubtAfter(road.setSerialNumber('1')),
    ]).toEqual([true, false, true, true, true]);
    // The clock may have been ahead, and set back since.
    const inDoubtAt = [15, -60].map((minutes) => {
      // The argument is computed while the spy still calls the real clock, so the time is shifted
      // from now. Restoring it inside the loop keeps the shifts from adding up.
      const clock = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
      const isInDoubt = getMayBeInstalling(state());
      clock.mockRestore();
      return isInDoubt;
    });
    // A mark that is 15 minutes old has expired, and one that seems to lie an hour in the future
    // doesn't count either.
    expect(inDoubtAt).toEqual([false, false]);
    // With the real clock the doubt is back, so reading it at another time hasn't erased it. A
    // confirmed version then ends it.
    expect([isInDoubtAfter(), isInDoubtAfter(endAs(FWVersionStatus.ALREADY_UPDATED))]).toEqual([true, false]);
  });

  test("ends when the appliance can't install it, and doesn't go to that appliance when its neighbour is next", async () => {
    // This appliance takes the file but can't install it, so the attempt ends in doubt.
    const first = await identify({ fault: 'failsUpdate' });
    expect([await update(), toldFailure()]).toEqual([
      FWVersionStatus.UPDATE_ERROR,
      expect.stringMatching(/UPDATE_ERROR/),
    ]);
    // Its access point is still open, and is the only one that the phone finds.
    await control(`nearby/appliances/${first}`, { fault: null });
    world.store.dispatch(road.cleanEnrollmentStore());
    await identify({ fault: 'noAccessPoint' });
    // The file was fetched but no network joined, so progress stands at 40 per cent: enough for
    // the title about an unreached appliance, and below the 55 from which an installation is in
    // doubt.
    expect([await update(), toldFailure()]).toEqual([FWVersionStatus.UPDATE_ERROR, 'LOCAL_UPDATE.NOT_REACHED.TITLE']);
    // The first appliance keeps its old version and its earlier error, which shows that the
    // neighbour's update didn't go there.
    expect(await nearby(first)).toMatchObject({ fwVersion: '0.9.2', update: 'ERROR' });
  });
});

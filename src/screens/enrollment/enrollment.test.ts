/*
 * Tests the enrollment as a whole: actions go into a real store whose logic talks to a simulated
 * cloud, and the outcome is read from selectors, from that cloud or from the screens that were
 * opened. Navigation is replaced by a recorder, so no page is rendered. The cloud is steered
 * through control, which puts appliances nearby, injects faults and flips switches. The store
 * outlives a single test, so the enrollment is cleaned after each one. Most waits poll, as answers
 * arrive asynchronously; long waits use fake timers.
 */
import type { Action } from '@reduxjs/toolkit';
import { firstValueFrom, lastValueFrom, mergeMap, of, throwError, toArray } from 'rxjs';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { withCloud } from '../../../cloud/test/withCloud';
import { GeneralFullSpinner } from '@/_shared/kuv-ui/GeneralFullSpinner';
import { NavigationService } from '@/app/core/NavigationService';
import { addTexts } from '@/app/core/translate';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { sendChange } from '@/app/frame/sendChange';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { appState } from '@/platform/app-state/appState';
import { location as geolocation } from '@/platform/location/location';
import { permissions } from '@/platform/permissions/permissions';
import { promoSlice } from '@/screens/content/promotions/state/promoSlice';
import { EnrollmentMicroservice } from '@/services/clients/EnrollmentMicroservice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { pollNoConnectivity$ } from './cloud/noConnectivity';
import { NO_SLIDES, pingService } from './cloud/pingService';
import { poll$ } from './cloud/registration';
import { arriveHome } from './connect/arriveHome';
import { finishEnrollment } from './connect/finishEnrollment';
import { startEnrollment } from './identify/startEnrollment';
import { easyEnrollSlice } from './radio/state/easyEnrollSlice';
import { stdEnrollSlice } from './radio/state/stdEnrollSlice';
import {
  enrollmentActions as actions,
  enrollmentSelectors as selectors,
  enrollmentSlice,
} from './state/enrollmentSlice';
import { endEarlierEnrollment, firstPages, handOverStep } from './steps';

const world = withCloud();
/**
 * Functions and not values, so that a poll reads the current state each time.
 */
const state = () => world.store.getState();
const errorCode = () => selectors.error(state())?.errorCode;
const HOME = { wifiName: 'Home', pwd: 'Kitchen-2026' };

/**
 * The names of the screens in the order they were opened. The spies push to whatever array the
 * variable holds, so a test may assign a new one to forget the earlier screens.
 */
let opened: string[] = [];

const { control } = world;

/** Adds an appliance to those nearby, and makes the app look it up. */
async function identify(wish: object) {
  const { serialNumber, macAddress }: Record<'serialNumber' | 'macAddress', string> = await control('nearby', wish);
  world.store.dispatch(actions.checkApplianceEnrollmentPatch3({ serialNumber }));
  // Waits until the answer is in the state, as the steps that follow build on the appliance's
  // data.
  await expect.poll(() => selectors.serialNumberFromBE(state())).toBe(serialNumber);
  return macAddress;
}

beforeEach(async () => {
  // Awaited before anything is dispatched, so that the logic behind the actions is there from the
  // first one on.
  await Promise.all(
    ['enrollment', 'enrollmentRadios', 'firmware', 'localUpdate'].map((name) => world.store.loadLogic(name)),
  );
  opened = [];
  for (const way of ['navigate', 'replace'] as const)
    vi.spyOn(NavigationService, way).mockImplementation((name) => void opened.push(name));
});

afterEach(() => {
  // Comes first, so that a countdown begun under fake timers is cleaned while these are still in
  // place.
  world.store.dispatch(actions.cleanEnrollmentStore());
  vi.useRealTimers();
  vi.restoreAllMocks();
});

describe('the countdown', () => {
  test('counts the time in which the phone has slept', () => {
    vi.useFakeTimers();
    world.store.dispatch(actions.startEnrollmentTimer(5));
    // Moves the clock without firing a timer, as sleep does. After one more second 181 of the 300
    // seconds are gone, which leaves 1:59. Counting ticks would show 4:59.
    vi.setSystemTime(Date.now() + 3 * 60_000);
    vi.advanceTimersByTime(1000);
    expect(selectors.getEnrollmentTimer(state())).toEqual({ minutes: 1, seconds: 59 });
    world.store.dispatch(actions.cleanEnrollmentTimer());
  });

  test('passes every second, and fails the attempt exactly at its end', () => {
    vi.useFakeTimers();
    world.store.dispatch(actions.startEnrollmentTimer(2));
    // 61 of 120 seconds are gone, so 59 are left.
    vi.advanceTimersByTime(61_000);
    expect(selectors.getEnrollmentTimer(state())).toEqual({ minutes: 0, seconds: 59 });
    // Now at 119,999 ms. The last millisecond still shows as a full second, so the display never
    // reads 0:00 before the failure.
    vi.advanceTimersByTime(58_999);
    expect([selectors.getEnrollmentTimer(state()), errorCode()]).toEqual([{ minutes: 0, seconds: 1 }, undefined]);
    // Exactly 120,000 ms: the countdown is removed and the error set in the same step.
    vi.advanceTimersByTime(1);
    expect([selectors.getEnrollmentTimer(state()), errorCode()]).toEqual([undefined, 'TIMEOUT']);
  });

  test.each([actions.completedEnrollmentReceived(), actions.stopConnecting(), actions.resetEnrollmentData({})])(
    'ends with $type',
    (end) => {
      vi.useFakeTimers();
      world.store.dispatch(actions.startEnrollmentTimer(1));
      world.store.dispatch(end);
      // Well past the one minute that was started. A timer that had survived the end would have
      // set TIMEOUT by now.
      vi.advanceTimersByTime(90_000);
      expect([selectors.getEnrollmentTimer(state()), errorCode()]).toEqual([undefined, undefined]);
    },
  );
});

describe('asking the cloud', () => {
  test('a poll tells whether the appliance is online, and never fails', async () => {
    const [{ macAddress }] = await control(`appliances?email=${world.cloud.email}`);
    const answers = (address: string) => lastValueFrom(poll$(address).pipe(toArray()));
    // Spaces and capitals in the address make no difference.
    expect(await answers(` ${macAddress.toUpperCase()} `)).toMatchObject([{ applianceOk: true }]);
    expect(await answers('aa-bb-cc-dd-ee-ff')).toMatchObject([{ applianceOk: false }]);
    // With colons in place of hyphens the poll completes without a value, as it does after the
    // server error below. Neither is reported as an appliance that is offline.
    expect(await answers(macAddress.replaceAll('-', ':'))).toEqual([]);
    await control('faults', { path: 'retrieve-appliance/aa', status: 500 });
    expect(await answers('aa-bb-cc-dd-ee-ff')).toEqual([]);
    // A blank identifier counts as none and is rejected, unlike the failures above, which the
    // other poll swallows.
    await expect(firstValueFrom(pollNoConnectivity$(' '))).rejects.toThrow('missing required arguments');
  });

  test('missing instructions are asked for once more, each time anew', async () => {
    // The second round would differ if a failed answer had been kept: it has to yield the same two
    // outcomes again.
    for (const _ of ['first', 'second']) {
      const outcomes: unknown[] = [];
      // forEach on an observable returns a promise that rejects with the stream's error, so the
      // outcomes are collected first and the final failure is checked afterwards.
      const asking = pingService({ applianceType: 'VE', reset_gesture: true }).forEach(
        (outcome) => void outcomes.push(outcome),
      );
      await expect(asking).rejects.toBe(NO_SLIDES);
      expect(outcomes).toEqual([{ success: false }, { success: false }]);
    }
  });

  test("another person's appliance is also refused at the submission, and its owner's address is masked", async () => {
    // The lookup doesn't stop this flow, so the refusal has to come from the submission. Of the
    // owner's address only the first letter and the domain may remain: few@ becomes f•••@.
    const macAddress = await identify({ model: 'DW', owner: 'few@kuv.example' });
    world.store.dispatch(actions.registerAppliance({ macAddress }));
    await expect
      .poll(() => selectors.error(state()))
      .toEqual({ errorCode: 'OTHER_ACCOUNT', ownerEmail: 'f•••@kuv.example' });
  });

  test('an appliance whose submission went unanswered is a success on the next attempt, not one added before', async () => {
    const serialNumber = '3900000000000001';
    world.store.dispatch(actions.checkApplianceEnrollmentPatch3({ serialNumber }));
    await expect.poll(() => selectors.serialNumberFromBE(state())).toBe(serialNumber);
    // Taken out before the spy replaces it, as the mock would otherwise call itself.
    const { submitEnrollment } = EnrollmentMicroservice;
    // The record really reaches the cloud and only the answer is lost. The next attempt therefore
    // meets an appliance that is registered already, by this very person.
    vi.spyOn(EnrollmentMicroservice, 'submitEnrollment').mockImplementationOnce((record) =>
      submitEnrollment(record).pipe(mergeMap(() => throwError(() => new Error('Lost')))),
    );
    world.store.dispatch(actions.submitEnrollmentNoConnectivity({}));
    await expect.poll(errorCode).toBe('CLOUD_ERROR');
    // The mock served one call, so this one runs through the real method.
    world.store.dispatch(actions.submitEnrollmentNoConnectivity({}));
    await expect.poll(() => opened).toEqual(['ApplianceConnectionStatusSuccessView']);
  });

  test('an inverter of somebody else is named as such also after an attempt that never arrived', async () => {
    // The first attempt fails before it reaches the cloud, so it can't have registered anything. A
    // later alreadyEnrolled must then mean somebody else.
    vi.spyOn(EnrollmentMicroservice, 'submitInverterEnrollment')
      .mockReturnValueOnce(throwError(() => new Error('No network')))
      .mockReturnValueOnce(of({ status: 200, data: { payload: { alreadyEnrolled: 1 } } }) as never);
    const serialNumber = '3900000000000004';
    world.store.dispatch(actions.checkApplianceEnrollmentPatch3({ serialNumber }));
    await expect.poll(() => selectors.serialNumberFromBE(state())).toBe(serialNumber);
    world.store.dispatch(actions.submitEnrollmentNoConnectivity({ deviceId: 'DL-2207' }));
    await expect.poll(errorCode).toBe('CLOUD_ERROR');
    // Switched on only now, as the polls above need real time. The 31 seconds below then pass at
    // once.
    vi.useFakeTimers();
    world.store.dispatch(actions.submitEnrollmentNoConnectivity({ deviceId: 'DL-2207' }));
    await vi.advanceTimersByTimeAsync(31_000);
    // Leaving would otherwise abort the other person's registration.
    expect([errorCode(), selectors.getSubmittedEnrollment(state())]).toEqual(['OTHER_ACCOUNT', false]);
  });

  test('an inverter that was registered without an answer isn’t taken for somebody else’s on the next attempt', async () => {
    const { submitInverterEnrollment } = EnrollmentMicroservice;
    // Here the first attempt does reach the cloud before its answer is lost, in contrast to the
    // case above. The same flag on the second attempt may then stem from the person's own
    // registration and has to end in success.
    vi.spyOn(EnrollmentMicroservice, 'submitInverterEnrollment')
      .mockImplementationOnce((record) =>
        submitInverterEnrollment(record).pipe(mergeMap(() => throwError(() => new Error('Lost')))),
      )
      // This flag doesn't tell whose account it is.
      .mockReturnValueOnce(of({ status: 200, data: { payload: { alreadyEnrolled: 1 } } }) as never);
    const serialNumber = '3900000000000004';
    world.store.dispatch(actions.checkApplianceEnrollmentPatch3({ serialNumber }));
    await expect.poll(() => selectors.serialNumberFromBE(state())).toBe(serialNumber);
    world.store.dispatch(actions.submitEnrollmentNoConnectivity({ deviceId: 'DL-2207' }));
    await expect.poll(errorCode).toBe('CLOUD_ERROR');
    world.store.dispatch(actions.submitEnrollmentNoConnectivity({ deviceId: 'DL-2207' }));
    await expect.poll(() => opened).toEqual(['ApplianceConnectionStatusSuccessView']);
  });

  test('a registration that takes long isn’t given up while the phone sleeps', async () => {
    // Collects the listeners for the app's state, so that the test can put the phone to sleep and
    // wake it.
    const returns: ((isActive: boolean) => void)[] = [];
    vi.spyOn(appState, 'subscribe').mockImplementation((listener) => {
      returns.push(listener);
      return () => {};
    });
    // Listeners are told whether the app is active, hence the negation.
    const sleeps = (isAsleep: boolean) => returns.forEach((tell) => tell(!isAsleep));
    const serialNumber = '3900000000000002';
    world.store.dispatch(actions.checkApplianceEnrollmentPatch3({ serialNumber }));
    await expect.poll(() => selectors.serialNumberFromBE(state())).toBe(serialNumber);
    // The submission is accepted, but the appliance never shows up, so the app keeps asking until
    // it gives up.
    vi.spyOn(EnrollmentMicroservice, 'submitEnrollment').mockReturnValue(of({ status: 200, data: {} }) as never);
    vi.useFakeTimers();
    world.store.dispatch(actions.submitEnrollmentNoConnectivity({}));
    await vi.advanceTimersByTimeAsync(1000);
    sleeps(true);
    await vi.advanceTimersByTimeAsync(60_000);
    sleeps(false);
    // 70 seconds have passed since the submission, but the phone was awake for only 10 of them.
    // One more second awake brings the error, so the minute asleep didn't count.
    await vi.advanceTimersByTimeAsync(9000);
    expect(errorCode()).toBeUndefined();
    await vi.advanceTimersByTimeAsync(1000);
    expect(errorCode()).toBe('CLOUD_ERROR');
  });

  test('each further one of a kind gets a number, but none for a mere change of Wi-Fi', async () => {
    addTexts({ 'KT.NAME': 'Kettle' });
    const { email } = world.cloud;
    // Asks the cloud and not the store, as the new name has to arrive there.
    const kettles = async () => {
      const appliances: { type: string; name: string }[] = await control(`appliances?email=${email}`);
      return appliances.flatMap(({ type, name }) => (type === 'KT' ? [name] : []));
    };
    const before = await kettles();
    // Puts a kettle straight into the account and then sets the enrollment's state as if it had
    // just been found, so that only the end of an enrollment is exercised. By default that end is
    // a completed one.
    async function add(isChangeWifi: boolean, hasAddress = true, end: Action = actions.completedEnrollmentReceived()) {
      const { macAddress }: { macAddress: string } = await control('appliances', { email, model: 'KT' });
      const added = () => appliancesSlice.selectors.getAppliance(state(), macAddress);
      world.store.dispatch(appliancesSlice.actions.retrieveAppliances());
      // The new kettle has to be in the app's list first, as its serial number and type are taken
      // from there.
      await expect.poll(added).toBeDefined();
      const { serialNumber, applianceTypeName } = added()!;
      const found = {
        applianceTypeName,
        serialNumber,
        macAddress: hasAddress ? macAddress : undefined,
        attributes: {},
      };
      world.store.dispatch(actions.storeFoundAppliance({ ...found, owner: undefined }));
      world.store.dispatch(actions.setIsChangeWifi(isChangeWifi));
      world.store.dispatch(end);
    }
    await add(false);
    await expect.poll(kettles).toEqual([...before, 'Kettle 2']);
    // A mere change of network leaves the kettle's name without a number, so the 3 goes to the
    // next one added.
    await add(true);
    // Without an address in the enrollment the kettle can only be recognized by its serial number,
    // and it's named all the same.
    await add(false, false);
    const three = [...before, 'Kettle 2', expect.not.stringContaining('3'), 'Kettle 3'];
    await expect.poll(kettles).toEqual(three);
    // Its person has left while it was joining.
    await add(false, true, actions.abortEnrollment());
    await expect.poll(kettles).toEqual([...three, 'Kettle 4']);
  });

  test('a new appliance is registered with the place of the phone, and one that was used before isn’t the first time', async () => {
    // The permission and the position are both stubbed, as the position is read only once the
    // permission is granted.
    vi.spyOn(permissions, 'check').mockResolvedValue('granted');
    vi.spyOn(geolocation, 'read').mockResolvedValue({ latitude: 45.07, longitude: 7.68 });
    await control('dialect', { isOn: true });
    const added = [];
    for (const isUsed of [false, true]) {
      const macAddress = await identify({ model: 'HO', isUsed });
      world.store.dispatch(actions.saveCredentialsWifi(HOME));
      // Bluetooth writes the address with colons and in capitals: aa-bb becomes AA:BB.
      const deviceId = macAddress.replaceAll('-', ':').toUpperCase();
      world.store.dispatch(easyEnrollSlice.actions.startDeviceEnrollment({ deviceId }));
      await expect.poll(() => selectors.getIsCompleted(state())).toBe(true);
      // Completion alone isn't enough, as the coordinates are read from the list, which is loaded
      // separately.
      await expect.poll(() => appliancesSlice.selectors.getAppliance(state(), macAddress)).toBeDefined();
      const { coords } = appliancesSlice.selectors.getAppliance(state(), macAddress)!;
      added.push([coords, selectors.isFirstEnrollment(state())]);
      // Cleans up between the rounds, after the result was read, so that the second appliance
      // doesn't inherit the first one's completion.
      world.store.dispatch(actions.cleanEnrollmentStore());
    }
    await control('dialect', { isOn: false });
    const place = { latitude: 45.07, longitude: 7.68 };
    // The place is the same for both, and only the unused appliance counts as a first enrollment.
    expect(added).toEqual([
      [place, true],
      [place, false],
    ]);
  });

  test.each([
    ['leaving the flow early', () => navigationSlice.actions.setCurrentScreen('MyAppliances')],
    ['beginning another enrollment', endEarlierEnrollment],
  ])('%s cancels the submission and deletes the password', async (_, leave) => {
    const macAddress = await identify({ model: 'DW' });
    world.store.dispatch(actions.setEnrollFlowStarted(true));
    world.store.dispatch(actions.saveCredentialsWifi(HOME));
    world.store.dispatch(actions.registerAppliance({ macAddress }));
    // The submission has to be noted before leaving, as there would be nothing to cancel
    // otherwise.
    await expect.poll(() => selectors.getSubmittedEnrollment(state())).toBe(true);

    // A spy without a replacement: the call is recorded and still reaches the cloud.
    const abort = vi.spyOn(EnrollmentMicroservice, 'abortEnrollment');
    world.store.dispatch(leave());
    await expect.poll(() => abort.mock.calls).toEqual([[expect.objectContaining({ macAddress })]]);
    // Compares the whole slice, so that the password and anything else left over would be noticed.
    expect(enrollmentSlice.select(state())).toEqual(enrollmentSlice.getInitialState());
  });

  // A server error is a clear failure. An answer that can't be read leaves open whether the report
  // has arrived, so it gets a result of its own.
  test.each([
    [{ status: 500 }, 'ERROR'],
    [{ answer: 'html' }, 'UNCONFIRMED'],
  ])('a report that meets %o is called %s: sent again, the support would have it twice', async (fault, told) => {
    await control('faults', { path: 'enrollment/report', ...fault });
    world.store.dispatch(actions.sendReportEnrollment({ issue: '2' }));
    await expect.poll(() => selectors.getSendReportEnrollmentSent(state())).toBe(told);
  });

  test('what has joined unnoticed isn’t called off', async () => {
    const abort = vi.spyOn(EnrollmentMicroservice, 'abortEnrollment');
    // An appliance that is in the account already, as if it had come online without the app
    // noticing.
    const { macAddress } = world.applianceOf('HO');
    world.store.dispatch(actions.setApplianceMacAddress(macAddress));
    // The change counts as done, although no abort is sent.
    expect(await world.store.dispatch(sendChange(actions.abortEnrollment()))).toBe(true);
    expect(abort).not.toHaveBeenCalled();
  });
});

describe('the next screen', () => {
  const linked = [actions.setApplianceConnectionType('BLE'), actions.setDeviceId('device')];
  const quick = actions.setNewEnrollmentFlow(true);

  // Each row has a name, the appliance to put nearby, the facts added after its lookup, and the
  // screen that startEnrollment must open. The last row shows that an appliance in one's own
  // account outweighs the Bluetooth facts.
  test.each([
    ['by its serial number', { model: 'DW' }, [], 'ApplianceWakeUp'],
    ['in quick pairing', { model: 'DW' }, [quick], 'TurnOnAppliance'],
    ['in quick pairing, with a gesture of its own', { model: 'OV' }, [quick], 'ActivateAppliance'],
    ['found by Bluetooth', { model: 'DW' }, linked, 'SearchWifiNetworks'],
    [
      'with the network known',
      { model: 'DW' },
      [...linked, actions.saveCredentialsWifi(HOME)],
      'ApplianceConnectionStatusAutomatically',
    ],
    ["in one's own account", { model: 'DW', owner: 'home@kuv.example' }, linked, 'ApplianceConnectionStatusWaiting'],
  ])('an appliance %s', async (_, wish, facts, route) => {
    await identify(wish);
    for (const fact of facts) world.store.dispatch(fact);
    world.store.dispatch(startEnrollment());
    await expect.poll(() => opened).toEqual([route]);
  });

  test.each([
    ['a change of its network', actions.setIsChangeWifi(true)],
    ['an update by phone', utilsSlice.actions.setFirmwareUpdate(true)],
  ])('for %s one’s own appliance is no obstacle', async (_, reason) => {
    // Set before the lookup, as the reason decides whether the answer's owner is kept.
    world.store.dispatch(reason);
    await identify({ model: 'DW', owner: 'home@kuv.example' });
    expect(selectors.getOwner(state())).toBeUndefined();
    // This flag belongs to another slice than the enrollment's, so it's put back here.
    world.store.dispatch(utilsSlice.actions.setFirmwareUpdate(false));
  });

  test('one that has got the network is only waited for, also after trouble with the cloud, unless it’s to have another', async () => {
    const macAddress = await identify({ model: 'HO' });
    world.store.dispatch(actions.saveCredentialsWifi(HOME));
    // Only the submission fails. The credentials and the hand-over stay in the state, and the next
    // steps depend on them.
    vi.spyOn(EnrollmentMicroservice, 'submitEnrollment').mockReturnValueOnce(throwError(() => new Error('Lost')));
    world.store.dispatch(actions.registerAppliance({ macAddress }));
    await expect.poll(errorCode).toBe('CLOUD_ERROR');
    world.store.dispatch(actions.stopConnecting());
    // Its access point is closed by now.
    vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('WifiRadarStatusContainerView');
    // The failed connection and the retry must each lead to the waiting page, hence the two equal
    // entries below.
    world.store.dispatch(stdEnrollSlice.actions.setWifiStatus('CONNECTION_FAILED'));
    world.store.dispatch(actions.retryEnrollment());
    expect(opened).toEqual(['ApplianceConnectionStatusAutomatically', 'ApplianceConnectionStatusAutomatically']);
    // Saves the credentials and returns the step that follows from them. With the same network the
    // appliance is only waited for; with another name, Attic, it has to be joined again.
    const stepWith = (credentials: typeof HOME) => {
      world.store.dispatch(actions.saveCredentialsWifi(credentials));
      return handOverStep(state()).screen;
    };
    expect([HOME, { ...HOME, wifiName: 'Attic' }].map(stepWith)).toEqual([
      'ApplianceConnectionStatusAutomatically',
      'ConnectApplianceWifiInfoView',
    ]);
  });

  test('after a time-out is the end if the appliance has come online meanwhile, else another attempt', async () => {
    const covered: boolean[] = [];
    // Replaces the spinner by a recorder: true when it covers the app, false when it's gone. Each
    // retry must leave one such pair.
    GeneralFullSpinner.setHandle({ show: () => covered.push(true), hide: () => covered.push(false) });
    const next = async (macAddress: string) => {
      opened = [];
      // The attempt was submitted, so after the time-out it's open whether the appliance has
      // joined, and the retry asks the cloud first.
      const before = [...linked, actions.setApplianceMacAddress(macAddress), actions.setSubmittedEnrollment(true)];
      for (const fact of [...before, actions.failEnrollment({ errorCode: 'TIMEOUT' }), actions.retryEnrollment()])
        world.store.dispatch(fact);
      await expect.poll(() => opened.at(-1)).toMatch(/Success|Credentials/);
      return opened.at(-1);
    };
    // The cloud doesn't know this address, so it's another attempt. The appliance below is in the
    // account, so it counts as a success.
    expect(await next('aa-bb-cc-dd-ee-ff')).toBe('WifiCredentials');
    expect(await next(world.applianceOf('HO').macAddress)).toBe('ApplianceConnectionStatusSuccessView');
    // Nobody presses twice, or turns to something else, while the cloud is asked.
    await expect.poll(() => covered).toEqual([true, false, true, false]);
  });

  test('for somebody who does without Bluetooth comes the serial number, if it isn’t known yet', async () => {
    world.store.dispatch(actions.setApplianceConnectionType('WIFI'));
    // Nothing was looked up before this, so the state has no serial number and the person is asked
    // for one.
    world.store.dispatch(actions.disambiguationFlowAfterCheck());
    await expect.poll(() => opened).toEqual(['AddDataTutorial']);
  });

  test.each([
    ['that the cloud knows by what was typed', {}, 'WifiCredentials'],
    [
      'that can only be paired by Bluetooth',
      { singlePairing: { enabled: true }, connectivity: null },
      'BleRadarStatus',
    ],
  ])('for somebody who does without Bluetooth, with an appliance %s', async (_, facts, route) => {
    const asked = { serialNumber: '3100000000000000', macAddress: 'aa-bb-cc-dd-ee-ff' };
    // The answer lacks the serial number. The state must keep the one that was asked for, which
    // the poll below checks. In the second row singlePairing outweighs the person's choice of
    // Wi-Fi.
    const appliance = { applianceTypeName: 'DW', connectivity: 'wifi|ble', serialNumber: null, ...facts };
    const answer = { status: 200, data: { payload: { resultCode: 0, appliance } } };
    vi.spyOn(EnrollmentMicroservice, 'checkEnrollment').mockReturnValueOnce(of(answer) as never);
    world.store.dispatch(actions.setApplianceConnectionType('WIFI'));
    world.store.dispatch(actions.checkApplianceEnrollmentPatch3(asked));
    await expect.poll(() => selectors.getApplianceData(state())).toMatchObject(asked);
    world.store.dispatch(actions.disambiguationFlowAfterCheck());
    await expect.poll(() => opened).toEqual([route]);
  });

  test('after the last one is the longer warranty, and a promotion only opens after it', async () => {
    await identify({ model: 'WM' });
    world.store.dispatch(utilsSlice.actions.storeJwtCountry('IT'));
    world.store.dispatch(configSlice.actions.retrieveWarrantyConfig());
    // finishEnrollment reads the configuration without waiting for it, so it has to be in the
    // state before.
    await expect.poll(() => configSlice.selectors.getWarrantyConfiguration(state())).toBeDefined();
    world.store.dispatch(promoSlice.actions.promoSpaceFound({ content: {}, event: 'ENROLLMENT' }));
    world.store.dispatch(finishEnrollment());
    // Dispatched by hand in place of the offer's end, as no page is rendered. The promotion then
    // opens above the home and not above the offer.
    world.store.dispatch(arriveHome());
    expect(opened).toEqual(['ExtendedWarranty', 'MyAppliances', 'Journey']);
  });

  test('an inverter is offered the longer warranty under the address that only the list has', async () => {
    const serialNumber = '3900000000000004';
    world.store.dispatch(utilsSlice.actions.storeJwtCountry('GB'));
    world.store.dispatch(configSlice.actions.retrieveWarrantyConfig());
    await expect.poll(() => configSlice.selectors.getWarrantyConfiguration(state())).toBeDefined();
    world.store.dispatch(actions.checkApplianceEnrollmentPatch3({ serialNumber }));
    await expect.poll(() => selectors.serialNumberFromBE(state())).toBe(serialNumber);
    const { macAddress } = world.applianceOf('HO');
    // Gives an appliance of the list the inverter's serial number, by which finishEnrollment finds
    // the address that the lookup didn't bring.
    world.store.dispatch(appliancesSlice.actions.updateAppliance({ macAddress, serialNumber }));
    world.store.dispatch(actions.completedEnrollmentReceived({ isFirst: true }));
    world.store.dispatch(finishEnrollment());
    // The address has to be in the enrollment as well, and not only lead to the offer.
    expect([opened.at(-1), selectors.getApplianceMacAddress(state())]).toEqual(['ExtendedWarranty', macAddress]);
  });

  test('no completed step lies below the second download, nor below its success', async () => {
    // This way of navigating is recorded too, as the stack is rebuilt with it: the first pages
    // come back and the final one goes on top.
    vi.spyOn(NavigationService, 'popToFirsOrLastOccurrence').mockImplementation((name) => void opened.push(name));
    for (const [model, page] of [
      ['AW', 'EppDownloadTimer'],
      ['DW', 'ApplianceConnectionStatusSuccessView'],
    ]) {
      await identify({ model });
      // Forgets what was opened before, so that only the screens of the completion are compared.
      opened = [];
      world.store.dispatch(actions.completedEnrollmentReceived());
      expect(opened).toEqual([...firstPages, page]);
    }
  });

  test('an appliance that only has another network comes home as a known one, and the next one doesn’t', () => {
    world.store.dispatch(actions.setIsChangeWifi(true));
    // The mark is set just once. The first arrival resets the state, so the second must come
    // without isKnown.
    const arrivals = ['known', 'new'].map(() => {
      world.store.dispatch(arriveHome());
      // The second argument of the latest replace holds the parameters given to the home.
      return vi.mocked(NavigationService.replace).mock.lastCall?.[1];
    });
    expect(arrivals).toEqual([{ tabIndex: 0, isKnown: true }, { tabIndex: 0 }]);
  });

  test.each([
    ['off', 'NoGpsOnEnrollment'],
    ['on', 'ApplianceConnectionStatusWaiting'],
  ])('Wi-Fi that can’t be used with the location %s leads to %s', async (location, route) => {
    await control('nearby/switches', { location });
    // The failure of Wi-Fi has to meet the person on the radar page, so that one is made the
    // current route.
    vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('WifiRadarStatusContainerView');
    world.store.dispatch(stdEnrollSlice.actions.setWifiStatus('DISABLED'));
    await expect.poll(() => opened).toEqual([route]);
  });

  test.each([
    [2, 'BLE'],
    [3, 'WIFI'],
  ])('after %i failures of Bluetooth the next attempt goes by %s, with the same credentials', (attempts, way) => {
    // The number of failed attempts is set directly: with 2 Bluetooth gets another chance, with 3
    // the retry changes to Wi-Fi.
    const before = [...linked, actions.saveCredentialsWifi(HOME), actions.setAttemptsConnectionBle(attempts)];
    for (const fact of before) world.store.dispatch(fact);
    world.store.dispatch(actions.failEnrollment({ errorCode: 'BLE_ERROR' }));
    world.store.dispatch(actions.retryEnrollment());
    // The credentials survive the change of way, so they needn't be typed again.
    expect([selectors.connectionType(state()), selectors.getWifiCredentials(state())]).toEqual([way, HOME]);
    expect(opened.at(-1)).toBe('RebootApplianceSupplyView');
  });
});

/*
 * Runs the purifier's actions against a simulated cloud and checks what ends up in the store, in
 * the account or in the parameters that the appliance reports. One purifier is picked and opened
 * before the tests, which all share this world, so what one test leaves behind is there for the
 * next. Faults, the clock and the appliance's answers are set through control before the action
 * that should meet them, and soon repeats an expectation until a late result has arrived.
 */
import type { Action } from '@reduxjs/toolkit';
import { firstValueFrom } from 'rxjs';
import { beforeAll, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { NavigationService } from '@/app/core/NavigationService';
import { sendChange } from '@/app/frame/sendChange';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ImmersivePopupProps } from '@/notifications/model/ImmersivePopupProps';
import type { NoticeFinderInput } from '@/notifications/noticeFinders';
import { storage } from '@/platform/storage/storage';
import { httpClients } from '@/services/httpClients';
import { findSdaNotification } from '../../small-appliances/notices/findSdaNotification';
import { humidityLevels } from './model/humidityLevels';
import { sleepSlotOf } from './model/schedules';
import { airPurifierSlice } from './state/airPurifierSlice';

vi.mock('@/app/frame/navigation/hasRoute', () => ({ hasRoute: () => true }));
/** A silent appliance would have half a minute. */
vi.mock('@/appliances/answerOverdue', async () => {
  // Imported inside the factory, because vi.mock is hoisted above the imports of the file.
  const { timer } = await import('rxjs');
  return { answerOverdue: () => timer(1000) };
});

const world = withCloud();
const { actions, selectors } = airPurifierSlice;
const state = () => world.store.getState();
/** Whether the service has accepted it. */
const change = (action: Action) => world.store.dispatch(sendChange(action));
const { control } = world;
const open = (macAddress: string | null) =>
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
const rooms = () => selectors.getReminders(state())?.payload.map(({ name }) => name);
const soon = vi.waitFor;

let purifier = '';
/**
 * Flattens the last shadow into pairs of a name and its parNewVal. While there is no shadow the
 * result is an empty object, so an expectation about it fails and soon tries again.
 */
const reported = () =>
  Object.fromEntries(
    Object.entries(appliancesSlice.selectors.getAppliance(state(), purifier)?.lastShadow?.parameters ?? {}).map(
      ([name, parameter]) => [name, parameter?.parNewVal],
    ),
  );

beforeAll(() => {
  purifier = world.applianceOf('AP').macAddress;
  open(purifier);
});

test('rooms belong to their purifier, even if their response is late', async () => {
  const { macAddress: other } = await control('appliances', { email: world.cloud.email, model: 'AP' });
  world.store.dispatch(actions.sendCreationRoom({ roomName: 'Den', active: false }));
  await soon(() => expect(rooms()).toContain('Den'));
  // Opening the purifier that is open already must not clear its rooms.
  open(purifier);
  expect(rooms()).toContain('Den');

  // The answer is due after 200 ms, when the other purifier is already open. The wait of 500 ms
  // lets it arrive first; otherwise rooms() would be undefined merely because nothing had come
  // yet.
  await control('faults', { path: 'qbrevia', delayMs: 200 });
  world.store.dispatch(actions.retrieveReminders());
  open(other);
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(rooms()).toBeUndefined();
  world.store.dispatch(actions.retrieveReminders());
  await soon(() => expect(rooms()).toHaveLength(3));
  open(purifier);
  // A page that is open below would begin anew.
  expect(rooms()).toContain('Den');
});

test('after a visit to the home, air that can’t be read is told as a failure, not shown as it was', async () => {
  const read = () => world.store.dispatch(actions.retrieveAirQuality());
  const status = () => selectors.getStatusOf(state(), 'airQuality');
  read();
  await soon(() => expect(status()).toBeUndefined());
  // Leaves the purifier and comes back after a successful reading, so the failure that follows
  // can't be hidden behind the earlier success.
  open(null);
  open(purifier);
  await control('faults', { path: 'air-quality', status: 500 });
  read();
  await soon(() => expect(status()).toBe('failed'));
});

test('a change is confirmed even if another appliance is opened meanwhile, and a failure is told once', async () => {
  const add = () => change(actions.sendCreationRoom({ roomName: 'Attic', active: false }));
  await control('faults', { path: 'qbrevia', delayMs: 200 });
  // Not awaited yet, so that the other appliance is opened within the delay of 200 ms, while the
  // request is still on its way.
  const saving = add();
  open('another');
  expect(await saving).toBe(true);
  open(purifier);

  await control('faults', { path: 'qbrevia', status: 400 });
  // The elements are evaluated in order, so the store is read after the change has ended. The
  // first false tells the caller of the failure; the second shows that no HTTP error was stored on
  // top of it, which would tell it twice.
  expect([await add(), appliancesSlice.selectors.getHttpError(state())]).toEqual([false, false]);
});

test('an emergency contact from another phone stays, and nothing is saved unless the stored ones can be read', async () => {
  const [anna, ben] = ['Anna', 'Ben'].map((name, id) => ({ id, name, prefix: '+39', phoneNumber: '3331234567' }));
  const { getPhoneNumbers, sendPhoneNumbers } = httpClients.authMicroservice;
  const stored = async () => (await firstValueFrom(getPhoneNumbers())).data.payload?.contacts;
  // known holds Anna alone, as this phone has never seen Ben. Without a name, the change is sent
  // with no contact for id 0.
  const rename = (name?: string) =>
    change(actions.sendPhoneNumbers({ id: 0, known: [anna], contact: name ? { ...anna!, name } : undefined }));
  world.store.dispatch(actions.storePhoneNumbers({ contacts: [anna!] }));
  // Goes straight to the account and past the store, so Ben is there like a contact that another
  // phone has added.
  await firstValueFrom(sendPhoneNumbers({ contacts: [anna!, ben!] }));

  const contacts = [{ ...anna, name: 'Anne' }, ben];
  expect([await rename('Anne'), await stored()]).toEqual([true, contacts]);
  expect(selectors.getPhoneNumbers(state())?.contacts).toHaveLength(2);
  // The fault hits one request, which is the reading that comes before the save. The change must
  // end there, and stored() can read again afterwards to show that the contacts are as they were.
  await control('faults', { path: 'phone-numbers', status: 500, times: 1 });
  expect([await rename(), await stored()]).toEqual([false, contacts]);
});

test('a consent counts once the account has it, and no longer after it was withdrawn elsewhere', async () => {
  const isGiven = () => selectors.getAgreement(state())?.Special_consent_1__pc;
  const consent = { Special_consent_1__pc: true };
  const give = () => change(actions.sendPrivacyAgreement(consent));
  await control('faults', { path: 'privacy-agreement', status: 500 });
  // After a refused request the consent is undefined, not true: nothing is stored ahead of the
  // account's answer.
  expect([await give(), isGiven()]).toEqual([false, undefined]);
  // While it isn't read, the page asks to try again, not for a consent that may be there.
  await control('faults', { path: 'privacy-agreement', status: 500 });
  world.store.dispatch(actions.retrievePrivacyAgreement());
  await soon(() => expect(selectors.getStatusOf(state(), 'agreement')).toBe('failed'));
  expect([await give(), isGiven()]).toEqual([true, true]);

  const withdrawn = { allergicProfile: { Special_consent_1__pc: false } };
  // Withdraws the consent at the account without an action, so the store can learn of it only from
  // the next reading.
  await firstValueFrom(httpClients.authMicroservice.sendPrivacyAgreement(withdrawn));
  world.store.dispatch(actions.retrievePrivacyAgreement());
  await soon(() => expect(isGiven()).toBe(false));
});

test('whether somebody is allergic isn’t among the answers that are kept on the phone', async () => {
  await control(`appliances/${purifier}/status`, { pollenLevel: 'allergic', voc: 'stuffy' });
  world.store.dispatch(appliancesSlice.actions.retrieveAppliances());
  const kept = async () => (await Promise.all((await storage.getAllKeys()).map(storage.getItem))).join();
  // Both values come from the same status. Once "stuffy" has been stored, the absence of
  // "allergic" can't be due to a save that is still to come.
  await soon(async () => expect(await kept()).toContain('"stuffy"'));
  expect(await kept()).not.toContain('"allergic"');
});

test('the purifier obeys: a custom session, a mode that ends it, and the humidifier', async () => {
  // The units differ by field: a duration of 02:00 is reported as 120, thus in minutes, and a
  // pumpOff of 00:05:00 as 300, thus in seconds.
  world.store.dispatch(actions.sendCustomDiffuser({ duration: '02:00', pumpOn: '00:01:30', pumpOff: '00:05:00' }));
  await soon(() => expect(reported()).toMatchObject({ aromaStatus: '4', aromaDuration: '120', aromaPumpOff: '300' }));
  world.store.dispatch(actions.sendAPmodality('max'));
  await soon(() => expect(reported()).toMatchObject({ machMode: '4', aromaStatus: '0' }));
  world.store.dispatch(actions.setHumidifierParams({ level: humidityLevels[2], percentValue: 75 }));
  await soon(() => expect(reported()).toMatchObject({ humidificationStatus: '3', humiditySelHigh: '75' }));
});

test('a command that the purifier ignores shows an error, even if it wouldn’t change the level or mode', async () => {
  const stageOf = (name: string) => appliancesSlice.selectors.getWishOf(state(), purifier, name)?.stage;
  await control(`appliances/${purifier}/answers`, { answers: 'silent' });
  // Humidifier level and mode already have the values that the commands below ask for. What is
  // left to change is the percentage and the power, so these are the two wishes that must fail.
  await control(`appliances/${purifier}/status`, { onOffStatus: '0', machMode: '4', humidificationStatus: '3' });
  await soon(() => expect(reported()).toMatchObject({ onOffStatus: '0', humidificationStatus: '3' }));
  world.store.dispatch(actions.setHumidifierParams({ level: humidityLevels[2], percentValue: 80 }));
  world.store.dispatch(actions.sendAPmodality('max'));
  await vi.waitFor(() => expect(['humiditySelHigh', 'onOffStatus'].map(stageOf)).toEqual(['failed', 'failed']));
  // The world is shared, so a purifier that stayed silent would let the tests below wait in vain.
  await control(`appliances/${purifier}/answers`, { answers: 'obeys' });
});

test('a sleep plan over midnight begins on its day and ends on the next', async () => {
  const day = new Date();
  day.setDate(day.getDate() + 1);
  // getDay counts from Sunday as 0, the plan from Monday as 0: Sunday becomes (0 + 6) % 7 = 6 and
  // Monday (1 + 6) % 7 = 0.
  const days = [(day.getDay() + 6) % 7];
  world.store.dispatch(actions.sendScheduleAP({ type: 'sleepMode', start: '22:00', end: '6:00', days }));
  await soon(() =>
    expect(sleepSlotOf(selectors.getScheduledPrograms(state())?.payload)).toEqual({
      start: '22:00',
      end: '06:00',
      days,
    }),
  );
  // setHours keeps the minutes, so it's some time after 23:00 on the planned day and the plan has
  // been running since 22:00. Nine hours later it's past 8:00, well after its end at 6:00.
  await control('clock', { to: new Date(day.setHours(23)).toISOString() });
  await soon(() => expect(reported().machMode).toBe('1'));
  await control('clock', { minutes: 9 * 60 });
  await soon(() => expect(reported()).toMatchObject({ machMode: '2', onOffStatus: '1' }));
});

test('a schedule that is changed abroad keeps the time zone of its purifier', async () => {
  const noon = new Date();
  noon.setDate(noon.getDate() + 3);
  await control('clock', { to: new Date(noon.setHours(12, 0)).toISOString() });
  // getTimezoneOffset grows towards the west, so 300 minutes more place the purifier five hours
  // behind the phone.
  const home = noon.getTimezoneOffset() + 300;
  const morning = { type: 'sleepMode', start: '7:30', end: '9:00', days: [0, 1, 2, 3, 4, 5, 6] } as const;
  expect(await change(actions.sendScheduleAP({ ...morning, timezoneOffset: home }))).toBe(true);
  const remembered = () => selectors.getScheduleOffset(state(), 'sleepMode');
  expect(remembered()).toBe(home);
  open('another');
  // The offset is kept for each purifier, so another appliance has none, and the first finds its
  // own again.
  expect(remembered()).toBeUndefined();
  open(purifier);
  // Noon on the phone is 7:00 at the purifier, so 40 minutes later it's 7:40 there and the plan
  // from 7:30 has begun. By the phone's time, 12:40 would lie outside of 7:30 to 9:00.
  await control('clock', { minutes: 40 });
  await soon(() => expect(reported().machMode).toBe('1'));
});

test('the reminder to sanitise starts nothing, but opens the page that asks whether the room is empty', () => {
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const activeNotification = { type: 'SANITISING_REMINDER', macAddress: purifier };
  const dispatch = vi.fn<() => void>();
  const given = {
    activeNotification,
    dispatch,
    KSDAErrorsWithoutCheckbox: () => false,
  } as unknown as NoticeFinderInput;
  const request = findSdaNotification(given as Parameters<typeof findSdaNotification>[0]);
  (request!.props as ImmersivePopupProps).onPressPrimaryButton?.(false);
  // The order counts: the dashboard is opened first and the command page after it.
  expect(navigate.mock.calls.map(([page]) => page)).toEqual(['ApplianceDashboardWithTab', 'ApplianceCommandPage']);
  navigate.mockRestore();
});

/*
 * Drives the app's store against a test cloud and checks which notices are told, what the history
 * holds and which commands or pages follow. `control` makes the cloud report a status, send a
 * notice or fail on a path; the test then waits with `soon` until the selectors show the effect.
 * Store and cloud are shared by all tests, so settings, entries and the open appliance carry over
 * from one to the next, and each test opens the appliance it needs. Just the queue of notices and
 * the recorded navigation are emptied before each. The last two tests sign out and in again.
 */
import { delay } from 'rxjs';
import { beforeAll, beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { holdBack } from '../../cloud/test/holdBack';
import { withCloud } from '../../cloud/test/withCloud';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { authSlice } from '@/account/state/authSlice';
import { NavigationService, type Navigator } from '@/app/core/NavigationService';
import * as routes from '@/app/frame/navigation/hasRoute';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { MqttService } from '@/appliances/live/MqttService';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { mqttEventReceived } from '@/appliances/live/state/mqttSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { appState } from '@/platform/app-state/appState';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { CacheService } from '@/services/CacheService';
import { HttpService } from '@/services/HttpService';
import { utilsSlice } from '@/services/state/utilsSlice';
import { isGeolocalized } from './end-of-cycle/isGeolocalized';
import { changeHistory } from './history/changeHistory';
import { confirmNotice } from './manager/confirmNotice';
import { requestFor } from './manager/useShownNotice';
import type { ImmersivePopupProps } from './model/ImmersivePopupProps';
import { FamilyNotice } from './model/familyNotices';
import type { Notice } from './model/Notice';
import { noticeActionTypes } from './model/NotificationAction';
import { idOf, type NotificationEntry } from './model/notificationRecords';
import { countUnreadNotifications } from './state/activeNotifications';
import { getShownNotifications } from './state/historyGroups';
import { notificationsSlice, setNotificationSetting } from './state/notificationsSlice';

const { actions, selectors } = notificationsSlice;
const { setActiveApplianceId, updateAppliance } = appliancesSlice.actions;
const world = withCloud();
/**
 * The listeners that the app has given to `appState`. Calling them with `true` plays a return to
 * the app. Unsubscribing does nothing here, so those of an ended session stay in the list and are
 * called too.
 */
const returns: ((isActive: boolean) => void)[] = [];
vi.spyOn(appState, 'subscribe').mockImplementation((listener) => {
  returns.push(listener);
  return () => {};
});
/**
 * Pages are recorded here and not opened. Together with `hasRoute`, which agrees to every route,
 * this lets a test check the way without a navigator.
 */
const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
vi.spyOn(routes, 'hasRoute').mockReturnValue(true);

const state = () => world.store.getState();
const macOf = (type: string) => world.applianceOf(type).macAddress;
const shown = () => getShownNotifications(state()).flatMap((day) => day.data.map(({ data }) => data));
/**
 * Tries again until the expectation no longer throws, for a second unless a longer time is given.
 */
const soon = vi.waitFor;
const { control } = world;
const press = (name: keyof typeof noticeActionTypes, actionData: { applianceId: string; [more: string]: unknown }) =>
  world.store.dispatch(
    actions.handleNotificationAction({ type: 'REDUX_ACTION', actionName: noticeActionTypes[name], actionData }),
  );

/**
 * Clearing removes the notice at the head and the next one becomes active, so it has to be
 * repeated until none is left.
 */
const clearNotices = () => {
  while (selectors.getActiveNotification(state())) world.store.dispatch(actions.clearActiveNotification());
};

beforeAll(async () => {
  // No program ends by itself, which would be told too.
  await control('speed', { factor: 1 });
  // The app begins both. A second beginning would replace the connection, and notices that are told meanwhile are lost.
  await soon(() => expect(liveSlice.selectors.isLive(state())).toBe(true));
  await soon(() => expect(selectors.getHistoryStatus(state())).toBe('read'));
});
beforeEach(() => {
  navigate.mockClear();
  clearNotices();
});

// A message names its action by a string, so the compiler can't notice when the slice gives an
// action another type. This comparison does.
test('every action that notices can dispatch exists in the slice', () => {
  const known = Object.values(actions).map(({ type }) => type);
  expect(known).toEqual(expect.arrayContaining(Object.values(noticeActionTypes)));
});

// What counts is whether the page in sight tells of the fault already. The dashboard does; the
// help does if it was opened with an `errorCode`, but not if it shows a tutorial.
test.each([
  ['RecipeDetail', {}, true],
  ['Support', {}, true],
  ['ApplianceDashboard', {}, false],
  ['ApplianceHelp', { errorCode: ['04'] }, false],
  ['ApplianceHelp', { tutorial: 'FILTER_CLEANING' }, true],
])('with %s (%o) of the oven in sight, its fault comes as a popup: %s', (name, params, isTold) => {
  const page = { getCurrentRoute: () => ({ name, params }) } as unknown as Navigator;
  vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue(name);
  const navigation = vi.spyOn(NavigationService, 'getNavigation').mockReturnValue(page);
  world.store.dispatch(setActiveApplianceId(macOf('OV')));
  const fault = { type: 'ERROR', uiType: 'POPUP', title: 'A fault', macAddress: macOf('OV') } as const;
  // `requestFor` gives a thunk. Its result is the request for a popup, or something falsy if the
  // notice isn't to be shown.
  expect(!!world.store.dispatch(requestFor(fault))).toBe(isTold);
  navigation.mockRestore();
});

test('while the help for a fault is open, the next one is told, but not that one of them has ended', async () => {
  const macAddress = macOf('WM');
  const report = (errors: string) => control(`appliances/${macAddress}/status`, { errors });
  const told = () => selectors.getActiveNotification(state());
  // The first fault is told before its help is opened, so that what follows is judged with '02' as
  // the fault in sight.
  await report('02');
  await soon(() => expect(told()?.type).toBe('ERROR'));
  world.store.dispatch(setActiveApplianceId(macAddress));
  const page = { getCurrentRoute: () => ({ params: { errorCode: ['02'] } }) } as unknown as Navigator;
  const spies = [
    vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('ApplianceHelp'),
    vi.spyOn(NavigationService, 'getNavigation').mockReturnValue(page),
  ];
  onTestFinished(() => spies.forEach((spy) => spy.mockRestore()));
  clearNotices();
  // A further fault joins the first one. The page names '02' alone, so it doesn't cover this one.
  await report('0A');
  // While nothing has been told yet, the expression is undefined and the wait goes on. Once
  // there's a notice, a defined result means that the open help doesn't hold it back.
  await soon(() => expect(told() && world.store.dispatch(requestFor(told()!))).toBeDefined());
  clearNotices();
  // Faults just end in these two reports. The notice behind them is the proof: the queue was
  // empty, so if an end had been told it would now stand at the head, and "The next" wouldn't
  // become active.
  for (const errors of ['08', '00']) await report(errors);
  await control('notices', { macAddress, title: 'The next' });
  await soon(() => expect(told()?.title).toBe('The next'));
});

test('notices are queued; duplicate and invalid ones are ignored', () => {
  // Takes the way of a message from the broker. The store handles it synchronously, so the queue
  // can be read right after it.
  const receive = (data: object) => world.store.dispatch(mqttEventReceived({ category: 'X', data: { ...data } }));
  for (const notice of [{ type: 'A', title: {} }, { type: 'A' }, null, 'B', { type: 'C', confirmAction: 1 }])
    receive({ notice });
  // Here the fields stand in the data itself and not under `notice`. Values are converted where
  // possible, 7 to '7' and '0.5' to 0.5; a `timerStep` that is no number is left out.
  receive({ type: 'D', recipeId: 7, kWh: '0.5', timerStep: 'x' });
  // A field of the wrong kind costs just that field: the first "A" loses its title and "C" its
  // action. The second "A" is then a duplicate, null and "B" are no notices, and the final
  // undefined shows that nothing else got in.
  for (const expected of [{ type: 'A' }, { type: 'C' }, { type: 'D', recipeId: '7', kWh: 0.5 }, undefined]) {
    expect(selectors.getActiveNotification(state())).toEqual(expected);
    world.store.dispatch(actions.clearActiveNotification());
  }
});

/**
 * Each of these three makes notices of one type that differ in a single field: the history id, the
 * step or the person. That field has to be enough to tell them apart.
 */
const zoneDone = (historyId: string) => ({ type: 'END_CYCLE_CLASSIC_IH', historyId });
const stepDone = (timerStep: number) => ({ type: 'ASSISTED_RECIPE_STEP_ENDING', title: 'Next step', timerStep });
const wantsToJoin = (personName: string) => ({ type: FamilyNotice.NEW_ACCESS_REQUEST, userInfo: { personName } });

// A notice that equals one in the queue isn't added. Steps 1, 2 and 2 give two popups although
// type and title are the same, while salt that is missing twice gives one.
test.each<[what: string, notices: Notice[], popups: number]>([
  ['still no salt', [{ type: 'MISSING_SALT' }, { type: 'MISSING_SALT' }], 1],
  ['the next zone of a hob', [zoneDone('1'), zoneDone('2'), zoneDone('2')], 2],
  ['another person who wants to join', [wantsToJoin('Eva'), wantsToJoin('Max')], 2],
  ['the next step of a recipe', [stepDone(1), stepDone(2), stepDone(2)], 2],
])('told while a popup is open: %s', (_, notices, popups) => {
  for (const notice of notices) world.store.dispatch(actions.storeActiveNotification(notice));
  // Taken before the queue is emptied, and compared after that, so a failure leaves no popups to
  // the next test.
  const { length } = notificationsSlice.select(state()).notices;
  clearNotices();
  expect(length).toBe(popups);
});

// Traced through: the fault goes behind the salt, which is open, and before the food. The open
// door then goes behind the fault, not before it. The lint filter joins at the end.
test('a fault and an open door come next, behind the popup that is open and each other', () => {
  for (const type of ['MISSING_SALT', 'FOOD_EXPIRATION', 'ERROR', 'LINT_FILTER', 'DOOR_OPEN'])
    world.store.dispatch(actions.storeActiveNotification({ type }));
  const queue = notificationsSlice.select(state()).notices.map(({ type }) => type);
  clearNotices();
  expect(queue).toEqual(['MISSING_SALT', 'ERROR', 'DOOR_OPEN', 'FOOD_EXPIRATION', 'LINT_FILTER']);
});

describe('the history', () => {
  test('shows the open appliance, newest first, and only its own entries count as unread', async () => {
    world.store.dispatch(setActiveApplianceId(macOf('WD')));
    expect(shown().map(({ type }) => type)).toEqual([
      'END_CYCLE_WASH_AND_DRY',
      'MAINTENANCE_DUE',
      'END_CYCLE',
      'AUTODOSE_DETERGENT',
    ]);
    // Two quick taps both count.
    for (const entry of shown().slice(0, 2))
      world.store.dispatch(actions.setAsReadNotification({ id: idOf(entry), title: '' }));
    // Marking two of the four is enough to reach 0, since the older two count as read already. The
    // refrain from counting other appliances shows when the dishwasher is opened: its own unread
    // entries appear.
    await soon(() => expect(countUnreadNotifications(state())).toBe(0));
    world.store.dispatch(setActiveApplianceId(macOf('DW')));
    expect(countUnreadNotifications(state())).toBeGreaterThan(0);
  });

  test('shows entries that are about no appliance while none is open', async () => {
    world.store.dispatch(setActiveApplianceId(null));
    // With an email and no `macAddress` the notice belongs to the person, so no appliance can
    // claim its entry.
    await control('notices', { email: world.cloud.email, title: 'A new member' });
    // Noted at every change of the store from before the reading begins, because the loader may be
    // gone again by the time that a wait looks for it.
    const loading: boolean[] = [];
    onTestFinished(world.store.subscribe(() => loading.push(selectors.loading(state()))));
    world.store.dispatch(actions.retrieveNotifications(undefined));
    await soon(() => expect(shown()[0]?.title).toBe('A new member'));
    // The broker's notice may have brought the entry before.
    await soon(() => expect([loading.includes(true), loading.at(-1)]).toEqual([true, false]));
    expect(shown().length).toBeGreaterThan(5);
    world.store.dispatch(setActiveApplianceId(macOf('WD')));
    expect(shown().map(({ title }) => title)).not.toContain('A new member');
  });

  test('keeps entries that the cloud refuses to delete, and shows an error', async () => {
    world.store.dispatch(setActiveApplianceId(macOf('DW')));
    const ids = shown().map(idOf);
    // The fault hits the first attempt. The same deletion, sent again below, succeeds, which shows
    // that the failure left the entries in a state from which they can still be deleted.
    await control('faults', { path: 'remove-many', status: 500 });
    world.store.dispatch(actions.deleteNotification(ids));
    await soon(() => expect(selectors.hasChangeFailed(state())).toBe(true));
    // Checked once the failure is known: all three entries are there and the loader has ended, so
    // the page can be used again.
    expect([shown().length, selectors.loading(state())]).toEqual([3, false]);
    world.store.dispatch(actions.deleteNotification(ids));
    await soon(() => expect(shown()).toEqual([]));
  });

  test('an entry that is deleted while the history is being read doesn’t come back', async () => {
    world.store.dispatch(setActiveApplianceId(null));
    // The time makes the title unique, so an entry of an earlier test can't be mistaken for this
    // one.
    const title = `News of ${Date.now()}`;
    const isShown = () => shown().some((entry) => entry.title === title);
    await control('notices', { email: world.cloud.email, title });
    world.store.dispatch(actions.retrieveNotifications(undefined));
    await soon(() => expect(isShown()).toBe(true));

    const { fetch: send } = globalThis;
    let handOver: (() => void) | undefined;
    const slow = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
      const answer = await send(address, options);
      // The cloud has answered by now, so the held list still contains the entry. Just the first
      // reading is held; as soon as `handOver` is set, later ones pass.
      if (!handOver && options?.method === 'GET' && (address as string).endsWith('/history'))
        await new Promise<void>((resolve) => (handOver = resolve));
      return answer;
    });
    onTestFinished(() => slow.mockRestore());
    world.store.dispatch(actions.retrieveNotifications(undefined));
    // Deleting has to wait for this. If it came before the cloud's answer, the list would lack the
    // entry anyway and the test would prove nothing.
    await soon(() => expect(handOver).toBeDefined());
    world.store.dispatch(actions.deleteNotification([idOf(shown().find((entry) => entry.title === title)!)]));
    await soon(() => expect(isShown()).toBe(false));
    handOver!();
    // Leaves time for the old list to be taken in, since an entry that stays away can't be waited
    // for.
    await new Promise((resolve) => setTimeout(resolve, 300));
    expect(isShown()).toBe(false);
  });

  test('changes once, however many entries are deleted together', async () => {
    // A set of the list objects, compared by identity: the one from before, and each new one that
    // the store brings. Two members mean a single change for three deletions; one change per entry
    // would make it four.
    const histories = new Set([selectors.getNotificationsList(state())]);
    onTestFinished(world.store.subscribe(() => histories.add(selectors.getNotificationsList(state()))));
    const ids = shown().slice(0, 3).map(idOf);
    world.store.dispatch(actions.setAsReadOrDeleteMultipleNotification({ actionType: 'DELETE', ids }));
    await soon(() => expect(shown().some((entry) => ids.includes(idOf(entry)))).toBe(false));
    expect([ids.length, histories.size]).toEqual([3, 2]);
  });

  test('leaves nothing in the phone’s own list once all was read on its page, but not for one pressed message', async () => {
    const clear = vi.spyOn(localNotifications, 'removeAll');
    const clearBadge = vi.spyOn(localNotifications, 'clearBadge');
    const unread = () => selectors.getNotificationsList(state()).filter(({ readed }) => !readed);
    const readOnPage = (entry: NotificationEntry) =>
      world.store.dispatch(changeHistory(actions.setAsReadNotification({ id: idOf(entry), title: '' })));
    // One entry is kept back, so that the history becomes fully read through a pressed notice and
    // not through the page.
    const [last, ...others] = unread();
    others.forEach(readOnPage);
    await soon(() => expect(unread()).toHaveLength(1));
    // This reads the last entry without `changeHistory` being called by the test, so the badge
    // goes but the messages in the phone's list stay.
    world.store.dispatch(confirmNotice({ type: 'X', uiType: 'POPUP', historyId: idOf(last!) }));
    await soon(() => expect(unread()).toEqual([]));
    expect(clearBadge).toHaveBeenCalledOnce();
    expect(clear).not.toHaveBeenCalled();
    // The entry is read already, yet marking it on the page is what clears the phone's list. It's
    // this way of reading that decides, not the number of unread entries alone.
    readOnPage(last!);
    await soon(() => expect(clear).toHaveBeenCalledOnce());
  });
});

// The dishwasher is open while the washing machine is named. A setting that went by the open
// appliance would turn up in the wrong one of the two.
test('a setting is written for the named appliance, whichever is open', async () => {
  world.store.dispatch(setActiveApplianceId(macOf('DW')));
  world.store.dispatch(setNotificationSetting({ data: { geoEndOfCycle: true }, applianceId: macOf('WM') }));
  await soon(() => expect(selectors.getSettingsOf(state(), macOf('WM'))?.geoEndOfCycle).toBe(true));
  // Nobody has ever changed one there.
  await soon(() => expect(selectors.getSettingsOf(state(), macOf('DW'))).toEqual({}));
});

test('the end of a program isn’t told to somebody who doesn’t want to know, but stands in the history', async () => {
  // Known without opening the appliance.
  await soon(() => expect(['MW', 'KT'].map((type) => selectors.getSettingsOf(state(), macOf(type)))).toEqual([{}, {}]));
  const macAddress = macOf('WD');
  world.store.dispatch(setNotificationSetting({ data: { endOfCycle: false }, applianceId: macAddress }));
  await soon(() => expect(selectors.getSettingsOf(state(), macAddress)?.endOfCycle).toBe(false));
  world.store.dispatch(setActiveApplianceId(macAddress));
  await control('notices', { macAddress, sample: 'washed', title: 'Washed' });
  // The entry in the history shows that the notice has been dealt with, so the missing popup below
  // isn't just late. `newest` is declared further down, which works because a test's body runs
  // after the whole module was evaluated.
  await soon(() => expect(newest()).toBe('Washed'));
  expect(selectors.getActiveNotification(state())).toBeUndefined();
  // The setting covers the end of a program; a fault of the same appliance is told regardless.
  await control('notices', { macAddress, type: 'ERROR', title: 'A fault' });
  await soon(() => expect(selectors.getActiveNotification(state())?.title).toBe('A fault'));
  clearNotices();

  // Who wants to be reminded at home has to be asked now.
  world.store.dispatch(setNotificationSetting({ data: { geoEndOfCycle: true }, applianceId: macAddress }));
  await soon(() => expect(selectors.getSettingsOf(state(), macAddress)?.geoEndOfCycle).toBe(true));
  await control('notices', { macAddress, sample: 'washed', title: 'Washed again' });
  await soon(() => expect(selectors.getActiveNotification(state())?.title).toBe('Washed again'));
  clearNotices();
  // Nothing has to be taken out after it.
  await control('notices', { macAddress, type: 'END_CYCLE_ONLY_CHECK_UP', title: 'Checked' });
  await soon(() => expect(newest()).toBe('Checked'));
  expect(selectors.getActiveNotification(state())).toBeUndefined();
  // This one asks something that can't wait for home.
  await control('notices', { macAddress, type: 'END_CYCLE_ASK_TUMBLING', title: 'Dried' });
  await soon(() => expect(selectors.getActiveNotification(state())?.title).toBe('Dried'));
  clearNotices();
  // Neither can the end of freshening, which is told all the same.
  const freshened = { macAddress, type: 'END_CYCLE_TAMBLO_VIRE_TUMBLING', title: 'Freshened' };
  await control('notices', freshened);
  await soon(() => expect(selectors.getActiveNotification(state())?.title).toBe('Freshened'));
  // Both have the same appliance and the same settings, so the type alone makes the difference.
  expect([{ ...freshened, type: 'END_CYCLE' }, freshened].map((notice) => isGeolocalized(state(), notice))).toEqual([
    true,
    false,
  ]);
  clearNotices();
  // One that tells the energy used never waits for home.
  await control('notices', { macAddress, sample: 'washed', title: 'Washed with 0.8 kWh', kWh: 0.8 });
  await soon(() => expect(selectors.getActiveNotification(state())?.title).toBe('Washed with 0.8 kWh'));
  clearNotices();
  // Without a place there's no home to wait for.
  world.store.dispatch(updateAppliance({ macAddress, coords: undefined }));
  await control('notices', { macAddress, sample: 'washed', title: 'Washed somewhere' });
  await soon(() => expect(selectors.getActiveNotification(state())?.title).toBe('Washed somewhere'));
});

// The order is the point: the cloud has put its answer together before the notice exists, and the
// answer is handed over after the broker has told it. A list that simply replaced the history
// would lose the new entry.
test('what is told while the history is being read stands in it too', async () => {
  const title = `News of ${Date.now()}`;
  const aMoment = () => new Promise((resolve) => setTimeout(resolve, 300));
  const history = holdBack('GET notifications/history');
  world.store.dispatch(actions.retrieveNotifications({ noLoader: true }));
  await soon(() => expect(history.answered).toHaveBeenCalled());
  await control('notices', { macAddress: macOf('WM'), sample: 'washed', title });
  await aMoment();
  history.release();
  await aMoment();
  expect(newest()).toBe(title);
});

test('an entry that comes late holds up no other, and a reading leaves the loader of a change alone', async () => {
  // The answer with this single entry is held until the end of the test. The reading of the whole
  // history, asked for later, must not queue up behind it.
  const entry = holdBack('GET notifications/history/late');
  world.store.dispatch(actions.retrieveNotifications({ id: 'late', noLoader: true }));
  await soon(() => expect(entry.answered).toHaveBeenCalled());
  // Emptied, so that a list with entries can come from the new reading and not from before.
  world.store.dispatch(actions.storeNotifications([]));
  // Set by hand, as a change under way would do. The reading asks for no loader, so it mustn't end
  // one that it didn't begin.
  world.store.dispatch(actions.setRetrieveNotificationsLoading(true));
  world.store.dispatch(actions.retrieveNotifications({ noLoader: true }));
  await soon(() => expect(selectors.getNotificationsList(state())).not.toEqual([]));
  expect(selectors.loading(state())).toBe(true);
  world.store.dispatch(actions.setRetrieveNotificationsLoading(false));
  entry.release();
});

test('of two quick changes the last one counts, however slow the first is', async () => {
  const applianceId = macOf('WM');
  // One change is delayed by 300 ms, and that is the first one. Sent side by side, `false` would
  // reach the cloud after `true` and win.
  await control('faults', { path: 'settings', isChange: true, delayMs: 300, times: 1 });
  for (const geoEndOfCycle of [false, true])
    world.store.dispatch(setNotificationSetting({ data: { geoEndOfCycle }, applianceId }));
  // Outlasts the delay, so both changes have ended before the settings are asked for again.
  await new Promise((resolve) => setTimeout(resolve, 600));
  world.store.dispatch(actions.retrieveNotificationSettings({ macAddress: applianceId, applianceTypeName: 'WM' }));
  await soon(() => expect(selectors.getSettingsOf(state(), applianceId)?.geoEndOfCycle).toBe(true));
});

test('settings that were read before a change don’t undo it when they come later', async () => {
  const macAddress = macOf('DW');
  const http = HttpService.getInstance();
  const request = http.request$.bind(http);
  // `delay` holds back the answer and not the request: the cloud is asked at once and still
  // answers with the old value, which then arrives after the change.
  const slowly: typeof request = (...asked) => request(...asked).pipe(delay(300));
  const change = (endOfCycle: boolean) =>
    world.store.dispatch(setNotificationSetting({ data: { endOfCycle }, applianceId: macAddress }));
  const isOn = () => selectors.getSettingsOf(state(), macAddress)?.endOfCycle;
  change(true);
  await soon(() => expect(isOn()).toBe(true));
  // With a stored answer, the same one wouldn't be told again.
  await CacheService.getInstance().clear();

  const sending = vi.spyOn(http, 'request$').mockImplementation(slowly);
  world.store.dispatch(actions.retrieveNotificationSettings({ macAddress, applianceTypeName: 'DW' }));
  await soon(() => expect(JSON.stringify(sending.mock.calls)).toContain(macAddress));
  // The reading is on its way, so the change below has to go out at normal speed to overtake it.
  sending.mockRestore();
  change(false);
  // Longer than the 300 ms, so the old answer with `true` has come by now and must have been
  // ignored.
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(isOn()).toBe(false);
});

// Both units belong to one appliance and share its address. The second value is the opposite of
// the first, so a setting kept per appliance would overwrite the washer's `true`.
test('a setting for one unit leaves the other unit alone', async () => {
  const applianceId = macOf('WM');
  for (const [unit, geoEndOfCycle] of [
    ['WM', true],
    ['TD', false],
  ] as const) {
    world.store.dispatch(setNotificationSetting({ data: { geoEndOfCycle }, applianceId, unit }));
    await soon(() => expect(selectors.getSettingsOf(state(), applianceId, unit)?.geoEndOfCycle).toBe(geoEndOfCycle));
  }
  expect(selectors.getSettingsOf(state(), applianceId, 'WM')?.geoEndOfCycle).toBe(true);
});

// An output of 0 is a temperature and has to be sent as '0', although it's falsy. Without a rule
// the command contains the ended modes and no temperature.
test.each([
  [{ output: 0 }, { tempSelZ1: '0' }],
  [undefined, {}],
])('a habit with the rule %j ends every mode of the refrigerator', async (rule, degrees) => {
  const sent = () => control<{ command: CommandPayload }[]>('commands');
  // The commands of earlier tests are still in the list, so its length is the index at which the
  // new one will appear.
  const before = (await sent()).length;
  press('HANDLER_PROACTIVE_TEMPERATURE_MY_HABITS_TEMPERATURE_ACTION', { applianceId: macOf('REF'), rule });
  const modes = { holidayMode: '0', intelligenceMode: '0', quickModeZ1: '0', quickModeZ2: '0' };
  await soon(async () => expect((await sent())[before]?.command.parameters).toEqual({ ...modes, ...degrees }));
  // The next case sends to the same refrigerator, so it has to begin with no command under way.
  await soon(() => expect(appliancesSlice.selectors.getCommandUnderWayOf(state(), macOf('REF'))).toBeFalsy());
});

test('a dryer keeps turning only while the finished load is still in it', async () => {
  const applianceId = macOf('TD');
  const sent = async () =>
    (await control<{ macAddress: string }[]>('commands')).filter((one) => one.macAddress === applianceId);
  // The decision rests on the `machMode` that was last reported, so tumbling may be asked for only
  // when the store has received the new one.
  const tumbleIn = async (machMode: string) => {
    await control(`appliances/${applianceId}/status`, { machMode });
    const reported = () =>
      appliancesSlice.selectors.getAppliance(state(), applianceId)?.lastShadow?.parameters?.machMode?.parNewVal;
    await soon(() => expect(reported()).toBe(machMode));
    world.store.dispatch(actions.startTumbling({ applianceId }));
  };
  // With '1' a notice explains why nothing happens, and the list of commands stays empty. With '7'
  // below, the same action sends one command.
  await tumbleIn('1');
  await soon(() => expect(selectors.getActiveNotification(state())?.type).toBe('NOT_TUMBLING'));
  expect(await sent()).toEqual([]);
  world.store.dispatch(actions.clearActiveNotification());
  await tumbleIn('7');
  await soon(async () => expect(await sent()).toHaveLength(1));
});

test('"Stop" in a notice about a laundry centre’s dryer leaves the washer alone', async () => {
  const { macAddress } = await control('appliances', { email: world.cloud.email, model: 'LC' });
  // The appliance was added to the cloud behind the app's back, so the list has to be read again
  // before a notice can refer to it.
  world.store.dispatch(appliancesSlice.actions.retrieveAppliances());
  await soon(() => expect(appliancesSlice.selectors.getAppliance(state(), macAddress)).toBeDefined());
  // Names no appliance and no unit. Both have to be taken from the notice when its button is
  // pressed.
  const confirmAction = { type: 'REDUX_ACTION', actionName: noticeActionTypes.STOP_PROGRAM };
  world.store.dispatch(confirmNotice({ type: 'X', uiType: 'POPUP', macAddress, unit: 'TD', confirmAction }));
  const sent = () => control<{ macAddress: string; command: CommandPayload }[]>('commands');
  const stop = async () => (await sent()).find((one) => one.macAddress === macAddress)?.command.parameters;
  // Compared as a whole: one parameter for the washer beside that of the dryer would make it fail.
  await soon(async () => expect(await stop()).toEqual({ TDonOffStatus: '0' }));
});

test('a cleaned oven leads to its maintenance once the cloud has agreed', async () => {
  const applianceId = macOf('OV');
  press('OV_TIME_TO_CLEAN_CONFIRMED', { applianceId, maintenanceSectionName: '', applianceTypeFromPayload: 'OV' });
  // Checked without waiting: right after the press just the dashboard is open. The maintenance
  // follows when the answer of the cloud is there.
  expect(navigate.mock.calls.map(([route]) => route)).toEqual(['ApplianceDashboardWithTab']);
  const navParams = { applianceId, applianceTypeFromPayload: 'OV' };
  await soon(() =>
    expect(navigate).toHaveBeenLastCalledWith('Maintenance', { activeApplianceId: applianceId, navParams }),
  );
});

// For "plovendar" the tick decides about everything: without it even the `confirmAction` isn't
// followed, with it the `checkboxAction` comes first and then the other. For "4k1" the
// confirmation works without a tick.
test.each<[series: string, isSelected: boolean, opened: string[]]>([
  ['plovendar', false, []],
  ['plovendar', true, ['Help', 'Support']],
  ['4k1', false, ['Support']],
])('an autodose popup of series %s, ticked: %s', (series, isSelected, opened) => {
  const notice = {
    type: 'AUTODOSE_DETERGENT',
    uiType: 'POPUP',
    series,
    checkboxAction: { type: 'IN_APP_SCREEN', screen: 'Help' },
    confirmAction: { type: 'IN_APP_SCREEN', screen: 'Support' },
    macAddress: macOf('WM'),
  } as const;
  world.store.dispatch(setActiveApplianceId(macOf('WM')));
  world.store.dispatch(confirmNotice(notice, isSelected));
  expect(navigate.mock.calls.map(([route]) => route)).toEqual(opened);
  expect(appliancesSlice.selectors.getActiveApplianceId(state())).toBe(macOf('WM'));
});

test('the owner of a new wine cellar is offered its list until the notice is closed', async () => {
  const { email } = authSlice.selectors.userInfoData(state())!;
  // The enrolment has to be recent, as the offer is made for a new appliance.
  await control('appliances', { email, model: 'WC', enrollmentDate: new Date().toISOString() });
  const ask = () => world.store.dispatch(appliancesSlice.actions.initHomepage());
  const pending = () => utilsSlice.selectors.getUserActions(state());
  ask();
  await soon(() => expect(selectors.getActiveNotification(state())?.type).toBe('VWC_ENROLLMENT_NOTIFICATION'));
  // The popup's callbacks are kept in the request, so they can still be called after the notice
  // has left the queue, in the order in which a person would cause it: press, then close.
  const request = world.store.dispatch(requestFor(selectors.getActiveNotification(state())!) as never) as {
    props: ImmersivePopupProps;
  };
  world.store.dispatch(actions.clearActiveNotification());
  request.props.onPressPrimaryButton!(false);
  expect(navigate).toHaveBeenCalledWith('ApplianceDashboardWithTab', { activeApplianceId: macOf('WC') });
  // Closing is what settles the offer. Until then it stays among the pending user actions, and the
  // next start of the home page could bring it again.
  request.props.completeImmersivePopup!();
  await soon(() => expect(pending()).toEqual([]));
  ask();
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect([pending(), selectors.getActiveNotification(state())]).toEqual([[], undefined]);
});

/**
 * Looks at the whole history, not at the entries of the open appliance, and relies on the newest
 * standing first.
 */
const newest = () => selectors.getNotificationsList(state())[0]?.title;

/**
 * Just `Date` is moved; `setTimeout` stays real, so waits and connections go on. The time is taken
 * from the present clock, so a second call adds to the first: 2 and then 11 minutes make about 13.
 */
const later = (minutes: number) => {
  const now = Date.now();
  vi.useFakeTimers({ toFake: ['Date'], now: now + minutes * 60_000 });
  onTestFinished(() => void vi.useRealTimers());
};

test('what was told while the broker could not be heard is in the history, which is read seldom', async () => {
  const send = vi.spyOn(globalThis, 'fetch');
  const readings = () =>
    send.mock.calls.filter(([url]) => typeof url === 'string' && url.endsWith('notifications/history')).length;
  // Tells something while the connection is down for 100 ms, so the broker can't deliver it. Then
  // it waits for a `device` that is neither missing nor the old one, which means that the app is
  // connected again.
  const lose = async (title: string) => {
    const { device } = MqttService.getInstance();
    await control('mqtt/drop', { awayMs: 100 });
    await control('notices', { email: world.cloud.email, title });
    await soon(() => expect([undefined, device]).not.toContain(MqttService.getInstance().device), 4000);
  };
  const aMoment = () => new Promise((resolve) => setTimeout(resolve, 100));
  world.store.dispatch(sessionSlice.actions.homeShown());
  await soon(() => expect(readings()).toBeGreaterThan(0));
  // Lets the readings from the start end before the calls are forgotten, or one of them would be
  // counted below.
  await aMoment();
  send.mockClear();
  await lose('Told now');
  for (const tell of returns) tell(true);
  await aMoment();
  // Neither the new connection nor the return causes a reading so soon after the last one. Two
  // minutes later the same loss causes exactly one.
  expect(readings()).toBe(0);
  // No browser shows what is told to a closed app, so it's read earlier there.
  later(2);
  await lose('Told meanwhile');
  await soon(() => expect(newest()).toBe('Told meanwhile'));
  expect(readings()).toBe(1);

  // A phone that wakes up may not reach the service at once.
  later(11);
  await control('faults', { path: 'notifications/history', status: 500 });
  await lose('Told in vain');
  await soon(() => expect(selectors.getHistoryStatus(state())).toBe('failed'));
  // No time passes between the failure and this loss. The history is read nevertheless, because a
  // failed reading doesn't count as the last one.
  await lose('Told again');
  await soon(() => expect(newest()).toBe('Told again'));
  vi.useRealTimers();

  await world.store.dispatch(leaveSession());
  // Delays the connection to the broker after the sign-in. The notice is told after 700 ms, when
  // nobody listens yet, so it has to come through a reading once the connection stands.
  await control('faults', { path: 'introspect', delayMs: 1500 });
  await world.store.dispatch(signIn(world.cloud.email, world.cloud.password));
  world.store.dispatch(sessionSlice.actions.homeShown());
  await new Promise((resolve) => setTimeout(resolve, 700));
  await control('notices', { email: world.cloud.email, title: 'Told too early' });
  await soon(() => expect(newest()).toBe('Told too early'));
});

test('without a broker the history comes all the same, and anew after each return', async () => {
  await world.store.dispatch(leaveSession());
  await control('faults', { path: 'introspect', answer: 'none' });
  await world.store.dispatch(signIn(world.cloud.email, world.cloud.password));
  world.store.dispatch(sessionSlice.actions.homeShown());
  await soon(() => expect(selectors.getHistoryStatus(state())).toBe('read'));
  await control('notices', { email: world.cloud.email, title: 'Never heard' });
  // Set again, so that the return to the app doesn't bring a broker either and the entry can come
  // from a reading alone.
  await control('faults', { path: 'introspect', answer: 'none' });
  // Far enough from the last reading for a return to cause a new one.
  later(11);
  for (const tell of returns) tell(true);
  await soon(() => expect(newest()).toBe('Never heard'));
});

/*
 * Runs the epics for notice actions in a store and checks what they dispatch and which pages they
 * open. Before each test a fresh store gets two appliances, with 'aa-01' active, and then watchers
 * that write certain actions into `seen`; spies on `NavigationService` record pages instead of
 * opening them. A test dispatches an action or answers a notice, and compares these records. Where
 * the epics put off their work by a timer, it waits a `tick` first or moves a faked clock.
 */
import { createAction, type Action } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteParams } from '@/app/core/Routes';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { DASHBOARD_FRAME } from '@/app/frame/navigation/model/routes';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { pageEpics } from './actions/pageEpics';
import { confirmNotice } from './manager/confirmNotice';
import { noticePopup } from './manager/noticePopup';
import type { ImmersivePopupProps } from './model/ImmersivePopupProps';
import type { Notice } from './model/Notice';
import { NoticeType } from './model/NoticeType';
import type { NotificationAction } from './model/NotificationAction';
import { noticeActionEpics } from './noticeActionEpics';
import type { NoticeFinderInput } from './noticeFinders';
import { openToNotices } from './openToNotices';
import { notificationsSlice } from './state/notificationsSlice';

const CLEAN = 'notifications/OPEN_FILTER_CLEANING_TUTORIAL';
const STOP = 'notifications/STOP_PROGRAM';
const RESET = 'notifications/RESET_COUNTER_DW';
const UNCOUNT = 'notifications/CLEAR_FILTER_CLEANING_COUNT';
const { setActiveApplianceId, setHttpError, storeAppliances } = appliancesSlice.actions;
const APPLIANCES = ['aa-01', 'aa-02'].map((macAddress): Appliance => ({ macAddress, applianceTypeName: 'LC' }));
const opened = createAction<unknown>('test/OPENED');

// With each route reported as present, a screen such as 'MqttTest' has to be refused for another
// reason than a missing route.
vi.mock('@/app/frame/navigation/hasRoute', () => ({ hasRoute: () => true }));

let store: KuvStore;
let seen: string[];
const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
const push = vi.spyOn(NavigationService, 'push').mockReturnValue(undefined);
/**
 * This timer is set after the epics' `timer(0)` and with the same delay, so theirs has run out
 * first.
 */
const tick = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  navigate.mockClear();
  push.mockClear();
  seen = [];
  // These actions only lend their types and aren't dispatched here. `clearRedux` and
  // `setHttpError` are among them so that they show up if a notice gets them through.
  const watched = [
    clearRedux(),
    setHttpError(true),
    opened(undefined),
    { type: CLEAN },
    { type: STOP },
    { type: RESET },
    { type: UNCOUNT },
    setActiveApplianceId(null),
  ];
  const watch = watched.map(({ type }) =>
    defineEpic(`watch ${type}`, createAction<unknown>(type), 'sideBySide', (action: Action & { payload?: unknown }) => {
      // Without a payload this writes 'undefined'. `JSON.stringify` also drops keys that are
      // undefined, so the `applianceId: undefined` in the payload of a counter's reset doesn't
      // appear in the expected text.
      seen.push(`${type} ${JSON.stringify(action.payload)}`);
    }),
  );
  store = createKuvStore();
  const slices = [notificationsSlice, appliancesSlice, widgetsSlice];
  store.register([{ name: 'test', slices, epics: noticeActionEpics, brings: [openToNotices.with(opened.type)] }]);
  store.dispatch(storeAppliances(APPLIANCES));
  store.dispatch(setActiveApplianceId('aa-01'));
  // Comes after the set-up, or making 'aa-01' active would already stand in `seen`.
  store.register([{ name: 'watch', epics: watch }]);
});

// The columns are the action, the expected entries of `seen` in order, and the page that has to
// open, if any. As 'aa-01' is active, rows about 'aa-02' show what switches the appliance first:
// `CLEAN` and `STOP` do, whereas `RESET`, `UNCOUNT` and a 'test/OPENED' whose data have no
// `applianceId` leave the person where they are.
test.each<[what: string, action: NotificationAction | undefined, dispatched: string[], route?: string]>([
  ['an action of its own', { type: 'REDUX_ACTION', actionName: CLEAN }, [`${CLEAN} undefined`]],
  [
    'the same, written otherwise',
    { type: 'REDUX_ACTION', actionName: 'Notices/open_filter_cleaning_tutorial' },
    [`${CLEAN} undefined`],
  ],
  ['one that a subsystem has opened', { type: 'REDUX_ACTION', actionName: 'test/OPENED' }, ['test/OPENED undefined']],
  [
    'one about the active appliance',
    { type: 'REDUX_ACTION', actionName: CLEAN, actionData: { applianceId: 'aa-01' } },
    [`${CLEAN} {"applianceId":"aa-01"}`],
  ],
  [
    'one about another appliance, which becomes the active one first',
    { type: 'REDUX_ACTION', actionName: CLEAN, actionData: { applianceId: 'aa-02' } },
    ['appliances/SET_ACTIVE_APPLIANCE_ID "aa-02"', `${CLEAN} {"applianceId":"aa-02"}`],
    'ApplianceDashboardWithTab',
  ],
  [
    'one whose data name no appliance, which is about that of the notice',
    { type: 'REDUX_ACTION', actionName: 'test/OPENED', actionData: { enabled: true }, macAddress: 'aa-02' },
    ['test/OPENED {"enabled":true,"applianceId":"aa-02"}'],
  ],
  [
    'one whose data are an appliance’s address',
    { type: 'REDUX_ACTION', actionName: 'test/OPENED', actionData: 'aa-03', macAddress: 'aa-02' },
    ['test/OPENED "aa-03"'],
  ],
  [
    'a command without any data, whose result is shown',
    { type: 'REDUX_ACTION', actionName: STOP, macAddress: 'aa-02' },
    ['appliances/SET_ACTIVE_APPLIANCE_ID "aa-02"', `${STOP} {"applianceId":"aa-02"}`],
    'ApplianceDashboardWithTab',
  ],
  [
    'a page without any data',
    { type: 'REDUX_ACTION', actionName: CLEAN, macAddress: 'aa-02' },
    ['appliances/SET_ACTIVE_APPLIANCE_ID "aa-02"', `${CLEAN} {"applianceId":"aa-02"}`],
    'ApplianceDashboardWithTab',
  ],
  [
    'a counter’s reset, whose request names the appliance otherwise',
    { type: 'REDUX_ACTION', actionName: RESET, actionData: { counterType: 'filterCleaning' }, macAddress: 'aa-02' },
    [`${RESET} {"counterType":"filterCleaning","macAddress":"aa-02"}`],
  ],
  [
    'the same without any data',
    { type: 'REDUX_ACTION', actionName: UNCOUNT, macAddress: 'aa-02' },
    [`${UNCOUNT} "aa-02"`],
  ],
  ['the root reset', { type: 'REDUX_ACTION', actionName: '__CLEAR_REDUX__' }, []],
  ['any other action of the app', { type: 'REDUX_ACTION', actionName: 'appliances/SET_HTTP_ERROR' }, []],
  ['a screen', { type: 'IN_APP_SCREEN', screen: 'ACWalkthrough', macAddress: 'aa-01' }, [], 'ACWalkthrough'],
  ['a screen of no appliance', { type: 'IN_APP_SCREEN', screen: 'Help' }, [], 'Help'],
  ['a screen that nobody knows', { type: 'IN_APP_SCREEN', screen: 'MqttTest' }, []],
  ['another kind', { type: 'constructor' }, []],
  ['nothing', undefined, []],
])('a notice that asks for %s', async (_, action, dispatched, route) => {
  store.dispatch(notificationsSlice.actions.handleNotificationAction(action));
  // The page below has to lose the focus first.
  expect(seen.join()).not.toContain('SET_ACTIVE');
  await tick();
  expect(seen).toEqual(dispatched);
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(route ? [route] : []);
});

// All these notices are about 'aa-02'. It replaces an `activeApplianceId` of 'aa-01' and leaves
// the tab alone, whereas an `applianceId` of 'aa-01' is what the page is about and stays. The
// fourth column is the spy that has to be called.
test.each<[what: string, navParams: RouteParams | undefined, opened: object, open: typeof navigate, screen?: string]>([
  ['none', undefined, { activeApplianceId: 'aa-02' }, push],
  ['the open one', { activeApplianceId: 'aa-01', tab: 2 }, { activeApplianceId: 'aa-02', tab: 2 }, push],
  ['one that it proposes', { applianceId: 'aa-01' }, { applianceId: 'aa-01' }, navigate],
  [
    'the dryer for its load',
    { applianceId: 'aa-01', syncCycle: true },
    {
      applianceId: 'aa-01',
      syncCycle: true,
      params: { applianceId: 'aa-01', syncCycle: true, washerId: 'aa-02' },
    },
    navigate,
  ],
  ['none, and the home', undefined, { activeApplianceId: 'aa-02' }, navigate, 'MyAppliances'],
])('a screen is told the appliance of the notice, when it names %s', (_, navParams, params, open, screen) => {
  const action = { type: 'IN_APP_SCREEN', screen: screen ?? 'Maintenance', macAddress: 'aa-02', navParams };
  store.dispatch(notificationsSlice.actions.handleNotificationAction(action));
  // No `tick` is needed, as a screen opens while the action is dispatched.
  expect(open.mock.calls).toEqual([[action.screen, params]]);
});

// The data name 'aa-02' while 'aa-01' is active, which would otherwise open the dashboard and hold
// the action back by a timer. For `seen` to be filled at once, the popup's button has to dispatch
// the action with `isAside`.
test('"Remind me later" leaves the person on their page', () => {
  const cancelAction = { type: 'REDUX_ACTION', actionName: 'test/OPENED', actionData: { applianceId: 'aa-02' } };
  const activeNotification = { type: 'CLEANING', title: 'Time to clean', macAddress: 'aa-02', cancelAction };
  const popup = noticePopup({ activeNotification, dispatch: store.dispatch } as NoticeFinderInput);
  (popup!.props as ImmersivePopupProps).onPressSecondaryButton?.(false);
  expect(seen).toEqual(['test/OPENED {"applianceId":"aa-02"}']);
  expect(navigate).not.toHaveBeenCalled();
});

test.each(['onPressCloseButton', 'onBackdropPress'] as const)('"Don’t show this again" also counts by %s', (way) => {
  const activeNotification = { type: 'CLEANING', title: 'Time to clean', macAddress: 'aa-02' };
  const row = { hideBy: () => opened('hidden') };
  const { props } = noticePopup({ activeNotification, dispatch: store.dispatch } as NoticeFinderInput, row)!;
  const popup = props as ImmersivePopupProps;
  popup[way]?.();
  expect(seen).toEqual([]);
  popup.checkboxButtonAction?.(true);
  popup[way]?.();
  expect(seen).toEqual(['test/OPENED "hidden"']);
});

// The notice comes at 12:00 and is answered at 13:00. A program begun at 12:30 isn't the one it
// was about, so no stop goes out; one begun at 11:30 is stopped. In the last row a report of 13:59
// meets a phone that reads 13:00, so the other clock is at least 59 minutes ahead. Its 12:30 is
// 11:31 or earlier on the phone, before the notice, and the stop is sent.
test.each<[string, begun: string | undefined, reported: string, isSent: boolean, ofNotice?: string]>([
  ['has begun since only opens the appliance', '12:30', '12:59', false],
  ['has begun since on the appliance that it names only opens that', '12:30', '12:59', false, 'td'],
  ['ran before stops it', '11:30', '12:59', true],
  ['isn’t recorded stops it', undefined, '12:59', true],
  ['ran before, by a clock that the phone’s is behind, stops it', '12:30', '13:59', true],
])('the "Stop" of a popup, while a program that %s', async (_, begun, reported, isSent, macAddress = 'wm') => {
  const at = (time: string) => `2040-01-01T${time}:00Z`;
  // Only `Date` is faked, so that the real timer in `tick` still runs out.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse(at('12:00')) });
  // For 'wm' the stop has no data and takes the appliance from the notice. For 'td' the data name
  // 'wm', which has to win over the notice's address.
  const actionData = macAddress === 'wm' ? undefined : { applianceId: 'wm' };
  const stop = { type: 'REDUX_ACTION', actionName: STOP, actionData };
  const notice: Notice = { type: 'X', uiType: 'POPUP', title: 'Too much foam', macAddress, confirmAction: stop };
  store.dispatch(notificationsSlice.actions.storeActiveNotification(notice));
  vi.setSystemTime(Date.parse(at('13:00')));
  const lastShadow = { parameters: { remainingTimeMM: { parNewVal: '9', lastUpdate: at(reported) } } };
  const lastActivity = begun ? { activityStarted: at(begun) } : undefined;
  store.dispatch(storeAppliances([{ macAddress: 'wm', applianceTypeName: 'WM', lastActivity, lastShadow }]));
  store.dispatch(appliancesSlice.actions.storeApplianceStatus({ macAddress: 'wm', status: 'WASHING' }));
  store.dispatch(confirmNotice(notice));
  await tick();
  expect(seen.some((action) => action.startsWith(STOP))).toBe(isSent);
  expect(navigate).toHaveBeenCalledExactlyOnceWith(DASHBOARD_FRAME, { activeApplianceId: 'wm' });
  vi.useRealTimers();
});

// The notice has no `confirmAction`; its type and `recipeId` have to lead to the recipe. A single
// call means that no dashboard opens before it, though 'aa-02' isn't active.
test('the recipe of a finished hob opens for that hob', () => {
  const notice = { type: NoticeType.END_CYCLE_CLASSIC_IH, title: 'Done', macAddress: 'aa-02', recipeId: '14' };
  store.dispatch(confirmNotice(notice));
  expect(navigate).toHaveBeenCalledExactlyOnceWith(
    'RecipeDetail',
    expect.objectContaining({ macAddress: 'aa-02', recipeId: '14' }),
  );
});

// 'aa-01' is already active, but that isn't enough for a notice with a `unit`: the dashboard has
// to be told 'TD' first, since the page's own parameters don't name the unit.
test("the notice of a laundry centre's dryer opens the dashboard on the dryer, and its page above", () => {
  const action = { type: 'IN_APP_SCREEN', screen: 'Maintenance', macAddress: 'aa-01', unit: 'TD' } as const;
  store.dispatch(notificationsSlice.actions.handleNotificationAction(action));
  expect(navigate.mock.calls).toEqual([
    ['ApplianceDashboardWithTab', { activeApplianceId: 'aa-01', unitName: 'TD' }],
    ['Maintenance', { activeApplianceId: 'aa-01' }],
  ]);
});

test('a page about the dryer stays closed while unsaved changes of the washer’s page hold back the dashboard', async () => {
  store.register([{ name: 'pages', epics: pageEpics }]);
  const page = vi.spyOn(NavigationService, 'getNavigation');
  const action: NotificationAction = {
    type: 'REDUX_ACTION',
    actionName: 'notifications/START_AUTO_CLEAN',
    actionData: { applianceId: 'aa-01' },
    unit: 'TD',
  };
  for (const name of ['ProgramDetails', DASHBOARD_FRAME]) {
    // `navigate` is a spy and moves nothing, so this route tells where the person is after the
    // dashboard was asked for. In the first round that is still 'ProgramDetails': the action is
    // dispatched all the same, but its page stays closed. In the second the dashboard is there,
    // and 'Maintenance' follows.
    const routes = [{ name, params: { macAddress: 'aa-01' } }];
    page.mockReturnValue({ getRootState: () => ({ routes }) } as never);
    store.dispatch(notificationsSlice.actions.handleNotificationAction(action));
    await tick();
  }
  expect(navigate.mock.calls.map(([name]) => name)).toEqual([DASHBOARD_FRAME, DASHBOARD_FRAME, 'Maintenance']);
  // `beforeEach` doesn't reset this spy, so later tests would still see its route.
  page.mockRestore();
});

test('a drum cleaning without any data is that of the open appliance, and from the home that of the notice', async () => {
  store.register([{ name: 'pages', epics: pageEpics }]);
  const action = { type: 'REDUX_ACTION', actionName: 'notifications/START_AUTO_CLEAN', macAddress: 'aa-02' };
  // With 'aa-01' open, the action goes out at once without a payload, and no dashboard opens. With
  // null there is no open appliance to mean, so the notice's 'aa-02' is filled in and its
  // dashboard comes before the page.
  for (const open of ['aa-01', null]) {
    store.dispatch(setActiveApplianceId(open));
    store.dispatch(notificationsSlice.actions.handleNotificationAction(action));
    await tick();
  }
  expect(navigate.mock.calls).toEqual([
    ['Maintenance', { activeApplianceId: undefined }],
    [DASHBOARD_FRAME, { activeApplianceId: 'aa-02' }],
    ['Maintenance', { activeApplianceId: 'aa-02' }],
  ]);
});

test('a message that has started the app opens the help for the dryer as it’s built', async () => {
  const { storeApplianceCommands, setProgramRequest } = appliancesSlice.actions;
  const dryer: Appliance = { macAddress: 'td-01', applianceTypeName: 'TD' };
  const model = { attributes: [{ parName: 'seriesVersion', parValue: 'qirm' }] };
  store.register([{ name: 'pages', epics: pageEpics }]);
  store.dispatch(storeAppliances([dryer]));
  // The dryer is listed, but its commands are still on their way, and with them the model that
  // decides which tutorial fits.
  store.dispatch(setProgramRequest({ macAddress: 'td-01', stage: 'loading' }));
  const clean = { type: 'REDUX_ACTION', actionName: CLEAN, actionData: { applianceId: 'td-01' } };
  store.dispatch(notificationsSlice.actions.handleNotificationAction(clean));
  await new Promise((resolve) => setTimeout(resolve, 20));
  const helps = () => navigate.mock.calls.flatMap(([name, params]) => (name === 'ApplianceHelp' ? [params] : []));
  expect(helps()).toEqual([]);
  store.dispatch(storeApplianceCommands({ applianceId: 'td-01', commands: { applianceModel: model } as never }));
  // `waitFor` tries again until the page has opened. The arrays have to match in length, so a
  // second help page would fail the test.
  await vi.waitFor(() => expect(helps()).toMatchObject([{ tutorial: 'FILTER_CLEANING_TD_QIRM' }]));
});

test('an action about an appliance waits for the list, but not for long', async () => {
  const clean = { type: 'REDUX_ACTION', actionName: CLEAN, actionData: { applianceId: 'aa-02' } };
  const later = async (ms: number) => {
    // Empties the list, so that the action has to wait. Since this reset is watched itself, `seen`
    // is emptied after it.
    store.dispatch(clearRedux());
    seen = [];
    store.dispatch(notificationsSlice.actions.handleNotificationAction(clean));
    expect(seen).toEqual([]);
    // Moves the clock without running a timer, as when the phone sleeps. The 30 seconds of
    // `PATIENCE_MS` therefore have to be checked against the time of day once the list is there,
    // not by the timer alone.
    vi.setSystemTime(Date.now() + ms);
    store.dispatch(storeAppliances(APPLIANCES));
    await tick();
    return seen.length;
  };
  vi.useFakeTimers({ toFake: ['Date'] });
  // After 5 seconds there are two: 'aa-02' becomes active, then `CLEAN` follows. After 60 seconds
  // the action is dropped.
  expect([await later(5000), await later(60_000)]).toEqual([2, 0]);
  vi.useRealTimers();
});

test('a stop that has waited too long for the list is not dropped without a word', () => {
  // Here the timers are faked too, so advancing the clock also ends the wait for the list.
  // 'test/OPENED' is no command and is given up silently.
  vi.useFakeTimers();
  const told = () => notificationsSlice.selectors.getActiveNotification(store.getState())?.message;
  const press = (actionName: string) =>
    store.dispatch(
      notificationsSlice.actions.handleNotificationAction({ type: 'REDUX_ACTION', actionName, macAddress: 'aa-02' }),
    );
  store.dispatch(clearRedux());
  press('test/OPENED');
  vi.advanceTimersByTime(31_000);
  expect(told()).toBeUndefined();
  press(STOP);
  // 29 seconds are within the limit; the 2 that follow make 31, and the person is told.
  vi.advanceTimersByTime(29_000);
  expect(told()).toBeUndefined();
  vi.advanceTimersByTime(2000);
  expect(told()).toBe('APPLIANCE_COMMAND.NOT_STOPPED');
  // The list comes too late: the wait is over, so the stop must not go out any more.
  store.dispatch(storeAppliances(APPLIANCES));
  vi.runAllTimers();
  expect(seen.join()).not.toContain(STOP);
  vi.useRealTimers();
});

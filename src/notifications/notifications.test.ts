/*
 * Runs the popup queue and the app store through their main cases, with stored data behind them
 * and navigation stubbed where a page must be in sight. The queue tests push through
 * notificationsOf and then look at what popupOf and barOf find. The store tests build an app with
 * startApp, dispatch hides, reports and notices, and check the register of dismissed names or what
 * requestFor returns. Popup checks, storage and epics are asynchronous, so the steps wait with
 * settled or vi.waitFor before they look. Storage is shared by all tests and emptied after each
 * one.
 */
import { firstValueFrom } from 'rxjs';
import { afterEach, expect, onTestFinished, test, vi } from 'vitest';
import { AuthDataService } from '@/account/session/AuthDataService';
import { leaveSession } from '@/account/session/leaveSession';
import { sessionStarted } from '@/app/core/session';
import { NavigationService, type Navigator } from '@/app/core/NavigationService';
import { createKuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { storage } from '@/platform/storage/storage';
import { incomingEpics } from './manager/incomingEpics';
import { requestFor } from './manager/useShownNotice';
import { hiddenNameOf } from './model/hiddenNotices';
import { NotificationIds } from './model/NotificationIds';
import { barOf, NotificationQueue, popupOf } from './NotificationQueue';
import { PopupsService } from './PopupsService';
import { popupEpics } from './popupEpics';
import { notificationsSlice } from './state/notificationsSlice';
import { popupsSlice } from './state/popupsSlice';
import { notificationsOf, type Notifications } from './useNotification';

// Vitest hoists this above the imports, so the modules imported here already get the node variant
// of the database file.
vi.mock('@/platform/database/databaseFile', () => import('@/platform/database/databaseFile.node'));

const { SOMETHING_WENT_WRONG: WRONG, COMING_SOON: SOON } = NotificationIds.GENERAL_ID;
const { START_PROGRAM: START, STOP_PROGRAM: STOP, ERROR_PROGRAM: HIDDEN } = NotificationIds.COOK_ID;

/**
 * A timer fires only after the pending promise callbacks have run, so by then the queue's async
 * check of a pushed popup has answered.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

afterEach(async () => {
  // Names left in storage would count as dismissed in the next test, because a new app reads them
  // again.
  for (const key of await storage.getAllKeys()) await storage.removeItem(key);
});

type Steps = (notifications: Notifications, queue: NotificationQueue) => void | Promise<void>;

const toast = { message: 'A toast' };
const popup = { title: 'A popup' };

// Each row ends with the ids expected on screen, popup first and bar second. A place left out
// means that nothing may be shown there: [STOP] expects that popup and no bar.
test.each<[what: string, steps: Steps, onScreen: [popup?: string, bar?: string]]>([
  ['a toast is there at once', (n) => n.toastMessage(WRONG, toast), [undefined, WRONG]],
  [
    'what a toast says already is not said again after it',
    (n, queue) => {
      n.toastMessage(WRONG, toast);
      // The copy is another object with the same message, so the repeat has to be found by
      // content. The third toast has the same id but other words and is kept, which makes two
      // entries.
      n.toastMessage(WRONG, { ...toast });
      n.toastMessage(WRONG, { message: 'Something else' });
      expect(queue.getQueued()).toHaveLength(2);
    },
    [undefined, WRONG],
  ],
  [
    'the first popup and the first bar are on screen together',
    async (n) => {
      // Both variants of each call go into one queue. Of the two bars and the two popups, the one
      // pushed first is shown and the other waits.
      n.toastMessageV2(SOON, { text: 'A bar' });
      n.toastMessage(WRONG, toast);
      n.immersivePopup(START, popup);
      n.immersivePopupV2(STOP, { contents: [] });
    },
    [START, SOON],
  ],
  [
    'what closes makes room for the next',
    async (n, queue) => {
      n.immersivePopup(START, popup);
      n.immersivePopup(STOP, popup);
      // Popups are queued only once the async check has answered; without this wait popupOf could
      // find nothing to take the uuid from.
      await settled();
      n.hideNotification(popupOf(queue.getQueued())!.uuid);
      expect(n.isAlreadyPushed(START)).toBe(false);
    },
    [STOP],
  ],
  [
    'all of one id go, also one that is only just pushed',
    async (n) => {
      n.immersivePopup(STOP, popup);
      n.immersivePopup(START, popup);
      await settled();
      // This second STOP is closed while its check is still pending. The check's later yes must
      // not bring it back, so that only START is left.
      n.immersivePopup(STOP, popup);
      n.closeNotificationsByTypeId(STOP);
    },
    [START],
  ],
  [
    'a request without an id is shown each time',
    (n) => n.send({ id: '', notificationTypes: 'immersivePopup', props: popup }),
    [''],
  ],
])('%s', async (_, steps, [shownPopup, shownBar]) => {
  const queue = new NotificationQueue(async () => true);
  await steps(notificationsOf(queue, []), queue);
  await settled();
  // Where no popup or bar is queued, the lookup gives undefined, which matches the place left out
  // in the row.
  expect([popupOf, barOf].map((find) => find(queue.getQueued())?.id)).toEqual([shownPopup, shownBar]);
});

test('a hidden popup doesn’t change the state, so that effects that add it don’t run forever', async () => {
  const queue = new NotificationQueue(async (id) => id !== HIDDEN);
  // Every change pushes the popup again, like an effect that runs on each render. If the refusal
  // of a popup were announced as a change, push and refusal would follow each other endlessly.
  const changes = vi.fn<() => void>(() => pushAgain());
  const pushAgain = () => {
    const n = notificationsOf(queue, queue.getQueued());
    if (!n.isAlreadyPushed(HIDDEN)) n.immersivePopup(HIDDEN, popup);
  };
  queue.subscribe(changes);
  pushAgain();
  // While the check is pending the id already counts as pushed, which keeps a caller from adding
  // it twice; after the refusal it no longer does.
  expect(queue.isPushed(HIDDEN)).toBe(true);
  await settled();
  expect(queue.isPushed(HIDDEN)).toBe(false);
  expect(changes).not.toHaveBeenCalled();
});

test('a component’s dialog waits for the open popup, and the next popup for it, even after a sign-out', async () => {
  const queue = new NotificationQueue(async () => true);
  // Built anew on each call, so that it gets the queue's entries of that moment and not an older
  // list.
  const now = () => notificationsOf(queue, queue.getQueued());
  now().immersivePopup(START, popup);
  await settled();
  // The dialog queues up behind START and ahead of STOP, which is pushed next. The returned
  // function gives the turn back.
  const leave = now().takeTurn('tutorial');
  now().immersivePopup(STOP, popup);
  await settled();
  expect(now().hasTurn('tutorial')).toBe(false);

  now().closeNotificationsByTypeId(START);
  expect([now().hasTurn('tutorial'), now().isAlreadyPushed(STOP)]).toEqual([true, true]);
  // The condition matches every entry, yet the dialog that has its turn keeps it until leave is
  // called. STOP is therefore pushed anew below and has to wait again.
  queue.remove(() => true);
  expect(now().hasTurn('tutorial')).toBe(true);
  now().immersivePopup(STOP, popup);
  await settled();
  leave();
  expect(now().currentNotification?.id).toBe(STOP);
});

/** The register of dismissed hints, as a screen reads it. */
const startApp = () => {
  // Without this, the names held by the former service would still be known; a new one has to read
  // them from storage, as after a restart.
  PopupsService.destroyInstance();
  const store = createKuvStore();
  // The epics also watch the appliances for faults that have ended, so their slice is needed here
  // too.
  store.register([{ name: 'notifications', slices: [popupsSlice, appliancesSlice], epics: popupEpics }]);
  return { store, hidden: () => popupsSlice.selectors.allPopups(store.getState()) };
};
const { hidePopup, showPopup } = popupsSlice.actions;

test('dismissed hints stay dismissed, also when several go at once before the first was read', async () => {
  const before = startApp();
  // Dispatched without waiting in between: each change has to build on the one before, or a later
  // write would lose an earlier name. The repeated name gives one key, so two are left.
  for (const name of ['SmartAiTD', 'CloseStainWarning', 'SmartAiTD']) before.store.dispatch(hidePopup(name));
  await vi.waitFor(() => expect(before.hidden()).toEqual({ SmartAiTD: true, CloseStainWarning: true }));

  // The second app never retrieves the names explicitly. Its first hide must still add to the two
  // that are stored, which makes three, and not overwrite them.
  const after = startApp();
  after.store.dispatch(hidePopup('BpsSuggestionPopup'));
  await vi.waitFor(() => expect(Object.keys(after.hidden())).toHaveLength(3));
  after.store.dispatch(showPopup('SmartAiTD'));
  await vi.waitFor(() => expect(popupsSlice.selectors.getPopup(after.store.getState(), 'SmartAiTD')).toBe(false));
});

test('a hidden fault stays hidden until the appliance has none, but another one is told, also before its report', async () => {
  const { store, hidden } = startApp();
  store.register([{ name: 'incoming', slices: [notificationsSlice], epics: incomingEpics }]);
  const reported = (error: string) =>
    appliancesSlice.actions.updateShadow({
      macAddress: 'aa-01',
      data: { error: { parNewVal: error, lastUpdate: '' } },
    });
  store.dispatch(appliancesSlice.actions.storeAppliances([{ macAddress: 'aa-01', applianceTypeName: 'AF' }]));
  store.dispatch(reported('04'));
  const fault = { type: 'ERROR', macAddress: 'aa-01', title: 'A fault' };
  // The name is made from the notice and the appliance as it stands, so the report of 04 has to
  // come before it.
  store.dispatch(hidePopup(hiddenNameOf(fault, appliancesSlice.selectors.getAppliance(store.getState(), 'aa-01'))));
  store.dispatch(hidePopup('SmartAiTD'));
  await vi.waitFor(() => expect(Object.keys(hidden())).toHaveLength(2));
  expect(store.dispatch(requestFor(fault))).toBeUndefined();
  // The notice comes and is cleared while 04 is still reported. Nothing stores it again
  // afterwards, so the report of 0C alone has to bring it back.
  store.dispatch(notificationsSlice.actions.storeActiveNotification(fault));
  store.dispatch(notificationsSlice.actions.clearActiveNotification());
  store.dispatch(reported('0C'));
  expect(notificationsSlice.selectors.getActiveNotification(store.getState())).toEqual(fault);
  expect(store.dispatch(requestFor(fault))).toBeDefined();
  // With 00 the appliance has no fault, which releases the hidden fault; the dismissed hint isn't
  // tied to an appliance and stays.
  store.dispatch(reported('00'));
  await vi.waitFor(() => expect(hidden()).toEqual({ SmartAiTD: true }));
});

const openPage = (name: string, params: object) => {
  const page = { getCurrentRoute: () => ({ name, params }) } as unknown as Navigator;
  vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue(name);
  const navigation = vi.spyOn(NavigationService, 'getNavigation').mockReturnValue(page);
  onTestFinished(() => navigation.mockRestore());
};

// In hex, 0A is 02 and 08 together. Help about both thus covers the report, while help about 02
// alone leaves 08 untold, so the popup comes.
test.each<[reported: string, about: object, isTold: boolean]>([
  ['0A', { errorCode: ['0A'] }, false],
  ['0A', { errorCode: ['02', '08'] }, false],
  ['0A', { errorCodesHex: ['02', '08'] }, false],
  ['0A', { errorCode: '02' }, true],
  ['0A', { errorCode: ['02'] }, true],
])('with %s reported and the help about %o open, a fault comes as a popup: %s', (reported, about, isTold) => {
  openPage('ApplianceHelp', about);
  const { store } = startApp();
  const lastShadow = { parameters: { errors: { parNewVal: reported, lastUpdate: '' } } };
  store.dispatch(
    appliancesSlice.actions.storeAppliances([{ macAddress: 'aa-01', applianceTypeName: 'WM', lastShadow }]),
  );
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('aa-01'));
  expect(!!store.dispatch(requestFor({ type: 'ERROR', macAddress: 'aa-01', title: 'A fault' }))).toBe(isTold);
});

// In the first row 0A adds 08 to the 02 already in sight. In the second, TDerrors stays at 02 and
// the new fault is in the other unit.
test.each([
  ['its help', 'ApplianceHelp', { errors: '02' }, { errors: '0A' }],
  ['the dashboard of that unit', 'ApplianceDashboard', { TDerrors: '02' }, { TDerrors: '02', WMerrors: '08' }],
])('with %s in sight, the news of another fault are told once that is reported', (_, page, first, second) => {
  openPage(page, { errorCode: '02' });
  const { store } = startApp();
  store.register([{ name: 'incoming', slices: [notificationsSlice], epics: incomingEpics }]);
  const told = () => notificationsSlice.selectors.getActiveNotification(store.getState());
  const report = (errors: object) => {
    const data = Object.entries(errors).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '' }]);
    store.dispatch(appliancesSlice.actions.updateShadow({ macAddress: 'aa-01', data: Object.fromEntries(data) }));
  };
  const centre = { macAddress: 'aa-01', applianceTypeName: 'LC', unitName: 'TD' } as const;
  const washer = { macAddress: 'aa-01', applianceTypeName: 'WM' } as const;
  // The row's first report decides the appliance: with TDerrors it is the laundry centre with its
  // TD unit open, otherwise a plain washer.
  store.dispatch(appliancesSlice.actions.storeAppliances(['TDerrors' in first ? centre : washer]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('aa-01'));
  report(first);
  const fault = { type: 'ERROR', macAddress: 'aa-01', title: 'A fault' };
  store.dispatch(notificationsSlice.actions.storeActiveNotification(fault));
  expect(store.dispatch(requestFor(fault))).toBeUndefined();
  store.dispatch(notificationsSlice.actions.clearActiveNotification());
  // The same report again is no news, so the cleared notice must not return.
  report(first);
  expect(told()).toBeUndefined();
  report(second);
  expect(told()).toEqual(fault);
  expect(store.dispatch(requestFor(fault))).toBeDefined();
});

// Without a unit in the notice, the reported names decide. If both units report a fault, the popup
// comes, since the one in TD is not in sight.
test.each<[unit: 'WM' | 'TD' | undefined, reported: string, isTold: boolean]>([
  ['TD', 'TDerrors', true],
  ['WM', 'WMerrors', false],
  [undefined, 'WMerrors', false],
  [undefined, 'TDerrors', true],
  [undefined, 'WMerrors,TDerrors', true],
])('with a laundry centre’s washer in sight, a fault of %s (%s) comes as a popup: %s', (unit, reported, isTold) => {
  vi.spyOn(NavigationService, 'getCurrentRouteName').mockReturnValue('ApplianceDashboard');
  const { store } = startApp();
  const fault = { parNewVal: '04', lastUpdate: '' };
  const lastShadow = { parameters: Object.fromEntries(reported.split(',').map((name) => [name, fault])) };
  const centre = { macAddress: 'aa-01', applianceTypeName: 'LC', unitName: 'WM', lastShadow } as const;
  store.dispatch(appliancesSlice.actions.storeAppliances([centre]));
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('aa-01'));
  expect(!!store.dispatch(requestFor({ type: 'ERROR', macAddress: 'aa-01', title: 'A fault', unit }))).toBe(isTold);
});

test('a hint that could not be stored as dismissed comes again', async () => {
  const { store, hidden } = startApp();
  // Only the first write fails. The store takes over names after they are written, so the first
  // hint never gets there, and the epic must survive the error to handle the second.
  vi.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('full'));
  store.dispatch(hidePopup('SmartAiTD'));
  store.dispatch(hidePopup('CloseStainWarning'));
  await vi.waitFor(() => expect(hidden()).toEqual({ CloseStainWarning: true }));
});

test('damaged stored data of dismissed hints are ignored', async () => {
  // The JSON breaks off in the middle for two reads, so a second attempt after the failed first
  // one meets the damage as well.
  vi.spyOn(storage, 'getItem').mockResolvedValueOnce('{"SmartAi').mockResolvedValueOnce('{"SmartAi');
  const { store, hidden } = startApp();
  store.dispatch(sessionStarted());
  store.dispatch(hidePopup('SmartAiTD'));
  await vi.waitFor(() => expect(hidden()).toEqual({ SmartAiTD: true }));
});

test('dismissed hints are stored per person: they are kept after a sign-out, and other people see all', async () => {
  const signIn = async (sfPersonAccountId: string) => {
    // The fresh app also replaces the service, so nothing the former person dismissed is left in
    // memory.
    await startApp().store.dispatch(leaveSession());
    await firstValueFrom(AuthDataService.getInstance().updateAuthData({ sfPersonAccountId } as never));
  };
  const dismissed = async () => {
    const popups = PopupsService.getInstance();
    await firstValueFrom(popups.retrieveAllPopupsFromStorage());
    return firstValueFrom(popups.getPopupsData$());
  };
  await signIn('anna');
  await firstValueFrom(PopupsService.getInstance().hidePopup$('SmartAiTD'));

  await signIn('ben');
  expect(await dismissed()).toEqual({});
  // The keys are joined into one text, so the person's id may not appear in any part of any key.
  expect(String(await storage.getAllKeys())).not.toContain('anna');
  await signIn('anna');
  expect(await dismissed()).toEqual({ SmartAiTD: true });
});

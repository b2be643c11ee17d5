/*
 * Runs the epics of `checkNotificationsEpics` in a fresh store, with a faked source of
 * notifications, and compares what comes of each message. Before each test the subscription is
 * replaced, so that calling `arrive` hands a message to the session that `sessionStarted` has
 * begun. Two watching epics and the spy on links write into `done`, in the order in which things
 * happen; what is shown is read through selectors. The epic answers asynchronously, so a test has
 * to wait for a result, or let some time pass before it claims that nothing came.
 */
import { createAction } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { awaitOpening } from '@/app/core/awaitOpening';
import { Service } from '@/app/core/Service';
import { defineEpic } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';
import { analyticsSlice } from '@/app/frame/analytics/state/analyticsSlice';
import { linkHandlers } from '@/session/deep-links/linkHandlers';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { receivedNotifications } from '@/platform/notifications/receivedNotifications';
import type { ReceivedNotification } from '@/platform/notifications/types';
import { configSlice } from '@/services/configuration/state/configSlice';
import { checkNotificationsEpics } from './checkNotificationsEpics';
import { notificationsSlice } from './state/notificationsSlice';
import { takeInNotice } from './takeInNotice';

const { handleNotificationAction } = notificationsSlice.actions;
const open = vi.spyOn(linkHandlers, 'open');
const action = { type: 'IN_APP_SCREEN', screen: 'Help' };
const autoClean = { type: 'REDUX_ACTION', actionName: 'notifications/START_AUTO_CLEAN' };
const stopProgram = { type: 'REDUX_ACTION', actionName: 'notifications/STOP_PROGRAM' };
/**
 * Of these two the canceled card has to be dropped on the way to the configuration, so `cards[1]`
 * alone is expected there.
 */
const cards = [{ status: 'CANCELED' }, { status: 'PENDING', installer: { type: 'STANDARD' } }];

let store: KuvStore;
let arrive: Parameters<typeof receivedNotifications.subscribe>[0];
let done: unknown[];

beforeEach(() => {
  done = [];
  open.mockReset().mockImplementation((url) => void done.push(url));
  // Once the app has unsubscribed, `arrive` leads nowhere, as with a real source. The test of the
  // sign-out depends on this.
  const stop = vi.fn<() => void>(() => {
    arrive = () => {};
  });
  vi.spyOn(receivedNotifications, 'subscribe').mockImplementation((listener) => {
    arrive = listener;
    return stop;
  });
  // They stand in for the epics that would handle these two actions, and note them down without
  // producing any action of their own.
  const watch = [handleNotificationAction, createAction('notifications/RETRIEVE_NOTIFICATIONS')].map((watched) =>
    defineEpic(`watch ${watched.type}`, watched, 'sideBySide', (seen: { type: string; payload?: unknown }) => {
      // The default also applies to an `id` that is present but undefined: `{ id: undefined,
      // noLoader: true }` is noted as "read again", `{ id: '7' }` as "read 7".
      const { id = 'again' } = (seen.payload ?? {}) as { id?: string };
      done.push(seen.type === handleNotificationAction.type ? seen.payload : `read ${id}`);
    }),
  );
  store = createKuvStore();
  const slices = [notificationsSlice, analyticsSlice, configSlice];
  store.register([{ name: 'test', slices, epics: [...checkNotificationsEpics, ...watch] }]);
  // Comes after the registration, because this action is what makes `checkNotifications` subscribe
  // and so sets `arrive`.
  store.dispatch(sessionStarted());
});

const fromCloud = (data: object) => ({ messageType: 'push', data }) as ReceivedNotification;
// The order in `expected` matters. A link stands before "read again", because `follow` opens it
// while the list of actions is still being put together. With a history id there's one reading in
// both cases: `takeIn` asks for it after a press, and otherwise leaves it to `takeInNotice`. The
// broken one gives nothing, not even a reading, since `answer` drops the message as a whole.
test.each<[what: string, ReceivedNotification, wasOpened: boolean, expected: unknown[]]>([
  ['one that only comes', fromCloud({ action: JSON.stringify(action) }), false, ['read again']],
  ['one that the person opens', fromCloud({ action: JSON.stringify(action) }), true, ['read again', action]],
  [
    'one that is an action itself',
    fromCloud({
      type: 'REDUX_ACTION',
      actionName: 'notifications/START_AUTO_CLEAN',
      actionData: '{"applianceId":"m"}',
      notice: '{"type":"N","macAddress":"m"}',
    }),
    true,
    ['read again', { ...autoClean, actionData: { applianceId: 'm' }, macAddress: 'm' }],
  ],
  [
    'one that would stop a program, without a notice to confirm it',
    fromCloud({ action: JSON.stringify({ ...stopProgram, actionData: { applianceId: 'm' } }) }),
    true,
    ['read again', { type: 'IN_APP_SCREEN', screen: 'ApplianceDashboardWithTab', macAddress: 'm' }],
  ],
  ['one with a link', fromCloud({ link: 'kuv://Help' }), true, ['kuv://Help', 'read again']],
  ['one with an entry in a history of years', fromCloud({ notice: '{"type":"N","historyId":"7"}' }), false, ['read 7']],
  ['the same, pressed', fromCloud({ notice: '{"type":"N","historyId":"7"}' }), true, ['read 7']],
  ['one of the app’s own', { data: { action } }, true, [action]],
  ['one that says nothing', {}, true, []],
  ['a broken one', fromCloud({ action: '{oops', remoteMonitoring: '[null]' }), false, []],
])('%s is answered, and the next one too', async (_, notification, wasOpened, expected) => {
  // Something is being waited for before the message comes. A press ends the waiting through
  // `follow`; a message that only arrives must leave it alone.
  const isAwaited = awaitOpening('a page');
  arrive(notification, wasOpened);
  // This second message shows that the stream has survived the first, and it marks the end: its
  // "read again" comes last, so the whole list can be compared without missing a late action.
  arrive(fromCloud({ remoteMonitoring: JSON.stringify(cards) }), false);
  await vi.waitFor(() => expect(done).toEqual([...expected, 'read again']));
  expect(configSlice.selectors.getRemoteMonitoring(store.getState())).toEqual({ cards: [cards[1]] });
  const { entryPoint } = analyticsSlice.selectors.getAnalyticsRoutes(store.getState());
  expect(entryPoint === 'notification').toBe(wasOpened);
  expect(isAwaited()).toBe(!wasOpened);
});

test('a notice that the broker has brought too is shown once, and not at all once it was pressed', async () => {
  const { selectors, actions } = notificationsSlice;
  const shown = () => selectors.getActiveNotification(store.getState())?.title;
  const notice = (historyId: string) => ({ type: 'END_CYCLE', title: historyId, historyId });
  const push = (historyId: string, more = {}) => fromCloud({ notice: JSON.stringify(notice(historyId)), ...more });
  // That nothing is shown can't be waited for, so the epic gets 20 ms, in which it would have
  // answered.
  const later = () => new Promise((resolve) => setTimeout(resolve, 20));

  arrive(push('a'), false);
  await vi.waitFor(() => expect(shown()).toBe('a'));
  store.dispatch(actions.clearActiveNotification());
  arrive(push('a'), false);
  await later();
  expect(shown()).toBeUndefined();

  // Pressed before it was ever shown. As there is a page to open, `takeInPushed` marks the notice
  // as answered instead of showing it, and the copy that arrives afterwards has to stay silent.
  arrive(push('b', { action: JSON.stringify(action) }), true);
  await vi.waitFor(() => expect(done).toContainEqual(action));
  arrive(push('b'), false);
  await later();
  expect(shown()).toBeUndefined();

  // Without anything to open, a press shows it again.
  arrive(push('a'), true);
  await vi.waitFor(() => expect(shown()).toBe('a'));
});

test('what is pressed in the phone’s own list is as old as it says there', async () => {
  const { selectors, actions } = notificationsSlice;
  const notice = (type: string) => ({ type, title: 'Done' });
  const press = (type: string, date: number) => arrive({ ...fromCloud({ notice: notice(type) }), date }, true);
  const toldAt = (type: string) => selectors.getToldAt(store.getState(), notice(type));
  // The date of the message is passed on as `sentAt`, and that becomes the time at which the
  // notice was told.
  press('END_CYCLE', 5);
  await vi.waitFor(() => expect(toldAt('END_CYCLE')).toBe(5));
  // Told again by the broker since, and one whose time the phone doesn't know.
  store.dispatch(actions.storeActiveNotification(notice('END_CYCLE')));
  // The older date of this press must not turn back the time of the later telling.
  press('END_CYCLE', 5);
  press('ERROR', 0);
  // Waiting for the second press covers the first one too, as they're answered in order. A date of
  // 0 counts as unknown, so the time must not be 0 or 5.
  await vi.waitFor(() => expect(toldAt('ERROR')).toBeGreaterThan(5));
  expect(toldAt('END_CYCLE')).toBeGreaterThan(5);
});

test('a press on a message that would stop a program only shows its notice, whose button does it', async () => {
  const notice = { type: 'END_CYCLE', title: 'Stop it?', macAddress: 'm', confirmAction: stopProgram };
  const message = { notice: JSON.stringify(notice), action: JSON.stringify(stopProgram), link: 'kuv://Help' };
  arrive(fromCloud(message), true);
  await vi.waitFor(() =>
    expect(notificationsSlice.selectors.getActiveNotification(store.getState())).toMatchObject(notice),
  );
  // Neither the link was opened nor the action handled. With no page or link left to follow, the
  // notice itself is shown, and stopping is left to its `confirmAction`.
  expect(done).toEqual(['read again']);
});

test('a notice that the history doesn’t keep is shown once too, but each time that the broker brings it', async () => {
  const { selectors, actions } = notificationsSlice;
  const notice = { type: 'END_CYCLE', title: 'Done' };
  const push = { notice: JSON.stringify(notice) };
  // Does what a notice from the broker leads to: unlike in `takeInPushed`, the third argument is
  // left out, so a repetition counts as news.
  const tell = () => takeInNotice(notice, store.getState()).forEach((next) => store.dispatch(next));
  const isWaiting = () => !!selectors.getActiveNotification(store.getState());
  for (const _ of [1, 2]) {
    tell();
    expect(isWaiting()).toBe(true);
    store.dispatch(actions.clearActiveNotification());
  }
  // The same notice as a push message has been told by the broker already. It has no history id,
  // so it has to be recognised by its content.
  arrive(fromCloud(push), false);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(isWaiting()).toBe(false);

  tell();
  arrive(fromCloud({ ...push, action: JSON.stringify(action) }), true);
  await vi.waitFor(() => expect(selectors.wasAnswered(store.getState(), notice)).toBe(true));
  // Being told anew takes back the answer, or the next occurrence of the same notice would count
  // as settled.
  tell();
  expect(selectors.wasAnswered(store.getState(), notice)).toBe(false);
});

test('a pressed notice stays read, even if the history was read a moment before', () => {
  const { selectors, actions } = notificationsSlice;
  // The answer comes before the list, which still calls both entries unread. Entry "a" has to be
  // stored as read all the same, and "b" as the list says.
  store.dispatch(actions.noticeAnswered({ type: 'END_CYCLE', historyId: 'a' }));
  const entry = { date: '2026-01-01', title: 'Done', message: '', readed: false };
  store.dispatch(
    actions.storeNotifications([
      { ...entry, id: 'a' },
      { ...entry, id: 'b' },
    ]),
  );
  expect(selectors.getNotificationsList(store.getState()).map(({ readed }) => readed)).toEqual([true, false]);
});

test('no notice is shown after a sign-out', async () => {
  Service.destroyServices();
  // During a session this message would put its action into `done`, as the table above shows for
  // one of the app's own.
  arrive({ data: { action } }, true);
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(done).toEqual([]);
});

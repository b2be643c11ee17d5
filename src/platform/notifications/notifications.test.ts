/*
 * Tests the phone's notification modules against a fake expo-notifications that records what it's
 * given. The fake keeps its state in one object, which all tests share and which isn't reset
 * between them. Each test therefore sets the fields it depends on, or relies on those that no
 * earlier one has touched.
 */
import type { NotificationHandler } from 'expo-notifications';
import { expect, test, vi } from 'vitest';
import { localNotifications } from './localNotifications.ts';
import { receivedNotifications } from './receivedNotifications.ts';

/**
 * Vitest moves the mock's factory above the imports. An ordinary constant wouldn't be initialised
 * yet when the factory needs it, so this one is hoisted too.
 */
const phone = vi.hoisted(() => ({
  handler: undefined as unknown,
  scheduled: [] as { identifier?: string; trigger: { date?: number; delivery?: string; channelId?: string } }[],
  kept: [] as object[],
  shown: [] as string[],
  badge: 1,
  press: undefined as unknown,
}));

vi.mock('expo-notifications', () => {
  const subscribe = () => ({ remove() {} });
  return {
    SchedulableTriggerInputTypes: { DATE: 'date' },
    setNotificationHandler: (handler: unknown) => (phone.handler = handler),
    scheduleNotificationAsync: async (notification: (typeof phone.scheduled)[0]) => phone.scheduled.push(notification),
    addNotificationReceivedListener: subscribe,
    addNotificationResponseReceivedListener(press: unknown) {
      phone.press = press;
      return subscribe();
    },
    getAllScheduledNotificationsAsync: async () => phone.kept,
    // No notification has launched the app, so whatever a listener hears of as opened comes from
    // `press`.
    getLastNotificationResponse: () => null,
    clearLastNotificationResponse() {},
    getPresentedNotificationsAsync: async () => phone.shown,
    // Without a badge, phones show no notifications either.
    setBadgeCountAsync: async (count: number) => Object.assign(phone, { badge: count, ...(!count && { shown: [] }) }),
  };
});

test('over the open app a phone shows the app’s own notifications, and no push message, which the app shows itself', async () => {
  // Subscribing is what installs the handler that the test then calls.
  receivedNotifications.subscribe(() => {});
  const shows = async (trigger: object | null) => {
    const { handleNotification } = phone.handler as NotificationHandler;
    const { shouldShowBanner, shouldShowList } = await handleNotification({ request: { trigger } } as never);
    return [shouldShowBanner, shouldShowList];
  };
  // Android also shows a banner for what belongs in the list only.
  expect(await shows({ type: 'push' })).toEqual([false, false]);
  expect([await shows(null), await shows({ type: 'date' })]).toEqual([
    [true, true],
    [true, true],
  ]);
});

test('a pressed message opens once, and so does the one that has replaced it', () => {
  const opened: unknown[] = [];
  // Has to come before `phone.press` is read: each subscription puts its own function there, with
  // its own memory of what was last opened.
  receivedNotifications.subscribe(({ date }) => opened.push(date));
  const press = phone.press as (response: object) => void;
  // All three have the same identifier. The second also has the date of the first, so it's taken
  // for a repeated report; the third differs in its date, as a replacement does, and opens.
  for (const date of [1, 1, 2]) press({ notification: { date, request: { identifier: 'washer', content: {} } } });
  expect(opened).toEqual([1, 2]);
});

test('only a timer may wake a sleeping phone: other notifications can be late', async () => {
  const notification = { title: 'Tea', message: 'It’s ready', date: new Date() };
  // The timer goes first, as the expected list is in the order of scheduling. The list is still
  // empty here, because no earlier test schedules anything.
  await localNotifications.show({ ...notification, isTimer: true });
  await localNotifications.show(notification);
  expect(phone.scheduled.map(({ trigger }) => trigger.delivery)).toEqual(['alarmClock', undefined]);
});

test('what Android may have dropped with the app is scheduled again, but not what is due, which that would cancel', async () => {
  const soon = Date.now() + 60_000;
  const delivery = { channelId: 'kuv-drinks', delivery: 'alarmClock' };
  // Android gives the time as `value`, whereas scheduling takes it as `date`; the expectation
  // below checks that one becomes the other, and that channel and delivery survive.
  const keep = (identifier: string, value: number) => ({ identifier, content: {}, trigger: { ...delivery, value } });
  // One was due a second ago and is skipped, the other is a minute ahead and is scheduled again
  // under its own identifier.
  phone.kept = [keep('due', Date.now() - 1000), keep('beer', soon)];
  // Drops what the test before has left in the list.
  phone.scheduled = [];
  // Does nothing on an iPhone, so the test relies on `IS_IOS` being false here.
  await localNotifications.renew();
  expect(phone.scheduled).toMatchObject([{ identifier: 'beer', trigger: { ...delivery, date: soon } }]);
});

test('the badge is cleared only if no message goes with it', async () => {
  phone.shown = ['The door was open'];
  // One notification is still shown, so the count isn't touched: the fake would empty `shown`
  // along with it. Only after the list is emptied does the second call set the badge from 1 to 0.
  await localNotifications.clearBadge();
  expect(phone).toMatchObject({ shown: ['The door was open'], badge: 1 });
  phone.shown = [];
  await localNotifications.clearBadge();
  expect(phone.badge).toBe(0);
});

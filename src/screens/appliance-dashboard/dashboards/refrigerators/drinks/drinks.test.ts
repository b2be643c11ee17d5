/*
 * Exercises the drink assistant's logic without rendering: the choice of drinks, the rule for
 * calling the person, and the life of a timer from its start to its notice, its end and the next
 * session. The tests share one store and one test cloud, and the phone's notification calls are
 * replaced by spies. Actions are dispatched synchronously while notices are scheduled and
 * cancelled asynchronously, so the assertions on them poll. Timers are removed after each test.
 */
import type { Action } from '@reduxjs/toolkit';
import { afterEach, expect, test, vi } from 'vitest';
import { withCloud } from '../../../../../../cloud/test/withCloud';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { translate } from '@/app/core/translate';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { permissions } from '@/platform/permissions/permissions';
import { drinkTable } from '@/services/clients/drinkTable';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import type { DrinkTimer } from './model/DrinkTimer';
import { choicesOf, coldestOf, suggestionOf } from './model/smartDrinkShared';
import { drinkTimersSlice } from './state/drinkTimersSlice';
import { mayCall } from './state/mayCall';

const world = withCloud();
const state = () => world.store.getState();
const send = (...actions: Action[]) => actions.forEach((action) => world.store.dispatch(action));
const soon = <Value>(read: () => Value) => expect.poll(read, { interval: 20 });
const { addTimer, removeTimers } = drinkTimersSlice.actions;
const timers = () => drinkTimersSlice.selectors.getSmartDrinkAllTimers(state());

vi.spyOn(permissions, 'check').mockResolvedValue('granted');
vi.spyOn(localNotifications, 'prepareChannel').mockResolvedValue();
/**
 * The returned id is derived from the timer's id, 'n-kept' for 'kept', so a later cancellation can
 * be traced to its timer.
 */
const show = vi
  .spyOn(localNotifications, 'show')
  .mockImplementation(async ({ userInfo }) => `n-${String(userInfo?.timerId)}`);
const cancel = vi.spyOn(localNotifications, 'cancel').mockResolvedValue();

const drink = { type: 'BEER', container: 'CAN', capacity: 330, temperature: 7 };

/**
 * Dispatches the same two actions as startTimer in useTimers, but with an id the test can choose.
 * The widget as owner makes mayCall true whatever the settings. The returned timer never carries a
 * noticeId, as that is only stored later in the slice's own copy.
 */
function start(timerId: string, minutes: number) {
  const timerEndDate = new Date(Date.now() + minutes * 60_000).toISOString();
  const timer: DrinkTimer = {
    timerId,
    timerEndDate,
    activeApplianceId: 'HUBS.WIDGET.SMART_DRINK',
    isWidget: true,
    drink,
  };
  send(addTimer(timer), refrigeratorSlice.actions.setTimerEndNotification(timer));
  return timer;
}
/**
 * Waits until the notice's id has reached the timer in the store. Going on earlier would test a
 * timer whose notice is still being scheduled.
 */
const scheduled = (id: string) => soon(() => timers().find(({ timerId }) => timerId === id)?.noticeId).toBe(`n-${id}`);

afterEach(() => send(removeTimers(timers()), refrigeratorSlice.actions.storeShowEndTimerModal(false)));

test('only what exists, and what the refrigerator can reach, is offered', () => {
  // The coldest of 4 and -18 is -18, so this is the table for a freezer.
  const freezer = drinkTable({
    celsius: coldestOf({ tempSelZ1: '4', tempSelZ2: '-18', quickModeZ1: '0' }),
    technology: 'tnf',
  });
  expect(choicesOf(freezer, { type: 'RED_WINE' }, 'container')).toEqual(['GLASS_BOTTLE']);
  expect(suggestionOf(freezer, drink)?.minutes).toBe(28);
  // No row has a beer can of 750 ml, so nothing matches all four answers.
  expect(suggestionOf(freezer, { ...drink, capacity: 750 })).toBeUndefined();
  // Only type, container and capacity narrow the temperatures; the drink's own 7 is ignored, so 10
  // is offered too.
  expect(choicesOf(drinkTable({ celsius: 4, technology: 'st' }), drink, 'temperature')).toEqual([7, 10]);
});

// A missing setting counts as on (third row), do-not-disturb overrides a wanted notice (second),
// and a widget's timer calls even with both against it (last).
test.each([
  [{ advancedDrinkAssistant: true }, false, true],
  [{ advancedDrinkAssistant: true, dndOptions: true }, false, false],
  [{}, false, true],
  [{ advancedDrinkAssistant: false }, false, false],
  [{ advancedDrinkAssistant: false, dndOptions: true }, true, true],
])('with %o, from the widget: %s, the phone calls: %s', (settings, isWidget, calls) => {
  send(notificationsSlice.actions.storeNotificationSettings({ macAddress: 'fridge', settings }));
  expect(mayCall(state(), { activeApplianceId: 'fridge', isWidget })).toBe(calls);
});

test("a timer's notice is scheduled for its end, and taken back with it, however soon", async () => {
  const { timerEndDate } = start('kept', 30);
  await scheduled('kept');
  expect(show).toHaveBeenCalledWith(
    expect.objectContaining({
      title: translate('HUBS.WIDGET.SMART_DRINK'),
      date: new Date(timerEndDate),
      channelId: 'kuv-drinks',
    }),
  );
  send(removeTimers(timers()));
  // The timer is added and removed in one synchronous run, before its notice can have an id. The
  // notice must still be cancelled once the id is known.
  send(removeTimers([start('hasty', 30)]));
  await soon(() => cancel.mock.calls.flat()).toEqual(expect.arrayContaining(['n-kept', 'n-hasty']));
});

test('a timer that has run out raises the modal', async () => {
  start('running', 30);
  await scheduled('running');
  expect(refrigeratorSlice.selectors.getShowEndTimerModal(state())).toBe(false);
  // With 0 minutes the end is now, and hasRunOut counts an end equal to the current time as
  // expired.
  start('cold', 0);
  await soon(() => refrigeratorSlice.selectors.getShowEndTimerModal(state())).toBe(true);
});

test('a timer outlives its session, calls no other person, and comes back to its own', async () => {
  // Changes the person the way the app does. The home has to be shown last, since that action is
  // what makes returnDrinkTimers read the kept timers.
  const enter = async (email: string) => {
    await world.store.dispatch(leaveSession());
    expect(timers()).toEqual([]);
    await world.store.dispatch(signIn(email, world.cloud.password));
    send(sessionSlice.actions.homeShown());
  };
  start('left', 30);
  await scheduled('left');
  await enter(world.cloud.email);
  await soon(timers).toMatchObject([{ timerId: 'left', noticeId: 'n-left' }]);
  // The notice belongs to a timer of the returning person, so it isn't foreign and stays
  // scheduled.
  expect(cancel.mock.calls.flat()).not.toContain('n-left');

  // This person has no timer, so the notice left on the phone is foreign and gets cancelled, while
  // the owner's kept timer survives.
  await enter('single@kuv.example');
  await soon(() => cancel.mock.calls.flat()).toContain('n-left');
  expect(timers()).toEqual([]);
  await enter(world.cloud.email);
  await soon(timers).toMatchObject([{ timerId: 'left' }]);
});

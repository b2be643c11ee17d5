import type { Action } from '@reduxjs/toolkit';
import { concat, defer, first, map, NEVER, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { hasRunOut, type DrinkTimer } from './model/DrinkTimer';
import { drinkTimersSlice } from './state/drinkTimersSlice';

const { actions, selectors } = drinkTimersSlice;

/** Polls the clock, as a single long timeout would be paused while the phone sleeps. */
const LOOK_MS = 1000;

function cancelNotices(timers: readonly DrinkTimer[]) {
  const { cancelNotification } = PushLocalNotificationService.getInstance();
  return silently(Promise.all(timers.flatMap(({ noticeId }) => (noticeId ? [cancelNotification(noticeId)] : []))));
}

export const drinkTimerEpics = [
  defineEpic<Action>('watchDrinkTimersEpic', Object.values(actions), 'latest', (_, state) => {
    const timers = selectors.getSmartDrinkAllTimers(state);
    if (timers.length === 0) return undefined;
    const end = timer(0, LOOK_MS).pipe(
      first(() => timers.some(hasRunOut)),
      map(() => refrigeratorSlice.actions.storeShowEndTimerModal(true)),
    );
    // Cancels the notifications at sign-out, so that the next person doesn't get them.
    const atSignOut = defer(() => cancelNotices(timers));
    return concat(untilSessionEnds(concat(end, NEVER)), atSignOut);
  }),

  defineEpic('cancelDrinkNoticesEpic', actions.removeTimers, 'sideBySide', ({ payload }) => cancelNotices(payload)),
];

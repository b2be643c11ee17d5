import type { Action } from '@reduxjs/toolkit';
import { concat, defer, EMPTY, map, NEVER } from 'rxjs';
import { atTime } from '@/app/core/atTime';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { demoSlice } from '@/appliances/state/demoSlice';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { keepTimers, noticesOf } from './startEpics';
import { drinkTimersSlice } from './state/drinkTimersSlice';

const { actions, selectors } = drinkTimersSlice;
const { getIsDemoMode } = demoSlice.selectors;

const cancel = (noticeIds: readonly string[]) =>
  silently(Promise.all(noticeIds.map(PushLocalNotificationService.getInstance().cancelNotification)));

export const drinkTimerEpics = [
  defineEpic<Action>('watchDrinkTimersEpic', Object.values(actions), 'latest', (_, state) => {
    const timers = selectors.getSmartDrinkAllTimers(state);
    if (timers.length === 0) return undefined;
    const firstEnd = Math.min(...timers.map(({ timerEndDate }) => Date.parse(timerEndDate)));
    const end = atTime(firstEnd).pipe(map(() => refrigeratorSlice.actions.storeShowEndTimerModal(true)));
    // The phone still calls a person who was signed out, as the bottle stays in the freezer.
    const atEnd = defer(() => (getIsDemoMode(state) ? cancel(noticesOf(timers)) : EMPTY));
    return concat(untilSessionEnds(concat(end, NEVER)), atEnd);
  }),

  defineEpic<Action>(
    'keepDrinkTimers',
    [actions.addTimer, actions.removeTimers, actions.storeNoticeId, actions.cancelNotices],
    'inTurn',
    (_, state) => (getIsDemoMode(state) ? [] : silently(keepTimers(selectors.getSmartDrinkAllTimers(state)))),
  ),

  defineEpic('cancelDrinkNoticesEpic', actions.removeTimers, 'sideBySide', ({ payload }) => cancel(noticesOf(payload))),
  defineEpic('cancelForeignNotices', actions.cancelNotices, 'sideBySide', ({ payload }) => cancel(payload)),
];

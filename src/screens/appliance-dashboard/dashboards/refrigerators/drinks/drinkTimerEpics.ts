/*
 * Watches the stored timers: one epic opens the popup when the earliest ends, the other cancels
 * the notices of removed timers.
 */
import type { Action } from '@reduxjs/toolkit';
import { map } from 'rxjs';
import { whenTime } from '@/app/core/whenTime';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { timeOf } from '@/app/core/timeOf';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { cancelTimerNotices } from '@/session/device/timerNotices';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { drinkTimersSlice } from './state/drinkTimersSlice';

const { actions, selectors } = drinkTimersSlice;

/**
 * Each action of the slice replaces the previous watch, so one timer is enough: after a change the
 * earliest end is worked out again.
 */
export const drinkTimerEpics = [
  defineEpic<Action>('watchDrinkTimersEpic', Object.values(actions), 'latest', (_, state) => {
    const timers = selectors.getSmartDrinkAllTimers(state);
    // Must come before Math.min, which returns Infinity for an empty list.
    if (timers.length === 0) return undefined;
    const firstEnd = Math.min(...timers.map(({ timerEndDate }) => timeOf(timerEndDate)));
    const end = whenTime(firstEnd).pipe(map(() => refrigeratorSlice.actions.storeShowEndTimerModal(true)));
    return untilSessionEnds(end);
  }),

  defineEpic('cancelDrinkNoticesEpic', actions.removeTimers, 'sideBySide', ({ payload }) =>
    silently(cancelTimerNotices(payload.flatMap(({ noticeId }) => noticeId ?? []))),
  ),
];

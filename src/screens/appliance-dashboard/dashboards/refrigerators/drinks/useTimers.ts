/*
 * Gives components the timers and the means to start and delete them. The list lives in the slice,
 * so every component using the hook sees the same timers.
 */
import { nanoid } from '@reduxjs/toolkit';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { Drink } from '@/services/model/records/drinkOptions';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { hasRunOut, type DrinkTimer, type TimerOwner } from './model/DrinkTimer';
import { drinkTimersSlice } from './state/drinkTimersSlice';

const { actions, selectors } = drinkTimersSlice;

/** All drink timers, the one that ends first on top. */
export function useTimers() {
  const dispatch = useAppDispatch();
  const timers = useAppSelector(selectors.getSmartDrinkAllTimers);
  return {
    timers,
    startTimer(drink: Drink, minutes: number, owner: TimerOwner) {
      // 28 minutes started at 12:00 UTC give an end of 12:28 UTC, stored as text.
      const end = { ...owner, timerId: nanoid(), timerEndDate: new Date(Date.now() + minutes * 60_000).toISOString() };
      // The timer goes in before its notice is requested, because storeNoticeId only updates a
      // timer that is already listed.
      dispatch(actions.addTimer({ ...end, drink }));
      dispatch(refrigeratorSlice.actions.setTimerEndNotification(end));
    },
    deleteTimer: (timer: DrinkTimer) => void dispatch(actions.removeTimers([timer])),
    /** Deletes all expired timers. */
    deleteExpiredTimer: () => void dispatch(actions.removeTimers(timers.filter(hasRunOut))),
  };
}

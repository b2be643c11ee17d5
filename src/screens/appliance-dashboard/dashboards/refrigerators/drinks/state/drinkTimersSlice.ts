/*
 * Holds the running drink timers, sorted so that the first to end comes first. A timer is added
 * without its notice's id, which storeNoticeId fills in once the phone has returned it.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { DrinkTimer } from '../model/DrinkTimer';

/** A separate slice, as the home needs it even if the person has no refrigerator. */
export const drinkTimersSlice = defineSlice({
  name: 'drinkTimers',
  initialState: { timers: [] as readonly DrinkTimer[] },
  persist: ['timers'],
  reducers: {
    addTimer(state, { payload }: PayloadAction<DrinkTimer>) {
      // Ends written by toISOString share one UTC format, so their order as text is their order in
      // time.
      state.timers = [...state.timers, payload].sort((a, b) => a.timerEndDate.localeCompare(b.timerEndDate));
    },
    removeTimers(state, { payload }: PayloadAction<readonly DrinkTimer[]>) {
      // Compared by id, so a copy from before the notice was stored still removes its timer.
      state.timers = state.timers.filter(({ timerId }) => !payload.some((gone) => gone.timerId === timerId));
    },
    storeNoticeId(state, { payload }: PayloadAction<{ timerId: string; noticeId: string }>) {
      // Changes nothing if the timer has been removed meanwhile.
      state.timers = state.timers.map((timer) =>
        timer.timerId === payload.timerId ? { ...timer, ...payload } : timer,
      );
    },
    /** Continues the timers from before a restart. */
    resumeTimers: request(),
  },
  selectors: {
    getSmartDrinkAllTimers: (state) => state.timers,
    hasDrinkTimers: (state) => state.timers.length > 0,
  },
});

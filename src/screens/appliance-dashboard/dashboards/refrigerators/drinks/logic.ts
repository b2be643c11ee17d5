/*
 * Joins the timers' state and side effects in one module for lazy loading.
 */
import type { Logic } from '@/app/core/Subsystem';
import { drinkTimerEpics } from './drinkTimerEpics';
import { drinkTimersSlice } from './state/drinkTimersSlice';

export const logic: Logic = { slices: [drinkTimersSlice], epics: drinkTimerEpics };

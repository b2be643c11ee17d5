/*
 * Gathers the state slices and epics of general and air conditioner schedules into one value, with
 * the epics in a flat list.
 */
import type { Logic } from '@/app/core/Subsystem';
import { airConditionerEpics } from './airConditionerEpics';
import { scheduleEpics } from './scheduleEpics';
import { airConditionerSlice } from './state/airConditionerSlice';
import { scheduleSlice } from './state/scheduleSlice';

export const logic: Logic = {
  slices: [scheduleSlice, airConditionerSlice],
  epics: [...scheduleEpics, ...airConditionerEpics],
};

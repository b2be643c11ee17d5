/*
 * Declares store actions without importing a slice, so the type string is what ties an action to
 * its reducer.
 */
import { createAction } from '@reduxjs/toolkit';
import type { AirConditionerSchedules, GroupSchedules, ScheduledProgram } from '../model/schedules';

/** What the schedules are given. Their slices take these over when they come. */
export const storeScheduleProgram = createAction<Record<string, ScheduledProgram>>('schedule/STORE_SCHEDULE_PROGRAM');
/**
 * `scheduleSlice` lists this same unprefixed type in its `oddTypes`, so the two strings must
 * change together.
 */
export const storeAllProgramSchedule = createAction<{
  scheduledPrograms: readonly ScheduledProgram[];
  macAddress: string;
}>('STORE_ALL_PROGRAM_SCHEDULE');
export const storeProgramSchedule = createAction<AirConditionerSchedules>('airConditioner/STORE_PROGRAM_SCHEDULE');
export const storeGroupProgramSchedule = createAction<GroupSchedules>('airConditioner/STORE_GROUP_PROGRAM_SCHEDULE');

import type { Action } from '@reduxjs/toolkit';
import type { AirConditionerSchedules, GroupSchedules, ScheduledProgram } from '@/services/model/records/schedules';
import { airConditionerSlice } from './airConditionerSlice';
import { scheduleSlice } from './scheduleSlice';

const { actions: airConditioner } = airConditionerSlice;
const { actions: schedule } = scheduleSlice;

/** The records of a list, which a dashboard is sent by their positions. Whatever else has come is left out. */
const recordsIn = <Schedule>(list: readonly Schedule[] | Record<string, Schedule> | undefined): Schedule[] =>
  Object.values(list ?? {}).filter((entry) => typeof entry === 'object' && entry !== null);

// Schedules are always kept under their owner's id. They become the open list only while that owner is open.

export function storePrograms(
  given: readonly ScheduledProgram[] | Record<string, ScheduledProgram>,
  macAddress: string,
  isOpen: boolean,
): Action[] {
  const scheduledPrograms = recordsIn(given);
  return [
    ...(isOpen ? [schedule.storeScheduleProgram(scheduledPrograms)] : []),
    schedule.storeAllProgramSchedule({ scheduledPrograms, macAddress }),
  ];
}

export function storeAcSchedules(given: AirConditionerSchedules, macAddress: string, isOpen: boolean): Action[] {
  const scheduledPrograms = recordsIn(given.scheduledPrograms);
  const scheduledProgramsMaintenance = recordsIn(given.scheduledProgramsMaintenance);
  return [
    ...(isOpen ? [airConditioner.storeProgramSchedule({ scheduledPrograms, scheduledProgramsMaintenance })] : []),
    airConditioner.storeAllProgramSchedule({ scheduledPrograms, macAddress }),
  ];
}

export function storeGroupSchedules(given: GroupSchedules, groupId: string, isOpen: boolean): Action[] {
  const schedules = {
    scheduledGroupPrograms: recordsIn(given.scheduledGroupPrograms),
    scheduledGroupProgramEnd: recordsIn(given.scheduledGroupProgramEnd),
  };
  return [
    ...(isOpen ? [airConditioner.storeGroupProgramSchedule(schedules)] : []),
    airConditioner.storeAllGroupSchedules({ groupId, schedules }),
  ];
}

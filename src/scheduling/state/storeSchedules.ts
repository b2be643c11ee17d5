import type { Action } from '@reduxjs/toolkit';
import type {
  AirConditionerSchedule,
  AirConditionerSchedules,
  GroupSchedules,
  ScheduledProgram,
} from '@/services/model/records/schedules';
import { sift, withoutNulls } from '@/services/model/shape';
import { airConditionerSlice } from './airConditionerSlice';
import { scheduleSlice } from './scheduleSlice';

const { actions: airConditioner } = airConditionerSlice;
const { actions: schedule } = scheduleSlice;

/** The response may have an array, or an object with indices as keys. Entries that aren't objects are left out. */
const recordsIn = <Schedule>(list: readonly Schedule[] | Record<string, Schedule> | undefined): Schedule[] =>
  Object.values(list ?? {}).flatMap((entry) => (sift(entry, withoutNulls) || []) as readonly Schedule[]);

// Schedules are always stored by their owner's id, and also as the active list if that owner is active.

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

/** A bare list has the schedules of programs. */
export function storeAcSchedules(
  given: AirConditionerSchedules | readonly AirConditionerSchedule[],
  macAddress: string,
  isOpen: boolean,
): Action[] {
  const lists: Partial<AirConditionerSchedules> = 'scheduledPrograms' in given ? given : { scheduledPrograms: given };
  const scheduledPrograms = recordsIn(lists.scheduledPrograms);
  const scheduledProgramsMaintenance = recordsIn(lists.scheduledProgramsMaintenance).map((cleaning) => ({
    ...cleaning,
    maintenance: true,
  }));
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

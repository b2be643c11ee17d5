import type { Action } from '@reduxjs/toolkit';
import type {
  AirConditionerSchedule,
  AirConditionerSchedules,
  GroupSchedules,
  ScheduledProgram,
} from '@/services/model/records/schedules';
import { isRecord, sift, withoutNulls } from '@/services/model/shape';
import { airConditionerSlice } from './airConditionerSlice';
import { scheduleSlice } from './scheduleSlice';

const { actions: airConditioner } = airConditionerSlice;
const { actions: schedule } = scheduleSlice;

/** The response may have an array, or an object with indices as keys. Entries that aren't objects are left out. */
export const recordsIn = <Schedule>(
  list: readonly Schedule[] | Record<string, Schedule> | null | undefined,
): Schedule[] => Object.values(list ?? {}).flatMap((entry) => (sift(entry, withoutNulls) || []) as readonly Schedule[]);

/** A bare list has the schedules of programs. A service that has none may say null, or leave out either list. */
export function acSchedulesIn(
  given: AirConditionerSchedules | readonly AirConditionerSchedule[] | null,
): AirConditionerSchedules {
  const isNamed = isRecord(given) && ('scheduledPrograms' in given || 'scheduledProgramsMaintenance' in given);
  const lists = (isNamed ? given : { scheduledPrograms: given }) as Partial<AirConditionerSchedules>;
  return {
    scheduledPrograms: recordsIn(lists.scheduledPrograms),
    scheduledProgramsMaintenance: recordsIn(lists.scheduledProgramsMaintenance).map((cleaning) => ({
      ...cleaning,
      maintenance: true,
    })),
  };
}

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

export function storeAcSchedules(
  given: AirConditionerSchedules | readonly AirConditionerSchedule[] | null,
  macAddress: string,
  isOpen: boolean,
): Action[] {
  const schedules = acSchedulesIn(given);
  return [
    ...(isOpen ? [airConditioner.storeProgramSchedule(schedules)] : []),
    airConditioner.storeAllProgramSchedule({ scheduledPrograms: schedules.scheduledPrograms, macAddress }),
  ];
}

export function storeGroupSchedules(given: GroupSchedules | null, groupId: string, isOpen: boolean): Action[] {
  const schedules = {
    scheduledGroupPrograms: recordsIn(given?.scheduledGroupPrograms),
    scheduledGroupProgramEnd: recordsIn(given?.scheduledGroupProgramEnd),
  };
  return [
    ...(isOpen ? [airConditioner.storeGroupProgramSchedule(schedules)] : []),
    airConditioner.storeAllGroupSchedules({ groupId, schedules }),
  ];
}

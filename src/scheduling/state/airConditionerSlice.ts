import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { knownOf, turnsTo, type OneAtATime } from '@/appliances/state/turnsTo';
import type {
  AirConditionerSchedule,
  AirConditionerSchedules,
  GroupSchedule,
  GroupSchedules,
  HolidayMode,
} from '@/services/model/records/schedules';
import { isOnce } from '../model/frequency';
import type { SchedulingInfo } from '../model/schedulingInfo';
import { groupScheduleId } from '../model/scheduleRows';
import { isEndTimer } from '../model/Timed';

/** The program that the demo's air conditioner shows as running. */
export interface ProgramRunDemo {
  programName?: string;
  parameters?: Readonly<Record<string, string | undefined>>;
}

/** Its owner is a unit or a group. */
interface AirConditionerState extends OneAtATime {
  schedules: AirConditionerSchedules;
  groupSchedules: GroupSchedules;
  hasHolidayFailed?: boolean;
  /** For the home screen, keyed by MAC address or by group id. */
  scheduledAllPrograms: Record<string, readonly AirConditionerSchedule[] | undefined>;
  allGroupSchedules: Record<string, GroupSchedules | undefined>;
  holidays: Record<string, HolidayMode | undefined>;
  programRunDemo?: ProgramRunDemo;
}

const NO_SCHEDULES: AirConditionerSchedules = { scheduledPrograms: [], scheduledProgramsMaintenance: [] };
const NO_GROUP_SCHEDULES: GroupSchedules = { scheduledGroupPrograms: [], scheduledGroupProgramEnd: [] };

const initialState: AirConditionerState = {
  others: {},
  schedules: NO_SCHEDULES,
  groupSchedules: NO_GROUP_SCHEDULES,
  scheduledAllPrograms: {},
  allGroupSchedules: {},
  holidays: {},
};

const to = settersOf<AirConditionerState>();
const turn = turnsTo<AirConditionerState>({
  schedules: NO_SCHEDULES,
  programRunDemo: undefined,
  hasHolidayFailed: false,
});

/** The schedules and the holiday of the air conditioner, or the group, that is open. */
export const airConditionerSlice = defineSlice({
  name: 'airConditioner',
  initialState,
  reducers: {
    setACProgramRunDemo: to('programRunDemo'),

    /** The home also knows schedules of units and groups that weren't open yet, or have changed since. */
    turnTo(state, action: PayloadAction<string>) {
      const { payload: id } = action;
      if (state.owner === id) return;
      turn(state, action);
      state.schedules = { ...state.schedules, scheduledPrograms: state.scheduledAllPrograms[id] ?? [] };
      state.groupSchedules = state.allGroupSchedules[id] ?? NO_GROUP_SCHEDULES;
    },

    /** Takes a new schedule as a finished record. */
    scheduleProgram: request<AirConditionerSchedule>(),
    /** Takes a new schedule as form values. */
    sendAcStandardSchedule: request<SchedulingInfo & Pick<AirConditionerSchedule, 'maintenance'>>(),
    updateScheduledPrograms: request<AirConditionerSchedule>(),
    /** The end timer is deleted without an id. */
    deleteScheduledProgram: request<{ id?: string; maintenance?: boolean; scheduleEnd?: boolean }>(),
    /** Sets the time at which the active unit or group is switched off. */
    setScheduleEndAt: request<{ payload: { time: { endTime: string }; frequency?: string } }>(),
    storeProgramSchedule(state, { payload }: PayloadAction<Partial<AirConditionerSchedules>>) {
      state.schedules = { ...NO_SCHEDULES, ...payload };
    },
    storeAllProgramSchedule(
      state,
      { payload }: PayloadAction<{ scheduledPrograms: readonly AirConditionerSchedule[]; macAddress: string }>,
    ) {
      state.scheduledAllPrograms[payload.macAddress] = payload.scheduledPrograms;
    },

    sendGroupSchedule: request<GroupSchedule>(),
    updateGroupScheduledProgram: request<GroupSchedule & { scheduleId: string }>(),
    deleteGroupSchedule: request<{ scheduleId?: string; groupId?: string; scheduleEnd?: boolean }>(),
    retrieveGroupScheduledPrograms: request<string | undefined>(),
    storeGroupProgramSchedule(state, { payload }: PayloadAction<Partial<GroupSchedules>>) {
      state.groupSchedules = { ...NO_GROUP_SCHEDULES, ...payload };
    },
    storeAllGroupSchedules(state, { payload }: PayloadAction<{ groupId: string; schedules: Partial<GroupSchedules> }>) {
      state.allGroupSchedules[payload.groupId] = { ...NO_GROUP_SCHEDULES, ...payload.schedules };
    },

    /** Shows what the service has accepted, until the schedules of the unit or the group have been read again. */
    storeChangedSchedule({ schedules, groupSchedules, ...known }, { payload }: PayloadAction<GroupSchedule>) {
      const ofGroups = [groupSchedules, ...Object.values(known.allGroupSchedules)];
      const lists = [
        schedules.scheduledPrograms,
        schedules.scheduledProgramsMaintenance,
        ...Object.values(known.scheduledAllPrograms),
        ...ofGroups.map((group) => group?.scheduledGroupPrograms),
      ];
      for (const schedule of lists.flatMap((list) => list ?? []))
        if (groupScheduleId(schedule) === groupScheduleId(payload)) Object.assign(schedule, payload);
    },

    retrieveHolidayMode(state, _: PayloadAction<{ macAddress: string }>) {
      state.hasHolidayFailed = false;
    },
    failToReadHoliday(state) {
      state.hasHolidayFailed = true;
    },
    /** Without a `macAddress`, for the active unit. */
    setHolidayMode: request<HolidayMode & { macAddress?: string }>(),
    storeHolidayMode(
      state,
      { payload: { macAddress, ...holiday } }: PayloadAction<HolidayMode & { macAddress: string }>,
    ) {
      state.holidays[macAddress] = holiday;
    },
  },
  selectors: {
    getACScheduledPrograms: (state) => state.schedules,
    getCleaningsOf: (state, macAddress: string) =>
      knownOf(state, macAddress).schedules?.scheduledProgramsMaintenance ?? [],
    getACScheduledAllPrograms: (state) => state.scheduledAllPrograms,
    getAcGroupScheduledPrograms: (state) => state.groupSchedules,
    getSchedulesOfGroup: (state, groupId: string) => state.allGroupSchedules[groupId]?.scheduledGroupPrograms,
    /** "HH:mm" at which the open unit, or group, will be switched off. One that is over needn't be read again first. */
    getEndAtTime({ schedules, groupSchedules }, now = 0) {
      const timer = schedules.scheduledPrograms.find(isEndTimer) ?? groupSchedules.scheduledGroupProgramEnd[0];
      const isOver = isOnce(timer?.frequency) && Date.parse(timer?.dateISOend ?? '') < now;
      return isOver ? undefined : (timer?.end ?? undefined);
    },
    getHolidayMode: (state, macAddress: string) => state.holidays[macAddress],
    hasHolidayFailed: (state) => !!state.hasHolidayFailed,
    getProgramRunDemo: (state) => state.programRunDemo,
  },
});

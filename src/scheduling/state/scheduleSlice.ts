import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { ScheduledProgram } from '@/services/model/records/schedules';

export const SCHEDULE_STATE_KEY = 'schedule';

export type Reading = 'loading' | 'read' | 'failed';

interface ScheduleState {
  /** The chosen times for a delayed start; ISO 8601. */
  selectedStartTime?: string;
  selectedEndTime?: string;
  activeTab?: string;
  /** The active appliance's schedules. */
  scheduledPrograms: readonly ScheduledProgram[];
  /** By MAC address. */
  scheduledAllPrograms: Record<string, readonly ScheduledProgram[] | undefined>;
  scheduleAdded: boolean;
  lastProgramSaved?: ScheduledProgram;
  /** Request status by appliance or group id, for schedules of every kind. */
  readings: Record<string, Reading | undefined>;
  /** When they were last read, in milliseconds, by the same ids; 0 until the first response. */
  readAt: Record<string, number>;
}

const initialState: ScheduleState = {
  scheduledPrograms: [],
  scheduledAllPrograms: {},
  scheduleAdded: false,
  readings: {},
  readAt: {},
};

const to = settersOf<ScheduleState>();

/** The programs that appliances start by themselves. */
export const scheduleSlice = defineSlice({
  name: SCHEDULE_STATE_KEY,
  initialState,
  oddTypes: {
    storeLastProgramSaved: 'schedule/SAVE_LAST_SCHEDULE_SAVED',
    storeAllProgramSchedule: 'STORE_ALL_PROGRAM_SCHEDULE',
  },
  reducers: {
    setSelectedStartTime: to('selectedStartTime'),
    setSelectedEndTime: to('selectedEndTime'),
    setActiveTab: to('activeTab'),
    scheduleAdded: to('scheduleAdded'),
    storeLastProgramSaved: to('lastProgramSaved'),

    sendScheduleProgram: request<ScheduledProgram>(),
    /** `payload` holds the fields to change. Without `isActive` it stays on or off. */
    editScheduledProgram: request<{ id: ScheduledProgram['id']; payload: ScheduledProgram; isActive?: boolean }>(),
    deleteScheduledProgram: request<ScheduledProgram['id']>(),

    /** Requests the schedules of an appliance or a group, of any kind. */
    readSchedules(state, { payload: id }: PayloadAction<string>) {
      state.readings[id] = 'loading';
      state.readAt[id] ??= 0;
    },
    endReading(state, { payload }: PayloadAction<{ id: string; reading: Reading }>) {
      state.readings[payload.id] = payload.reading;
      if (payload.reading === 'read') state.readAt[payload.id] = Date.now();
    },
    /** The dashboard's response may have an object with indices as keys instead of an array. */
    storeScheduleProgram(
      state,
      { payload }: PayloadAction<readonly ScheduledProgram[] | Record<string, ScheduledProgram>>,
    ) {
      state.scheduledPrograms = Object.values(payload);
    },
    storeAllProgramSchedule(
      state,
      { payload }: PayloadAction<{ scheduledPrograms: readonly ScheduledProgram[]; macAddress: string }>,
    ) {
      state.scheduledAllPrograms[payload.macAddress] = payload.scheduledPrograms;
    },
  },
  selectors: {
    selectedStartTime: (state) => state.selectedStartTime,
    selectedEndTime: (state) => state.selectedEndTime,
    activeTab: (state) => state.activeTab,
    scheduledPrograms: (state) => state.scheduledPrograms,
    getScheduledAllPrograms: (state) => state.scheduledAllPrograms,
    getScheduleAdded: (state) => state.scheduleAdded,
    getLastProgramSaved: (state) => state.lastProgramSaved,
    getReadingOf: (state, id: string) => state.readings[id],
    getReadTimes: (state) => state.readAt,
  },
});

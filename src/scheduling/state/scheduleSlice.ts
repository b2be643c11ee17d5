import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import type { SchedulingInfo } from '../model/schedulingInfo';

export const SCHEDULE_STATE_KEY = 'schedule';

interface ScheduleState {
  /** Of the appliance that is open. */
  scheduledPrograms: readonly ScheduledProgram[];
  /** By MAC address. */
  scheduledAllPrograms: Record<string, readonly ScheduledProgram[] | undefined>;
  schedulingInfo?: SchedulingInfo;
}

const initialState: ScheduleState = { scheduledPrograms: [], scheduledAllPrograms: {} };

/** The programs that appliances start by themselves. */
export const scheduleSlice = defineSlice({
  name: SCHEDULE_STATE_KEY,
  initialState,
  oddTypes: { storeAllProgramSchedule: 'STORE_ALL_PROGRAM_SCHEDULE' },
  reducers: {
    /** A dashboard is sent them by their positions. */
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
    setSchedulingInfo(state, { payload }: PayloadAction<SchedulingInfo>) {
      state.schedulingInfo = payload;
    },
  },
  selectors: {
    getScheduledPrograms: (state) => state.scheduledPrograms,
    getScheduledAllPrograms: (state) => state.scheduledAllPrograms,
    getSchedulingInfo: (state) => state.schedulingInfo,
  },
});

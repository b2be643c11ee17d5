import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type {
  AirConditionerSchedule,
  AirConditionerSchedules,
  GroupSchedules,
} from '@/services/model/records/schedules';

interface AirConditionerState {
  schedules: AirConditionerSchedules;
  groupSchedules: GroupSchedules;
  /** By MAC address, for the home. */
  scheduledAllPrograms: Record<string, readonly AirConditionerSchedule[] | undefined>;
}

const initialState: AirConditionerState = {
  schedules: { scheduledPrograms: [], scheduledProgramsMaintenance: [] },
  groupSchedules: { scheduledGroupPrograms: [], scheduledGroupProgramEnd: [] },
  scheduledAllPrograms: {},
};

/** The schedules of the air conditioner, or the group, that is open. */
export const airConditionerSlice = defineSlice({
  name: 'airConditioner',
  initialState,
  reducers: {
    storeProgramSchedule(state, { payload }: PayloadAction<AirConditionerSchedules>) {
      state.schedules = payload;
    },
    storeAllProgramSchedule(
      state,
      { payload }: PayloadAction<{ scheduledPrograms: readonly AirConditionerSchedule[]; macAddress: string }>,
    ) {
      state.scheduledAllPrograms[payload.macAddress] = payload.scheduledPrograms;
    },
    storeGroupProgramSchedule(state, { payload }: PayloadAction<GroupSchedules>) {
      state.groupSchedules = payload;
    },
  },
  selectors: {
    getACScheduledPrograms: (state) => state.schedules,
    getACScheduledAllPrograms: (state) => state.scheduledAllPrograms,
    getAcGroupScheduledPrograms: (state) => state.groupSchedules,
  },
});

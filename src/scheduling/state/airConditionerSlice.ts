import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { AirConditionerSchedules, GroupSchedules } from '@/services/model/records/schedules';

interface AirConditionerState {
  schedules: AirConditionerSchedules;
  groupSchedules: GroupSchedules;
}

const initialState: AirConditionerState = {
  schedules: { scheduledPrograms: [], scheduledProgramsMaintenance: [] },
  groupSchedules: { scheduledGroupPrograms: [], scheduledGroupProgramEnd: [] },
};

/** The schedules of the air conditioner, or the group, that is open. */
export const airConditionerSlice = defineSlice({
  name: 'airConditioner',
  initialState,
  reducers: {
    storeProgramSchedule(state, { payload }: PayloadAction<AirConditionerSchedules>) {
      state.schedules = payload;
    },
    storeGroupProgramSchedule(state, { payload }: PayloadAction<GroupSchedules>) {
      state.groupSchedules = payload;
    },
  },
  selectors: {
    getACScheduledPrograms: (state) => state.schedules,
    getAcGroupScheduledPrograms: (state) => state.groupSchedules,
  },
});

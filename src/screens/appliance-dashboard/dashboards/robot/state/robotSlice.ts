import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { CleaningReports } from '@/services/model/records/cleaningReports';
import type { ScheduledProgram } from '@/services/model/records/schedules';
import { RobotDirection } from '../drive/model/RobotDirection';
import type { RobotSchedule } from '../schedule/model/RobotSchedule';

export const ROBOT_STATE_KEY = 'robot';

interface CleaningHistory extends CleaningReports {
  macAddress: string;
}

/** A robot that is steered by hand, and what it was last told. */
export interface Steering {
  macAddress: string;
  direction: RobotDirection;
}

interface RobotState {
  /** There for as long as the robot may have to be told to stop. */
  steering?: Steering;
  history?: CleaningHistory;
  isReadingHistory: boolean;
  hasHistoryFailed: boolean;
}

const initialState: RobotState = { isReadingHistory: false, hasHistoryFailed: false };

/** What robots are to do by themselves, and where they have been. */
export const robotSlice = defineSlice({
  name: ROBOT_STATE_KEY,
  initialState,
  oddTypes: { deleteScheduledProgram: 'robot/DELETE_SCHEDULED_PROGRAMS' },
  reducers: {
    /** For the open robot. One with an id takes the place of the stored one. */
    sendProgramSchedule: request<RobotSchedule>(),
    deleteScheduledProgram: request<ScheduledProgram['id']>(),

    steer(state, { payload }: PayloadAction<Steering>) {
      state.steering = payload;
    },
    endSteering(state) {
      delete state.steering;
    },

    /** Without a key it begins anew, with the last cleanings. */
    getHistoricalCleaningReports: request<{ limit: number; lastEvaluatedKey?: string }>(),
    setHistoryLoader(state, { payload }: PayloadAction<boolean>) {
      state.isReadingHistory = payload;
      if (payload) state.hasHistoryFailed = false;
    },
    setHistoryFailed: settersOf<RobotState>()('hasHistoryFailed'),
    /** A page that was asked for with the key `after` goes below what is known. */
    storeCleaningReports(state, { payload }: PayloadAction<CleaningHistory & { after?: string }>) {
      const { after, ...page } = payload;
      const known = state.history;
      if (!after) state.history = page;
      else if (known?.macAddress === page.macAddress && known.lastEvaluatedKey === after)
        state.history = { ...page, reports: [...known.reports, ...page.reports] };
    },
  },
  selectors: {
    getSteering: (state) => state.steering,
    getDirectionOf: ({ steering }, macAddress: string) =>
      steering?.macAddress === macAddress ? steering.direction : RobotDirection.STOP,
    getHistoryOf: ({ history }, macAddress: string) => (history?.macAddress === macAddress ? history : undefined),
    getIsReadingHistory: (state) => state.isReadingHistory,
    getHasHistoryFailed: (state) => state.hasHistoryFailed,
  },
});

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

/** A robot that is being steered manually, and its last command. */
export interface Steering {
  macAddress: string;
  direction: RobotDirection;
}

interface RobotState {
  /** Set as long as a stop command may still be needed. */
  steering?: Steering;
  history?: CleaningHistory;
  isReadingHistory: boolean;
  hasHistoryFailed: boolean;
}

const initialState: RobotState = { isReadingHistory: false, hasHistoryFailed: false };

/** The robots' schedules and cleaning history. */
export const robotSlice = defineSlice({
  name: ROBOT_STATE_KEY,
  initialState,
  oddTypes: { deleteScheduledProgram: 'robot/DELETE_SCHEDULED_PROGRAMS' },
  reducers: {
    /** For the active robot. With an id it replaces the stored schedule. */
    sendProgramSchedule: request<RobotSchedule>(),
    deleteScheduledProgram: request<ScheduledProgram['id']>(),

    steer(state, { payload }: PayloadAction<Steering>) {
      state.steering = payload;
    },
    endSteering(state) {
      delete state.steering;
    },

    /** Without `lastEvaluatedKey` it requests the first page, with the latest cleanings. */
    getHistoricalCleaningReports: request<{ limit: number; lastEvaluatedKey?: string }>(),
    setHistoryLoader(state, { payload }: PayloadAction<boolean>) {
      state.isReadingHistory = payload;
      if (payload) state.hasHistoryFailed = false;
    },
    setHistoryFailed: settersOf<RobotState>()('hasHistoryFailed'),
    /**
     * Appends a page that was requested with the key `after`. Without it it's the first page, which keeps the older
     * cleanings that it joins.
     */
    storeCleaningReports(state, { payload }: PayloadAction<CleaningHistory & { after?: string }>) {
      const { after, ...page } = payload;
      const known = state.history?.macAddress === page.macAddress ? state.history : undefined;
      // As a whole, since a cleaning may have no id.
      const last = JSON.stringify(page.reports.at(-1));
      const seam = known?.reports.findIndex((report) => JSON.stringify(report) === last) ?? -1;
      if (after) {
        if (known?.lastEvaluatedKey === after)
          state.history = { ...page, reports: [...known.reports, ...page.reports] };
      } else if (known && seam >= 0) known.reports = [...page.reports, ...known.reports.slice(seam + 1)];
      else state.history = page;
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

import type { PayloadAction } from '@reduxjs/toolkit';
import type { Progress } from '@/_shared/blocks/page-status/model/Progress';
import { defineSlice, settersOf } from '@/app/core/defineSlice';
import type { WaterTrackingDay } from '@/services/model/widgetEndpoints';
import { WaterTrackingUnit, type WaterTrackingViewType } from '../../model/hubEnums';
import { USUAL_GOAL } from '../model/quantities';

export interface ReportRequest {
  view: WaterTrackingViewType;
  startDate: string;
  endDate: string;
}

interface Report {
  statistics: readonly WaterTrackingDay[];
  existPreviousData: boolean;
}

interface WaterState extends Report {
  goal: number;
  waterConsumed: number;
  /** The day that `waterConsumed` belongs to. */
  intakeDay?: string;
  unit: WaterTrackingUnit;
  previousUnit: WaterTrackingUnit;
  /** The last requested report. */
  report?: ReportRequest & { progress: Progress; isThere: boolean };
  /** Totals whose requests are pending, oldest first. */
  sentTotals: number[];
  /** The last total, if the cloud hasn't confirmed it. */
  refusedTotal?: number;
  /** A goal was chosen in this session. */
  isGoalChosen: boolean;
}

const initialState: WaterState = {
  goal: USUAL_GOAL,
  waterConsumed: 0,
  unit: WaterTrackingUnit.MILLILITER,
  previousUnit: WaterTrackingUnit.MILLILITER,
  statistics: [],
  existPreviousData: false,
  sentTotals: [],
  isGoalChosen: false,
};

const to = settersOf<WaterState>();

export const waterSlice = defineSlice({
  name: 'waterTracking',
  initialState,
  persist: ['goal', 'waterConsumed', 'intakeDay', 'unit', 'previousUnit'],
  reducers: {
    retrieveWaterTrackingReport(state, { payload }: PayloadAction<ReportRequest>) {
      const { report } = state;
      const isSame = report?.startDate === payload.startDate && report.endDate === payload.endDate;
      state.report = { ...payload, progress: 'loading', isThere: isSame && report.isThere };
    },
    saveWaterTrackingStatistics(state, { payload }: PayloadAction<Report>) {
      Object.assign(state, payload);
      if (state.report) Object.assign(state.report, { progress: 'ready', isThere: true });
    },
    reportFailed(state) {
      if (state.report) state.report.progress = 'failed';
    },
    /** Today's report is loaded. If it has no record, the total is reset, as `waterConsumed` is from an earlier day. */
    todayReported(state, { payload }: PayloadAction<{ day: string; hasRecord: boolean }>) {
      state.intakeDay = payload.day;
      if (!payload.hasRecord) state.waterConsumed = 0;
    },

    setWaterTrackingGoal(state, _: PayloadAction<number>) {
      state.isGoalChosen = true;
    },
    saveWaterTrackingGoal: to('goal'),

    /** Takes the day's new total, not one drink. */
    setWaterTrackingWaterConsumed(state, { payload }: PayloadAction<number>) {
      state.sentTotals.push(payload);
      state.refusedTotal = undefined;
    },
    saveWaterTrackingWaterConsumed(state, { payload }: PayloadAction<number>) {
      state.waterConsumed = payload;
      // Only the answer was lost. Any other total may be that of another phone.
      if (payload === state.refusedTotal) state.refusedTotal = undefined;
    },
    totalAnswered(state, { payload }: PayloadAction<Progress>) {
      const answered = state.sentTotals.shift();
      // Not an error if a later total is pending, as that includes the failed drink.
      state.refusedTotal = payload === 'failed' && state.sentTotals.length === 0 ? answered : undefined;
    },

    setWaterTrackingUnit: to('unit'),
    setWaterTrackingPreviousUnit: to('previousUnit'),
  },
  selectors: {
    getWaterTrackingGoal: (state) => state.goal,
    getWaterTrackingWaterConsumed: (state) => state.waterConsumed,
    getWaterTrackingUnit: (state) => state.unit,
    getWaterTrackingStatistics: (state) => state.statistics,
    getWaterTrackingExistPreviousData: (state) => state.existPreviousData,
    getReport: (state) => state.report,
    getIntakeDay: (state) => state.intakeDay,
    /** The total to which the next drink is added, pending requests included. */
    getLastTotal: (state) => state.sentTotals.at(-1) ?? state.waterConsumed,
    isSendingIntake: (state) => state.sentTotals.length > 0,
    isIntakeRefused: (state) => state.refusedTotal !== undefined,
    isGoalChosen: (state) => state.isGoalChosen,
  },
});

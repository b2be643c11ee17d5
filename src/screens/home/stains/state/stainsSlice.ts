/*
 * Holds the choices for the stain questions and the latest advice, and works out the progress of
 * both. Advice is kept together with the query it answers, since a new request leaves the old
 * advice in place. Progress is derived from these fields instead of being stored.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { Progress } from '@/_shared/blocks/page-status/model/Progress';
import { defineSlice, settersOf } from '@/app/core/defineSlice';
import type { StainAdvice, StainChoices, StainQuery } from '@/services/model/records/stains';

interface StainsState {
  stainsWidget: StainChoices;
  hasInfoFailed: boolean;
  stainsWidgetResults?: StainAdvice;
  /** The query that the stored advice belongs to. After a failed request it's still the previous one. */
  answered?: StainQuery;
  /**
   * The latest query sent, whether or not it has been answered.
   */
  asked?: StainQuery;
  isStainsWidgetLoading: boolean;
}

const initialState: StainsState = {
  stainsWidget: { stainTypology: [], fabricTypology: [], garmentColour: [], preTreatment: [] },
  hasInfoFailed: false,
  isStainsWidgetLoading: false,
};

/**
 * Compares by value, as the route's query and the stored one are separate objects. Without a
 * stored query the result is false.
 */
const isAbout = (query: StainQuery, other?: StainQuery) =>
  (['stain', 'fabric', 'colour', 'preTreatment'] as const).every((part) => query[part] === other?.[part]);

export const stainsSlice = defineSlice({
  name: 'stains',
  initialState,
  reducers: {
    // Clears only the failure. Choices that are already stored stay usable during the new request.
    retrieveStainsInfo(state) {
      state.hasInfoFailed = false;
    },
    storeStainsInfo: (state, { payload }: PayloadAction<StainChoices>) => ({ ...state, stainsWidget: payload }),
    stainsInfoFailed(state) {
      state.hasInfoFailed = true;
    },
    // Sets the query and the loading flag in one step. With the query alone, `getAdviceProgress`
    // would briefly report a failure.
    retrieveStainsResults(state, { payload }: PayloadAction<StainQuery>) {
      state.asked = payload;
      state.isStainsWidgetLoading = true;
    },
    // The advice doesn't name its query, so it's credited to the one asked last.
    storeStainsResults(state, { payload }: PayloadAction<StainAdvice>) {
      state.stainsWidgetResults = payload;
      state.answered = state.asked;
    },
    setStainsWidgetLoading: settersOf<StainsState>()('isStainsWidgetLoading'),
  },
  selectors: {
    getStainsWidgetStainTypology: (state) => state.stainsWidget.stainTypology,
    getStainsWidgetFabricTypology: (state) => state.stainsWidget.fabricTypology,
    getStainsWidgetGarmentColour: (state) => state.stainsWidget.garmentColour,
    getStainsWidgetPreTreatment: (state) => state.stainsWidget.preTreatment,
    // Stored choices outweigh a failure, so a refresh that fails doesn't take the questions away.
    getInfoProgress(state): Progress {
      if (state.stainsWidget.stainTypology.length > 0) return 'ready';
      return state.hasInfoFailed ? 'failed' : 'loading';
    },
    getStainsResultsTemp: (state) => state.stainsWidgetResults?.temperature,
    getStainsResultsSuggestedProgram: (state) => state.stainsWidgetResults?.program ?? '',
    getStainsResultsSuggestedDetergent: (state) => state.stainsWidgetResults?.detergent ?? '',
    getStainsResultsPreTreatment: (state) => state.stainsWidgetResults?.preTreatment ?? '',
    getStainsResultsAdditive: (state) => state.stainsWidgetResults?.additive ?? '',
    // With cotton answered and silk asked, silk is loading until the flag drops, and failed after
    // that if no answer came. A query not asked yet counts as loading, which covers the first
    // render before the effect has sent it.
    getAdviceProgress(state, query: StainQuery): Progress {
      if (isAbout(query, state.answered)) return 'ready';
      return state.isStainsWidgetLoading || !isAbout(query, state.asked) ? 'loading' : 'failed';
    },
  },
});

import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { PhotoAdvice } from '@/services/model/records/programAdvice';
import { WashingTypes } from '../model/durations/WashingTypes';

/** What a person has answered on the way to a suggested program. */
interface GuidedChoices {
  selectedChoices?: unknown;
  dryLevel?: unknown;
  dirtyLevel?: unknown;
  clothColor?: unknown;
}

interface GuidedWashingState extends GuidedChoices {
  washingType: WashingTypes;
  /** What can be answered: by washing type, and "DW" for dishwashers. */
  clusterChoices: Readonly<Record<string, unknown>>;
  selectedChoicesDW?: unknown;
  suggestedProgram: PhotoAdvice | null;
}

interface Photo {
  imagePath: string;
  /** What else the suggestion depends on. */
  data?: object;
}

const initialState: GuidedWashingState = {
  washingType: WashingTypes.WASH,
  clusterChoices: {},
  suggestedProgram: null,
};

/** The way from a few questions, or from a photo, to a program for this laundry or these dishes. */
export const guidedWashingSlice = defineSlice({
  name: 'guidedWashing',
  initialState,
  reducers: {
    setGuidedWashingType(state, { payload }: PayloadAction<WashingTypes>) {
      state.washingType = payload;
    },
    storeGuidedClusterChoices(state, { payload }: PayloadAction<Record<string, unknown>>) {
      state.clusterChoices = { ...state.clusterChoices, ...payload };
    },
    setGuidedWashingChoices(state, { payload }: PayloadAction<GuidedChoices>) {
      Object.assign(state, payload);
    },
    setGuidedWashingChoicesDW(state, { payload }: PayloadAction<{ selectedChoices: unknown }>) {
      state.selectedChoicesDW = payload.selectedChoices;
    },
    storeGuidedSuggestedProgram(state, { payload }: PayloadAction<PhotoAdvice>) {
      state.suggestedProgram = payload;
    },
    resetSuggestedProgram(state) {
      state.suggestedProgram = null;
    },
    /** Begins anew. The questions stay: they are the appliance's. */
    resetGuidedWashing: ({ clusterChoices }) => ({ ...initialState, clusterChoices }),

    retrieveGuidedWashingCluster: request<unknown>(),
    retrieveGuidedDryingCluster: request<unknown>(),
    /** Takes what the request tells beside the choices that are stored. */
    retrieveGuidedWashingSuggestedProgram: request<object | undefined>(),
    retrieveGuidedSuggestedProgramDW: request<object | undefined>(),
    retrieveSnapAndWashSuggestedProgram: request<Photo>(),
    retrieveSnapAndWashDW: request<Photo>(),
    /** The person doesn't wait for the photo's program any longer. */
    stopRetrieveSnapAndWash: request(),
  },
  selectors: { getGuidedWashing: (state) => state },
});

import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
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

const to = settersOf<GuidedWashingState>();

/** The state of guided washing: from a few questions, or a photo, to a suggested program. */
export const guidedWashingSlice = defineSlice({
  name: 'guidedWashing',
  initialState,
  reducers: {
    setGuidedWashingType: to('washingType'),
    storeGuidedClusterChoices(state, { payload }: PayloadAction<Record<string, unknown>>) {
      state.clusterChoices = { ...state.clusterChoices, ...payload };
    },
    setGuidedWashingChoices(state, { payload }: PayloadAction<GuidedChoices>) {
      Object.assign(state, payload);
    },
    setGuidedWashingChoicesDW(state, { payload }: PayloadAction<{ selectedChoices: unknown }>) {
      state.selectedChoicesDW = payload.selectedChoices;
    },
    storeGuidedSuggestedProgram: to('suggestedProgram'),
    resetSuggestedProgram(state) {
      state.suggestedProgram = null;
    },
    /** Resets the answers. The questions are kept, since they belong to the appliance. */
    resetGuidedWashing: ({ clusterChoices }) => ({ ...initialState, clusterChoices }),

    retrieveGuidedWashingCluster: request<unknown>(),
    retrieveGuidedDryingCluster: request<unknown>(),
    /** The payload is added to the stored choices in the request. */
    retrieveGuidedWashingSuggestedProgram: request<object | undefined>(),
    retrieveGuidedSuggestedProgramDW: request<object | undefined>(),
    retrieveSnapAndWashSuggestedProgram: request<Photo>(),
    retrieveSnapAndWashDW: request<Photo>(),
    /** Cancels the request for the photo's program. */
    stopRetrieveSnapAndWash: request(),
  },
  selectors: { getGuidedWashing: (state) => state },
});

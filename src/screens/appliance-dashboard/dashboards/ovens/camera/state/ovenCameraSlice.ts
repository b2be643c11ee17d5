import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { Candidate, Clusters } from '@/services/model/records/ovenCamera';
import type { ChosenProbe } from '../model/recognisedStart';

/** The status of the last recognition. */
export type Recognition =
  | { is: 'asked' | 'empty' | 'unanswered' }
  | { is: 'found'; classification: readonly Candidate[] };

interface OvenCameraState {
  recognition?: Recognition;
  currentCluster?: string;
  withProbe: ChosenProbe | false;
  picture?: { url: string; receivedAt: number };
  /** From 0 to 1, while a recognised dish is cooking. */
  doneness?: number;
  hasTimelapsesFailed: boolean;
  clusters?: Clusters;
  isWatched?: boolean;
  isAutomaticSaveInGallery: boolean;
}

const initialState: OvenCameraState = { withProbe: false, hasTimelapsesFailed: false, isAutomaticSaveInGallery: false };
const to = settersOf<OvenCameraState>();

/** The pictures and recognitions of the active oven's camera. */
export const ovenCameraSlice = defineSlice({
  name: 'ovenCamera',
  initialState,
  persist: ['isAutomaticSaveInGallery'],
  reducers: {
    retrieveTolvitasteClusters: request(),
    storeTolvitasteClusters: to('clusters'),
    startRecognition(state) {
      state.recognition = { is: 'asked' };
      state.currentCluster = undefined;
    },
    /** Ignores a response without a pending request: it's late, or for another phone. */
    endRecognition: (state, { payload: recognition }: PayloadAction<Recognition>) =>
      state.recognition?.is === 'asked' ? { ...state, recognition } : state,
    resetTolvitasteClassification(state) {
      state.recognition = undefined;
    },
    setTolvitasteCurrentCluster: to('currentCluster'),
    setTolvitasteWithProbe: to('withProbe'),

    /** Clears the picture, so that an old one is never shown as live. */
    watchCamera(state, { payload: isWatched }: PayloadAction<boolean>) {
      state.isWatched = isWatched;
      state.picture = undefined;
      state.doneness = undefined;
    },
    /** The camera continues to send for a while after the page was closed. Those pictures are ignored. */
    storeCewImage(state, { payload }: PayloadAction<OvenCameraState['picture']>) {
      if (state.isWatched) state.picture = payload;
    },
    storeDoneness: to('doneness'),
    setAutomaticSaveInGallery: to('isAutomaticSaveInGallery'),
    setTimelapsesFailed: to('hasTimelapsesFailed'),

    /** Keeps the recognition and the choices: their pages come back when another appliance's page above is left. */
    forgetOven(state) {
      state.picture = undefined;
      state.doneness = undefined;
      state.hasTimelapsesFailed = false;
    },
  },
  selectors: {
    getTolvitasteClusters: (state) => state.clusters,
    getRecognition: (state) => state.recognition,
    getTolvitasteCurrentCluster: (state) => state.currentCluster,
    getTolvitasteWithProbe: (state) => state.withProbe,
    getCewImage: (state) => state.picture,
    getDoneness: (state) => state.doneness,
    getIsAutomaticSaveInGallery: (state) => state.isAutomaticSaveInGallery,
    getHasTimelapsesFailed: (state) => state.hasTimelapsesFailed,
  },
});

import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { AlexaRequest, Assistant } from '../model/assistants';

/** A new try puts away what an earlier one has left. */
const startAnew = <P>(state: AssistantsState, _: PayloadAction<P>) => {
  state.hasFailed = false;
};

interface AssistantsState {
  /** Null until it has been loaded. */
  linked: readonly Assistant[] | null;
  /** The last request has failed. */
  hasFailed: boolean;
  hasConsented: boolean;
}

/** Which voice assistants the account is linked with. */
export const assistantsSlice = defineSlice({
  name: 'assistants',
  initialState: { linked: null, hasFailed: false, hasConsented: false } as AssistantsState,
  reducers: {
    storeLinked(state, { payload }: PayloadAction<readonly Assistant[]>) {
      state.linked = payload;
      state.hasFailed = false;
    },
    setFailed(state) {
      state.hasFailed = true;
    },
    setConsented(state) {
      state.hasConsented = true;
    },
    /** Alexa's app asks (again). */
    openAlexaAuth(state) {
      state.hasFailed = false;
      state.hasConsented = false;
    },

    /** Asks the cloud which are linked. */
    smartHomeLinkVerify: request(),
    /** Opens the page on which the person allows it. */
    link: startAnew<Assistant>,
    unlink: startAnew<Assistant>,
    /** The person allows what Alexa's app has asked for. */
    consentAlexaAuth: startAnew<AlexaRequest>,
  },
  selectors: {
    getLinked: (state) => state.linked,
    isLinked: (state, assistant: Assistant) => state.linked?.includes(assistant) ?? false,
    hasFailed: (state) => state.hasFailed,
    hasConsented: (state) => state.hasConsented,
  },
});

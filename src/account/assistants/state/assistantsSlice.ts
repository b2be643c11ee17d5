import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { AlexaRequest, Assistant } from '../model/assistants';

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
    setFailed(state, { payload }: PayloadAction<boolean>) {
      state.hasFailed = payload;
    },
    setConsented(state, { payload }: PayloadAction<boolean>) {
      state.hasConsented = payload;
    },

    /** Asks the cloud which are linked. */
    smartHomeLinkVerify: request(),
    /** Opens the page on which the person allows it. */
    link: request<Assistant>(),
    unlink: request<Assistant>(),
    /** The person allows what Alexa's app has asked for. */
    consentAlexaAuth: request<AlexaRequest>(),
  },
  selectors: {
    getLinked: (state) => state.linked,
    isLinked: (state, assistant: Assistant) => state.linked?.includes(assistant) ?? false,
    hasFailed: (state) => state.hasFailed,
    hasConsented: (state) => state.hasConsented,
  },
});

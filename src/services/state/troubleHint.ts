import type { AppState } from '@/app/core/AppState';
import { utilsSlice } from './utilsSlice';

/** The key of the text that says what to do after a failed request. The connection is only blamed if it's missing. */
export const troubleHint = (state: AppState) =>
  utilsSlice.selectors.getIsOffline(state) ? 'DS.PAGE.OFFLINE_DESCRIPTION' : 'DS.PAGE.FAILED_DESCRIPTION';

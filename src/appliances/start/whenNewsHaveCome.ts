import type { AppState } from '@/app/core/AppState';
import { MINUTE_MS } from '@/app/core/durations';
import { utilsSlice } from '@/services/state/utilsSlice';
import { liveSlice } from '../live/state/liveSlice';
import { untilState } from './untilState';

const OLD_MS = 2 * MINUTE_MS;
const PATIENCE_MS = 10_000;

/** Whether another program may have begun since the appliances were last heard, and their list is about to tell. */
export function areNewsDue(state: AppState) {
  const since = liveSlice.selectors.getStaleSince(state);
  return since !== null && Date.now() - since > OLD_MS && !utilsSlice.selectors.getIsOffline(state);
}

/** For a start or a change that is pressed right after an absence. A stop or a pause never waits for it. */
export const whenNewsHaveCome = () => untilState((state) => !areNewsDue(state), PATIENCE_MS);

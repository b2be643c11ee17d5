import { concat, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { programsSlice } from '../state/programsSlice';

const ON_AFTER_MS = 2000;
const OFF_AFTER_MS = 8000;

/** After a start from a list, the dashboard shows a loading state for a few seconds. */
export const directStartEpic = defineEpic('showDirectStart', programsSlice.actions.startedFromList, 'latest', () => {
  const loader = (value: boolean) => [loadersSlice.actions.setLoader({ loaderName: 'sendCommand', value })];
  const after = (ms: number) => silently(timer(ms));
  return untilSessionEnds(concat(after(ON_AFTER_MS), loader(true), after(OFF_AFTER_MS - ON_AFTER_MS), loader(false)));
});

import type { AppState } from '@/app/core/AppState';
import { getStore } from '@/app/core/storeHandle';
import type { ApplianceCommands } from '../model/ApplianceCommands';
import { appliancesSlice } from '../state/appliancesSlice';
import { untilState } from './untilState';

/** For a press that needs them. */
const PATIENCE_MS = 15_000;

/** Nobody waits longer for a page. */
export const PATIENCE_FOR_PAGE_MS = 3000;

const { actions, selectors } = appliancesSlice;

/**
 * Waits for an appliance's programs and settings, from which its commands are built, and requests them if nobody has.
 * Resolves with undefined if they can't be loaded or take too long, or when the person has left.
 */
export async function whenProgramsHaveCome(
  macAddress: string,
  { left, patienceMs = PATIENCE_MS }: { left?: AbortSignal; patienceMs?: number } = {},
): Promise<ApplianceCommands | undefined> {
  const { getState, dispatch } = getStore();
  const areAwaited = (state: AppState) =>
    !selectors.getCommandsOf(state, macAddress) && selectors.getProgramRequestOf(state, macAddress) === 'loading';
  const end = Date.now() + patienceMs;
  if (!selectors.getCommandsOf(getState(), macAddress) && !areAwaited(getState()))
    dispatch(actions.retrieveApplianceCommands(macAddress));
  await untilState((state) => !areAwaited(state), patienceMs);
  // Timers stop while a phone sleeps, and nothing may start when it's taken up again hours later.
  return left?.aborted || Date.now() > end ? undefined : selectors.getCommandsOf(getState(), macAddress);
}

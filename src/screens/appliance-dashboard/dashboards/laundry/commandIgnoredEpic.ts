/*
 * Reports a pause, resume or stop command as not received if the appliance accepted it but its
 * mode hasn't changed a minute later. The epic keeps the state at the acceptance and compares it
 * with the state when the timer ends. The error is stored only if no other request or problem has
 * come up in between.
 */
import { mergeMap, timer } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { ApplianceTimeoutErrors } from '@/appliances/model/ApplianceTimeoutErrors';
import type { CommandName } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';

const { actions, selectors } = appliancesSlice;

/**
 * Counted from the acceptance of the command, not from its sending.
 */
const ANSWER_MS = 60_000;
const types = new Set(['WM', 'WD', 'TD', 'DW', 'NC', 'LC']);
/**
 * Other commands are not watched here.
 */
const commands = new Set<CommandName>(['pauseProgram', 'resumeProgram', 'stopProgram']);

/** With the times of their reports, so that a pause which has come and gone shows too. */
function modesOf(state: AppState, macAddress: string) {
  // Whole entries are compared, including lastUpdate, not just their values. Modes that are absent
  // become null in the text, so an appliance without a shadow gives the same result both times and
  // counts as unchanged.
  const { machMode, WMmachMode, TDmachMode } = selectors.getAppliance(state, macAddress)?.lastShadow?.parameters ?? {};
  return JSON.stringify([machMode, WMmachMode, TDmachMode]);
}

/** A program that runs on reports its minutes, and any report ends the general time-outs: the mode has to tell. */
export const commandIgnoredEpic = defineEpic(
  'laundryCommandIgnored',
  actions.commandAccepted,
  'sideBySide',
  ({ payload: { macAddress, command } }, state, getState) => {
    // An appliance that isn't in the store gets an empty type, which isn't in the set, so its
    // command is skipped.
    const type = selectors.getAppliance(state, macAddress)?.applianceTypeName ?? '';
    const isAwaited = selectors.getCommandUnderWayOf(state, macAddress) && !demoSlice.selectors.getIsDemoMode(state);
    if (!isAwaited || !types.has(type) || !commands.has(command.commandName)) return [];

    // A newer request makes this check void, since its own acceptance starts another timer if it
    // needs one. A problem that is already stored is kept and not replaced.
    const wasIgnored = (now: AppState) =>
      selectors.getLastRequestOf(now, macAddress) === selectors.getLastRequestOf(state, macAddress) &&
      modesOf(now, macAddress) === modesOf(state, macAddress) &&
      !selectors.getCommandProblemOf(now, macAddress);
    const tell = actions.storeApplianceTimeoutError({ macAddress, error: ApplianceTimeoutErrors.COMMAND_NOT_RECEIVED });
    // getState is read when the timer fires. Using the state from above would compare it with
    // itself and report every command as ignored.
    return untilSessionEnds(timer(ANSWER_MS)).pipe(mergeMap(() => (wasIgnored(getState()) ? [tell] : [])));
  },
);

import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import type { ShadowParameters } from '../model/Appliance';
import { withoutUnit } from '../model/laundryUnits';
import { isUrgent } from '../model/optimisticStatus';
import { isTransitional } from '../model/phases/laundryPhases';
import { appliancesSlice } from '../state/appliancesSlice';
import { changesNothing } from './model/changesNothing';
import { hasLoaderControlParameter } from './model/hasLoaderControlParameter';
import { hasObeyed, tellsRunOf } from './model/runOf';

const { actions, selectors } = appliancesSlice;

/** Marks an appliance's pending command as confirmed, if these new values of the appliance are a response to it. */
export function commandAnswers(state: AppState, macAddress: string, news: ShadowParameters): Action[] {
  const hasProblem = selectors.getCommandProblemOf(state, macAddress) !== undefined;
  const known = selectors.getAppliance(state, macAddress)?.lastShadow?.parameters;
  // After that it makes no sense to send the command again.
  const isSettled = hasProblem && hasObeyed(selectors.getFailedCommandOf(state, macAddress), news, known);
  // The same goes for what has failed since a stop was ignored. That one's note stays.
  const failure = selectors.getCommandFailures(state)[macAddress];
  const isLaterSettled = failure?.later && hasObeyed(failure.later.command, news, known);
  const kept = isLaterSettled ? [actions.storeCommandFailure({ ...failure, macAddress, later: undefined })] : [];
  const obeyed = isSettled ? [actions.storeApplianceTimeoutError({ macAddress })] : kept;
  const command = selectors.getCommandUnderWayOf(state, macAddress);
  if (!command) return obeyed;
  // Any message replaces an optimistic status such as "Pausing", and the buttons have to be enabled at the same time.
  const wasGuessed = isTransitional(selectors.getStatusOf(state, macAddress));
  const sent = command.parameters ?? {};
  // A hob reports a program's code under the parameter name of a zone.
  const wasSent = (name: string) => name.replace(/^prCodeZ\d$/, 'prCode') in sent || name in sent;
  // A room's temperature, for example, doesn't tell that the appliance has stopped.
  const isAnswer = isUrgent(command.commandName)
    ? Object.keys(news).some((name) => tellsRunOf(command, name))
    : hasLoaderControlParameter(withoutUnit(news));
  if (isAnswer || Object.keys(news).some(wasSent)) return [...obeyed, actions.commandAnswered(macAddress)];
  return wasGuessed ? [...obeyed, actions.stopWaitingForCommand(macAddress)] : obeyed;
}

/** If the command changes nothing, the appliance has no new value to report, so its receipt counts as the response. */
export function receiptAnswers(state: AppState, macAddress: string, receipt: Record<string, unknown>): Action[] {
  const command = selectors.getCommandUnderWayOf(state, macAddress);
  if (!command || command.transactionId !== receipt.transactionId || String(receipt.resultCode) !== '0') return [];
  const reported = selectors.getAppliance(state, macAddress)?.lastShadow?.parameters;
  return changesNothing(command, reported) ? [actions.commandAnswered(macAddress)] : [];
}

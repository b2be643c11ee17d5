import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import type { ShadowParameters } from '../model/Appliance';
import { isSameValue } from '../model/isSameValue';
import { withoutUnit } from '../model/laundryUnits';
import { MachineMode } from '../model/machineModes';
import { isUrgent } from '../model/optimisticStatus';
import { parameterOf } from '../model/parameterOf';
import { isTransitional } from '../model/phases/laundryPhases';
import { appliancesSlice } from '../state/appliancesSlice';
import { changesNothing } from './model/changesNothing';
import { hasLoaderControlParameter } from './model/hasLoaderControlParameter';
import { tellsRunOf } from './model/runOf';

const { actions, selectors } = appliancesSlice;
const endProblem = actions.storeApplianceTimeoutError;

/**
 * Whether these values show that the appliance has changed its run, or taken what it was told. After that it makes no
 * sense to send the command again.
 */
function hasObeyed(state: AppState, macAddress: string, news: ShadowParameters) {
  const known = selectors.getAppliance(state, macAddress)?.lastShadow?.parameters;
  const command = selectors.getFailedCommandOf(state, macAddress);
  const isToEnd = command && isUrgent(command.commandName);
  return Object.keys(news).some((name) => {
    const [value, was] = [parameterOf(news, name)?.parNewVal, parameterOf(known, name)];
    if (was?.isGuess) return value === was.parNewVal;
    // Such as a delayed program that begins, as its cancellation has failed.
    if (isToEnd && name.endsWith('machMode') && value === MachineMode.EXECUTION_MODE) return false;
    return value !== was?.parNewVal && (tellsRunOf(command, name) || isSameValue(value, command?.parameters?.[name]));
  });
}

/** Marks an appliance's pending command as confirmed, if these new values of the appliance are a response to it. */
export function commandAnswers(state: AppState, macAddress: string, news: ShadowParameters): Action[] {
  const hasProblem = selectors.getCommandProblemOf(state, macAddress) !== undefined;
  const obeyed = hasProblem && hasObeyed(state, macAddress, news) ? [endProblem({ macAddress })] : [];
  const command = selectors.getCommandUnderWayOf(state, macAddress);
  if (!command) return obeyed;
  // Any message replaces an optimistic status such as "Pausing", and the buttons have to be enabled at the same time.
  const wasGuessed = isTransitional(selectors.getStatusOf(state, macAddress));
  const sent = command.parameters ?? {};
  // A hob reports a program's code under the parameter name of a zone.
  const wasSent = (name: string) => name.replace(/^prCodeZ\d$/, 'prCode') in sent || name in sent;
  const isAnswer = hasLoaderControlParameter(withoutUnit(news)) || Object.keys(news).some(wasSent);
  if (isAnswer) return [...obeyed, actions.commandAnswered(macAddress)];
  return wasGuessed ? [...obeyed, actions.stopWaitingForCommand(macAddress)] : obeyed;
}

/** If the command changes nothing, the appliance has no new value to report, so its receipt counts as the response. */
export function receiptAnswers(state: AppState, macAddress: string, receipt: Record<string, unknown>): Action[] {
  const command = selectors.getCommandUnderWayOf(state, macAddress);
  if (!command || command.transactionId !== receipt.transactionId || String(receipt.resultCode) !== '0') return [];
  const reported = selectors.getAppliance(state, macAddress)?.lastShadow?.parameters;
  return changesNothing(command, reported) ? [actions.commandAnswered(macAddress)] : [];
}

import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import type { ShadowParameters } from '../model/Appliance';
import { withoutUnit } from '../model/laundryUnits';
import { isTransitional } from '../model/phases/laundryPhases';
import { appliancesSlice } from '../state/appliancesSlice';
import { changesNothing } from './model/changesNothing';
import { hasLoaderControlParameter } from './model/hasLoaderControlParameter';

const { actions, selectors } = appliancesSlice;

/** Ends the wait for an appliance's command, if there is one and these new values of that appliance answer it. */
export function commandAnswers(state: AppState, macAddress: string, news: ShadowParameters): Action[] {
  const isAwaited =
    selectors.getCommandUnderWayOf(state, macAddress) ||
    selectors.getCommandProblemOf(state, macAddress) === 'COMMAND_UNCONFIRMED';
  if (!isAwaited) return [];
  // Any message takes the place of "Pausing" and its like, and the buttons have to come back with the phase.
  const wasGuessed = isTransitional(selectors.getStatusOf(state, macAddress));
  const sent = selectors.getLastRequestOf(state, macAddress)?.request.sendCommandPayload.parameters ?? {};
  // A hob reports the code that it was sent under the name of a zone.
  const wasSent = (name: string) => name.replace(/^prCodeZ\d$/, 'prCode') in sent || name in sent;
  const isAnswer = hasLoaderControlParameter(withoutUnit(news)) || Object.keys(news).some(wasSent);
  if (isAnswer) return [actions.commandAnswered(macAddress)];
  return wasGuessed ? [actions.stopWaitingForCommand(macAddress)] : [];
}

/** An appliance that is told to do what it does already has no new value to report: its receipt is all. */
export function receiptAnswers(state: AppState, macAddress: string, receipt: Record<string, unknown>): Action[] {
  const command = selectors.getCommandUnderWayOf(state, macAddress);
  if (!command || command.transactionId !== receipt.transactionId || receipt.resultCode !== '0') return [];
  const reported = selectors.getAppliance(state, macAddress)?.lastShadow?.parameters;
  return changesNothing(command, reported) ? [actions.commandAnswered(macAddress)] : [];
}

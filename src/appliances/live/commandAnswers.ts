import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import type { ShadowParameters } from '../model/Appliance';
import { withoutUnit } from '../model/laundryUnits';
import { isTransitional } from '../model/phases/laundryPhases';
import { appliancesSlice } from '../state/appliancesSlice';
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
  const isAnswer = hasLoaderControlParameter(withoutUnit(news)) || Object.keys(news).some((name) => name in sent);
  if (isAnswer) return [actions.commandAnswered(macAddress)];
  return wasGuessed ? [actions.stopWaitingForCommand(macAddress)] : [];
}

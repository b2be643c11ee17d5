import { SHOULD_AUTOBATCH, type Action } from '@reduxjs/toolkit';
import { mergeMap } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { WashingPhase } from '../model/phases/laundryPhases';
import { appliancesSlice } from '../state/appliancesSlice';
import { getPlanInSight } from '../state/getPlanInSight';
import { ApplianceStatusHandlerService } from './ApplianceStatusHandlerService';
import type { ApplianceStatusUpdate } from './model/ApplianceStatusUpdate';
import { liveSlice } from './state/liveSlice';

const { actions, selectors } = appliancesSlice;
const { readAgain } = liveSlice.actions;

/**
 * Marks an action for batching: the store notifies its subscribers once for several of these, with the next other
 * action or the next frame.
 */
const drawnTogether = (action: Action) => ({ ...action, meta: { [SHOULD_AUTOBATCH]: true } });

function storeUpdate(update: ApplianceStatusUpdate, state: AppState): Action[] {
  const { macAddress, error, commandInfo: command } = update;
  if (update.status) {
    // An appliance that waits for cheap energy reports itself as ready.
    const isWaiting = update.status === WashingPhase.READY && !!getPlanInSight(state, macAddress);
    const status = isWaiting ? WashingPhase.SCHEDULED : update.status;
    // Most snapshots change nothing, and there may be hundreds at once.
    return selectors.getStatusOf(state, macAddress) === status
      ? []
      : [drawnTogether(actions.storeApplianceStatus({ macAddress, status }))];
  }
  // The cloud may know what the app has missed.
  if (error) return [actions.storeApplianceTimeoutError({ macAddress, error }), readAgain()];
  return command ? [actions.storeTemporarySentCommand({ macAddress, command })] : [];
}

/**
 * Stores the statuses that the status handler emits. It has to subscribe before the first one, since they aren't
 * replayed.
 */
export const applianceStatusChangeListenerEpic = defineEpic(
  'applianceStatusChangeListenerEpic',
  actions.handleApplianceStatusChange,
  'latest',
  (_action, _state, getState) =>
    ApplianceStatusHandlerService.getInstance()
      .getCurrentStream$()
      .pipe(mergeMap((update) => storeUpdate(update, getState()))),
  { failureText: 'error in applianceStatusChangeListenerEpic' },
);

import { nanoid, type Action, type Store } from '@reduxjs/toolkit';
import type { Subscription } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { causedBy } from '@/app/core/cause';
import { patience } from '@/app/core/patience';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { scheduleSlice, type Outcome } from './state/scheduleSlice';

const { actions, selectors } = scheduleSlice;
const { getActiveApplianceId } = appliancesSlice.selectors;

type AnyStore = Pick<Store<AppState>, 'dispatch' | 'getState' | 'subscribe'>;

/** Longer than any request. The timeout is for cases without an outcome, such as epics that failed to load. */
const LONGEST_MS = 60_000;

function sendInTurn({ dispatch, getState, subscribe }: AnyStore, change: Action) {
  return new Promise<Outcome | undefined>((resolve) => {
    let timeout: Subscription | undefined;
    const asked = getActiveApplianceId(getState());
    function send() {
      const cause = nanoid();
      timeout = patience(LONGEST_MS).subscribe(() => dispatch(causedBy(cause, actions.setOutcome('failed'))));
      dispatch(causedBy(cause, actions.setOutcome('waiting')));
      dispatch(causedBy(cause, change));
    }
    const stopWaiting = subscribe(() => {
      const told = selectors.getOutcome(getState());
      if (told === 'waiting') return;
      // If it's undefined, a sign-out has reset the store: queued changes are dropped too.
      const isQueued = told !== undefined && timeout === undefined;
      // Many changes are for whichever appliance is active.
      const isOfAnother = isQueued && getActiveApplianceId(getState()) !== asked;
      if (isQueued && !isOfAnother) return send();
      timeout?.unsubscribe();
      stopWaiting();
      resolve(isOfAnother ? 'failed' : told);
    });
    if (selectors.getOutcome(getState()) !== 'waiting') send();
  });
}

/**
 * Dispatches a change to any kind of schedule and resolves with its outcome. The store holds only one outcome, so
 * changes are queued, even if their screen has been closed. One that still waits when another appliance becomes active
 * has failed. The demo only shows a toast that nothing is saved.
 */
export async function sendScheduleChange(store: AnyStore, change: Action): Promise<Outcome | undefined> {
  if (!demoSlice.selectors.getIsDemoMode(store.getState())) return sendInTurn(store, change);
  store.dispatch(demoSlice.actions.setShowToast(true));
  return undefined;
}

import { nanoid } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { causedBy } from '@/app/core/cause';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { useNotification } from '@/notifications/useNotification';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getSmartGridPlan } from '@/screens/appliance-dashboard/dashboards/laundry/state/dashboardFacts';

const { actions, selectors } = configSlice;

/**
 * Submits a change to an energy plan, one at a time. `onSaved` is called on success if the screen is still open. If it
 * has been closed, a failure is shown by a toast (new plan) or on the dashboard (existing plan). The demo only shows a
 * toast that nothing is saved.
 */
export function usePlanChange() {
  const store = useStore<AppState>();
  const [outcome, setOutcome] = useState<'waiting' | 'saved' | 'failed'>();
  const { toastMessageV2 } = useNotification();
  const isWaiting = useRef(false);
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  function submit(options: SmartGridOptions, onSaved?: () => void) {
    if (demoSlice.selectors.getIsDemoMode(store.getState()))
      return void store.dispatch(demoSlice.actions.setShowToast(true));
    if (isWaiting.current) return;
    const { macAddress } = options;
    const isNew = !getSmartGridPlan(store.getState(), macAddress);
    const cause = nanoid();
    const forgetOutcome = () => store.dispatch(actions.setSmartGridOutcome({ macAddress }));
    forgetOutcome();
    setOutcome('waiting');
    isWaiting.current = true;
    const unsubscribe = store.subscribe(() => {
      const state = store.getState();
      // After a sign-out the appliance isn't in the store any more, and no response will come.
      const isOfInterest = isShown.current || (isNew && appliancesSlice.selectors.getAppliance(state, macAddress));
      if (!isOfInterest) return unsubscribe();
      const told = selectors.getSmartGridOutcome(state, macAddress, cause);
      if (!told || !isWaiting.current) return;
      unsubscribe();
      isWaiting.current = false;
      // Cleared, so that the dashboard doesn't show the same outcome.
      forgetOutcome();
      setOutcome(told);
      if (told === 'saved' && isShown.current) onSaved?.();
      if (told === 'failed' && !isShown.current) toastMessageV2('', { text: translate('SMART_ENERGY.PLAN.NOT_SAVED') });
    });
    const { applianceType, provider, scheduledCommand: payload } = options;
    const change = isNew
      ? actions.setScheduleCommand({ macAddress, applianceType, provider, payload, options })
      : actions.sendSmartGridOptions(options);
    store.dispatch(causedBy(cause, change));
  }

  return { submit, isSaving: outcome === 'waiting', hasFailed: outcome === 'failed' };
}

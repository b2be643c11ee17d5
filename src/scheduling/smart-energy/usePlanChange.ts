import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getSmartGridPlan } from '@/screens/appliance-dashboard/dashboards/laundry/state/dashboardFacts';

const { actions, selectors } = configSlice;

/**
 * A change to an energy plan that a person waits for. One goes at a time; `onSaved` follows when the cloud has agreed,
 * unless the page has been left. The demo says that it saves nothing.
 */
export function usePlanChange() {
  const store = useStore<AppState>();
  const [outcome, setOutcome] = useState<'waiting' | 'saved' | 'failed'>();
  const stopWaiting = useRef<() => void>(undefined);
  useEffect(() => () => stopWaiting.current?.(), []);

  /** The service wants the command of a new plan first, and its options a little later. */
  function send(options: SmartGridOptions) {
    const { macAddress, applianceType, provider, scheduledCommand: payload } = options;
    if (getSmartGridPlan(store.getState(), macAddress))
      return void store.dispatch(actions.sendSmartGridOptions(options));
    store.dispatch(actions.setScheduleCommand({ macAddress, applianceType, provider, payload }));
    store.dispatch(actions.setSmartGridOptions(options));
  }

  function submit(options: SmartGridOptions, onSaved?: () => void) {
    if (demoSlice.selectors.getIsDemoMode(store.getState()))
      return void store.dispatch(demoSlice.actions.setShowToast(true));
    if (stopWaiting.current) return;
    const { macAddress } = options;
    const forgetOutcome = () => store.dispatch(actions.setSmartGridOutcome({ macAddress }));
    forgetOutcome();
    setOutcome('waiting');
    stopWaiting.current = store.subscribe(() => {
      const told = selectors.getSmartGridOutcome(store.getState(), macAddress);
      if (!told || !stopWaiting.current) return;
      stopWaiting.current();
      stopWaiting.current = undefined;
      // It's told here, so the dashboard needn't.
      forgetOutcome();
      setOutcome(told);
      if (told === 'saved') onSaved?.();
    });
    send(options);
  }

  return { submit, isSaving: outcome === 'waiting', hasFailed: outcome === 'failed' };
}

import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { demoSlice } from '@/appliances/state/demoSlice';
import { scheduleSlice, type Outcome } from './state/scheduleSlice';

const { actions, selectors } = scheduleSlice;

/**
 * A change to a schedule, of any kind, that a person waits for. One goes at a time; `onSaved` follows when the cloud
 * has agreed, unless the page has been left. The demo says that it saves nothing.
 */
export function useScheduleChange() {
  const store = useStore<AppState>();
  const [outcome, setOutcome] = useState<Outcome>();
  const stopWaiting = useRef<() => void>(undefined);
  useEffect(() => () => stopWaiting.current?.(), []);

  function submit(action: Action, onSaved?: () => void) {
    if (demoSlice.selectors.getIsDemoMode(store.getState()))
      return void store.dispatch(demoSlice.actions.setShowToast(true));
    if (stopWaiting.current) return;
    setOutcome('waiting');
    store.dispatch(actions.setOutcome('waiting'));
    stopWaiting.current = store.subscribe(() => {
      const told = selectors.getOutcome(store.getState());
      if (told === 'waiting' || !stopWaiting.current) return;
      stopWaiting.current();
      stopWaiting.current = undefined;
      setOutcome(told);
      if (told === 'saved') onSaved?.();
    });
    store.dispatch(action);
  }

  return { submit, isSaving: outcome === 'waiting', hasFailed: outcome === 'failed' };
}

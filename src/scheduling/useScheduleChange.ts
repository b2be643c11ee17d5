import type { Action } from '@reduxjs/toolkit';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Outcome } from './state/scheduleSlice';
import { useSendScheduleChange } from './useSendScheduleChange';

const { getActiveApplianceId } = appliancesSlice.selectors;

/**
 * Submits a change to a schedule. On success `next` is called first, for what belongs to the change: also if the screen
 * has been closed meanwhile, but not if another appliance is active by then. `onSaved` is only called on an open screen.
 */
export function useScheduleChange() {
  const store = useStore<AppState>();
  const [outcome, setOutcome] = useState<Outcome>();
  const isWaiting = useRef(false);
  const { send, isOpen } = useSendScheduleChange();

  async function submit(change: Action, onSaved?: () => void, next?: () => void) {
    if (isWaiting.current) return;
    const macAddress = getActiveApplianceId(store.getState());
    isWaiting.current = true;
    setOutcome('waiting');
    const told = await send(change);
    isWaiting.current = false;
    setOutcome(told);
    if (told !== 'saved') return;
    if (getActiveApplianceId(store.getState()) === macAddress) next?.();
    if (isOpen.current) onSaved?.();
  }

  return {
    submit: (...change: Parameters<typeof submit>) => void submit(...change),
    isSaving: outcome === 'waiting',
    hasFailed: outcome === 'failed',
  };
}

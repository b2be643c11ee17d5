import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { sendScheduleChange } from './sendScheduleChange';
import type { Outcome } from './state/scheduleSlice';

/** Submits a change to a schedule. `onSaved` is called on success, unless the screen has been closed meanwhile. */
export function useScheduleChange() {
  const store = useStore<AppState>();
  const [outcome, setOutcome] = useState<Outcome>();
  const isWaiting = useRef(false);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);

  async function submit(change: Action, onSaved?: () => void) {
    if (isWaiting.current) return;
    isWaiting.current = true;
    setOutcome('waiting');
    const told = await sendScheduleChange(store, change);
    isWaiting.current = false;
    setOutcome(told);
    if (told === 'saved' && isOpen.current) onSaved?.();
  }

  return {
    submit: (change: Action, onSaved?: () => void) => void submit(change, onSaved),
    isSaving: outcome === 'waiting',
    hasFailed: outcome === 'failed',
  };
}

import type { Action } from '@reduxjs/toolkit';
import { useRef, useState } from 'react';
import type { Outcome } from './state/scheduleSlice';
import { useSendScheduleChange } from './useSendScheduleChange';

/**
 * Submits a change to a schedule. On success `next` is called first, for what belongs to the change: also if the screen
 * has been closed meanwhile. Another appliance may be active by then, so `next` has to name its own. `onSaved` is only
 * called on an open screen.
 */
export function useScheduleChange() {
  const [outcome, setOutcome] = useState<Outcome>();
  const isWaiting = useRef(false);
  const { send, isOpen } = useSendScheduleChange();

  async function submit(change: Action, onSaved?: () => void, next?: () => void) {
    if (isWaiting.current) return;
    isWaiting.current = true;
    setOutcome('waiting');
    const told = await send(change);
    isWaiting.current = false;
    setOutcome(told);
    if (told !== 'saved') return;
    next?.();
    if (isOpen.current) onSaved?.();
  }

  return {
    submit: (...change: Parameters<typeof submit>) => void submit(...change),
    isSaving: outcome === 'waiting',
    hasFailed: outcome === 'failed',
  };
}

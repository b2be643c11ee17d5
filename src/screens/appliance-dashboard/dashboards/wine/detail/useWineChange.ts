import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { wineCellarSlice } from '../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;

/** A change of the wine list whose page waits for the service's word: it's left when that has agreed. */
export function useWineChange() {
  const { dispatch, getState, subscribe } = useStore<AppState>();
  const [progress, setProgress] = useState<'idle' | 'saving' | 'saved' | 'failed'>('idle');
  const stopWaiting = useRef<() => void>(undefined);
  const leave = useRef<() => void>(undefined);
  useEffect(() => () => stopWaiting.current?.(), []);
  // Not before the page knows of it: it holds back whoever leaves while it's saving.
  useEffect(() => {
    if (progress === 'saved') leave.current?.();
  }, [progress]);

  function settle() {
    if (loadersSlice.selectors.getLoader(getState(), 'changeWine')) return;
    stopWaiting.current?.();
    stopWaiting.current = undefined;
    const isRefused = selectors.getErrorOnUpdate(getState());
    setProgress(isRefused ? 'failed' : 'saved');
    // The page tells it itself.
    if (isRefused) dispatch(actions.setErrorOnUpdate(false));
  }
  /** False for a change that has sent nothing, which it tells by answering false: its page stays. */
  function submit(change: Action | AppThunk<boolean>, onSaved: () => void): boolean {
    if (stopWaiting.current) return true;
    leave.current = onSaved;
    dispatch(actions.setErrorOnUpdate(false));
    if ((dispatch(change as Action) as Action | boolean) === false) return false;
    setProgress('saving');
    stopWaiting.current = subscribe(settle);
    settle();
    return true;
  }
  return { submit, isSaving: progress === 'saving', hasFailed: progress === 'failed' };
}

import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import type { AppThunk } from '@/app/core/storeHandle';
import { wineCellarSlice } from '../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;

/** A change of the list of wines for pages that wait for the response. The page closes if it was successful. */
export function useWineChange() {
  const { dispatch, getState, subscribe } = useStore<AppState>();
  /** An edit sends the whole wine, so it waits for earlier changes. Otherwise it would undo them. */
  const isChanging = useAppSelector(selectors.getIsChanging);
  const [progress, setProgress] = useState<'idle' | 'saving' | 'saved' | 'failed'>('idle');
  const stopWaiting = useRef<() => void>(undefined);
  const leave = useRef<() => void>(undefined);
  useEffect(() => () => stopWaiting.current?.(), []);
  // Closes the page in an effect, after `progress` has been rendered: while it's "saving", leaving is blocked.
  useEffect(() => {
    if (progress === 'saved') leave.current?.();
  }, [progress]);

  function settle() {
    if (selectors.getIsChanging(getState())) return;
    stopWaiting.current?.();
    stopWaiting.current = undefined;
    const isRefused = selectors.getErrorOnUpdate(getState());
    setProgress(isRefused ? 'failed' : 'saved');
    // This page shows the error itself, so the global flag is reset.
    if (isRefused) dispatch(actions.setErrorOnUpdate(false));
  }
  /** Returns false, and keeps the page open, if the change returns false because nothing was sent. */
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
  return { submit, isSaving: progress === 'saving' || isChanging, hasFailed: progress === 'failed' };
}

import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { Change } from '../maintenance/state/maintenanceCases';
import { appliancesSlice } from '../state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

interface Options {
  change: Change;
  /** The loader of the request. */
  isLoading: boolean;
  onSaved: () => void;
}

/** A change whose result the person waits for: the page is closed on success, and shows the error after a failure. */
export function useChange({ change, isLoading, onSaved }: Options) {
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector((state) => selectors.getFailedChange(state) === change);
  const [attempts, setAttempts] = useState(0);
  const isWaiting = useRef(false);

  useEffect(() => {
    if (!isWaiting.current || isLoading) return;
    isWaiting.current = false;
    if (!hasFailed) onSaved();
  }, [attempts, isLoading, hasFailed, onSaved]);

  // Clears the failure of an earlier change.
  useEffect(() => void dispatch(actions.setFailedChange(null)), [dispatch]);

  return {
    hasFailed,
    isSaving: attempts > 0 && isLoading,
    submit(action: Action) {
      dispatch(actions.setFailedChange(null));
      dispatch(action);
      isWaiting.current = true;
      setAttempts(attempts + 1);
    },
  };
}

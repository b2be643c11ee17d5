import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { sendChange } from '@/app/frame/sendChange';
import { changesSlice } from '@/app/frame/state/changesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { useNotification } from '@/notifications/useNotification';

const { actions, selectors } = changesSlice;

interface Options {
  /** What is changed, such as "pet 7": two pages never change it at once, as one could undo the other's change. */
  record?: string;
  /** The toast about a failure that comes when the page is closed already. */
  textIfLeft?: string;
}

/**
 * A change at the service that a page waits for. `onSaved` is only called while the page is open, so it may close it. The
 * demo only tells that nothing is saved.
 */
export function useChange({ record = '', textIfLeft }: Options = {}) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const isChanging = useAppSelector((state) => selectors.isChanging(state, record));
  const [progress, setProgress] = useState<'waiting' | 'saved' | 'failed'>();
  const follow = useRef<() => void>(undefined);
  const isWaiting = useRef(false);
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  // Only once the page shows that nothing is being saved may it be left.
  useEffect(() => {
    if (progress === 'saved') follow.current?.();
  }, [progress]);

  async function send(change: Action, onSaved?: () => void) {
    isWaiting.current = true;
    follow.current = onSaved;
    setProgress('waiting');
    if (record) dispatch(actions.setChanging({ record, value: true }));
    const isAccepted = await dispatch(sendChange(change));
    if (record) dispatch(actions.setChanging({ record, value: false }));
    isWaiting.current = false;
    setProgress(isAccepted === undefined ? undefined : isAccepted ? 'saved' : 'failed');
    if (isAccepted === false && !isOpen.current && textIfLeft) toastMessageV2('', { text: textIfLeft });
  }

  return {
    isSaving: progress === 'waiting' || isChanging,
    hasFailed: progress === 'failed',
    /** Returns false if nothing is sent. */
    submit(change: Action, onSaved?: () => void): boolean {
      const isSent = !isDemoMode && !isWaiting.current && !isChanging;
      if (isSent) void send(change, onSaved);
      else if (isDemoMode) dispatch(demoSlice.actions.setShowToast(true));
      return isSent;
    },
  };
}

import type { Action } from '@reduxjs/toolkit';
import { useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import type { AppThunk } from '@/app/core/storeHandle';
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
  /** The change is also sent in the demo, which keeps it. Otherwise the demo only tells that nothing is saved. */
  worksInDemo?: boolean;
}

/** An action, or several requests that end with their common answer. */
type Change = Action | AppThunk<Promise<boolean | undefined>>;

/** For what belongs to a change: also called if the page has been closed. */
type OnAnswered = (isAccepted: boolean, isOpen: boolean) => void;

/** A change at the service that a page waits for. `onSaved` is only called while the page is open, so it may close it. */
export function useChange({ record = '', textIfLeft, worksInDemo = false }: Options = {}) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const isOnlyShown = useAppSelector(demoSlice.selectors.getIsDemoMode) && !worksInDemo;
  const isChanging = useAppSelector((state) => selectors.isChanging(state, record));
  /** A new object each time, as the next change may have been saved before the page is drawn again. */
  const [progress, setProgress] = useState<{ is?: 'waiting' | 'saved' | 'failed' }>({});
  const follow = useRef<() => void>(undefined);
  const isWaiting = useRef(false);
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  // Only once the page shows that nothing is being saved may it be left.
  useEffect(() => {
    if (progress.is === 'saved') follow.current?.();
  }, [progress]);

  async function send(change: Change, onSaved?: () => void, onAnswered?: OnAnswered) {
    isWaiting.current = true;
    follow.current = onSaved;
    setProgress({ is: 'waiting' });
    if (record) dispatch(actions.setChanging({ record, value: true }));
    const isAccepted = await dispatch(typeof change === 'function' ? change : sendChange(change));
    if (record) dispatch(actions.setChanging({ record, value: false }));
    isWaiting.current = false;
    setProgress({ is: isAccepted === undefined ? undefined : isAccepted ? 'saved' : 'failed' });
    if (isAccepted !== undefined) onAnswered?.(isAccepted, isOpen.current);
    if (isAccepted === false && !isOpen.current && textIfLeft) toastMessageV2('', { text: textIfLeft });
  }

  return {
    isSaving: progress.is === 'waiting' || isChanging,
    hasFailed: progress.is === 'failed',
    /** Returns false if nothing is sent. */
    submit(change: Change, onSaved?: () => void, onAnswered?: OnAnswered): boolean {
      const isSent = !isOnlyShown && !isWaiting.current && !isChanging;
      if (isSent) void send(change, onSaved, onAnswered);
      else if (isOnlyShown) dispatch(demoSlice.actions.setShowToast(true));
      return isSent;
    },
  };
}

import type { Action } from '@reduxjs/toolkit';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import type { AppThunk } from '@/app/core/storeHandle';
import { isFailure, sendChange, type ChangeAnswer } from '@/app/frame/sendChange';
import { changesSlice } from '@/app/frame/state/changesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { useNotification } from '@/notifications/useNotification';
import { failureText } from './failureText';

const { actions, selectors } = changesSlice;

interface Options {
  /** What is changed, such as "pet 7": two pages never change it at once, as one could undo the other's change. */
  record?: string;
  /** The text key of the toast about a refusal that comes when the page is closed already. */
  textIfLeft?: string;
  /** The demo doesn't send the change, but tells that this isn't available there. */
  isOnlyShownInDemo?: boolean;
}

/** An action, or several requests that end with their common answer. */
type Change = Action | AppThunk<Promise<ChangeAnswer>>;

/** A change that breaks off has failed: its page would wait for ever. */
async function outcomeOf(send: () => Promise<ChangeAnswer>): Promise<ChangeAnswer> {
  try {
    return await send();
  } catch (error) {
    logger.error('[change] broken off', error);
    return false;
  }
}

/** For what belongs to a change: also called if the page has been closed. */
type OnAnswered = (isAccepted: boolean | null, isOpen: boolean) => void;

/** A change at the service that a page waits for. `onSaved` is only called while the page is open, so it may close it. */
export function useChange({ record = '', textIfLeft, isOnlyShownInDemo = false }: Options = {}) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const isOnlyShown = useAppSelector(demoSlice.selectors.getIsDemoMode) && isOnlyShownInDemo;
  const isChanging = useAppSelector((state) => selectors.isChanging(state, record));
  /** A new object each time, as the next change may have been saved before the page is drawn again. */
  const [progress, setProgress] = useState<{ isWaiting: boolean; isAccepted?: ChangeAnswer }>({ isWaiting: false });
  const follow = useRef<() => void>(undefined);
  const isWaiting = useRef(false);
  const isOpen = useRef(false);

  // A layout effect, as a page that rests below another appliance's can't tell a refusal either.
  useLayoutEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  // Only once the page shows that nothing is being saved may it be left.
  useEffect(() => {
    if (progress.isAccepted) follow.current?.();
  }, [progress]);

  async function send(change: Change, onSaved?: () => void, onAnswered?: OnAnswered) {
    isWaiting.current = true;
    follow.current = onSaved;
    setProgress({ isWaiting: true });
    if (record) dispatch(actions.setChanging({ record, value: true }));
    const isAccepted = await outcomeOf(async () =>
      dispatch(typeof change === 'function' ? change : sendChange(change)),
    );
    if (record) dispatch(actions.setChanging({ record, value: false }));
    isWaiting.current = false;
    setProgress({ isWaiting: false, isAccepted });
    if (isAccepted === undefined) return;
    onAnswered?.(isAccepted, isOpen.current);
    if (isAccepted || isOpen.current || !textIfLeft) return;
    toastMessageV2('', { text: failureText(isAccepted, textIfLeft) });
  }

  return {
    isSaving: progress.isWaiting || isChanging,
    /** The answer to the last change. Whoever tells a failure needs it: after null the change may be saved all the same. */
    outcome: progress.isAccepted,
    isSaved: progress.isAccepted === true,
    hasFailed: isFailure(progress.isAccepted),
    /** Returns false if nothing is sent. */
    submit(change: Change, onSaved?: () => void, onAnswered?: OnAnswered): boolean {
      const isSent = !isOnlyShown && !isWaiting.current && !isChanging;
      if (isSent) void send(change, onSaved, onAnswered);
      else if (isOnlyShown) dispatch(demoSlice.actions.setShowToast(true));
      return isSent;
    },
  };
}

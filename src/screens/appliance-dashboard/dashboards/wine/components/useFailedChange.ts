/*
 * Watches the store's update error, reports it as a toast and then clears it.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { wineCellarSlice } from '../state/wineCellarSlice';

const { actions, selectors } = wineCellarSlice;

/** Shows an error once if the last change of a wine has failed. */
export function useFailedChange(onFailed?: () => void) {
  const dispatch = useAppDispatch();
  const failure = useAppSelector(selectors.getErrorOnUpdate);
  const { toastMessageV2 } = useNotification();

  // An effect event sees the current `failure` and `onFailed` without being a dependency, so a new
  // callback doesn't repeat the message.
  const tell = useEffectEvent(() => {
    onFailed?.();
    const text = translate(failure === 'unconfirmed' ? 'BLOCKS.DRAFT.UNCONFIRMED_DESCRIPTION' : 'WC.CHANGE_FAILED');
    toastMessageV2(NotificationIds.GENERAL_ID.DISABLED_REASON, { text, isVisible: true });
    // Without this reset, a second failure with the same value wouldn't change `failure`, and the
    // effect wouldn't run again.
    dispatch(actions.setErrorOnUpdate(false));
  });
  useEffect(() => {
    if (failure) tell();
  }, [failure]);
}

/*
 * Shows one general error toast when the store says that a request has failed, and takes that mark
 * down after five seconds or when the toast is closed, whichever comes first.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';

const RESET_MS = 5000;
/**
 * `useMissingLogicToast` pushes its toast under the same id, so while either is pushed, the other
 * stays away.
 */
const id = NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG;

/** Shows a toast for failed requests. While it's visible, further failures show no other. */
export function useShowHttpErrorToast() {
  const hasFailed = useAppSelector(appliancesSlice.selectors.getHttpError);
  const notification = useNotification();
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!hasFailed || notification.isAlreadyPushed(id)) return;
    // May run twice, by the timer and by closing; the second time just sets false again.
    const reset = () => void dispatch(appliancesSlice.actions.setHttpError(false));
    setTimeout(reset, RESET_MS);
    notification.toastMessage(id, {
      message: translate('GLOBALS.GENERAL.SOMETHING_WENT_WRONG'),
      icon: 'exclamation-circle',
      closeAction: reset,
    });
  }, [hasFailed, notification, dispatch]);
}

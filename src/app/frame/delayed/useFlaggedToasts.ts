import type { Action } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds, type NotificationId } from '@/notifications/model/NotificationIds';
import { modalsSlice, setFunctionNotAvailable } from '@/notifications/state/modalsSlice';
import { useNotification } from '@/notifications/useNotification';

interface FlaggedToast {
  isWanted: (state: AppState) => boolean;
  takeDown: () => Action;
  id: NotificationId;
  text: string;
}

/** Toasts that any code raises by a flag in the store. */
const toasts: readonly FlaggedToast[] = [
  {
    isWanted: demoSlice.selectors.getShowDemoToast,
    takeDown: () => demoSlice.actions.setShowToast(false),
    id: NotificationIds.GENERAL.FEATURE_NOT_AVAILABLE,
    text: 'GLOBALS.GENERAL.FEATURE_NOT_AVAILABLE',
  },
  {
    isWanted: modalsSlice.selectors.getModalFunctionNotAvailable,
    takeDown: () => setFunctionNotAvailable(false),
    id: NotificationIds.GENERAL_ID.FUNCTIONALITY_NOT_AVAILABLE_TOAST,
    text: 'APP.FUNCTION_NOT_AVAILABLE',
  },
];

export function useFlaggedToasts() {
  const wanted = useAppSelector((state) => toasts.findIndex(({ isWanted }) => isWanted(state)));
  const notification = useNotification();
  const dispatch = useAppDispatch();

  useEffect(() => {
    const toast = toasts[wanted];
    if (!toast) return;
    // The flag is a request: whoever touches the same thing again gets the toast again, but never two of them.
    dispatch(toast.takeDown());
    if (notification.isAlreadyPushed(toast.id)) return;
    notification.toastMessageV2(toast.id, { text: translate(toast.text), icon: { name: 'icon.cross.info' } });
  }, [wanted, notification, dispatch]);
}

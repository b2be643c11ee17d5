import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { sendChange } from '@/app/frame/sendChange';
import { notificationsSlice } from '../state/notificationsSlice';

const { getHistoryStatus, getNotificationsList } = notificationsSlice.selectors;

export const isAllRead = (state: AppState) =>
  getHistoryStatus(state) === 'read' && getNotificationsList(state).every(({ readed }) => readed);

export function clearTray() {
  const phone = PushLocalNotificationService.getInstance();
  void phone.setBadgeNumber(0);
  void phone.removeNotifications();
}

/**
 * A change made on the page of notices. Once nothing is unread there, nothing on the phone may say so. Elsewhere the
 * history may lack what has just been told.
 */
export const changeHistory =
  (change: Action): AppThunk =>
  (dispatch, getState) => {
    void dispatch(sendChange(change)).then((isAccepted) => {
      if (isAccepted && isAllRead(getState())) clearTray();
    });
  };

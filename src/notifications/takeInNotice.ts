import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import type { Notice } from './model/Notice';
import { notificationsSlice } from './state/notificationsSlice';

const { retrieveNotifications, storeActiveNotification } = notificationsSlice.actions;

/** The actions for a notice that has arrived. The second time there's nothing to do. */
export function takeInNotice(notice: Notice, state: AppState): Action[] {
  const { historyId: id } = notice;
  if (notificationsSlice.selectors.wasTold(state, notice)) return [];
  // Only its own entry, as the history may be that of years.
  return [storeActiveNotification(notice), ...(id ? [retrieveNotifications({ id, noLoader: true })] : [])];
}

import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import type { Notice } from './model/Notice';
import { notificationsSlice } from './state/notificationsSlice';

const { retrieveNotifications, storeActiveNotification } = notificationsSlice.actions;

/**
 * The actions for a notice that has arrived. The second time there's nothing to do. The broker brings each only once, so
 * the same news without an id are others there.
 */
export function takeInNotice(notice: Notice, state: AppState, isPushed = false): Action[] {
  const { historyId: id } = notice;
  if ((id || isPushed) && notificationsSlice.selectors.wasTold(state, notice)) return [];
  // Only its own entry, as the history may be that of years.
  return [storeActiveNotification(notice), ...(id ? [retrieveNotifications({ id, noLoader: true })] : [])];
}

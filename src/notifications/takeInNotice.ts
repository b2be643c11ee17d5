import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { isWantedAtHome } from './end-of-cycle/isGeolocalized';
import type { Notice } from './model/Notice';
import { isEndOfProgram } from './model/NoticeType';
import { notificationsSlice } from './state/notificationsSlice';

const { retrieveNotifications, storeActiveNotification } = notificationsSlice.actions;
const { getSettingsOf, wasTold } = notificationsSlice.selectors;

/**
 * Whether the person doesn't want to know that a program has ended, not even at home. If it isn't known where the
 * appliance stands, or if the notice tells the energy used, no reminder can wait for home: whoever wants one is told at
 * once.
 */
const isUnwanted = (notice: Notice, state: AppState) =>
  isEndOfProgram(notice.type) &&
  getSettingsOf(state, notice.macAddress ?? '', notice.unit)?.endOfCycle === false &&
  !isWantedAtHome(state, notice);

/**
 * The actions for a notice that has arrived. The second time there's nothing to do. The broker brings each only once, so
 * the same news without an id are others there.
 */
export function takeInNotice(notice: Notice, state: AppState, isPushed = false): Action[] {
  const { historyId: id } = notice;
  if ((id || isPushed) && wasTold(state, notice)) return [];
  return [
    ...(isUnwanted(notice, state) ? [] : [storeActiveNotification(notice)]),
    // Only its own entry, as the history may be that of years.
    ...(id ? [retrieveNotifications({ id, noLoader: true })] : []),
  ];
}

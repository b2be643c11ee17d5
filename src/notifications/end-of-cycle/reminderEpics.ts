import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { storage } from '@/platform/storage/storage';
import { resumeReminder } from './remindAtHome';

/** A postponed reminder outlives a restart, but not its person's session. */
export const reminderEpics = [
  defineEpic('resumeReminder', sessionSlice.actions.homeShown, 'latest', () =>
    silently(getStore().dispatch(resumeReminder())),
  ),
  defineEpic('forgetReminder', clearRedux, 'latest', () =>
    silently(storage.removeItem(AsyncStorageKeys.POSTPONED_NOTIFY)),
  ),
];

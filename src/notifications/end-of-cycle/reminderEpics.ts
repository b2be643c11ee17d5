import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { getStore } from '@/app/core/storeHandle';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { postponedNotices } from './postponedNotices';
import { resumeReminders } from './remindAtHome';

/** A postponed reminder is kept after a restart, but deleted at the end of the session. */
export const reminderEpics = [
  defineEpic('resumeReminders', sessionSlice.actions.homeShown, 'latest', () =>
    silently(getStore().dispatch(resumeReminders())),
  ),
  defineEpic('forgetReminders', clearRedux, 'latest', () => silently(postponedNotices.clear())),
];

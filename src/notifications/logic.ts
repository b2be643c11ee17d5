/*
 * Joins the notifications slice and its groups of epics into the one object that the app registers
 * as this subsystem's logic. The groups are spread into a flat list, so importing a new group
 * isn't enough: its epics run through this object once they're spread here too.
 */
import type { Logic } from '@/app/core/Subsystem';
import { claimEpics } from './actions/claimEpics';
import { commandEpics } from './actions/commandEpics';
import { counterEpics } from './actions/counterEpics';
import { pageEpics } from './actions/pageEpics';
import { reminderEpics } from './end-of-cycle/reminderEpics';
import { historyEpics } from './history/historyEpics';
import { settingsEpics } from './history/settingsEpics';
import { incomingEpics } from './manager/incomingEpics';
import { noticeActionEpics } from './noticeActionEpics';
import { notificationsSlice } from './state/notificationsSlice';

export const logic: Logic = {
  slices: [notificationsSlice],
  epics: [
    ...incomingEpics,
    ...historyEpics,
    ...settingsEpics,
    ...noticeActionEpics,
    ...counterEpics,
    ...claimEpics,
    ...pageEpics,
    ...commandEpics,
    ...reminderEpics,
  ],
};

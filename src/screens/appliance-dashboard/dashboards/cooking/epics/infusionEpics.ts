import type { Action } from '@reduxjs/toolkit';
import { from, map, merge, mergeMap } from 'rxjs';
import { atTime } from '@/app/core/atTime';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { MINUTE_MS } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { cancelTimerNotices, scheduleTimerNotice } from '@/session/device/timerNotices';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice, type InfusionTimer } from '../state/recipesSlice';

const { actions, selectors } = recipesSlice;

const NEWS_MS = 10 * MINUTE_MS;
const { storeNotificationInfusionTimerKettle, deleteNotificationInfusionTimerKettle } = notificationsSlice.actions;

const scheduleNotice = ({ recipeTitle, timerEnd }: InfusionTimer) =>
  scheduleTimerNotice({
    title: translate('NOTICES.SDA.INFUSION_TITLE'),
    message: translate('NOTICES.INFUSION', { recipeTitle }),
    date: new Date(timerEnd),
  });

/**
 * A kettle's timer. Its end is shown by a popup in the open app, and by a local notification when the app is closed.
 */
export const infusionEpics = [
  // Each change restarts all timers. After an app restart they continue once a cooking appliance is opened.
  defineEpic<Action>(
    'setInfusionTimerEndNotificationEpic',
    [actions.setInfusionTimer, actions.deleteInfusionTimer, hobsSlice.actions.holdRecipesOf],
    'latest',
    (_, state) => {
      const ends = Object.entries(selectors.getInfusionTimer(state)).flatMap(([applianceID, infusion]) => {
        if (!infusion) return [];
        const endTimer = new Date(infusion.timerEnd).toISOString();
        const notice = { applianceID, recipeTitle: infusion.recipeTitle, endTimer };
        return atTime(infusion.timerEnd).pipe(map(() => actions.handleInfusionTimerNotificationAction(notice)));
      });
      return untilSessionEnds(merge(...ends));
    },
  ),

  defineEpic(
    'handleInfusionTimerNotification',
    actions.handleInfusionTimerNotificationAction,
    'inTurn',
    ({ payload }, state) => {
      const { applianceID, recipeTitle, endTimer } = payload;
      const end = Date.parse(endTimer);
      // A timer that ended while the app was closed is told by the phone alone: by now the tea may be cold.
      const isDue = selectors.getInfusionTimer(state)[applianceID]?.timerEnd === end && Date.now() - end < NEWS_MS;
      return [
        ...(isDue ? [storeNotificationInfusionTimerKettle({ applianceID, recipeTitle })] : []),
        actions.deleteInfusionTimer({ activeApplianceId: applianceID }),
        deleteNotificationInfusionTimerKettle(applianceID),
      ];
    },
  ),

  defineEpic('scheduleInfusionNotice', actions.setInfusionTimer, 'inTurn', ({ payload }, _, getState) => {
    const { activeApplianceId: macAddress, timerEnd } = payload;
    return from(scheduleNotice(payload)).pipe(
      mergeMap((id) => {
        if (id === undefined) return [];
        // The timer may have been stopped while the dialog for the permission was open.
        const isRunning = selectors.getInfusionTimer(getState())[macAddress]?.timerEnd === timerEnd;
        return isRunning ? [actions.storeInfusionNotice({ macAddress, id })] : silently(cancelTimerNotices([id]));
      }),
    );
  }),

  defineEpic('cancelInfusionNotice', actions.deleteInfusionTimer, 'sideBySide', ({ payload }, state) => {
    const id = selectors.getInfusionNotice(state, payload.activeApplianceId);
    return id === undefined ? undefined : silently(cancelTimerNotices([id]));
  }),
];

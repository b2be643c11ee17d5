import type { Action } from '@reduxjs/toolkit';
import { concat, defer, from, map, merge, mergeMap, NEVER } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { atTime } from '@/app/core/atTime';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { MINUTE_MS } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { PushLocalNotificationService } from '@/app/frame/notifications/PushLocalNotificationService';
import { demoSlice } from '@/appliances/state/demoSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';
import { cancelNotices, keepNotices } from './infusionNotices';

const { actions, selectors } = recipesSlice;

const NEWS_MS = 10 * MINUTE_MS;
const { storeNotificationInfusionTimerKettle, deleteNotificationInfusionTimerKettle } = notificationsSlice.actions;

async function scheduleNotice({ recipeTitle, timerEnd }: { recipeTitle: string; timerEnd: number }) {
  const service = PushLocalNotificationService.getInstance();
  await service.startService();
  return service.sendTimer({
    title: translate('NOTICES.SDA.INFUSION_TITLE'),
    message: translate('NOTICES.INFUSION', { recipeTitle }),
    date: new Date(timerEnd),
  });
}

/** The ids of the scheduled notifications for the running timers. */
const noticesOf = (state: AppState) =>
  Object.keys(selectors.getInfusionTimer(state)).flatMap((kettle) => selectors.getInfusionNotice(state, kettle) ?? []);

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
        return isRunning ? [actions.storeInfusionNotice({ macAddress, id })] : silently(cancelNotices([id]));
      }),
    );
  }),

  defineEpic('cancelInfusionNotice', actions.deleteInfusionTimer, 'sideBySide', ({ payload }, state) => {
    const id = selectors.getInfusionNotice(state, payload.activeApplianceId);
    return id === undefined ? undefined : silently(cancelNotices([id]));
  }),

  defineEpic<Action>(
    'keepInfusionNotices',
    [actions.storeInfusionNotice, actions.deleteInfusionTimer],
    'inTurn',
    (_, state) => (demoSlice.selectors.getIsDemoMode(state) ? [] : silently(keepNotices(noticesOf(state)))),
  ),

  // The end of the demo takes its notices back, so that nobody is called to a kettle that they don't own.
  defineEpic<Action>(
    'forgetNoticesOfDemo',
    [actions.storeInfusionNotice, hobsSlice.actions.holdRecipesOf],
    'latest',
    (_, state) => {
      if (!demoSlice.selectors.getIsDemoMode(state)) return undefined;
      const atEnd = defer(() => silently(cancelNotices(noticesOf(state))));
      return concat(untilSessionEnds(NEVER), atEnd);
    },
  ),
];

import type { Action } from '@reduxjs/toolkit';
import { from, map, merge, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice } from '../state/recipesSlice';

const { actions, selectors } = recipesSlice;
const { storeNotificationInfusionTimerKettle, deleteNotificationInfusionTimerKettle } = notificationsSlice.actions;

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
        const end = new Date(infusion.timerEnd);
        const notice = { applianceID, recipeTitle: infusion.recipeTitle, endTimer: end.toISOString() };
        return timer(end).pipe(map(() => actions.handleInfusionTimerNotificationAction(notice)));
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
      const isDue = selectors.getInfusionTimer(state)[applianceID]?.timerEnd === new Date(endTimer).getTime();
      return [
        ...(isDue ? [storeNotificationInfusionTimerKettle({ applianceID, recipeTitle })] : []),
        actions.deleteInfusionTimer({ activeApplianceId: applianceID }),
        deleteNotificationInfusionTimerKettle(applianceID),
      ];
    },
  ),

  defineEpic('scheduleInfusionNotice', actions.setInfusionTimer, 'inTurn', ({ payload }) => {
    const { activeApplianceId: macAddress, recipeTitle, timerEnd } = payload;
    const scheduled = localNotifications.show({
      title: translate('NOTICES.SDA.INFUSION_TITLE'),
      message: translate('NOTICES.INFUSION', { recipeTitle }),
      date: new Date(timerEnd),
    });
    return from(scheduled).pipe(map((id) => actions.storeInfusionNotice({ macAddress, id })));
  }),

  defineEpic('cancelInfusionNotice', actions.deleteInfusionTimer, 'sideBySide', ({ payload }, state) => {
    const id = selectors.getInfusionNotice(state, payload.activeApplianceId);
    return id === undefined ? undefined : silently(localNotifications.cancel(id));
  }),
];

import type { Action } from '@reduxjs/toolkit';
import { concat, from, map, merge, mergeMap, of, switchMap } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { whenTime } from '@/app/core/whenTime';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { MINUTE_MS } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { whenState } from '@/app/core/whenState';
import { NoticeType } from '@/notifications/model/NoticeType';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { cancelTimerNotices, scheduleTimerNotice } from '@/session/device/timerNotices';
import { hobsSlice } from '../state/hobsSlice';
import { recipesSlice, type InfusionTimer } from '../state/recipesSlice';

const { actions, selectors } = recipesSlice;

const NEWS_MS = 10 * MINUTE_MS;
const { storeNotificationInfusionTimerKettle, deleteNotificationInfusionTimerKettle } = notificationsSlice.actions;

const isTold = (state: AppState, kettle: string) =>
  notificationsSlice
    .select(state)
    .notices.some(({ type, macAddress }) => type === NoticeType.INFUSION_TIMER && macAddress === kettle);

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
        return whenTime(infusion.timerEnd).pipe(map(() => actions.handleInfusionTimerNotificationAction(notice)));
      });
      return untilSessionEnds(merge(...ends));
    },
  ),

  defineEpic(
    'handleInfusionTimerNotification',
    actions.handleInfusionTimerNotificationAction,
    // Another kettle's tea doesn't wait until this popup has been read.
    'sideBySide',
    ({ payload }, state) => {
      const { applianceID, recipeTitle, endTimer } = payload;
      const end = Date.parse(endTimer);
      // A timer that ended while the app was closed is told by the phone alone: by now the tea may be cold.
      const isDue = selectors.getInfusionTimer(state)[applianceID]?.timerEnd === end && Date.now() - end < NEWS_MS;
      const forget = [
        actions.deleteInfusionTimer({ activeApplianceId: applianceID }),
        deleteNotificationInfusionTimerKettle(applianceID),
      ];
      if (!isDue) return forget;
      // It's kept until the popup has closed: if the app ends before, the next start tells it again.
      const closed$ = whenState((now) => isTold(now, applianceID)).pipe(
        switchMap(() => whenState((now) => !isTold(now, applianceID))),
      );
      return untilSessionEnds(
        concat(
          of(storeNotificationInfusionTimerKettle({ applianceID, recipeTitle })),
          closed$.pipe(mergeMap(() => forget)),
        ),
      );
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

/*
 * Loads the drink options and schedules a notice on the phone for the end of a timer. The id of a
 * scheduled notice is stored with its timer, so that cancelDrinkNoticesEpic can withdraw it when
 * the timer is removed.
 */
import { from, mergeMap } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { translate } from '@/app/core/translate';
import { AVAILABLE_CHANNEL_ID, AVAILABLE_CHANNEL_NAME } from '@/app/frame/notifications/PushLocalNotificationService';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { cancelTimerNotices, scheduleTimerNotice } from '@/session/device/timerNotices';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import type { TimerEnd } from './model/DrinkTimer';
import { drinkTimersSlice } from './state/drinkTimersSlice';
import { mayCall } from './state/mayCall';

const { actions } = refrigeratorSlice;
const channel = {
  channelId: AVAILABLE_CHANNEL_ID.SMART_DRINKING_REF,
  channelName: AVAILABLE_CHANNEL_NAME.SMART_DRINKING_REF,
};

/**
 * In the widget, activeApplianceId itself serves as the translation key of the title. The timerId
 * travels with the notice as user info.
 */
const scheduleNotice = ({ activeApplianceId, isWidget, timerEndDate, timerId }: TimerEnd) =>
  scheduleTimerNotice(
    {
      channelId: channel.channelId,
      title: translate(isWidget ? activeApplianceId : 'REF.NAME_FRIDGE'),
      message: translate('REF.SMART_DRINK_ASSISTANT.END_TIMER_TITLE'),
      date: new Date(timerEndDate),
      userInfo: { timerId },
    },
    channel,
  );

export const drinkEpics = [
  requestEpic('retrieveSmartDrinkOptionsEpic', {
    on: actions.retrieveSmartDrinkOptions,
    call: (where) => httpClients.refrigeratorMicroservice.getSmartDrinkOptions(where),
    store: ({ payload }) => actions.storeSmartDrinkOptions(payload),
    loader: actions.setLoadingSmartDrinkOptions,
    failureText: 'error in retrieveSmartDrinkOptions epic',
  }),

  defineEpic(
    'setTimerEndNotificationEpic',
    actions.setTimerEndNotification,
    'sideBySide',
    ({ payload }, state, getState) => {
      // Without this permission to call, no notice is scheduled, but the timer itself isn't
      // touched.
      if (!mayCall(state, payload)) return undefined;
      const { timerId } = payload;
      return from(scheduleNotice(payload)).pipe(
        mergeMap((noticeId) => {
          // Nothing was scheduled, so there is no id to store or to cancel.
          if (noticeId === undefined) return [];
          // The timer may have been removed while the dialog for the permission was open.
          const timers = drinkTimersSlice.selectors.getSmartDrinkAllTimers(getState());
          // Needs getState(), as `state` dates from before the wait. If timer A was deleted
          // meanwhile, its notice is cancelled right away; otherwise its id would be lost and the
          // notice would still appear.
          return timers.some((timer) => timer.timerId === timerId)
            ? [drinkTimersSlice.actions.storeNoticeId({ timerId, noticeId })]
            : silently(cancelTimerNotices([noticeId]));
        }),
      );
    },
  ),
];

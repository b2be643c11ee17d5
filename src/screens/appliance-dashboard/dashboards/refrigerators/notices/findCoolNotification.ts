import { toAppliance } from '@/notifications/manager/findCoreNotification';
import { popupFrom } from '@/notifications/manager/noticePopup';
import type { NoticeFinderInput } from '@/notifications/noticeFinders';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';

interface CoolInput extends NoticeFinderInput {
  isWidgetRefFoodExpirationNotificationActive: boolean;
}

const { toggleWidgetRefFoodExpirationNotification } = notificationsSlice.actions;

/** Refrigerators, freezers and wine cellars. */
export const findCoolNotification = (given: CoolInput) =>
  popupFrom(
    {
      PROACTIVE_TEMPERATURE: { picture: 'notice-cold', cancelLabel: 'NOTICES.NO_THANKS' },
      DOOR_OPEN: { isAlarm: true, title: 'NOTICES.COOL.DOOR_TITLE', message: 'NOTICES.COOL.DOOR' },
      FOOD_EXPIRATION: {
        ...toAppliance,
        picture: 'notice-food',
        title: 'NOTICES.COOL.FOOD_TITLE',
        message: 'NOTICES.COOL.FOOD',
        onEnd({ dispatch }) {
          if (given.isWidgetRefFoodExpirationNotificationActive) dispatch(toggleWidgetRefFoodExpirationNotification());
        },
      },
    },
    given,
  );

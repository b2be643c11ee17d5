/*
 * Maps the notice types of cooling appliances to the popups they open. The caller's input is used
 * twice: popupFrom gets it whole to build the popup, and two of the rows use the members that
 * useCoolNotification adds.
 */
import { toAppliance } from '@/notifications/manager/findCoreNotification';
import { popupFrom } from '@/notifications/manager/noticePopup';
import type { NoticeFinderInput } from '@/notifications/noticeFinders';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { stepEndingNotice } from '../assisted/stepEndingNotice';
import { arrivalNotice } from '../proactive/arrivalNotice';

interface CoolInput extends NoticeFinderInput {
  isWidgetRefFoodExpirationNotificationActive: boolean;
  /**
   * Takes the address of the notice's appliance, because useCoolNotification ignores the call
   * unless the stored timer belongs to that appliance.
   */
  setExpiredAssistedRecipeTimer: (macAddress?: string) => void;
}

const { toggleWidgetRefFoodExpirationNotification } = notificationsSlice.actions;

/** Refrigerators, freezers and wine cellars. */
export const findCoolNotification = (given: CoolInput) =>
  popupFrom(
    {
      PROACTIVE_TEMPERATURE: { picture: 'notice-cold', cancelLabel: 'NOTICES.NO_THANKS' },
      SUPERMARKET_ARRIVAL: arrivalNotice,
      ASSISTED_RECIPE_STEP_ENDING: stepEndingNotice(given.setExpiredAssistedRecipeTimer),
      DOOR_OPEN: { isAlarm: true, title: 'NOTICES.COOL.DOOR_TITLE', message: 'NOTICES.COOL.DOOR' },
      FOOD_EXPIRATION: {
        ...toAppliance,
        picture: 'notice-food',
        title: 'NOTICES.COOL.FOOD_TITLE',
        message: 'NOTICES.COOL.FOOD',
        // Runs when the notice ends. The action is a toggle, so it is dispatched only while the
        // flag is set; otherwise ending the notice could set it.
        onEnd({ dispatch }) {
          if (given.isWidgetRefFoodExpirationNotificationActive) dispatch(toggleWidgetRefFoodExpirationNotification());
        },
      },
    },
    given,
  );

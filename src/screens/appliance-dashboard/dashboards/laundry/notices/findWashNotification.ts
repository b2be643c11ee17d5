/*
 * Turns a notice about a washing machine, dryer or dishwasher into a popup. The finder at the end
 * asks `popupTypeOf` first: if it gives a type, `endOfCycleRequest` answers, otherwise `popupFrom`
 * gets the table of rows. A row holds a picture, texts and handlers, and small factories build the
 * rows that share a pattern. The handlers receive the notice, the state and `dispatch` as
 * arguments, so they need no hooks and run outside of components.
 */
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { mapApplianceAttributes } from '@/appliances/model/ApplianceCommands';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { openDashboard } from '@/notifications/actions/openDashboard';
import { openPage } from '@/notifications/actions/openPage';
import { endOfCycleRequest } from '@/notifications/end-of-cycle/endOfCycleRequest';
import { popupTypeOf } from '@/notifications/end-of-cycle/model/reminder';
import { actionOf } from '@/notifications/manager/confirmNotice';
import { toAppliance } from '@/notifications/manager/findCoreNotification';
import { hideNotice, popupFrom, type NoticeRow, type NoticeRows } from '@/notifications/manager/noticePopup';
import { DISHWASHER_MODAL_TYPE, type DishwasherModalType } from '@/notifications/model/modalTypes';
import { isAction } from '@/notifications/model/readNotice';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import type { NoticeFinder, NoticeFinderInput } from '@/notifications/noticeFinders';
import { modalsSlice, setDishWasherModal, setDishWasherModalAction } from '@/notifications/state/modalsSlice';
import { notificationsSlice, setNotificationSetting } from '@/notifications/state/notificationsSlice';
import { storeFeedbackSlice } from '@/screens/content/rating/state/storeFeedbackSlice';
import { remindLater } from '../goodnight/goodnightThunks';
import { washingSlice } from '../state/washingSlice';

/** The main button opens the help with instructions. */
const filterRow = (title: string, paramsOf: (given: NoticeFinderInput) => object): NoticeRow => ({
  picture: 'notice-care',
  title,
  message: 'NOTICES.WASH.FILTER',
  confirmLabel: 'GLOBALS.GENERAL.READ_TUTORIAL',
  cancelLabel: 'GLOBALS.GENERAL.WILL_DO_LATER',
  // A notice without a unit goes straight to the help. One with a unit needs the dashboard first,
  // and if that can't be opened, the help stays closed too.
  onConfirm(given) {
    const { activeNotification, appliance, dispatch } = given;
    // Only the dashboard has the switch back to the other unit.
    if (activeNotification.unit && !openDashboard(activeNotification)) return;
    // `paramsOf` runs only at the press. Its fields are spread last, so they would replace a title
    // or appliance of the same name.
    const params = { title, activeAppliance: appliance, ...paramsOf(given) };
    // `openPage` returns a list of actions, which are dispatched in its order.
    for (const action of openPage(Screen.ApplianceHelp, params)) dispatch(action);
  },
});

const autodoseRow = (title: string): NoticeRow => ({
  picture: 'notice-detergent',
  title,
  message: 'NOTICES.WASH.AUTODOSE',
  hideBy: hideNotice,
});

/** If a dashboard has triggered this popup, it may have stored an action for the main button. */
const dishwasherRow = (flag: DishwasherModalType, title: string, message: string): NoticeRow => ({
  picture: 'notice-salt',
  title,
  message,
  // The stored value isn't necessarily an action, as `onEnd` leaves an empty object behind. Hence
  // the check before it's dispatched.
  onConfirm({ activeNotification, state, dispatch }) {
    const action = modalsSlice.selectors.getDishWasherModalsAction(state);
    if (isAction(action)) dispatch(actionOf(activeNotification, action));
  },
  // Resets the flag and the action together. The store has one action for all dishwasher popups,
  // not one per type, so a leftover would be run by the main button of the next popup.
  onEnd({ dispatch }) {
    dispatch(setDishWasherModal({ type: flag, isVisible: false }));
    dispatch(setDishWasherModalAction({}));
  },
});

/**
 * These flags tell the dishwasher popups apart in the store. They aren't the same as the row keys:
 * the row MISSING_SALT uses the flag MISSING_SALT_WITH_SENSOR.
 */
const { AUTO_CYCLE_STATISTICS, MISSING_RINSE_AID, MISSING_SALT_WITH_SENSOR, MISSING_SALT_WITHOUT_SENSOR } =
  DISHWASHER_MODAL_TYPE;

/** "Don't show this again" changes the notification setting, where the person can enable it again. */
const reminderRow = (picture: NoticeRow['picture']): NoticeRow => ({
  picture,
  hideBy: ({ macAddress, unit }) =>
    setNotificationSetting({ data: { geoEndOfCycle: false }, applianceId: macAddress, unit }),
});

/**
 * Where a row spreads the result of a factory, its own fields have to come after it to win.
 * AUTO_CYCLE_STATISTICS, for example, gets 'notice-salt' from `dishwasherRow` and replaces it with
 * 'notice-dishes'.
 */
const rows: NoticeRows = {
  END_CYCLE_REMINDER: reminderRow('notice-laundry'),
  END_CYCLE_REMINDER_DW: reminderRow('notice-dishes'),
  TD_FILTER_E07: filterRow('TROUBLESHOOTING:GENERAL:TD.GENERAL.E07:TITLE', ({ appliance, state }) => {
    // The drying technology isn't part of the notice. It's derived from the model's attributes,
    // which the store keeps with the appliance's commands.
    const model = appliancesSlice.selectors.getCommandsOf(state, appliance?.macAddress ?? '')?.applianceModel;
    const tdDryingTechnology = mapApplianceAttributes(model?.attributes).structure;
    return { tutorial: TutorialParamsApplianceHelp.FILTER_CLEANING, tdDryingTechnology };
  }),
  LINT_FILTER: {
    ...filterRow('WASHING_CMD&CTRL.FILTER_CLEANING.TITLE', () => ({
      tutorial: TutorialParamsApplianceHelp.LINT_CLEANING,
      header: translate('WASHING_CMD&CTRL.FILTER_CLEANING.HEADER'),
    })),
    hideBy: hideNotice,
  },
  WATER_TANK_FULL: {
    picture: 'notice-water-tank',
    // Afterwards the dashboard shows a note instead of a second popup.
    onEnd: ({ activeNotification: { macAddress }, dispatch }) =>
      macAddress && dispatch(washingSlice.actions.setIsWaterBoxFullAsError({ macAddress, isError: true })),
  },
  DOSIVANT_TANK_EXHAUSTED: { picture: 'notice-detergent' },
  AUTODOSE_DETERGENT: autodoseRow('NOTICES.WASH.DETERGENT_LOW'),
  AUTODOSE_SOFTENER: autodoseRow('NOTICES.WASH.SOFTENER_LOW'),
  AUTODOSE_DETERGENT_AND_SOFTENER: autodoseRow('NOTICES.WASH.BOTH_LOW'),
  END_CYCLE_ONLY_CHECK_UP: {
    ...toAppliance,
    picture: 'notice-care',
    title: 'NOTICES.WASH.CHECK_UP_DONE',
    // After a successful check-up the person is asked for a rating in the store.
    onEnd: ({ dispatch }) => dispatch(storeFeedbackSlice.actions.openStoreFeedback()),
  },
  RESUME_CYCLE_SPINNING_PHASE: {
    picture: 'notice-laundry',
    // The notice may be confirmed long after it arrived, so the handler checks the appliance again
    // before it resumes anything.
    onConfirm({ activeNotification, dispatch }) {
      const { confirmAction, macAddress: applianceId } = activeNotification;
      // A notice with its own `confirmAction` isn't handled here, and without an address there is
      // no appliance to resume.
      if (confirmAction || !applianceId) return;
      openDashboard(activeNotification);
      // By now it may be another program that is paused.
      dispatch((_, getState) => {
        // Reads the status through `getState` at the moment of the dispatch, not from the `state`
        // that was passed in with the notice. If the status has changed from 'GNPAUSE' to
        // 'WASHING', for example, no command is sent.
        if (appliancesSlice.selectors.getStatusOf(getState(), applianceId) === 'GNPAUSE')
          dispatch(notificationsSlice.actions.resumeProgram({ applianceId, unit: activeNotification.unit }));
      });
    },
    // Also after "yes", as the command may fail.
    onEnd: ({ activeNotification: { macAddress }, dispatch }) => macAddress && dispatch(remindLater(macAddress)),
  },
  MISSING_SALT: dishwasherRow(MISSING_SALT_WITH_SENSOR, 'NOTICES.WASH.SALT_TITLE', 'NOTICES.WASH.SALT'),
  MISSING_SALT_WITHOUT_SENSOR: dishwasherRow(
    MISSING_SALT_WITHOUT_SENSOR,
    'NOTICES.WASH.CHECK_SALT_TITLE',
    'NOTICES.WASH.SALT',
  ),
  MISSING_RINSE_AID: dishwasherRow(MISSING_RINSE_AID, 'NOTICES.WASH.RINSE_AID_TITLE', 'NOTICES.WASH.RINSE_AID'),
  AUTO_CYCLE_STATISTICS: {
    ...dishwasherRow(AUTO_CYCLE_STATISTICS, 'NOTICES.WASH.AUTO_CYCLE_TITLE', 'NOTICES.WASH.AUTO_CYCLE'),
    picture: 'notice-dishes',
  },
};

/** Washing machines, dryers and dishwashers. */
export const findWashNotification: NoticeFinder = (given) =>
  popupTypeOf(given.activeNotification) ? endOfCycleRequest(given) : popupFrom(rows, given);

/*
 * Asks before an action that would interfere with an energy plan, and holds the texts for it.
 * despiteEnergyPlan looks for the plan and, if there is one, opens a popup made from modalContent,
 * whose confirmation ends the plan and then runs the action. showToasts is separate from this and
 * only picks one of two messages.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { endPlan } from '@/scheduling/smart-energy/endPlan';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { Notify } from '../../../model/Notify';

const { COOL_ID } = NotificationIds;

const questions = {
  change: {
    title: 'AC.DASHBOARD.SMART_GRID_POPUP_CHANGE_PROGRAM_TITLE',
    description: 'AC.DASHBOARD.SMART_GRID_POPUP_CHANGE_PROGRAM_DESCRIPTION',
    primaryButton: 'AC.DASHBOARD.SMART_GRID_POPUP_CHANGE_PROGRAM_PRIMARY_BTN',
    secondaryButton: 'GLOBALS.GENERAL.CANCEL',
  },
  stop: {
    title: 'AC.DASHBOARD.SMART_GRID_POPUP_STOP_PROGRAM_TITLE',
    description: 'WASHING_CMD&CTRL.DASHBOARD_SMARTGRID_ALERTS.SMART_GRID_POPUP_STOP_PROGRAM_DESCRIPTION',
    primaryButton: 'AC.DASHBOARD.SMART_GRID_POPUP_STOP_PROGRAM_PRIMARY_BTN',
    secondaryButton: 'GLOBALS.GENERAL.CANCEL',
  },
  start: {
    title: 'AC.DASHBOARD.SMART_GRID_POPUP_START_PROGRAM_TITLE',
    description: 'AC.DASHBOARD.SMART_GRID_POPUP_START_PROGRAM_SUBTITLE',
    primaryButton: 'AC.DASHBOARD.SMART_GRID_POPUP_START_PROGRAM_PRIMARY_BTN',
    secondaryButton: 'GLOBALS.GENERAL.NO_CANCEL',
  },
};
type Intervention = keyof typeof questions;

/**
 * The table holds keys, which are translated at each call and not when the module loads. Changing
 * and stopping ask for a red background, starting doesn't.
 */
export const modalContent = (kind: Intervention, onConfirm?: () => void) => ({
  title: translate(questions[kind].title),
  description: translate(questions[kind].description),
  primaryButton: translate(questions[kind].primaryButton),
  secondaryButton: translate(questions[kind].secondaryButton),
  // Without onConfirm the button's handler does nothing.
  buttonHandler: () => onConfirm?.(),
  isBgRed: kind !== 'start',
});

export const showToasts = (kind: 'smart_grid' | 'schedule', { toastMessage }: Notify) =>
  kind === 'smart_grid'
    ? toastMessage(COOL_ID.AC_DASH_HEADER_SMART_GRID_TOAST, {
        message: translate('AC.DASHBOARD.SMART_GRID_TOAST_MESSAGE'),
      })
    : toastMessage(COOL_ID.AC_DASH_HEADER_DISABLE_SINGLE_SCHEDULE_TOAST, {
        message: translate('AC.DASHBOARD.TOAST_DISABLED_SINGLE_SCHEDULE'),
      });

/** Runs the action at once if the unit has no energy plan. Otherwise it asks for confirmation, and ends the plan. */
export const despiteEnergyPlan =
  (macAddress: string, kind: Intervention, notify: Notify, act: () => void): AppThunk =>
  (dispatch, getState) => {
    // Read when the thunk runs, so it's the plan of that moment. The popup's callback later ends
    // this same plan.
    const plan = configSlice.selectors.getSmartGridPlan(getState(), macAddress);
    if (!plan) return act();
    // Confirming dispatches the end of the plan first and then acts, without waiting for a result.
    const { primaryButton, secondaryButton, buttonHandler, ...popup } = modalContent(kind, () => {
      dispatch(endPlan(plan));
      act();
    });
    // The popup names its button fields differently, so they are passed one by one, and the rest
    // goes through popup. The secondary button gets no handler here, so cancelling neither ends
    // the plan nor runs the action.
    notify.immersivePopup(COOL_ID.AC_SMART_GRID_IMMERSIVE, {
      ...popup,
      primaryButtonText: primaryButton,
      secondaryButtonText: secondaryButton,
      onPressPrimaryButton: buttonHandler,
    });
  };

/*
 * Asks for confirmation before a manual change ends a running energy plan. The wish comes back
 * unchanged if there is no plan or the user agrees, and CANCEL comes back otherwise. It is never
 * altered here, so this works for a wish of any type.
 */
import { translate } from '@/app/core/translate';
import { CANCEL, type Asking } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { configSlice } from '@/services/configuration/state/configSlice';
import { endEnergyPlan } from './endEnergyPlan';

/** Changing the mode or temperature manually ends the heater's energy plan, so that needs a confirmation. */
export async function askAboutEnergyPlan<Wish>(wish: Wish, { macAddress, getState, dispatch, popup }: Asking) {
  if (!configSlice.selectors.getSmartGridPlan(getState(), macAddress)) return wish;
  const answer = await popup((say) => ({
    id: NotificationIds.WATER_HEATER.SMART_SOLAR_CHANGE_TEMPERATURE,
    notificationTypes: 'immersivePopup',
    props: {
      title: translate('WH_CMD&CTRL.SMART_SOLAR.CHANGE_TEMPERATURE_TITLE'),
      description: translate('AC.DASHBOARD.SMART_GRID_POPUP_CHANGE_PROGRAM_DESCRIPTION'),
      primaryButtonText: translate('AC.DASHBOARD.SMART_GRID_POPUP_CHANGE_PROGRAM_PRIMARY_BTN'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      isBgRed: true,
      // The primary button is the one that gives this answer, and the check below must use the
      // same word.
      onPressPrimaryButton: () => say('change'),
    },
  }));
  // Any other answer leaves the plan running. The plan is ended only after this check, and before
  // the wish is passed on.
  if (answer !== 'change') return CANCEL;
  dispatch(endEnergyPlan(macAddress));
  return wish;
}

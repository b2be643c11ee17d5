/*
 * Builds the handler for adding a schedule, which takes one of three ways. Without a provider it
 * opens the form directly, and with a provider but no plan it opens the page of choices. With both
 * it asks in a popup first, and only the primary button there ends the plan and moves on to the
 * choices.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';
import { configSlice } from '@/services/configuration/state/configSlice';
import { getProviderName } from '../../laundry/state/dashboardFacts';
import { endEnergyPlan } from '../endEnergyPlan';

const { navigate } = NavigationService;
/**
 * The same id pushes the popup and tells whether it has been pushed already.
 */
const id = NotificationIds.WATER_HEATER.DEACTIVATE_SMART_SOLAR_NEW_SCHEDULE;

/**
 * Opens the form for a new schedule. With an energy provider the person can choose a flexible time instead. An existing
 * energy plan is ended first.
 */
export function useAddSchedule() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const hasProvider = useAppSelector((state) => !!getProviderName(state));
  const hasPlan = useAppSelector((state) => !!configSlice.selectors.getSmartGridPlan(state, macAddress));
  const { immersivePopup, isAlreadyPushed } = usePageNotification();

  // Used both without a plan and after confirming, so that the two ways end on the same page.
  const chooseWho = () => navigate(Screen.StandardSmartPrograms);
  return () => {
    // Comes before the check for a plan, so without a provider no popup is shown and no plan is
    // ended.
    if (!hasProvider) return navigate(Screen.AddProgramSchedule);
    if (!hasPlan) return chooseWho();
    // Keeps a repeated tap from pushing the popup a second time.
    if (isAlreadyPushed(id)) return;
    immersivePopup(id, {
      title: translate('WH_CMD&CTRL.SMART_SOLAR.DEACTIVATE_NEW_SCHEDULE_TITLE'),
      description: translate('WH_CMD&CTRL.SMART_SOLAR.DEACTIVATE_NEW_SCHEDULE_DESCRIPTION'),
      primaryButtonText: translate('WC.DELETE_BOTTLE.YES_PROCEED'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      isBgRed: true,
      // Cancel has no handler of its own, so it leaves the plan as it is. After confirming, the
      // page opens without waiting for a result of ending the plan.
      onPressPrimaryButton() {
        dispatch(endEnergyPlan(macAddress));
        chooseWho();
      },
    });
  };
}

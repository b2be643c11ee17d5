import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { ProviderType } from '@/services/configuration/model/configEnums';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import { setSmartGridOptionsFunction } from './model/setSmartGridOptionsFunction';
import { openDashboard } from './openDashboard';

const id = NotificationIds.WASH_ID.DRY_DASHBOARD_CHECK_UP_REQUIRED_IMMERSIVE;

/** Asks whether to cancel a planned start. The dashboard shows the result. */
export function useCancelPlan(appliance: ApplianceRecord, options?: SmartGridOptions, providerName?: string) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { immersivePopup, isAlreadyPushed } = useNotification();

  function cancel() {
    if (isDemoMode) return void dispatch(demoSlice.actions.setShowToast(true));
    const save = (next: SmartGridOptions) => dispatch(configSlice.actions.setSmartGridOptions(next));
    setSmartGridOptionsFunction(save, appliance, options, {}, options?.provider ?? providerName, false);
    openDashboard();
  }

  return () => {
    if (isAlreadyPushed(id)) return;
    immersivePopup(id, {
      title: translate(
        providerName === ProviderType.EDF
          ? 'SMART_ENERGY_START.SMART_GRID_POPUP_CANCEL'
          : 'WASHING_CMD&CTRL.DASHBOARD_SMARTGRID_ALERTS.SMART_GRID_POPUP_CANCEL_PROGRAM_TITLE',
      ),
      description: translate('WASHING_CMD&CTRL.DASHBOARD_SMARTGRID_ALERTS.SMART_GRID_POPUP_CANCEL_PROGRAM_DESCRIPTION'),
      primaryButtonText: translate(
        'WASHING_CMD&CTRL.DASHBOARD_SMARTGRID_ALERTS.SMART_GRID_POPUP_CANCEL_PROGRAM_PRIMARY_BTN',
      ),
      secondaryButtonText: translate(
        'WASHING_CMD&CTRL.DASHBOARD_SMARTGRID_ALERTS.SMART_GRID_POPUP_CANCEL_PROGRAM_SECONDARY_BTN',
      ),
      isBgRed: true,
      onPressPrimaryButton: cancel,
    });
  };
}

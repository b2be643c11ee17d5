/*
 * Offers a way to cancel a planned start: ask opens a pop-up, and its primary button submits the
 * cancelling thunk. That thunk has setSmartGridOptionsFunction work on the plan's options, with a
 * callback that dispatches endPlan. The caller gets ask and a flag that tells whether the change
 * was saved.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { translate } from '@/app/core/translate';
import type { AppThunk } from '@/app/core/storeHandle';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { isProvider, ProviderType } from '@/services/configuration/model/configEnums';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { endPlan } from './endPlan';
import { setSmartGridOptionsFunction } from './model/setSmartGridOptionsFunction';

const id = NotificationIds.WASH_ID.DRY_DASHBOARD_CHECK_UP_REQUIRED_IMMERSIVE;

/** Asks whether to cancel a planned start. The dashboard opens without waiting for the answer, as it shows the result. */
export function useCancelPlan(appliance: ApplianceRecord, options?: SmartGridOptions, providerName?: string) {
  const { submit, isSaved } = useChange({ isOnlyShownInDemo: true });
  const { immersivePopup, isAlreadyPushed } = useNotification();

  // Resolves to true without awaiting the work it has started, so the result says that cancelling
  // has begun, not that it has succeeded.
  const cancel: AppThunk<Promise<boolean>> = async (dispatch) => {
    const end = (next: SmartGridOptions) => dispatch(endPlan(next, true));
    // The provider stored with the plan comes before the name passed in, which is used only if the
    // options carry none.
    setSmartGridOptionsFunction(end, appliance, options, {}, options?.provider ?? providerName, false);
    return true;
  };

  function ask() {
    // A second press while the pop-up is already pushed doesn't add another.
    if (isAlreadyPushed(id)) return;
    immersivePopup(id, {
      title: translate(
        isProvider(providerName, ProviderType.EDF)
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
      // Only this button cancels; no handler is given here for the secondary one.
      onPressPrimaryButton: () => submit(cancel, showDashboard),
    });
  }
  return { ask, isCancelled: isSaved };
}

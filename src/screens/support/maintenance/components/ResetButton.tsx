import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { resetActions } from '../resetActions';

const { MAINTENANCE_RESET_COUNTER } = NotificationIds.WASH_ID;

export function ResetButton({ appliance, counterName }: { appliance: ApplianceRecord; counterName: CounterName }) {
  const dispatch = useAppDispatch();
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const { immersivePopup, isAlreadyPushed } = useNotification();

  function reset() {
    // Counters don't change in the demo.
    const actions = isDemoMode ? [demoSlice.actions.setShowToast(true)] : resetActions(appliance, counterName);
    for (const action of actions) dispatch(action);
  }

  function ask() {
    if (isAlreadyPushed(MAINTENANCE_RESET_COUNTER)) return;
    immersivePopup(MAINTENANCE_RESET_COUNTER, {
      title: translate('MAINTENANCE.RESET_COUNTER_POPUP.TITLE'),
      description: translate('MAINTENANCE.RESET_COUNTER_POPUP.SUBTITLE'),
      primaryButtonText: translate('GLOBALS.GENERAL.CONFIRM'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      isCloseButtonVisible: true,
      onPressPrimaryButton: reset,
    });
  }

  return <Button.Action size="sm" variant="secondary" label={translate('MAINTENANCE.RESET_COUNTER')} onPress={ask} />;
}

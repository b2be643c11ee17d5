/*
 * Resets one maintenance counter after a confirmation. A press opens a popup, whose primary button
 * hands the reset to outsideDemo; the reset then dispatches what resetActions gives for this
 * appliance and counter.
 */
import { Button } from '@/_shared/design-system/components/button/Button';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { resetActions } from '../resetActions';

const { MAINTENANCE_RESET_COUNTER } = NotificationIds.WASH_ID;

export function ResetButton({ appliance, counterName }: { appliance: ApplianceRecord; counterName: CounterName }) {
  const dispatch = useAppDispatch();
  const outsideDemo = useOutsideDemo();
  const { immersivePopup, isAlreadyPushed } = useNotification();

  function reset() {
    // Dispatches in the order of the list, without waiting for the outcome of one action before
    // the next.
    for (const action of resetActions(appliance, counterName)) dispatch(action);
  }

  function ask() {
    // A second press while the popup is already pushed does nothing, so the question isn't
    // stacked.
    if (isAlreadyPushed(MAINTENANCE_RESET_COUNTER)) return;
    immersivePopup(MAINTENANCE_RESET_COUNTER, {
      title: translate('MAINTENANCE.RESET_COUNTER_POPUP.TITLE'),
      description: translate('MAINTENANCE.RESET_COUNTER_POPUP.SUBTITLE'),
      primaryButtonText: translate('GLOBALS.GENERAL.CONFIRM'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      isCloseButtonVisible: true,
      // The other button gets no handler here, so a cancelled question leaves the counter as it
      // is.
      onPressPrimaryButton: () => outsideDemo(reset),
    });
  }

  return <Button.Action size="sm" variant="secondary" label={translate('MAINTENANCE.RESET_COUNTER')} onPress={ask} />;
}

/*
 * Offers a button that adds a schedule, or explains the lost connection if the heater is offline.
 * The reach decides the press handler, the disabled state and the reason text.
 */
import { Button } from '@/_shared/design-system/components/button/Button';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';
import { useReach } from '../../../components/useReach';
import { canDrive } from '../../../model/reach';
import { explainNoConnection } from '../../laundry/popups/explanations';
import { useAddSchedule } from '../schedules/useAddSchedule';

const id = NotificationIds.WASH_ID.WASH_DASHBOARD_IMMERSIVE_ALERT;

/** Creates a new schedule. If the heater is offline, it explains how to reconnect it instead. */
export function ScheduleButton({ macAddress }: { macAddress: string }) {
  const reach = useReach(macAddress);
  const addSchedule = useAddSchedule();
  const { immersivePopup } = usePageNotification();
  // Offline is kept apart from other obstacles because the button must stay pressable to open the
  // explanation. Any other reach that canDrive rejects disables the button, with the title of that
  // reach as the reason.
  const isOffline = reach === 'OFFLINE';
  return (
    <Button.Action
      isFullWidth
      variant="secondary"
      iconMonochromeName="icon.cross.schedule"
      label={translate('HPWH.SETTINGS.SCHEDULE')}
      isDisabled={!canDrive(reach) && !isOffline}
      disabledReason={translate(`APPLIANCE_DASHBOARD.${reach}_TITLE`)}
      onPress={isOffline ? () => explainNoConnection((popup) => immersivePopup(id, popup)) : addSchedule}
      testID="Schedule"
    />
  );
}

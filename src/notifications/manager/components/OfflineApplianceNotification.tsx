/*
 * Asks the user to acknowledge that a machine with `isVesko` has lost its connection. It keeps no
 * state: the caller passes the offline record and has to remember the confirmation, or the modal
 * stays.
 */
import { Icon } from '@/_shared/design-system/components/icon/Icon';
import { ConfirmModal } from '@/_shared/kuv-ui/components/modals/ConfirmModal';
import { translate } from '@/app/core/translate';
import { EventType } from '@/appliances/model/Appliance';
import { getApplianceName } from '@/appliances/model/applianceNames';
import type { LastOffline } from '@/appliances/state/appliancesSlice';
import { GlyphMap } from '@/generated/icons/glyphs';

interface OfflineApplianceNotificationProps {
  /**
   * Null or undefined means that no appliance has gone offline, and nothing is drawn.
   */
  applianceOffline?: Pick<LastOffline, 'status' | 'isVesko'> | null;
  onConfirmClick: () => void;
}

/** A washing machine with the detergent pass can't be used without its connection. */
export function OfflineApplianceNotification({ applianceOffline, onConfirmClick }: OfflineApplianceNotificationProps) {
  // The first check also covers a missing record, as its status is then undefined, so `isVesko`
  // can be read without another guard. A disconnected appliance without `isVesko` gets no modal.
  if (applianceOffline?.status !== EventType.DISCONNECTED || !applianceOffline.isVesko) return null;
  return (
    <ConfirmModal
      title={translate('WM.NOTIFICATIONS_LIST.PVX_VESKO_HOME_DISABLED_INFO_TITLE', {
        applianceName: getApplianceName('WM'),
      })}
      subtitle={translate('WM.NOTIFICATIONS_LIST.PVX_VESKO_HOME_DISABLED_INFO_MESSAGE')}
      confirmText="GLOBALS.GENERAL.GOT_IT"
      onConfirmClick={onConfirmClick}
      hideCancelButton
      iconLeftAbsolute
    >
      <Icon.Monochrome name={GlyphMap['exclamation-triangle']} size="md" />
    </ConfirmModal>
  );
}

import { translate } from '@/app/core/translate';
import type { Notifications } from '@/notifications/useNotification';

/** Shows that the oven has lost the connection to its probe. */
export const renderPopupDisconnectProbe = ({ immersivePopupV2 }: Notifications, onConfirm: () => void = () => {}) =>
  immersivePopupV2('', {
    illustrationName: 'DANGER',
    contents: [
      { title: translate('PROBE.CALL.DISCONNECTED_TITLE'), description: translate('PROBE.OVEN.DISCONNECTED') },
    ],
    primaryButton: { label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: onConfirm },
  });

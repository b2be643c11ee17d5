/*
 * Maps a simple confirmation onto the queue's immersive popup, which does the removal and calls
 * the handlers. The confirm text is a translation key and is translated here, while title and
 * subtitle are passed as they come.
 */
import { translate } from '@/app/core/translate';
import type { ModalPopupProps } from '../model/NotificationRequest';
import type { Closable } from './Closable';
import { ImmersivePopupNotification } from './ImmersivePopupNotification';

/** A question with "yes" and "no". */
export function ModalNotification({
  uuid,
  onClose,
  title,
  subtitle,
  children,
  confirmText = 'GLOBALS.GENERAL.CONFIRM',
  hideCancelButton = false,
  onConfirmClick,
  onCancelClick,
}: ModalPopupProps & Closable) {
  // Cancelling and pressing the backdrop share one handler, so the caller can't tell them apart.
  return (
    <ImmersivePopupNotification
      uuid={uuid}
      onClose={onClose}
      title={title}
      description={subtitle}
      primaryButtonText={translate(confirmText)}
      onPressPrimaryButton={onConfirmClick}
      secondaryButtonText={translate('GLOBALS.GENERAL.CANCEL')}
      noSecondaryButton={hideCancelButton}
      onPressSecondaryButton={onCancelClick}
      onBackdropPress={onCancelClick}
    >
      {children}
    </ImmersivePopupNotification>
  );
}

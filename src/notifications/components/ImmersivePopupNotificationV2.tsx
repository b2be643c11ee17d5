/*
 * Adapts a standard popup to the queue by replacing the handlers of its up to three buttons and of
 * its closing. They share one guard, and each of them also removes the notice by its uuid.
 */
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import type { NotificationProps } from '../model/NotificationRequest';
import type { Closable } from './Closable';
import { useOnce } from './useOnce';

/** A standard popup of the queue. It only has a close button if its caller allows that. */
export function ImmersivePopupNotificationV2({
  uuid = '',
  id: _,
  onClose,
  primaryButton,
  secondaryButton,
  ghostButton,
  onCloseHandler,
  ...popup
}: NotificationProps['immersivePopupV2'] & Closable) {
  const once = useOnce();
  const close = () => onClose?.(uuid);
  // Copies the button with a new onPress and leaves the caller's record untouched. A missing
  // button stays undefined, so none is added.
  const closing = (button: ButtonRecord | undefined) =>
    button && { ...button, onPress: () => once(() => button.onPress?.(), close) };

  // An absent onCloseHandler is passed on as undefined instead of being wrapped, as a wrapper
  // would look like permission to close.
  return (
    <Popup.Standard
      {...popup}
      primaryButton={closing(primaryButton)}
      secondaryButton={closing(secondaryButton)}
      ghostButton={closing(ghostButton)}
      onCloseHandler={
        onCloseHandler &&
        (() =>
          once(() => {
            // Here the notice is removed before the caller's handler runs, within the same step.
            close();
            onCloseHandler();
          }))
      }
    />
  );
}

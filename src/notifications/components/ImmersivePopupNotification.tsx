/*
 * Connects a popup to the queue: each button or closing handler is wrapped so that the caller's
 * callbacks and the removal by uuid go through one shared guard. It also mirrors the checkbox
 * state, since it needs that to store the choice not to see the popup again.
 */
import { useState } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import type { NotificationProps } from '../model/NotificationRequest';
import { popupsSlice } from '../state/popupsSlice';
import type { Closable } from './Closable';
import { ImmersivePopup } from './ImmersivePopup';
import { useOnce } from './useOnce';

/** An immersive popup of the queue. Any way of closing it removes it. */
export function ImmersivePopupNotification({
  uuid = '',
  id = '',
  onClose,
  dontShowPopupAgainCheckboxVisible: canBeHidden = false,
  ...popup
}: NotificationProps['immersivePopup'] & Closable) {
  const dispatch = useAppDispatch();
  const once = useOnce();
  const [isTicked, setIsTicked] = useState(false);
  // Builds a handler that calls the given ones in order with the same arguments, skipping
  // undefined ones, and hands over the removal from the queue as a second step.
  const answered =
    <Args extends unknown[]>(...handlers: (((...args: Args) => void) | undefined)[]) =>
    (...args: Args) =>
      once(
        () => handlers.forEach((handler) => handler?.(...args)),
        () => onClose?.(uuid),
      );
  // Taken out because this component calls the completion itself. The prop is overridden with
  // undefined below; otherwise ImmersivePopup would call it as well.
  const { completeImmersivePopup: complete, ignoreCompleteOnPrimaryPress } = popup;

  const tick = (isChecked: boolean) => {
    popup.checkboxButtonAction?.(isChecked);
    setIsTicked(isChecked);
  };
  // Stores the choice only if the checkbox was offered and ticked.
  const hide = () => canBeHidden && isTicked && dispatch(popupsSlice.actions.hidePopup(id));
  // A question that was cancelled comes again. Where there's nothing to cancel, closing is a "yes".
  const leave = popup.noSecondaryButton ? hide : undefined;

  // The overrides have to follow the spread to take effect. Resetting the checkbox text brings
  // back the standard one, so an unticked box doesn't disable the primary button as a consent
  // would.
  return (
    <ImmersivePopup
      {...popup}
      {...(canBeHidden && { hasCheckboxButton: true, checkboxButtonText: undefined })}
      checkboxButtonAction={tick}
      completeImmersivePopup={undefined}
      onPressPrimaryButton={answered<[isChecked: boolean]>(
        hide,
        popup.onPressPrimaryButton,
        ignoreCompleteOnPrimaryPress ? undefined : () => complete?.(),
      )}
      onPressSecondaryButton={answered(popup.onPressSecondaryButton)}
      onPressCloseButton={answered(leave, popup.onPressCloseButton, complete)}
      onBackdropPress={answered(leave, popup.onBackdropPress, complete)}
    />
  );
}

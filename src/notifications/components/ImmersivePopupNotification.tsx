import { logger } from '@/app/core/logger';
import type { NoticeProps } from '../model/notices';
import { NotificationRepository } from '../NotificationRepository';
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
}: NoticeProps['immersivePopup'] & Closable) {
  const once = useOnce();
  const answered =
    <Args extends unknown[]>(...handlers: (((...args: Args) => void) | undefined)[]) =>
    (...args: Args) =>
      once(() => {
        try {
          for (const handler of handlers) handler?.(...args);
        } finally {
          onClose?.(uuid);
        }
      });
  const { completeImmersivePopup: complete, ignoreCompleteOnPrimaryPress } = popup;

  const tick = (isChecked: boolean) => {
    popup.checkboxButtonAction?.(isChecked);
    if (!canBeHidden || id === '') return;
    void NotificationRepository.create({ uuid: id, dontShowAgain: isChecked }).then((result) =>
      logger.log('NOTIFICATION::CREATE', id, result),
    );
  };

  return (
    <ImmersivePopup
      {...popup}
      {...(canBeHidden && { hasCheckboxButton: true, checkboxButtonText: undefined })}
      checkboxButtonAction={tick}
      completeImmersivePopup={undefined}
      onPressPrimaryButton={answered(
        popup.onPressPrimaryButton,
        ignoreCompleteOnPrimaryPress ? undefined : () => complete?.(),
      )}
      onPressSecondaryButton={answered(popup.onPressSecondaryButton)}
      onPressCloseButton={answered(popup.onPressCloseButton, complete)}
      onBackdropPress={answered(popup.onBackdropPress, complete)}
    />
  );
}

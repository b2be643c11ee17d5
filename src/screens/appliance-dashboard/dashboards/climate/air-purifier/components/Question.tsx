/*
 * Asks a question with a yes and a way out in a popup. Every answer runs `onClose` first; a yes
 * then runs `onConfirm`, while the cancel button and the popup's own close handler run `onCancel`.
 */
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { translate } from '@/app/core/translate';

interface QuestionProps {
  isVisible: boolean;
  title: string;
  description: string;
  confirmLabel: string;
  cancelLabel?: string;
  onConfirm: () => void;
  /** However it's left, also just before `onConfirm`. */
  onClose: () => void;
  /** It was left without a yes. */
  onCancel?: () => void;
  /**
   * Gives the yes button the danger look and a delete icon.
   */
  isDestructive?: boolean;
}

export function Question(props: QuestionProps) {
  const { isVisible, title, description, confirmLabel, onConfirm, onClose, onCancel, isDestructive } = props;
  function cancel() {
    onClose();
    onCancel?.();
  }
  return (
    <Popup.Standard
      isVisible={isVisible}
      contents={[{ title, description }]}
      primaryButton={{
        label: confirmLabel,
        variant: isDestructive ? 'dangerPrimary' : undefined,
        iconMonochromeName: isDestructive ? 'icon.cross.delete' : undefined,
        onPress() {
          // Has to come first: if `onConfirm` opens another overlay, a later `onClose` could shut
          // it again.
          onClose();
          onConfirm();
        },
        testID: 'answer-yes',
      }}
      ghostButton={{ label: props.cancelLabel ?? translate('GLOBALS.GENERAL.CANCEL'), onPress: cancel }}
      onCloseHandler={cancel}
    />
  );
}

import { Popup } from '@/_shared/design-system/components/popup/Popup';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';

interface QuestionDialogProps {
  isVisible?: boolean;
  title: string;
  description: string;
  /** The "yes": red for something that can't be undone. */
  button: Pick<ButtonRecord, 'label' | 'variant' | 'testID'>;
  cancelLabel?: string;
  /** The "yes" is being carried out, and the dialog stays until that has ended. */
  isSaving?: boolean;
  /** Also called with false when the dialog is closed. */
  onAnswer: (isConfirmed: boolean) => void;
}

/** Asks before something is done. The parent closes it. */
export function QuestionDialog(props: QuestionDialogProps) {
  const { isVisible = true, title, description, button, cancelLabel, isSaving, onAnswer } = props;
  const cancel = () => onAnswer(false);
  return (
    <Popup.Standard
      isVisible={isVisible}
      contents={[{ title, description }]}
      primaryButton={{ testID: 'answer-yes', ...button, isLoading: isSaving, onPress: () => onAnswer(true) }}
      ghostButton={{
        label: cancelLabel ?? translate('GLOBALS.GENERAL.CANCEL'),
        isDisabled: isSaving,
        onPress: cancel,
      }}
      onCloseHandler={isSaving ? undefined : cancel}
    />
  );
}

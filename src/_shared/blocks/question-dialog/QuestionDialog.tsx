import { Popup } from '@/_shared/design-system/components/popup/Popup';
import type { ButtonRecord } from '@/_shared/design-system/model/ButtonRecord';
import { translate } from '@/app/core/translate';
import { isFailure, type ChangeAnswer } from '@/app/frame/sendChange';
import { failureText } from '../change/failureText';

interface QuestionDialogProps {
  isVisible?: boolean;
  title: string;
  description: string;
  /** The "yes": red for something that can't be undone. */
  button: Pick<ButtonRecord, 'label' | 'variant' | 'testID'>;
  cancelLabel?: string;
  /**
   * These two are what `useChange` returns, if the dialog stays until the "yes" has been carried out. A failure takes the
   * place of the description.
   */
  isSaving?: boolean;
  outcome?: ChangeAnswer;
  /** Also called with false when the dialog is closed. */
  onAnswer: (isConfirmed: boolean) => void;
}

/** Asks before something is done. The parent closes it. */
export function QuestionDialog(props: QuestionDialogProps) {
  const { isVisible = true, title, button, cancelLabel, isSaving, outcome, onAnswer } = props;
  const hasFailed = isFailure(outcome);
  const cancel = () => onAnswer(false);
  return (
    <Popup.Standard
      isVisible={isVisible}
      contents={[{ title, description: hasFailed ? failureText(outcome) : props.description }]}
      primaryButton={{
        testID: 'answer-yes',
        ...button,
        ...(hasFailed && { label: translate('GLOBALS.GENERAL.TRY_AGAIN') }),
        isLoading: isSaving,
        onPress: () => onAnswer(true),
      }}
      ghostButton={{
        label: cancelLabel ?? translate('GLOBALS.GENERAL.CANCEL'),
        isDisabled: isSaving,
        onPress: cancel,
      }}
      onCloseHandler={isSaving ? undefined : cancel}
    />
  );
}

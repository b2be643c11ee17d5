/*
 * Asks for confirmation before a schedule is deleted. It deletes nothing itself and keeps no
 * state: the caller controls the visibility and acts on the answer.
 */
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { translate } from '@/app/core/translate';

interface Props {
  isVisible: boolean;
  /** Replaces the default text. */
  description?: string;
  /**
   * The answer can be false, so check it before deleting.
   */
  onAnswer: (isConfirmed: boolean) => void;
}

export function DeleteScheduleQuestion({ isVisible, description, onAnswer }: Props) {
  return (
    <QuestionDialog
      isVisible={isVisible}
      title={translate('SCHEDULES.DELETE_TITLE')}
      description={description ?? translate('SCHEDULES.DELETE_DESCRIPTION')}
      button={{ label: translate('SCHEDULES.DELETE'), variant: 'dangerPrimary', testID: 'confirm-delete' }}
      onAnswer={onAnswer}
    />
  );
}

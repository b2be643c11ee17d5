/*
 * Puts the deletion question and acts on the answer: a yes submits the delete action for the
 * wine's id with `showWines` as the follow-up, a no just calls `onClose`. Progress and outcome
 * come from `removal`.
 */
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { translate } from '@/app/core/translate';
import { wineCellarSlice } from '../../state/wineCellarSlice';
import { showWines } from '../showWines';
import type { useWineChange } from '../useWineChange';

interface RemoveWineDialogProps {
  id: string;
  /**
   * The parent calls the hook and passes its result, so this state isn't lost when the dialog
   * unmounts.
   */
  removal: ReturnType<typeof useWineChange>;
  onClose: () => void;
}

/** Asks for confirmation before a wine is deleted with all its bottles, and closes its page afterwards. */
export function RemoveWineDialog({ id, removal, onClose }: RemoveWineDialogProps) {
  const { submit, isSaving, outcome } = removal;
  return (
    <QuestionDialog
      title={translate('WC.EDIT_BOTTLE.DELETE_QUESTION')}
      description={translate('WC.EDIT_BOTTLE.DELETE_DESCRIPTION')}
      button={{ label: translate('WC.EDIT_BOTTLE.DELETE'), variant: 'dangerPrimary', testID: 'confirm-removal' }}
      isSaving={isSaving}
      outcome={outcome}
      onAnswer={(isConfirmed) =>
        isConfirmed ? void submit(wineCellarSlice.actions.deleteBottle(id), showWines) : onClose()
      }
    />
  );
}

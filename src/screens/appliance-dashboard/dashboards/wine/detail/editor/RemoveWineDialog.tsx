import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { translate } from '@/app/core/translate';
import { wineCellarSlice } from '../../state/wineCellarSlice';
import { showWines } from '../showWines';
import { useWineChange } from '../useWineChange';

/** Asks for confirmation before a wine is deleted with all its bottles, and closes its page afterwards. */
export function RemoveWineDialog({ id, onClose }: { id: string; onClose: () => void }) {
  const { submit, isSaving, hasFailed } = useWineChange();
  return (
    <QuestionDialog
      title={translate('WC.EDIT_BOTTLE.DELETE_QUESTION')}
      description={translate(hasFailed ? 'WC.CHANGE_FAILED' : 'WC.EDIT_BOTTLE.DELETE_DESCRIPTION')}
      button={{
        label: translate(hasFailed ? 'GLOBALS.GENERAL.TRY_AGAIN' : 'WC.EDIT_BOTTLE.DELETE'),
        variant: 'dangerPrimary',
        testID: 'confirm-removal',
      }}
      isSaving={isSaving}
      onAnswer={(isConfirmed) =>
        isConfirmed ? void submit(wineCellarSlice.actions.deleteBottle(id), showWines) : onClose()
      }
    />
  );
}

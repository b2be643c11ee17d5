import { useChange } from '@/_shared/blocks/change/useChange';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { garmentsSlice } from '../../state/garmentsSlice';

/**
 * Asks for confirmation before a garment is deleted. Shows an error if that fails, and closes the garment's page
 * afterwards.
 */
export function RemoveGarmentDialog({ id, onClose }: { id: string; onClose: () => void }) {
  const { submit, isSaving, hasFailed } = useChange();
  const closePage = useClosePage();
  return (
    <QuestionDialog
      title={translate('WARDROBE.REMOVE_QUESTION')}
      description={translate(hasFailed ? 'WARDROBE.NOT_REMOVED' : 'WARDROBE.REMOVE_DESCRIPTION')}
      button={{
        label: translate(hasFailed ? 'GLOBALS.GENERAL.TRY_AGAIN' : 'GLOBALS.GENERAL.REMOVE'),
        variant: 'dangerPrimary',
        testID: 'confirm-removal',
      }}
      isSaving={isSaving}
      onAnswer={(isConfirmed) =>
        isConfirmed ? submit(garmentsSlice.actions.deleteLabelInventoryItem(id), closePage) : onClose()
      }
    />
  );
}

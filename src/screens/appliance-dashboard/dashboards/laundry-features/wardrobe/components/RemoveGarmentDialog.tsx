/*
 * Asks before deleting a garment and sends the request only after a confirmation. Declining calls
 * onClose and leaves the garment's page open.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { garmentsSlice } from '../../state/garmentsSlice';

/** Asks for confirmation before a garment is deleted, and closes its page afterwards. */
export function RemoveGarmentDialog({ id, onClose }: { id: string; onClose: () => void }) {
  // The dialog shows the progress and the outcome itself, so confirming doesn't call onClose.
  const { submit, isSaving, outcome } = useChange();
  const closePage = useClosePage();
  // closePage is handed to submit instead of being called here, since the page has to stay while
  // the request runs.
  return (
    <QuestionDialog
      title={translate('WARDROBE.REMOVE_QUESTION')}
      description={translate('WARDROBE.REMOVE_DESCRIPTION')}
      button={{ label: translate('GLOBALS.GENERAL.REMOVE'), variant: 'dangerPrimary', testID: 'confirm-removal' }}
      isSaving={isSaving}
      outcome={outcome}
      onAnswer={(isConfirmed) =>
        isConfirmed ? submit(garmentsSlice.actions.deleteLabelInventoryItem(id), closePage) : onClose()
      }
    />
  );
}

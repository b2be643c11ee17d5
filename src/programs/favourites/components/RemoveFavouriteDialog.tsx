import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { commandTitle } from '@/screens/appliance-dashboard/model/commandTitle';
import { programsSlice } from '../../state/programsSlice';

interface RemoveFavouriteDialogProps {
  isVisible: boolean;
  favoriteId: string;
  /** Navigates back once the favourite is deleted. */
  goBack?: boolean;
  /** Called after deleting and after cancelling. */
  onClose: () => void;
  onRemoved?: () => void;
}

function Question({ favoriteId, goBack, onClose, onRemoved }: RemoveFavouriteDialogProps) {
  const favorite = useAppSelector((state) => programsSlice.selectors.getFavoriteCommand(state, favoriteId));
  const [name] = useState(() => favorite?.favouriteName || commandTitle(favorite?.command ?? {}));
  const { submit, isSaving, outcome } = useChange();
  const remove = () =>
    submit(programsSlice.actions.deleteFavoriteCommand({ commandId: favoriteId, goBack }), () => {
      onClose();
      onRemoved?.();
    });
  return (
    <QuestionDialog
      title={translate('FAVOURITES.REMOVE_QUESTION', { name })}
      description={translate('FAVOURITES.REMOVE_DESCRIPTION')}
      button={{ label: translate('FAVOURITES.REMOVE'), variant: 'dangerPrimary', testID: 'remove-favourite' }}
      isSaving={isSaving}
      outcome={outcome}
      onAnswer={(isConfirmed) => (isConfirmed ? remove() : onClose())}
    />
  );
}

/** Asks before a favourite is deleted. */
export const RemoveFavouriteDialog = (props: RemoveFavouriteDialogProps) => props.isVisible && <Question {...props} />;

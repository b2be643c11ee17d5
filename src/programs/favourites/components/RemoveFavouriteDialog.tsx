/*
 * Puts the question and sends the deletion if the answer is yes. The question is mounted only
 * while it's visible, so each opening takes its copy of the favourite afresh from the store.
 * Cancelling closes it at once; a confirmed deletion closes it from the callback given to submit.
 */
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { commandTitle } from '@/screens/appliance-dashboard/model/commandTitle';
import { programsSlice } from '../../state/programsSlice';

interface RemoveFavouriteDialogProps {
  isVisible: boolean;
  favoriteId: string;
  /** Navigates back once the favourite is deleted. */
  goBack?: boolean;
  /** Called after deleting and after cancelling. */
  onClose: () => void;
  /**
   * Called after onClose, and not after cancelling.
   */
  onRemoved?: () => void;
}

function Question({ favoriteId, goBack, onClose, onRemoved }: RemoveFavouriteDialogProps) {
  const favorite = useAppSelector((state) => programsSlice.selectors.getFavoriteCommand(state, favoriteId));
  // Once it's deleted, the dialog still has to close.
  const [{ favouriteName, command = {} }] = useState<FavoriteCommand>(favorite ?? {});
  // Looks up the program of the kept copy, so the description doesn't switch when the favourite
  // leaves the store.
  const isOffered = useAppSelector((state) => !!getStartProgram(state)?.[command.programName ?? '']);
  const { submit, isSaving, outcome } = useChange();
  // The way back isn't taken here: goBack travels with the action, and the epic closes the page
  // when the deletion has succeeded.
  const remove = () =>
    submit(programsSlice.actions.deleteFavoriteCommand({ commandId: favoriteId, goBack }), () => {
      onClose();
      onRemoved?.();
    });
  return (
    <QuestionDialog
      title={translate('FAVOURITES.REMOVE_QUESTION', { name: favouriteName || commandTitle(command) })}
      description={translate(isOffered ? 'FAVOURITES.REMOVE_DESCRIPTION' : 'FAVOURITES.REMOVE_GONE_DESCRIPTION')}
      button={{ label: translate('FAVOURITES.REMOVE'), variant: 'dangerPrimary', testID: 'remove-favourite' }}
      isSaving={isSaving}
      outcome={outcome}
      onAnswer={(isConfirmed) => (isConfirmed ? remove() : onClose())}
    />
  );
}

/** Asks before a favourite is deleted. */
export const RemoveFavouriteDialog = (props: RemoveFavouriteDialogProps) => props.isVisible && <Question {...props} />;

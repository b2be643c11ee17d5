import { useState } from 'react';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { commandTitle } from '@/screens/appliance-dashboard/model/commandTitle';
import { programsSlice } from '../../state/programsSlice';
import { useFavouriteChange } from '../useFavouriteChange';

interface RemoveFavouriteDialogProps {
  isVisible: boolean;
  favoriteId: string;
  /** Leaves the page once the favourite is gone. */
  goBack?: boolean;
  /** However it ends. */
  onClose: () => void;
  onRemoved?: () => void;
}

function Question({ favoriteId, goBack, onClose, onRemoved }: RemoveFavouriteDialogProps) {
  const favorite = useAppSelector((state) => programsSlice.selectors.getFavoriteCommand(state, favoriteId));
  const [name] = useState(() => favorite?.favouriteName || commandTitle(favorite?.command ?? {}));
  const { submit, isSaving, hasFailed } = useFavouriteChange('favourite', () => {
    onClose();
    onRemoved?.();
  });
  return (
    <Popup.Standard
      isVisible
      contents={[
        {
          title: translate('FAVOURITES.REMOVE_QUESTION', { name }),
          description: translate(hasFailed ? 'FAVOURITES.NOT_REMOVED' : 'FAVOURITES.REMOVE_DESCRIPTION'),
        },
      ]}
      primaryButton={{
        label: translate(hasFailed ? 'GLOBALS.GENERAL.TRY_AGAIN' : 'FAVOURITES.REMOVE'),
        variant: 'dangerPrimary',
        isLoading: isSaving,
        onPress: () => submit(programsSlice.actions.deleteFavoriteCommand({ commandId: favoriteId, goBack })),
        testID: 'remove-favourite',
      }}
      ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), isDisabled: isSaving, onPress: onClose }}
      onCloseHandler={isSaving ? undefined : onClose}
    />
  );
}

/** Asks before a favourite goes, and says when it couldn't. */
export const RemoveFavouriteDialog = (props: RemoveFavouriteDialogProps) => props.isVisible && <Question {...props} />;

import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NameDialog } from '@/_shared/blocks/name-dialog/NameDialog';
import { inputErrorText } from '@/_shared/kuv-ui/components/inputs/model/inputErrorText';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { CommandName } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';
import { commandTitle } from '@/screens/appliance-dashboard/model/commandTitle';
import { programsSlice, type NewFavorite } from '../../state/programsSlice';
import { proposedName, showErrorSpecialCharacters } from '../model/favouriteName';

interface FavouriteNameDialogProps extends Omit<NewFavorite, 'favoriteName'> {
  isVisible: boolean;
  /** The favourite's id, when it's being renamed and not created. */
  renamedId?: string;
  /** Called after saving and after cancelling. */
  onClose: () => void;
  /** Called when the cloud has saved it. Without this callback a toast tells so. */
  onSaved?: (name: string) => void;
}

function NameForm(props: FavouriteNameDialogProps) {
  const { renamedId, onClose, onSaved } = props;
  const { command, favouriteName: formerName } = props.command;
  const { toastMessageV2 } = useNotification();
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId) ?? '';
  const favorites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  const [before] = useState(favorites);
  const { submit, ...saving } = useChange();

  // After saving, the list contains the new favourite, which would count as a duplicate of itself. After a failure it's
  // only there if it was saved all the same.
  const taken = (saving.hasFailed ? favorites : before)
    .filter(({ id }) => !renamedId || id !== renamedId)
    .map(({ favouriteName }) => favouriteName?.trim().toLowerCase());
  const errorOf = (name: string) =>
    inputErrorText({
      showErrorDuplicate: taken.includes(name.toLowerCase()),
      showErrorSpecialCharacters: showErrorSpecialCharacters(name),
    });

  function save(favoriteName: string) {
    const kept = { command: { commandName: CommandName.startProgram, ...command } };
    const { createFavoriteCommand, replaceFavoriteCommand } = programsSlice.actions;
    submit(
      renamedId
        ? replaceFavoriteCommand({ ...kept, macAddress, favoriteId: renamedId, favouriteName: favoriteName })
        : createFavoriteCommand({ command: kept, favoriteName }),
      () => {
        onClose();
        if (onSaved) onSaved(favoriteName);
        else toastMessageV2('', { text: translate('FAVOURITES.SAVED') });
      },
    );
  }

  return (
    <NameDialog
      {...saving}
      title={translate(renamedId ? 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.RENAME' : 'FAVOURITES.NEW')}
      name={(renamedId && formerName) || proposedName(commandTitle(command ?? {}))}
      field={{
        label: translate('FAVOURITES.NAME'),
        helperText: translate('FAVOURITES.NAME_HELP'),
        testID: 'favourite-name',
      }}
      button={{ label: translate('FAVOURITES.SAVE'), testID: 'save-favourite' }}
      missingText={translate('FAVOURITES.NAME_MISSING')}
      errorOf={errorOf}
      onConfirm={save}
      onClose={onClose}
    />
  );
}

/** Saves a program with its values as a favourite. The dialog stays open until the cloud has accepted it. */
export const FavouriteNameDialog = (props: FavouriteNameDialogProps) => props.isVisible && <NameForm {...props} />;

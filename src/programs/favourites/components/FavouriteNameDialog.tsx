import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { ButtonGroup } from '@/_shared/design-system/components/button/ButtonGroup';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { CustomModal } from '@/_shared/design-system/components/popup/CustomModal';
import { PopupCard } from '@/_shared/design-system/components/popup/PopupCard';
import { Typography } from '@/_shared/design-system/components/Typography';
import { inputErrorText } from '@/_shared/kuv-ui/components/inputs/model/inputErrorText';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { CommandName } from '@/appliances/model/CommandPayload';
import { useNotification } from '@/notifications/useNotification';
import { commandTitle } from '@/screens/appliance-dashboard/model/commandTitle';
import { programsSlice, type NewFavorite } from '../../state/programsSlice';
import { proposedName, showErrorSpecialCharacters } from '../model/favouriteName';
import { useFavouriteChange } from '../useFavouriteChange';

interface FavouriteNameDialogProps extends Omit<NewFavorite, 'favoriteName'> {
  isVisible: boolean;
  /** Where `command` is a favourite already, which only gets another name. */
  renamedId?: string;
  /** However it ends. */
  onClose: () => void;
  /** The cloud has it. Without this a toast says so. */
  onSaved?: () => void;
}

const LONGEST_NAME = 40;

function NameForm(props: FavouriteNameDialogProps) {
  const { renamedId, fromDetail, isOnlyWashing, onClose, onSaved } = props;
  const { command, favouriteName: formerName } = props.command;
  const { toastMessageV2 } = useNotification();
  const favorites = useAppSelector(programsSlice.selectors.getFavoriteCommands);
  // The new favourite is no double of itself.
  const [taken] = useState(() =>
    favorites
      .filter(({ id }) => !renamedId || id !== renamedId)
      .map(({ favouriteName }) => favouriteName?.trim().toLowerCase()),
  );
  const [typed, setTyped] = useState(
    () => (renamedId && formerName) || proposedName(commandTitle(command ?? {})).slice(0, LONGEST_NAME),
  );
  const { submit, isSaving, hasFailed } = useFavouriteChange('favourite', () => {
    onClose();
    if (onSaved) onSaved();
    else toastMessageV2('', { text: translate('FAVOURITES.SAVED') });
  });

  const favoriteName = typed.trim();
  const error = inputErrorText({
    showErrorDuplicate: !!favoriteName && taken.includes(favoriteName.toLowerCase()),
    showErrorSpecialCharacters: showErrorSpecialCharacters(typed),
  });
  const problem = favoriteName ? error : translate('FAVOURITES.NAME_MISSING');
  const title = translate(renamedId ? 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL.RENAME' : 'FAVOURITES.NEW');

  function save() {
    if (problem || isSaving) return;
    const kept = { command: { commandName: CommandName.startProgram, ...command } };
    const { createFavoriteCommand, replaceFavoriteCommand } = programsSlice.actions;
    submit(
      renamedId
        ? replaceFavoriteCommand({ ...kept, favoriteId: renamedId, favouriteName: favoriteName })
        : createFavoriteCommand({ command: kept, favoriteName, fromDetail, isOnlyWashing }),
    );
  }

  return (
    <CustomModal isVisible onClose={isSaving ? undefined : onClose} accessibilityLabel={title}>
      <PopupCard
        footer={
          <ButtonGroup
            buttonPrimary={{
              label: translate('FAVOURITES.SAVE'),
              isDisabled: !!problem,
              disabledReason: problem,
              isLoading: isSaving,
              onPress: save,
              testID: 'save-favourite',
            }}
            buttonGhost={{ label: translate('GLOBALS.GENERAL.CANCEL'), isDisabled: isSaving, onPress: onClose }}
          />
        }
      >
        <Typography variant="title_sm" headingLevel={2}>
          {title}
        </Typography>
        {hasFailed && <NotSavedNote />}
        <TextField
          label={translate('FAVOURITES.NAME')}
          value={typed}
          onChange={setTyped}
          errorMessage={error}
          helperText={translate('FAVOURITES.NAME_HELP')}
          maxLength={LONGEST_NAME}
          returnKeyType="done"
          onSubmitEditing={save}
          testID="favourite-name"
        />
      </PopupCard>
    </CustomModal>
  );
}

/** Keeps a program with its values under a name. It stays, with what was typed, until the cloud has agreed. */
export const FavouriteNameDialog = (props: FavouriteNameDialogProps) => props.isVisible && <NameForm {...props} />;

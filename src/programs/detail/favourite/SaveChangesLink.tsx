import { useState } from 'react';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { CommandName } from '@/appliances/model/CommandPayload';
import { useNotification } from '@/notifications/useNotification';
import { commandOf } from '../../engine/model/draft/ProgramDraft';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { useFavouriteChange } from '../../favourites/useFavouriteChange';
import { programsSlice } from '../../state/programsSlice';
import { detailText } from '../model/detailText';
import { markSavedAs } from './markSavedAs';
import { useOpenFavourite } from './useOpenFavourite';

/** For a favourite that has been changed. Who goes back without saving is asked; a start just uses the changes. */
export function SaveChangesLink({ open: { draft, isChanged } }: { open: OpenProgram }) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const favourite = useOpenFavourite(draft);
  const [heldBack, setHeldBack] = useState<{ leave: () => void }>();
  const [hasTried, setHasTried] = useState(false);
  const { submit, isSaving, hasFailed } = useFavouriteChange('favourite', () => {
    dispatch(markSavedAs(draft));
    setHasTried(false);
    toastMessageV2('', { text: detailText('CHANGES_SAVED') });
  });
  useLeaveGuard(!!favourite && isChanged, ({ isBack, leave }) =>
    isBack && !isSaving ? setHeldBack({ leave }) : leave(),
  );
  if (!favourite || !isChanged) return null;

  const save = () => {
    const command = { commandName: CommandName.startProgram, ...commandOf(draft).command };
    const { id: favoriteId, favouriteName } = favourite;
    setHasTried(true);
    submit(programsSlice.actions.replaceFavoriteCommand({ favoriteId, favouriteName, command }));
  };
  const stay = () => setHeldBack(undefined);
  return (
    <>
      {hasTried && hasFailed && <NotSavedNote />}
      <Box alignItems="center" paddingVertical={8}>
        <LinkButton label={detailText('SAVE_CHANGES')} isDisabled={isSaving} onPress={save} />
      </Box>
      <Popup.Standard
        isVisible={!!heldBack}
        contents={[{ title: detailText('EXIT_TITLE'), description: detailText('EXIT_DESCRIPTION') }]}
        primaryButton={{
          label: detailText('EXIT_CONFIRM'),
          variant: 'primaryNeutral',
          onPress: () => {
            stay();
            heldBack?.leave();
          },
        }}
        ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: stay }}
        onCloseHandler={stay}
      />
    </>
  );
}

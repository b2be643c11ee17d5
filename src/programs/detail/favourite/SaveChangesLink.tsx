import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { CommandName } from '@/appliances/model/CommandPayload';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useNotification } from '@/notifications/useNotification';
import { commandOf } from '../../engine/model/draft/ProgramDraft';
import { getProgramDraft } from '../../engine/state/programDraft';
import type { OpenProgram } from '../../engine/useProgramDraft';
import { programsSlice } from '../../state/programsSlice';
import { detailText } from '../model/detailText';
import { markSavedAs } from './markSavedAs';
import { useOpenFavourite } from './useOpenFavourite';

/** For a favourite with unsaved changes. Going back asks before they are lost; a start uses them without saving. */
export function SaveChangesLink({ open: { draft, isChanged } }: { open: OpenProgram }) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId) ?? '';
  const favourite = useOpenFavourite(draft);
  const [heldBack, setHeldBack] = useState<{ leave: () => void }>();
  const { submit, isSaving, hasFailed } = useChange({
    textIfLeft: translate('SCHEDULES.NOT_SAVED'),
  });
  useLeaveGuard(!!favourite && isChanged, ({ isBack, leave }) =>
    isBack && !isSaving ? setHeldBack({ leave }) : leave(),
  );
  if (!favourite || !isChanged) return null;

  const save = () => {
    const command = { commandName: CommandName.startProgram, ...commandOf(draft).command };
    const { id: favoriteId, favouriteName } = favourite;
    submit(programsSlice.actions.replaceFavoriteCommand({ macAddress, favoriteId, favouriteName, command }), () => {
      // The draft has got the new favourite's id meanwhile.
      dispatch((_, getState) => dispatch(markSavedAs(getProgramDraft(getState()), draft.command.parametersUIScreen)));
      toastMessageV2('', { text: detailText('CHANGES_SAVED') });
    });
  };
  return (
    <>
      {hasFailed && <NotSavedNote />}
      <Box alignItems="center" paddingVertical={8}>
        <LinkButton label={detailText('SAVE_CHANGES')} isDisabled={isSaving} onPress={save} />
      </Box>
      <QuestionDialog
        isVisible={!!heldBack}
        title={detailText('EXIT_TITLE')}
        description={detailText('EXIT_DESCRIPTION')}
        button={{ label: detailText('EXIT_CONFIRM') }}
        onAnswer={(isConfirmed) => {
          setHeldBack(undefined);
          if (isConfirmed) heldBack?.leave();
        }}
      />
    </>
  );
}

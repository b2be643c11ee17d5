/*
 * Offers to save the changes to an open favourite and guards the page against leaving while they
 * are unsaved. A save replaces the stored favourite, then marks the draft as saved and confirms it
 * with a toast. For a plain program or an unchanged favourite it renders nothing.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { useLeaveQuestion } from '@/_shared/blocks/draft-page/useLeaveQuestion';
import { Box } from '@/_shared/design-system/components/Box';
import { LinkButton } from '@/_shared/design-system/components/button/LinkButton';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { afterStart } from '@/app/frame/navigation/waysOut';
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

/** For a favourite with unsaved changes: asks before they are lost. A start or a schedule uses them without saving. */
export function SaveChangesLink({ open: { draft, isChanged } }: { open: OpenProgram }) {
  const dispatch = useAppDispatch();
  const { toastMessageV2 } = useNotification();
  const macAddress = useAppSelector(appliancesSlice.selectors.getActiveApplianceId) ?? '';
  const favourite = useOpenFavourite(draft);
  const { submit, isSaving, outcome } = useChange({
    textIfLeft: 'SCHEDULES.NOT_SAVED',
  });
  const { ask, question } = useLeaveQuestion(detailText('EXIT_DESCRIPTION'));
  // The hooks stand above the early return because they must run in every render; the first
  // argument switches the guard off instead. No question is due while a save is under way or after
  // a start has taken over.
  useLeaveGuard(!!favourite && isChanged, ask, { isOver: () => isSaving || afterStart.isTaken() });
  if (!favourite || !isChanged) return null;

  const save = () => {
    const command = { commandName: CommandName.startProgram, ...commandOf(draft).command };
    const { id: favoriteId, favouriteName } = favourite;
    // `draft` is the one from the render in which save was pressed, so its settings are those that
    // were sent. The store's draft is read afresh on success and may have moved on: if 40 was sent
    // and 60 picked meanwhile, 40 counts as saved and 60 as a change.
    submit(programsSlice.actions.replaceFavoriteCommand({ macAddress, favoriteId, favouriteName, command }), () => {
      // The draft has got the new favourite's id meanwhile.
      dispatch((_, getState) => dispatch(markSavedAs(getProgramDraft(getState()), draft.command.parametersUIScreen)));
      // The link can vanish once nothing is unsaved, so success is told in a toast and not in the
      // note beside it.
      toastMessageV2('', { text: detailText('CHANGES_SAVED') });
    });
  };
  return (
    <>
      <NotSavedNote outcome={outcome} />
      <Box alignItems="center" paddingVertical={8}>
        <LinkButton label={detailText('SAVE_CHANGES')} isDisabled={isSaving} onPress={save} />
      </Box>
      {question}
    </>
  );
}

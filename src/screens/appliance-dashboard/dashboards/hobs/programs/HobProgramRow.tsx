/*
 * Shows one program of the hob as a list item that can be opened or marked as a favourite.
 * Pressing the row and its first action both pass the item to the parent, which decides whether it
 * may start. The second action is handled here: it submits a creation or a deletion and reports a
 * failure as a message.
 */
import { failureText } from '@/_shared/blocks/change/failureText';
import { useChange } from '@/_shared/blocks/change/useChange';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { translate } from '@/app/core/translate';
import { useNotification } from '@/notifications/useNotification';
import { CycleListItem } from '@/programs/list/components/CycleListItem';
import { programsSlice } from '@/programs/state/programsSlice';
import { getHobProgramIcon } from '../hobIcons';
import { programOf } from '../hobPayload';
import type { ProgramItem } from '../model/programItems';
import { useHob } from '../state/useHob';

const { createFavoriteCommand, deleteFavoriteCommand } = programsSlice.actions;

export function HobProgramRow({ item, onPress }: { item: ProgramItem; onPress: (item: ProgramItem) => void }) {
  const { submit } = useChange();
  const { toastMessageV2 } = useNotification();
  const hob = useHob();
  const { programName, program, isFavorite, id } = item;
  const title = translate(programName);
  // Without a description of its own, the program uses a key derived from its name. If the
  // translation equals the key, there is no text for it and the subtitle is left out.
  const descriptionKey = program.description || `${programName}_DESCRIPTION`;
  const description = translate(descriptionKey);

  function toggleFavourite() {
    // The whole command is stored with the favourite, under the translated title as its name. If
    // the hob has no such program there is nothing to add.
    const command = programOf(hob, programName);
    const addition = command && createFavoriteCommand({ command: { command }, favoriteName: title });
    // An item with an id is already stored, and the deletion needs that id.
    const change = id ? deleteFavoriteCommand({ commandId: id, goBack: false }) : addition;
    // Silent on success. False and null both lead to a message, and `failureText` receives the
    // value to tell them apart.
    const tell = (isAccepted: boolean | null) => isAccepted || toastMessageV2('', { text: failureText(isAccepted) });
    if (change) submit(change, undefined, tell);
  }

  return (
    <CycleListItem
      item={item}
      text={title}
      subtitle={description === descriptionKey ? undefined : description}
      SvgElement={getHobProgramIcon(programName)}
      titleMark={
        isFavorite && (
          <IconMonochrome name="icon.common.favorite-fill" size="sm" colorKey="kuv_sem_color_theme_favorite" />
        )
      }
      onPress={onPress}
      action={onPress}
      actionText={translate('IH.BUTTONS.START')}
      actionIconName="arrow-right"
      isSwipeRightActive
      secondAction={toggleFavourite}
      secondActionText={translate(isFavorite ? 'GLOBALS.GENERAL.REMOVE' : 'GLOBALS.GENERAL.ADD')}
      secondActionIconName={isFavorite ? 'heart-filled' : 'heart-outline'}
    />
  );
}

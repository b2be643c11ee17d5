import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { CycleListItem } from '@/programs/list/components/CycleListItem';
import { programsSlice } from '@/programs/state/programsSlice';
import { getHobProgramIcon } from '../hobIcons';
import { programOf } from '../hobPayload';
import type { ProgramItem } from '../model/programItems';
import { useHob } from '../state/useHob';

const { createFavoriteCommand, deleteFavoriteCommand } = programsSlice.actions;

export function HobProgramRow({ item, onPress }: { item: ProgramItem; onPress: (item: ProgramItem) => void }) {
  const dispatch = useAppDispatch();
  const hob = useHob();
  const { programName, program, isFavorite, id } = item;
  const title = translate(programName);
  const descriptionKey = program.description || `${programName}_DESCRIPTION`;
  const description = translate(descriptionKey);

  function toggleFavourite() {
    const command = programOf(hob, programName);
    if (id) dispatch(deleteFavoriteCommand({ commandId: id, goBack: false }));
    else if (command) dispatch(createFavoriteCommand({ command: { command }, favoriteName: title }));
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

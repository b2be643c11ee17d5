import { useState, type ReactNode } from 'react';
import { useStore } from 'react-redux';
import { Box } from '@/_shared/design-system/components/Box';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { commandOf } from '../../engine/model/draft/ProgramDraft';
import { FavouriteNameDialog } from '../../favourites/components/FavouriteNameDialog';
import { RemoveFavouriteDialog } from '../../favourites/components/RemoveFavouriteDialog';
import { FavouriteReminderRow } from '../../favourites/reminder/FavouriteReminderRow';
import { programsSlice } from '../../state/programsSlice';
import { markSavedAs } from '../favourite/markSavedAs';
import { useOpenFavourite } from '../favourite/useOpenFavourite';
import { useFavoriteModal } from '../hooks/useFavoriteModal';
import { showReminder } from '../model/programKinds';
import { LastTimeNote } from './LastTimeNote';
import { ProgramHeading } from './ProgramHeading';
import { RunningFoot, RunningNote } from './RunningCycle';
import { RunningSettings, type RunningSettingsProps } from './RunningSettings';

interface DetailFrameProps extends RunningSettingsProps {
  /** Stays below the content. */
  foot: ReactNode;
  /** What can be set before the program runs. */
  children: ReactNode;
}

/** What the three detail screens share: the page, the heart that adds or removes a favourite, and the reminder. */
export function DetailFrame({ open, textOf, foot, children }: DetailFrameProps) {
  const { draft, cycle } = open;
  const store = useStore<AppState>();
  const dispatch = useAppDispatch();
  const favourite = useOpenFavourite(draft);
  const showFavoriteModal = useFavoriteModal();
  const [isNaming, setIsNaming] = useState(false);
  // Kept after the favourite has been deleted, so that the dialog can finish its closing animation.
  const [removedId, setRemovedId] = useState<string>();

  /** The service may only have confirmed it, and the list has to be read first: the program then stays as it was. */
  function becomeFavourite(name: string) {
    const favourites = programsSlice.selectors.getFavoriteCommands(store.getState());
    const saved = favourites.find(({ favouriteName }) => favouriteName === name);
    if (saved) dispatch(markSavedAs(saved));
    showFavoriteModal(name);
  }

  return (
    <Box flex={1} backgroundColorKey="kuv_sem_color_surface_low">
      <PageFrame
        action={{
          iconMonochromeName: favourite ? 'icon.common.favorite-fill' : 'icon.common.favorite-outline',
          accessibilityLabel: translate(favourite ? 'FAVOURITES.REMOVE_FAVOURITE' : 'FAVOURITES.NEW'),
          onPress: () => (favourite ? setRemovedId(favourite.id) : setIsNaming(true)),
        }}
      >
        {draft.isRunning && <RunningNote macAddress={draft.draftFor} />}
        <ProgramHeading open={open} />
        <LastTimeNote draft={draft} textOf={textOf} />
        {draft.isRunning ? <RunningSettings open={open} textOf={textOf} /> : children}
        {favourite && showReminder(cycle.type, cycle.type !== 'NC') && (
          <FavouriteReminderRow key={favourite.id} favoriteId={favourite.id} />
        )}
      </PageFrame>
      {draft.isRunning ? <RunningFoot macAddress={draft.draftFor} /> : foot}
      <FavouriteNameDialog
        isVisible={isNaming}
        command={commandOf(draft)}
        onClose={() => setIsNaming(false)}
        onSaved={becomeFavourite}
      />
      <RemoveFavouriteDialog
        isVisible={!!removedId}
        favoriteId={removedId ?? ''}
        onClose={() => setRemovedId(undefined)}
        onRemoved={() => dispatch(markSavedAs())}
      />
    </Box>
  );
}

import { useState } from 'react';
import { PageFrame, type PageFrameProps } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { programsSlice } from '../../state/programsSlice';
import { RemoveFavouriteDialog } from './RemoveFavouriteDialog';

interface MissingProgramPageProps extends PageFrameProps {
  /** The id of the favourite that was opened, if any. */
  favoriteId: string | undefined;
}

/**
 * Shown in place of a program that is still loading, or isn't offered any more. Its favourite can be removed once that's
 * known: a program that comes late takes the place of this page and its question.
 */
export function MissingProgramPage({ favoriteId = '', ...page }: MissingProgramPageProps) {
  const isFavourite = useAppSelector((state) => !!programsSlice.selectors.getFavoriteCommand(state, favoriteId));
  const [isRemoving, setIsRemoving] = useState(false);
  const heart = {
    iconMonochromeName: 'icon.common.favorite-fill',
    accessibilityLabel: translate('FAVOURITES.REMOVE_FAVOURITE'),
    onPress: () => setIsRemoving(true),
  } as const;
  return (
    <>
      <PageFrame {...page} action={isFavourite && page.status === 'empty' ? heart : undefined} />
      <RemoveFavouriteDialog
        isVisible={isRemoving}
        favoriteId={favoriteId}
        goBack
        onClose={() => setIsRemoving(false)}
      />
    </>
  );
}

import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { CardCarousel } from '@/_shared/design-system/components/contents/CardCarousel';
import { SkeletonBlock } from '@/_shared/design-system/components/layout/SkeletonBlock';
import type { EmptyStateProps } from '@/_shared/design-system/components/page/EmptyState';
import { EmptyState } from '@/_shared/design-system/components/page/EmptyState';
import { PageStatus } from '@/_shared/design-system/components/page/PageStatus';
import { Shield } from '@/_shared/design-system/components/taps/Shield';
import { translate } from '@/app/core/translate';
import { SegmentedControl } from '../segmented-control/SegmentedControl';
import { ProgramCard, type ProgramCardProps } from './ProgramCard';

interface Shelf {
  /** Replaces the default label. */
  label?: string;
  cards: readonly ProgramCardProps[];
  /** Shown while there are no cards. */
  status?: 'loading' | 'failed';
  onRetry?: () => void;
  /** Merged over the default empty state: other texts, or a button that opens the programs. */
  emptyState?: EmptyStateProps;
}

interface ProgramShelfProps {
  last: Shelf;
  favourites: Shelf;
}

const shelves = {
  last: { label: 'BLOCKS.PROGRAMS.LAST', empty: 'BLOCKS.PROGRAMS.NO_LAST', illustrationName: 'SEARCH' },
  favourites: {
    label: 'BLOCKS.PROGRAMS.FAVOURITES',
    empty: 'BLOCKS.PROGRAMS.NO_FAVOURITES',
    illustrationName: 'FAVOURITE',
  },
} as const;

/** The recent and the favourite programs of a dashboard: two rows of cards, of which one is shown at a time. */
export function ProgramShelf(props: ProgramShelfProps) {
  const [shown, setShown] = useState<keyof typeof shelves>('last');
  const [pressed, setPressed] = useState<string>();
  const { cards, status, onRetry, emptyState } = props[shown];
  const { empty, illustrationName } = shelves[shown];

  /** The cards have one start in common, so while that's in progress only the pressed button shows it. */
  const withOwnSpinner = ({ button, testID, ...card }: ProgramCardProps): ProgramCardProps => ({
    ...card,
    testID,
    button: button && {
      ...button,
      isLoading: button.isLoading && testID === pressed,
      isDisabled: button.isDisabled || (button.isLoading && testID !== pressed),
      onPress() {
        setPressed(testID);
        button.onPress();
      },
    },
  });

  return (
    <Box gap={8}>
      <SegmentedControl
        accessibilityLabel={translate('BLOCKS.PROGRAMS.TITLE')}
        segments={(['last', 'favourites'] as const).map((value) => ({
          value,
          label: props[value].label ?? translate(shelves[value].label),
        }))}
        value={shown}
        onChange={setShown}
      />
      {cards.length > 0 ? (
        <>
          <CardCarousel
            key={shown}
            data={cards}
            renderItem={(card) => <ProgramCard isFavourite={shown === 'favourites'} {...withOwnSpinner(card)} />}
          />
          <Shield />
        </>
      ) : status ? (
        <PageStatus
          status={status}
          onRetry={onRetry}
          skeleton={<SkeletonBlock height={206} marginTop={8} borderRadiusKey="kuv_sem_border_radius_lg" />}
        />
      ) : (
        <EmptyState illustrationName={illustrationName} description={translate(empty)} {...emptyState} />
      )}
    </Box>
  );
}

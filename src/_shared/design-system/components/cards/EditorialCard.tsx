/*
 * Turns the data of an article into a PictureCard, or into an EditorialSkeleton while loading. Its
 * own part is the row of marks above the title: the "new" badge, the category and the heart.
 * Picture, texts and press handling are passed on to PictureCard.
 */
import type { ReactNode } from 'react';
import { translate } from '@/app/core/translate';
import { Badges } from '../badges/Badges';
import { Tag } from '../badges/Tag';
import { Box, type BoxProps } from '../Box';
import { IconTheme } from '../icon/IconTheme';
import type { PictureSource } from '../layout/Picture';
import { EditorialSkeleton } from './EditorialSkeleton';
import { PictureCard } from './PictureCard';

interface EditorialCardProps {
  /**
   * Ends up as the testID of the card.
   */
  id?: string;
  /** Narrower, so that a part of the next card is visible. */
  size?: 'small';
  variant?: 'new' | 'default';
  /** The category. */
  tag?: string;
  image?: PictureSource;
  title?: string;
  /**
   * While loading, null says that there will be no description, whereas undefined leaves it open.
   */
  description?: string | null;
  isLoading?: boolean;
  onPress?: () => void;
  width?: BoxProps['width'];
  /** Shows the heart of a favourite. */
  showFav?: boolean;
}

/** An article, a recipe, a hint. */
export function EditorialCard(props: EditorialCardProps) {
  const { id, size, variant = 'default', tag, image, title, description, isLoading, onPress, showFav } = props;
  const { width = size === 'small' ? '87.5%' : '100%' } = props;
  // The skeleton gets a description line unless the description is null, so undefined still
  // reserves the space. Picture and title are drawn in either case.
  if (isLoading) return <EditorialSkeleton width={width} image title description={description !== null} />;

  const isNew = variant === 'new';
  // Without any mark this is false, which React renders as nothing, so no empty row adds a gap
  // above the title. The inner box has flex 1 and pushes the heart to the far end, even when there
  // is neither badge nor tag.
  const marks: ReactNode = (isNew || showFav || !!tag) && (
    <Box flexDirection="row" alignItems="center" gap={8}>
      <Box flex={1} flexDirection="row" flexWrap="wrap" alignItems="center" gap={4}>
        {isNew && (
          <Box>
            <Badges.Standard type="extended" label={translate('DS.CARD.NEW')} />
          </Box>
        )}
        {!!tag && <Tag label={tag} />}
      </Box>
      {showFav && <IconTheme variant="favorite" />}
    </Box>
  );
  return (
    <PictureCard
      width={width}
      image={image}
      marks={marks}
      title={title}
      description={description}
      onPress={onPress}
      testID={id}
    />
  );
}

EditorialCard.displayName = 'Cards.Editorial';

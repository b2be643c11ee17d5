/*
 * Draws the loading state for cards made of an optional picture and up to two lines of text.
 * EditorialCard uses it with a picture, MaintenanceCard without one. The flags choose the parts,
 * while radius, gap and padding come from the editorialCard tokens.
 */
import { Box, type BoxProps } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonFrame } from '../layout/SkeletonFrame';
import { SkeletonLine } from '../layout/SkeletonLine';

export interface EditorialSkeletonProps {
  /** Which parts the card will have. */
  image?: boolean;
  title?: boolean;
  description?: boolean;
  /**
   * Matters when no width is given.
   */
  size?: 'small';
  width?: BoxProps['width'];
  accessibilityLabel?: string;
}

export function EditorialSkeleton(props: EditorialSkeletonProps) {
  const { image, title, description, size, accessibilityLabel } = props;
  // A given width wins over the size; otherwise small means 87.5% and anything else the full
  // width.
  const width = props.width ?? (size === 'small' ? '87.5%' : '100%');
  const { editorialCard } = useDesignSystem().componentTkn;
  // The picture block is 160 high, the same as the default imageHeight of PictureCard.
  return (
    <SkeletonFrame
      width={width}
      borderRadius={editorialCard.kuv_comp_editorialCard_cornerRadius}
      accessibilityLabel={accessibilityLabel}
    >
      {image && <SkeletonBlock width="100%" height={160} />}
      <Box
        gap={editorialCard.kuv_comp_editorialCard_textContainer_gap}
        padding={editorialCard.kuv_comp_editorialCard_textContainer_padding}
      >
        {title && <SkeletonLine height={20} />}
        {description && <SkeletonLine height={20} />}
      </Box>
    </SkeletonFrame>
  );
}

EditorialSkeleton.displayName = 'Skeleton';

import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonLine } from '../layout/SkeletonLine';
import { SkeletonRow } from '../layout/SkeletonRow';

export interface ItemImageSkeletonProps {
  /** Which parts the row will have. */
  image?: boolean;
  title?: boolean;
  description?: boolean;
  category?: boolean;
  accessible?: boolean;
  accessibilityLabel?: string;
}

/** The loading placeholder of an image row. */
export function ItemImageSkeleton(props: ItemImageSkeletonProps) {
  const { image, title, description, category, accessible, accessibilityLabel } = props;
  const { item } = useDesignSystem().componentTkn;
  // Keep the 74 by 74 block in step with the picture in ItemImage, or the row jumps when loading
  // ends. The line heights add up in the same way: category, title and description together take
  // 16 + 24 + 20 = 60, which is less than the picture's 74.
  return (
    <SkeletonRow
      padding={item.kuv_comp_item_padding}
      gap={item.kuv_comp_item_gap}
      borderRadius={item.kuv_comp_item_cornerRadius}
      accessible={accessible}
      accessibilityLabel={accessibilityLabel}
    >
      {image && <SkeletonBlock width={74} height={74} borderRadius={item.kuv_comp_itemImage_imageCornerRadius} />}
      <Box>
        {category && <SkeletonLine width={184} height={16} />}
        {title && <SkeletonLine width={184} height={24} />}
        {description && <SkeletonLine width={184} height={20} />}
      </Box>
    </SkeletonRow>
  );
}

ItemImageSkeleton.displayName = 'Skeleton';

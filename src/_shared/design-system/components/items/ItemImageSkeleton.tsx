import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Grid } from '../layout/Grid';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonFrame } from '../layout/SkeletonFrame';
import { SkeletonLine } from '../layout/SkeletonLine';

export interface ItemImageSkeletonProps {
  /** Which parts the row will have. */
  image?: boolean;
  title?: boolean;
  description?: boolean;
  category?: boolean;
  accessible?: boolean;
  accessibilityLabel?: string;
}

/** The outlines of an image row while it loads. */
export function ItemImageSkeleton(props: ItemImageSkeletonProps) {
  const { image, title, description, category, accessible, accessibilityLabel } = props;
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { item } = componentTkn;
  return (
    <Box padding={semanticTkn.spacing.kuv_sem_spacing_sm}>
      <Grid.Row>
        <Grid.Col>
          <SkeletonFrame
            padding={item.kuv_comp_item_padding}
            borderRadius={item.kuv_comp_item_cornerRadius}
            accessible={accessible}
            accessibilityLabel={accessibilityLabel}
          >
            <Box flexDirection="row" gap={item.kuv_comp_item_gap}>
              {image && (
                <SkeletonBlock width={74} height={74} borderRadius={item.kuv_comp_itemImage_imageCornerRadius} />
              )}
              <Box>
                {category && <SkeletonLine width={184} height={16} />}
                {title && <SkeletonLine width={184} height={24} />}
                {description && <SkeletonLine width={184} height={20} />}
              </Box>
            </Box>
          </SkeletonFrame>
        </Grid.Col>
      </Grid.Row>
    </Box>
  );
}

ItemImageSkeleton.displayName = 'Skeleton';

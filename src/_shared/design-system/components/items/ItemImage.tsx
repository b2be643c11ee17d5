/*
 * Shows a picture beside an optional category, a title and a description, or a skeleton of the
 * same layout while loading. ItemFrame makes the row pressable when onPress is given.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Picture, type PictureSource } from '../layout/Picture';
import { ItemCore } from '../lists/ItemCore';
import { Typography } from '../Typography';
import { ItemFrame } from './ItemFrame';
import { ItemImageSkeleton } from './ItemImageSkeleton';

export interface ItemImageProps {
  image?: PictureSource;
  /** Shown above the title. */
  category?: string;
  title?: string;
  description?: string;
  onPress?: () => void;
  isLoading?: boolean;
  isVisible?: boolean;
  /**
   * Reaches screen readers only together with onPress, since ItemFrame drops it for a plain row.
   */
  accessibilityLabel?: string;
}

/** A row that starts with a picture, such as that of a recipe or a bottle. */
export function ItemImage(props: ItemImageProps) {
  const { image, category, title, description, onPress, isLoading = false, isVisible = true } = props;
  const { item } = useDesignSystem().componentTkn;
  // Being hidden comes before loading: a hidden row shows no skeleton either.
  if (!isVisible) return null;
  // The skeleton reserves all four parts, whatever props have arrived so far. A row that turns out
  // to have no category or description therefore gets shorter once it has loaded.
  if (isLoading) return <ItemImageSkeleton image category title description />;
  return (
    <ItemFrame onPress={onPress} accessibilityLabel={props.accessibilityLabel}>
      <Picture source={image} width={74} height={74} borderRadius={item.kuv_comp_itemImage_imageCornerRadius} />
      <Box flex={1}>
        {!!category && (
          <Typography variant="body_xs_regular" color={item.kuv_comp_itemCore_secondaryColor}>
            {category}
          </Typography>
        )}
        <ItemCore title={title} description={description} />
      </Box>
    </ItemFrame>
  );
}

ItemImage.displayName = 'Item.Image';
ItemImage.defaultProps = { isVisible: true };

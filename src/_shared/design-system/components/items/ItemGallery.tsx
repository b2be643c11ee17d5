/*
 * Shows a title and description above a strip of 74 by 74 pictures that scrolls sideways.
 * ItemFrame provides the padding and background, with its direction changed to a column. Each
 * picture becomes a button that reports its index if onPressImage is given, and a plain image
 * otherwise.
 */
import { ScrollView } from 'react-native';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Picture, type PictureSource } from '../layout/Picture';
import { ItemCore } from '../lists/ItemCore';
import { ItemFrame } from './ItemFrame';

export interface ItemGalleryProps {
  title?: string;
  description?: string;
  /** The label is for screen readers. */
  images: readonly { source: PictureSource; label: string }[];
  /** Called with the picture's index. */
  onPressImage?: (index: number) => void;
  isVisible?: boolean;
}

/** A row of pictures that scrolls sideways. */
export function ItemGallery({ title, description, images, onPressImage, isVisible = true }: ItemGalleryProps) {
  const { item } = useDesignSystem().componentTkn;
  // With no pictures the title and description disappear too, so a caller needn't check for an
  // empty list.
  if (!isVisible || images.length === 0) return null;
  // The scroll view's margin of -4 and its content padding of 4 cancel out: the first picture
  // still lines up with the title.
  return (
    <ItemFrame style={{ flexDirection: 'column', alignItems: 'stretch' }}>
      <ItemCore title={title} description={description} />
      <ScrollView
        horizontal
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        // Space for the focus ring of a picture.
        style={{ margin: -4 }}
        contentContainerStyle={{ gap: item.kuv_comp_item_gap, padding: 4 }}
      >
        {images.map(({ source, label }, index) => (
          <Box
            // oxlint-disable-next-line react/no-array-index-key -- a picture may be there twice
            key={index}
            width={74}
            height={74}
            accessible
            accessibilityRole={onPressImage ? 'button' : 'image'}
            accessibilityLabel={label}
            onPress={onPressImage && (() => onPressImage(index))}
          >
            <Picture source={source} borderRadius={item.kuv_comp_itemImage_imageCornerRadius} />
          </Box>
        ))}
      </ScrollView>
    </ItemFrame>
  );
}

ItemGallery.displayName = 'Item.Gallery';
ItemGallery.defaultProps = { isVisible: true };

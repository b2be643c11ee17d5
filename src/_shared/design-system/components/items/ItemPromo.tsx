/*
 * Shows an offer as a picture beside a column of badge, texts and button. The frame gets no
 * onPress, so the button is the only control that this row adds.
 */
import type { ButtonRecord } from '../../model/ButtonRecord';
import { BadgePromo } from '../badges/BadgePromo';
import { Box } from '../Box';
import { ActionButton } from '../button/ActionButton';
import { useDesignSystem } from '../DesignSystemProvider';
import { Picture, type PictureSource } from '../layout/Picture';
import { ItemCore } from '../lists/ItemCore';
import { ItemFrame } from './ItemFrame';

export interface ItemPromoProps {
  title: string;
  description?: string;
  image?: PictureSource;
  /** The advantage in short, such as "-20 %". */
  badge?: string;
  /**
   * The record may replace the "secondary" variant, as it's spread after it, but not the size,
   * which is set last.
   */
  action?: ButtonRecord;
  isVisible?: boolean;
}

/** An offer. */
export function ItemPromo({ title, description, image, badge, action, isVisible = true }: ItemPromoProps) {
  const { item } = useDesignSystem().componentTkn;
  if (!isVisible) return null;
  // Aligned to the top, so that the picture stays level with the badge when the texts and button
  // make the column taller than 74.
  return (
    <ItemFrame alignItems="flex-start">
      <Picture source={image} width={74} height={74} borderRadius={item.kuv_comp_itemImage_imageCornerRadius} />
      <Box flex={1} gap={6}>
        {!!badge && <BadgePromo label={badge} />}
        <ItemCore title={title} description={description} />
        {action && <ActionButton variant="secondary" {...action} size="sm" />}
      </Box>
    </ItemFrame>
  );
}

ItemPromo.displayName = 'Item.Promo';
ItemPromo.defaultProps = { isVisible: true };

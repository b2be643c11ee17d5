/*
 * Puts a name and its value at opposite ends of one row. It passes no onPress, so ItemFrame
 * renders a plain View.
 */
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { ItemFrame } from './ItemFrame';

export interface ItemInlineProps {
  isVisible?: boolean;
  /** The name, at the start. */
  title?: string;
  /** The value, at the end. */
  feedback?: string;
}

/** A name and its value, read-only. */
export function ItemInline({ isVisible = true, title, feedback }: ItemInlineProps) {
  const { kuv_comp_item_secondaryColor: secondaryColor } = useDesignSystem().componentTkn.item;
  if (!isVisible) return null;
  // Each text is cut to one line, but the row may wrap: if both don't fit side by side, the value
  // moves below the name instead of squeezing it.
  return (
    <ItemFrame style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
      <Typography variant="body_md_regular" numberOfLines={1} color={secondaryColor}>
        {title}
      </Typography>
      <Typography variant="body_md_regular" numberOfLines={1}>
        {feedback}
      </Typography>
    </ItemFrame>
  );
}

ItemInline.displayName = 'Item.Inline';
ItemInline.isItemInlineComponent = true;
ItemInline.defaultProps = { isVisible: true };

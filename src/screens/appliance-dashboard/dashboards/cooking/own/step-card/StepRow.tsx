/*
 * Draws one row of a step's card: an icon, a title, and the value at the right or a longer
 * description below the title. It decides nothing about the content, which arrives as finished
 * text. Whether the row can be pressed follows from `onPress` alone.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { BesideText } from '@/_shared/design-system/components/items/BesideText';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

interface StepRowProps {
  icon: AnyIcon;
  title: string;
  /**
   * Stays undefined when the text is given as `description`; the place at the right is then empty.
   */
  value?: string;
  /** Shown below the title, for texts that are too long to stand beside it. */
  description?: string;
  /**
   * Without it no arrow is drawn either, whatever `hideArrow` says.
   */
  onPress?: () => void;
  /**
   * Removes the arrow only; the row can still be pressed.
   */
  hideArrow?: boolean;
  testID: string;
}

export function StepRow({ icon, title, value, description, onPress, hideArrow, testID }: StepRowProps) {
  // The value's color comes from the design system's tokens for items, so it isn't fixed here.
  const { item } = useDesignSystem().componentTkn;
  return (
    <ItemFrame onPress={onPress} testID={testID}>
      <IconMonochrome name={icon} size="sm" />
      <BesideText text={<ItemCore title={title} description={description} />} style={{ flexGrow: 1, flexShrink: 1 }}>
        <Box flexShrink={1}>
          <Typography variant="body_md_regular" textAlign="right" color={item.kuv_comp_item_secondaryColor}>
            {value}
          </Typography>
        </Box>
      </BesideText>
      {onPress && !hideArrow && <IconMonochrome name="icon.common.chevron-right" size="sm" />}
    </ItemFrame>
  );
}

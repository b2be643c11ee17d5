/*
 * Draws a pressable row from an optional title and an icon, both in the colour of the chosen
 * variant. The colours are picked here, while `ItemFrame` receives the backgrounds, the press
 * handler and the disabled state with its reason.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import { itemVariants, type ItemVariant } from '../../model/itemVariants';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';
import { ItemFrame } from './ItemFrame';

export interface ItemActionProps {
  title?: string;
  iconMonochromeName: AnyIcon;
  onPress: () => void;
  variant?: ItemVariant;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** Read by the surrounding list, which leaves out hidden rows. */
  isVisible?: boolean;
}

/** A row that does something, with an icon at its end. */
export function ItemAction(props: ItemActionProps) {
  const { title, iconMonochromeName, onPress, variant = 'standard', isDisabled = false } = props;
  // Both fall back to the title. Without a title they stay undefined, so a row with just an icon
  // needs its own label.
  const { accessibilityLabel = title, accessibilityHint = title } = props;
  const variants = itemVariants({ componentTokens: useDesignSystem().componentTkn });
  // A variant that has no entry gets the standard colours.
  const colors = variants[variant] ?? variants.standard;
  // The disabled colours replace those of the variant as a whole. `color` goes to the title and
  // the icon, the rest to the frame.
  const { color, ...backgrounds } = isDisabled ? colors.disabled : colors;
  return (
    <ItemFrame
      {...backgrounds}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
      isDisabled={isDisabled}
      disabledReason={props.disabledReason}
      style={{ justifyContent: 'space-between' }}
    >
      {!!title && (
        <Typography variant="body_md_bold" numberOfLines={1} color={color} style={{ flexShrink: 1 }}>
          {title}
        </Typography>
      )}
      <IconMonochrome name={iconMonochromeName} size="sm" color={color} />
    </ItemFrame>
  );
}

ItemAction.displayName = 'Item.Action';
// A mark on the function itself, which can be read from an element's `type` without rendering it.
ItemAction.isItemActionComponent = true;
ItemAction.defaultProps = { isVisible: true };

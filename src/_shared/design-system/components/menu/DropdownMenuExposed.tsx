/*
 * Draws a card with the role of a menu and one pressable for each item, coloured by the item's
 * variant. It holds no open state: its owner mounts it to open it and can use `onItemPressed` to
 * close it, as `MenuOverlay` does.
 */
import { StyleSheet, View } from 'react-native';
import { menuItemVariants } from '../../model/menuItemVariants';
import type { MenuItem } from '../../model/MenuProps';
import { shadowStyle } from '../../model/shadowStyle';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';

interface DropdownMenuExposedProps {
  /**
   * Shown in this order. Each `id` serves as the key of its item, so it must be unique within the
   * menu.
   */
  items: readonly MenuItem[];
  /** Called after any item was pressed. */
  onItemPressed?: () => void;
  accessibilityLabel?: string;
}

/** The items of a menu on a card. It's open while it's mounted. */
export function DropdownMenuExposed({ items, onItemPressed, accessibilityLabel }: DropdownMenuExposedProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const { menu } = componentTkn;
  // Worked out once per render for all items; each item then looks up its own variant.
  const variants = menuItemVariants(semanticTkn);

  return (
    <View
      role="menu"
      accessibilityLabel={accessibilityLabel}
      style={[
        styles.menu,
        {
          borderRadius: menu.kuv_comp_menu_cornerRadius,
          backgroundColor: semanticTkn.colors.kuv_sem_color_surface_containerLow,
        },
        shadowStyle({
          color: semanticTkn.colors.kuv_sem_color_elevation_shadowHigh,
          y: 4,
          opacity: 0.16,
          radius: 16,
          elevation: 8,
        }),
      ]}
    >
      {items.map(({ id, label, onPress, iconMonochromeName, variant = 'standard', isDisabled = false }) => {
        // A disabled item takes both colours from the `disabled` entry of its own variant, so the
        // variants can still differ there.
        const { color, pressedBackground } = isDisabled ? variants[variant].disabled : variants[variant];
        return (
          <CustomPressable
            key={id}
            accessibilityRole="menuitem"
            isDisabled={isDisabled}
            onPress={() => {
              // The owner hears of the press first, so a menu has been asked to close before the
              // item's action begins. An action that opens something else or throws therefore
              // doesn't keep the menu from closing.
              onItemPressed?.();
              onPress();
            }}
            style={[styles.item, { gap: menu.kuv_comp_menu_item_gap, padding: menu.kuv_comp_menu_item_padding }]}
            pressableStyle={{ backgroundColor: pressedBackground, borderRadius: menu.kuv_comp_menu_cornerRadius }}
          >
            {iconMonochromeName && <IconMonochrome name={iconMonochromeName} color={color} />}
            <Typography variant="body_md_regular" color={color} style={styles.label}>
              {label}
            </Typography>
          </CustomPressable>
        );
      })}
    </View>
  );
}

DropdownMenuExposed.displayName = 'Menu.DropdownMenuExposed';

/**
 * With `minHeight` instead of a fixed height an item can grow when its label, which may shrink
 * beside the icon, wraps.
 */
const styles = StyleSheet.create({
  menu: { minWidth: 200 },
  item: { flexDirection: 'row', alignItems: 'center', minHeight: 48, borderRadius: 8 },
  label: { flexShrink: 1 },
});

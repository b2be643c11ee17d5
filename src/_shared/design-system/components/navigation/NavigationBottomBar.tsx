/*
 * Draws a row of tabs that share the width equally. The bar keeps no selection of its own: the
 * owner passes `selectedId`, and the highlight moves only when that changes, not by the press
 * itself. For each item, being selected or not decides which tokens colour it, and a badge can lie
 * over its icon.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AnyIcon } from '../../model/AnyIcon';
import { CustomPressable } from '../CustomPressable';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';

export interface BottomBarItem {
  /**
   * Compared with `selectedId` and used as the key, so it must be unique within the bar.
   */
  id: string;
  label: string;
  iconMonochromeName: AnyIcon;
  onPress: () => void;
  /** A count, or true for a dot. */
  badge?: number | boolean;
  isDisabled?: boolean;
  /** Shown when it's pressed while disabled. */
  disabledReason?: string;
  testID?: string;
}

interface NavigationBottomBarProps {
  items: readonly BottomBarItem[];
  /**
   * An id that matches no item leaves every tab unselected.
   */
  selectedId: string;
  accessibilityLabel?: string;
}

/** The tabs at the foot of the app. */
export function NavigationBottomBar({ items, selectedId, accessibilityLabel }: NavigationBottomBarProps) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  // The badge tokens are renamed because each item below has a `badge` of its own.
  const { navigationBottomBar: bar, badge: badgeTokens } = componentTkn;
  // The height taken up by system controls such as a home indicator. It becomes padding of the
  // bar, so the background still reaches the edge of the window.
  const { bottom } = useSafeAreaInsets();

  // The shape behind an icon. Its size is the same in both states, so a change of selection
  // doesn't move the icon.
  const ground = (isSelected: boolean) => ({
    width: bar.kuv_comp_bottomBar_item_width,
    height: bar.kuv_comp_bottomBar_item_height,
    borderRadius: bar.kuv_comp_bottomBar_item_cornerRadius,
    backgroundColor: isSelected
      ? bar.kuv_comp_bottomBar_item_background_selected_enabled
      : bar.kuv_comp_bottomBar_item_background_unselected_enabled,
  });

  return (
    <View
      role="tablist"
      accessibilityLabel={accessibilityLabel}
      style={[
        styles.bar,
        {
          paddingBottom: bottom,
          backgroundColor: bar.kuv_comp_bottomBar_background,
          borderTopColor: bar.kuv_comp_bottomBar_stroke_color,
          borderTopWidth: bar.kuv_comp_bottomBar_stroke_weight,
        },
      ]}
    >
      {items.map(({ id, label, iconMonochromeName, onPress, badge, isDisabled, disabledReason, testID }) => {
        const isSelected = id === selectedId;
        // Becomes part of the token names below, so its two values must match their spelling.
        const state = isSelected ? 'selected' : 'unselected';
        // Disabled outranks selected for the colour of icon and label. A tab that is both still
        // keeps its selected ground and bold label.
        const color = isDisabled
          ? semanticTkn.colors.kuv_sem_color_state_disabled
          : bar[`kuv_comp_bottomBar_item_foreground_${state}`];
        // A badge of 0 or false draws nothing, and true draws a dot without text. Numbers above 99
        // are capped: 99 is shown as it is, 100 as "99+".
        return (
          <CustomPressable
            key={id}
            accessibilityRole="tab"
            accessibilityState={{ selected: isSelected }}
            testID={testID}
            onPress={onPress}
            isDisabled={isDisabled}
            disabledReason={disabledReason}
            style={[styles.item, { minHeight: bar.kuv_comp_bottomBar_height, gap: bar.kuv_comp_bottomBar_item_gap }]}
            pressableStyle={{
              backgroundColor: bar[`kuv_comp_bottomBar_item_background_${state}_enabled_pressedStateLayer`],
            }}
          >
            <View style={[styles.icon, ground(isSelected)]}>
              <IconMonochrome name={iconMonochromeName} color={color} />
              {!!badge && (
                <View
                  style={[
                    styles.badge,
                    {
                      minWidth: badge === true ? badgeTokens.kuv_comp_badge_dot_size : 16,
                      minHeight: badgeTokens.kuv_comp_badge_dot_size,
                      borderRadius: badgeTokens.kuv_comp_badge_cornerRadius,
                      backgroundColor: badgeTokens.kuv_comp_badge_background,
                    },
                  ]}
                >
                  {typeof badge === 'number' && (
                    <Typography variant="body_xs_bold" color={semanticTkn.colors.kuv_sem_color_onAccent_primary}>
                      {badge > 99 ? '99+' : badge}
                    </Typography>
                  )}
                </View>
              )}
            </View>
            <Typography variant={isSelected ? 'body_xs_bold' : 'body_xs_regular'} color={color} numberOfLines={1}>
              {label}
            </Typography>
          </CustomPressable>
        );
      })}
    </View>
  );
}

NavigationBottomBar.displayName = 'Navigation.BottomBar';

/**
 * `minWidth: 0` lets a tab become narrower than its label, which is then cut to one line instead
 * of pushing the other tabs aside. The badge is positioned absolutely, so it doesn't shift the
 * icon, and `start` puts it on the other side in right-to-left layouts.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-around' },
  item: { flex: 1, minWidth: 0, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2 },
  icon: { alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: 0, start: 28, alignItems: 'center', paddingHorizontal: 4 },
});

/*
 * Draws a tab's icon on a rounded ground with its label below. Focus picks the ground and the
 * label's weight, and one colour serves both icon and label.
 */
import { StyleSheet, View } from 'react-native';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import type { TabNavigatorItem } from '../model/TabNavigatorItem';
import { MenuDot } from './MenuDot';
import { MenuIconView } from './MenuIconView';
import { TabLabel } from './TabLabel';

/** An ordinary tab, in the colours of the design system's bottom bar. */
export function MenuItem({ item, focused }: { item: TabNavigatorItem; focused: boolean }) {
  const { semanticTkn, componentTkn } = useDesignSystem();
  const bar = componentTkn.navigationBottomBar;
  const state = focused ? 'selected' : 'unselected';
  // Disabled wins over focus for this colour only: a tab that is both still has the selected
  // ground and a bold label.
  const color = item.disabled
    ? semanticTkn.colors.kuv_sem_color_state_disabled
    : bar[`kuv_comp_bottomBar_item_foreground_${state}`];
  // With both dots asked for, the red one shows, as blue needs `withRedDot` to be unset.
  return (
    <>
      <View style={[styles.ground, { backgroundColor: bar[`kuv_comp_bottomBar_item_background_${state}_enabled`] }]}>
        <View>
          <MenuIconView icon={item.iconName} color={color} />
          {(item.withRedDot || item.withBlueDot) && <MenuDot isBlue={!item.withRedDot} />}
        </View>
      </View>
      <TabLabel item={item} color={color} isBold={focused} />
    </>
  );
}

const styles = StyleSheet.create({
  ground: { width: 56, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});

import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyTheme';
import { tabStyles } from '../useRenderLabel';

interface TabRoute {
  key: string;
  title?: string;
}

interface DefaultTabBarProps {
  navigationState: { index: number; routes: readonly TabRoute[] };
  /** Opens the page of a key. */
  jumpTo: (key: string) => void;
  renderLabel: (label: { route: TabRoute; focused: boolean; color: string }) => ReactNode;
}

/** The tab bar of tabbed pages. It scrolls when the labels have no room. */
export const DefaultTabBar = ({ navigationState, jumpTo, renderLabel }: DefaultTabBarProps) => (
  <View style={[tabStyles.tabBar, tabStyles.container]}>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
      <View role="tablist" style={styles.tabs}>
        {navigationState.routes.map((route, index) => {
          const focused = index === navigationState.index;
          return (
            <CustomPressable
              key={route.key}
              accessibilityRole="tab"
              accessibilityState={{ selected: focused }}
              onPress={() => jumpTo(route.key)}
              style={styles.tab}
              pressableStyle={styles.pressed}
            >
              {renderLabel({ route, focused, color: focused ? colors.veniceBlu : colors.mineShaft })}
              <View style={[styles.indicator, focused && tabStyles.indicator]} />
            </CustomPressable>
          );
        })}
      </View>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexGrow: 1 },
  tab: { flexGrow: 1, justifyContent: 'flex-end', gap: 8, minHeight: 44 },
  pressed: { backgroundColor: colors.lightGrayAlpha2 },
  indicator: { height: 4 },
});

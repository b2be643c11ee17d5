import type { ReactNode } from 'react';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { tabStyles } from '../useRenderLabel';

interface TabRoute {
  key: string;
  title?: string;
}

interface DefaultTabBarProps {
  navigationState: { index: number; routes: readonly TabRoute[] };
  /** Opens the page of a key. */
  jumpTo: (key: string) => void;
  /** In place of the usual label. */
  renderLabel?: (label: { route: TabRoute; focused: boolean; color: string }) => ReactNode;
}

/** The tab bar of tabbed pages. It scrolls when the labels have no room. */
export const DefaultTabBar = ({ navigationState: { index, routes }, jumpTo, renderLabel }: DefaultTabBarProps) => (
  <TabBar
    isScrollable
    tabs={routes.map((route, place) => {
      const focused = place === index;
      const label = renderLabel?.({ route, focused, color: focused ? colors.veniceBlu : colors.doveGrey });
      return { id: route.key, label: label ?? route.title };
    })}
    selected={routes[index]?.key}
    onSelect={jumpTo}
    style={tabStyles.container}
    markStyle={renderLabel && tabStyles.indicator}
  />
);

import { createNavigatorFactory, NavigationRouteContext, useRoute } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { registeredScreens } from '@/app/core/registeredScreens';
import type { RouteName } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { DashboardBody } from '../DashboardBody';
import { routeOfTab } from './model/shownTabs';
import { TabsLayout, type TabNavigatorProps } from './TabsLayout';
import { useAskedTab } from './useAskedTab';
import { useTabs } from './useTabs';

/** Any registered route can be a tab; its code comes when it's first drawn. The first tab's comes with the frame. */
const getTabNavigatorStack = (route: RouteName) =>
  route === Screen.ApplianceDashboard ? DashboardBody : registeredScreens.of(route);

function Navigator({ screens, ...bar }: TabNavigatorProps & { screens: ReactNode }) {
  const tabs = useTabs(screens);
  return (
    <tabs.NavigationContent>
      <TabsLayout {...bar} tabs={tabs} />
    </tabs.NavigationContent>
  );
}

const TabScreen: ComponentType<{ name: string; component: ComponentType; initialParams?: object }> =
  createNavigatorFactory(Navigator)().Screen;

/** The bar at the foot of a dashboard and the screens of its tabs. Each is a route: it has parameters and a focus. */
export function TabNavigator(props: TabNavigatorProps) {
  const { key, name } = useRoute();
  const params = useAskedTab(props);
  const screens = props.data.map((tab) => {
    const route = routeOfTab(tab);
    const screen = route && getTabNavigatorStack(route);
    return screen && <TabScreen key={tab.name} name={tab.name} component={screen} initialParams={tab.params} />;
  });
  return (
    // The frame's parameters are kept from the navigator: `screen` may name a page that is no tab.
    <NavigationRouteContext value={{ key, name, params }}>
      <Navigator {...props} screens={screens} />
    </NavigationRouteContext>
  );
}

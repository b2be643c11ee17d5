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

/** Any registered route can be a tab. Its code is loaded when it's first rendered, except for the first tab. */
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

/** The tab bar of a dashboard and the tabs' screens. Each is a route, with parameters and focus events. */
export function TabNavigator(props: TabNavigatorProps) {
  const { key, name } = useRoute();
  const params = useAskedTab(props);
  const screens = props.data.map((tab) => {
    const route = routeOfTab(tab);
    const screen = route && getTabNavigatorStack(route);
    return screen && <TabScreen key={tab.name} name={tab.name} component={screen} initialParams={tab.params} />;
  });
  return (
    // Hides the screen's own parameters from the navigator, as `screen` may be a page that isn't a tab.
    <NavigationRouteContext value={{ key, name, params }}>
      <Navigator {...props} screens={screens} />
    </NavigationRouteContext>
  );
}

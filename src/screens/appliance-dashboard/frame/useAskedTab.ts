import { useEffect, useEffectEvent, useState } from 'react';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';
import { Screen } from '@/app/core/Screen';
import { hasRoute } from '@/app/frame/navigation/hasRoute';
import type { DashboardParams } from '../model/routes';
import { routeOfTab } from './model/shownTabs';
import type { TabNavigatorItem } from './model/TabNavigatorItem';

interface Bar {
  data: readonly TabNavigatorItem[];
  asked: DashboardParams;
  isLoading: boolean;
  setIsDrawerOpen: (isOpen: boolean) => void;
}

/** Requests that were already handled. The parameters stay in the route, so a remount would open the page again. */
const answered = new WeakSet<DashboardParams>();

/**
 * Opens the screen in the dashboard's route parameters: as a tab if there is one, else as a page. Returns the
 * parameters for the tab navigator.
 */
export function useAskedTab({ data, asked, isLoading, setIsDrawerOpen }: Bar): object {
  const { screen, params, ...beside } = asked;
  const name = isLoading ? undefined : (screen ?? (params && Screen.ApplianceDashboard));
  const told = { ...beside, ...params };
  const tab = name && (data.find((item) => item.name === name) ?? data.find((item) => routeOfTab(item) === name));
  const wanted = tab && routeOfTab(tab) ? tab.name : undefined;

  const answerBesideTabs = useEffectEvent((route: RouteName) => {
    if (route === Screen.More) setIsDrawerOpen(true);
    else if (tab) tab.onPress?.();
    else if (route !== Screen.ApplianceDashboard && hasRoute(route)) NavigationService.navigate<RouteName>(route, told);
  });
  useEffect(() => {
    if (!name || answered.has(asked)) return;
    answered.add(asked);
    if (!wanted) answerBesideTabs(name);
  }, [asked, name, wanted]);

  // Starts with a complete navigation state, as the route still has the previous appliance's tabs and parameters.
  const [given, setGiven] = useState<{ to?: DashboardParams; params: object }>(() => {
    const first = wanted ? { name: wanted, params: told } : { name: data.find(routeOfTab)?.name };
    return { to: wanted && asked, params: { state: { routes: [first] } } };
  });
  if (wanted && given.to !== asked) setGiven({ to: asked, params: { screen: wanted, params: told } });
  return given.params;
}

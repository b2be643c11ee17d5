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

/** A wish stays in the frame's parameters, but opens its page once, however often the frame begins afresh. */
const answered = new WeakSet<DashboardParams>();

/**
 * Opens the screen that the frame is asked for: as a tab where the bar has it, else as a page above. Gives the
 * parameters that tell the tabs' navigator so.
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

  // It begins with a whole state: the route still holds the tabs of the former appliance, with their parameters.
  const [given, setGiven] = useState<{ to?: DashboardParams; params: object }>(() => {
    const first = wanted ? { name: wanted, params: told } : { name: data.find(routeOfTab)?.name };
    return { to: wanted && asked, params: { state: { routes: [first] } } };
  });
  if (wanted && given.to !== asked) setGiven({ to: asked, params: { screen: wanted, params: told } });
  return given.params;
}

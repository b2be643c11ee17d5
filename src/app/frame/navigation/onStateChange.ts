import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { widgetsSlice } from '../widgets/state/widgetsSlice';
import { analyticsSlice } from '../analytics/state/analyticsSlice';
import { getMixpanelWidgetType } from './getMixpanelWidgetType';
import { activeRoute, DASHBOARD_FRAME, focusedParam, type RouteState } from './model/routes';
import { routeOptions } from './routeOptions';
import { navigationSlice } from './state/navigationSlice';

const { actions, selectors } = navigationSlice;

/**
 * Only people with an allergy open these pages. Analytics records the page before them instead, which everybody sees, so
 * that it doesn't learn of the allergy.
 */
const allergyPages: ReadonlySet<string> = new Set(['AllergicChoicePage', 'AllergicLevelPage']);

function recordedRoute(navigation: RouteState) {
  const route = activeRoute(navigation);
  return route && allergyPages.has(route.name) ? { ...route, name: Screen.AllergicProfile } : route;
}

/**
 * Called on every change of the navigation state. Moving between the tabs of a dashboard doesn't count as a new screen.
 */
export function onStateChange(navigation: RouteState | undefined) {
  const { dispatch, getState } = getStore();
  const state = getState();
  const previousRoute = selectors.getCurrentScreen(state);
  const currentRoute = navigation && recordedRoute(navigation);
  if (!currentRoute) return;

  const isCurrentScreenInTabView = currentRoute.name === DASHBOARD_FRAME;
  const currentName = isCurrentScreenInTabView ? Screen.ApplianceDashboard : currentRoute.name;
  if (previousRoute === currentName) return;

  routeOptions({
    currentRoute,
    previousRoute,
    isCurrentScreenInTabView,
    isLastScreenInTabView: selectors.getIsInTabNavigator(state),
    lastTabNavigatorScreen: selectors.getCurrentScreenInTabNavigator(state),
    activeApplianceId: focusedParam(navigation, 'activeApplianceId', 'macAddress') as string | undefined,
    wowFeature: focusedParam(navigation, 'wowFeature'),
    widgetType: getMixpanelWidgetType(navigation, state),
    activeWidget: widgetsSlice.selectors.getActiveWidget(state),
    showTabNavigator: selectors.getShowTabNavigator(state),
    setShowTabNavigator: (isShown) => dispatch(actions.setShowTabNavigator(isShown)),
    setCurrentScreen: (name) => dispatch(actions.setCurrentScreen(name)),
    setIsInTabNavigator: (isInside) => dispatch(actions.setIsInTabNavigator(isInside)),
    setAnalyticsRoutesAction: (routes) => dispatch(analyticsSlice.actions.setAnalyticsRoutes(routes)),
  });
}

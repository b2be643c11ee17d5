/*
 * Turns a navigation change that onStateChange passes on into one recorded screen name, then
 * adapts the tab bar to the route. The name goes to the analytics routes, the current screen and
 * the screen view, and last the tab flag is kept for comparison at the next change. Moving inside
 * the tabs or arriving at the same name records nothing, yet the tab bar is still checked.
 */
import { logger } from '@/app/core/logger';
import { AuthScreen, Screen } from '@/app/core/Screen';
import { WidgetTypeName } from '../widgets/model/widgetCatalogue';
import { setMixpanelCurrentScreen } from '../analytics/screenView';
import { DASHBOARD_FRAME, type OpenRoute } from './model/routes';
import { hidesTabBar, showsTabBar } from './model/tabBarRoutes';

export interface RouteOptions {
  currentRoute: OpenRoute;
  /** The screen that was recorded last. */
  previousRoute: string;
  isCurrentScreenInTabView: boolean;
  isLastScreenInTabView: boolean;
  lastTabNavigatorScreen: string | null;
  activeApplianceId?: string | null;
  activeWidget: string | null;
  wowFeature?: unknown;
  widgetType?: string | null;
  showTabNavigator: boolean;
  setShowTabNavigator: (isShown: boolean) => void;
  setCurrentScreen: (name: string) => void;
  setIsInTabNavigator: (isInside: boolean) => void;
  setAnalyticsRoutesAction: (routes: { analyticsCurrentRoute: string; analyticsPreviousRoute: string }) => void;
}

const authScreens: ReadonlySet<string> = new Set(Object.values(AuthScreen));

/** Records a change of screen for the app and for analytics, and shows or hides the tab bar. */
export function routeOptions(options: RouteOptions) {
  const { isCurrentScreenInTabView, isLastScreenInTabView, lastTabNavigatorScreen, wowFeature, widgetType } = options;

  // The frame is one route for two dashboards, so the active widget decides: PET gives
  // PetDashboard, another widget or null gives ApplianceDashboard.
  const nameOf = (name: string) => {
    if (name !== DASHBOARD_FRAME) return name;
    return options.activeWidget === WidgetTypeName.PET ? Screen.PetDashboard : Screen.ApplianceDashboard;
  };
  const routeName = nameOf(options.currentRoute.name);
  const previousName = nameOf(options.previousRoute);
  // The last tab counts only inside the tab view. While it's null, the dashboard's name takes its
  // place.
  const screen = (isCurrentScreenInTabView && lastTabNavigatorScreen) || routeName;
  logger.log(`[current route name] ${screen}`);

  // An error skips the remaining steps of the recording but goes no further, so the tab bar below
  // is still set.
  try {
    const staysInTabs = isCurrentScreenInTabView && isLastScreenInTabView;
    if (!staysInTabs && previousName !== screen) {
      options.setAnalyticsRoutesAction({ analyticsCurrentRoute: screen, analyticsPreviousRoute: previousName });
      options.setCurrentScreen(screen);
      setMixpanelCurrentScreen(
        {
          from: previousName,
          titlePage: screen,
          ...(wowFeature ? { wowFeature } : {}),
          ...(widgetType ? { widgetType } : {}),
          login: authScreens.has(screen),
        },
        options.activeApplianceId ?? null,
      );
      options.setIsInTabNavigator(isCurrentScreenInTabView);
    }
  } catch (error) {
    logger.warn('error in routesOption', error);
  }

  // The bar follows routeName, not the tab in screen. Routes in neither set leave it as it is.
  if (showsTabBar.has(routeName) && !options.showTabNavigator) options.setShowTabNavigator(true);
  else if (hidesTabBar.has(routeName)) options.setShowTabNavigator(false);
}

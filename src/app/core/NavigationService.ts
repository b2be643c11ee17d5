import { CommonActions, StackActions, type NavigationContainerRef } from '@react-navigation/native';
import type { ParamsArgument, ParamsOf, RouteName } from './Routes';
import { Screen } from './Screen';

export type Navigator = NavigationContainerRef<Record<string, object | undefined>>;

let navigator: Navigator | null = null;

type Act = (navigator: Navigator) => void;
/** Calls made before the navigator was mounted. */
let waiting: Act[] = [];

/** Runs the call once the navigator is ready. Until the first screen is decided, the session may still end. */
const withNavigator = (act: Act) => {
  const to = navigator;
  if (!to) return void waiting.push(act);
  if (to.isReady()) return act(to);
  const forget = to.addListener('ready', () => {
    forget();
    act(to);
  });
};

/**
 * A page with unsaved changes stays below when another dashboard opens. What lies between the two may be about another
 * appliance, so nothing returns there but "Back".
 */
function isOfEarlierDashboard(to: Navigator, name: RouteName) {
  const names = to.getRootState()?.routes.map((route) => route.name) ?? [];
  const place = names.lastIndexOf(name);
  const dashboard = Screen.ApplianceDashboardWithTab;
  return names.indexOf(dashboard) < place && place < names.lastIndexOf(dashboard);
}

/** An outdated app stays closed, whatever a notice or a link asks for. */
const isBlocked = (to: Navigator) =>
  to.getRootState()?.routes.some(({ name }) => name === Screen.OutDatedAppBlockScren) ?? false;
const withOpenApp = (act: Act) => withNavigator((to) => !isBlocked(to) && act(to));

/** Moves between screens for code that has no navigation object of its own. */
export const NavigationService = {
  setTopLevelNavigator(reference: Navigator | null) {
    navigator = reference;
    const early = waiting;
    waiting = [];
    early.forEach(withNavigator);
  },

  getNavigation: () => navigator,

  /** Opens a route, or goes back to it when it is already open. */
  navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
    withOpenApp((to) => to.dispatch(CommonActions.navigate(name, params, { pop: !isOfEarlierDashboard(to, name) })));
  },

  /** Opens a route above the present page, also if it's already open, or a tab of the dashboard in sight. */
  push<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
    withOpenApp((to) => to.dispatch(StackActions.push(name, params)));
  },

  goBack() {
    withNavigator((to) => to.canGoBack() && to.goBack());
  },

  /** Closes the page with this key, if it's still open, and leaves those above it. `count` also closes pages below. */
  close(key: string, count = 1) {
    withNavigator((to) => {
      const state = to.getRootState();
      const place = state?.routes.findIndex((route) => route.key === key) ?? 0;
      if (place > 0) to.dispatch({ ...StackActions.pop(count), source: key, target: state?.key });
    });
  },

  replace<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
    withNavigator((to) => to.dispatch(StackActions.replace(name, params)));
  },

  /** Opens a route in place of the present page, or goes back to it when it is already open. */
  openInstead<Name extends RouteName>(name: Name, ...params: ParamsArgument<Name>) {
    if (NavigationService.isOpen(name)) NavigationService.navigate(name, ...params);
    else NavigationService.replace(name, ...params);
  },

  /** Changes parameters of the open route: `setParams<'AirConditionerHub'>({ tabView })`. */
  setParams<Name extends RouteName = RouteName>(params: NoInfer<Partial<ParamsOf<Name>>>) {
    withNavigator((to) => to.dispatch(CommonActions.setParams(params)));
  },

  /** Makes the route the first and only one. */
  resetStart<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>) {
    withNavigator((to) => to.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] })));
  },

  getCurrentRouteName: () => navigator?.getCurrentRoute()?.name,

  /** Whether the route is in the history. */
  isOpen: (name: RouteName) => navigator?.getRootState()?.routes.some((route) => route.name === name) ?? false,

  pop(count = 1) {
    withNavigator((to) => to.canGoBack() && to.dispatch(StackActions.pop(count)));
  },

  /** Returns to the route's last occurrence in the history, or to its first; stays when it isn't there. */
  popToFirsOrLastOccurrence(name: RouteName, last = true) {
    withNavigator((to) => {
      const routes = to.getRootState()?.routes ?? [];
      const names = routes.map((route) => route.name);
      const index = last ? names.lastIndexOf(name) : names.indexOf(name);
      const above = routes.length - 1 - index;
      if (index >= 0 && above > 0) to.dispatch(StackActions.pop(above));
    });
  },
};

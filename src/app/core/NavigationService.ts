import {
  CommonActions,
  StackActions,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
  type Route,
} from '@react-navigation/native';
import { logger } from './logger';

export type RouteParams = Record<string, unknown>;
type Navigator = NavigationContainerRef<Record<string, RouteParams | undefined>>;
type AnyState = NavigationState | PartialState<NavigationState>;

let navigator: Navigator | null = null;

/** What is asked for while the first screen is still being decided waits for it: a session may end that early. */
const withNavigator = (act: (navigator: Navigator) => void) => {
  const to = navigator;
  if (!to) return logger.warn('[navigation] no navigator yet');
  if (to.isReady()) return act(to);
  const forget = to.addListener('ready', () => {
    forget();
    act(to);
  });
};

const innermost = (route: Partial<Route<string>> & { state?: AnyState }): string | undefined => {
  const nested = route.state;
  const child = nested && nested.routes[nested.index ?? nested.routes.length - 1];
  return child ? innermost(child as typeof route) : route.name;
};

/** Moves between screens for code that has no navigation object of its own. */
export const NavigationService = {
  setTopLevelNavigator(reference: Navigator | null) {
    navigator = reference;
  },

  getNavigation: () => navigator,

  /** Opens a route, or goes back to it when it is already open. */
  navigate(name: string, params?: RouteParams) {
    withNavigator((to) => to.dispatch(CommonActions.navigate(name, params, { pop: true })));
  },

  goBack() {
    withNavigator((to) => to.canGoBack() && to.goBack());
  },

  replace(name: string, params?: RouteParams) {
    withNavigator((to) => to.dispatch(StackActions.replace(name, params)));
  },

  setParams(params: RouteParams) {
    withNavigator((to) => to.dispatch(CommonActions.setParams(params)));
  },

  /** Makes the route the first and only one. */
  resetStart(name: string, params?: RouteParams) {
    withNavigator((to) => to.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] })));
  },

  getCurrentRouteName: () => navigator?.getCurrentRoute()?.name,

  pop(count = 1) {
    withNavigator((to) => to.canGoBack() && to.dispatch(StackActions.pop(count)));
  },

  /** Returns to the route's first occurrence in the history, or to its last; stays when it isn't there. */
  popToFirsOrLastOccurrence(name: string, first = false) {
    withNavigator((to) => {
      const routes = to.getRootState()?.routes ?? [];
      const names = routes.map((route) => route.name);
      const index = first ? names.indexOf(name) : names.lastIndexOf(name);
      const above = routes.length - 1 - index;
      if (index >= 0 && above > 0) to.dispatch(StackActions.pop(above));
    });
  },
};

/** The name of the innermost open route of a navigation state. */
export const currentRouteName = (state: AnyState | undefined) => state && innermost({ state });

/** The parts of a navigation state that are read here. */
export interface RouteState {
  index?: number;
  routes: readonly OpenRoute[];
  /** Only for tabs: those that "Back" returns to, and the open one. */
  history?: readonly unknown[];
}

export interface OpenRoute {
  name: string;
  params?: object;
  /** Only for a route that contains a navigator. */
  state?: RouteState;
}

/** The route that contains an appliance's dashboard. All its tabs count as one screen. */
export const DASHBOARD_FRAME = 'ApplianceDashboardWithTab';

/** The focused route of the current stack, with the details of a widget among its parameters. */
export const stackRoute = ({ routes, index = routes.length - 1 }: RouteState) => routes[index];

/** The focused routes, from the outermost navigator to the innermost. */
function focusedRoutes(state: RouteState): OpenRoute[] {
  const route = stackRoute(state);
  return route ? [route, ...(route.state ? focusedRoutes(route.state) : [])] : [];
}

/** The route that the person sees; the dashboard's frame, not the tab in it. */
export function activeRoute(state: RouteState): OpenRoute | undefined {
  const routes = focusedRoutes(state);
  return routes.find(({ name }) => name === DASHBOARD_FRAME) ?? routes.at(-1);
}

/** How often one can go back until the first screen is left. */
export function countBack(state: RouteState | undefined): number {
  if (!state) return 0;
  const { index = 0, routes, history } = state;
  return routes.reduce((count, route) => count + countBack(route.state), history ? history.length - 1 : index);
}

const paramOf = (route: OpenRoute, name: string): unknown =>
  (route.params as Record<string, unknown> | undefined)?.[name];

/** A parameter of the innermost focused route that has it. */
export const focusedParam = (state: RouteState, ...names: readonly string[]) =>
  focusedRoutes(state)
    .toReversed()
    .flatMap((route) => names.map((name) => paramOf(route, name)))
    .find((value) => value !== undefined && value !== null);

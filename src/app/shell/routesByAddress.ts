import { CommonActions } from '@react-navigation/native';
import { logger } from '@/app/core/logger';
import type { Navigator } from '@/app/core/NavigationService';
import { AuthScreen, Screen } from '@/app/core/Screen';
import { bringSubsystems } from '@/app/core/session';
import { activeRoute } from '@/app/frame/navigation/model/routes';
import { addressOfRoute, routeOfAddress } from '@/app/frame/navigation/model/routeAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { pageAddress } from '@/platform/page-address/pageAddress';
import { getScreens } from './screens';
import { store } from './start';

const { getActiveAppliance, getAppliances, isListLoaded } = appliancesSlice.selectors;

const until = async (isSo: () => boolean) => {
  while (!isSo()) await new Promise((resolve) => setTimeout(resolve, 50));
};

/** Opens the route on top of the home, and of the dashboard of the appliance that `mac` or `type` names. */
async function open(navigator: Navigator, name: string, { mac, type, ...params }: Record<string, unknown>) {
  const isAtHome = () => navigator.getRootState()?.routes[0]?.name === Screen.MyAppliances;
  await until(() => navigator.getRootState()?.routeNames.includes(name) ?? false);
  if (name in AuthScreen) return navigator.dispatch(CommonActions.navigate(name, params));

  await until(() => isAtHome() && (!(mac || type) || isListLoaded(store.getState())));
  const appliance = Object.values(getAppliances(store.getState())).find((known) =>
    mac ? known.macAddress === mac : type && known.applianceTypeName === type,
  );
  if ((mac || type) && !appliance) logger.error('[address] this home has no such appliance', mac ?? type);
  if (appliance) store.dispatch(appliancesSlice.actions.setActiveApplianceId(appliance.macAddress));

  const below = [Screen.MyAppliances, ...(appliance ? [Screen.ApplianceDashboardWithTab] : [])];
  const routes = [
    ...below.filter((other) => other !== name).map((other) => ({ name: other })),
    // Beside `mac`, or without an appliance of that type, "type" is the route's own parameter.
    { name, params: appliance?.applianceTypeName === type || !type ? params : { ...params, type } },
  ];
  navigator.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
}

function show(navigator: Navigator) {
  const state = navigator.getRootState();
  const route = state && activeRoute(state);
  // The steps of a sign-in have tokens in their parameters, so they aren't shown in the address bar.
  if (!route || route.name === Screen.MyAppliances || route.name in AuthScreen) return pageAddress.show('/');
  const mac = getActiveAppliance(store.getState())?.macAddress;
  pageAddress.show(addressOfRoute(route.name, { ...route.params, mac }));
}

/**
 * For development only: any route can be opened by its URL, with any parameters, and the URL follows the open screen,
 * so that a reload returns to it. A URL that names no route is left to `otherwise`.
 */
export async function openRoutesByAddress(navigator: Navigator, otherwise: () => void) {
  const { name, params } = routeOfAddress(pageAddress.read());
  if (name) await bringSubsystems();
  if (Object.hasOwn(getScreens(), name)) await open(navigator, name, params);
  else otherwise();
  // Deferred, since a screen activates its appliance only when it opens.
  navigator.addListener('state', () => setTimeout(() => show(navigator)));
}

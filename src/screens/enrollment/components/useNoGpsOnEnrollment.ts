/*
 * Gives enrollment pages their access to location: the permission, the watch on the location
 * service, its settings, and a redirect for when no position can be had. The redirect replaces the
 * current page and marks the new one with a parameter, so that it can tell why it was opened.
 */
import { useRef } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName, RouteParams } from '@/app/core/Routes';
import { utilsSlice } from '@/services/state/utilsSlice';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { useCheckGpsAndBle } from './useCheckGpsAndBle';

/** Prevents two pages from redirecting to each other in a loop. */
const GUARD_MS = 1000;

const { checkGpsService, stopCheckGpsService } = easyEnrollSlice.actions;

export function useNoGpsOnEnrollment() {
  const dispatch = useAppDispatch();
  const { getDevicePosition, geolocalPermission } = useCheckGpsAndBle();
  const isGuarded = useRef(false);

  async function redirect(route: RouteName, params?: RouteParams) {
    const position = await getDevicePosition();
    const permission = await geolocalPermission();
    // A missing permission also leaves the position empty, but it's no sign of a switched-off
    // service, so nothing is opened then. The result tells the caller whether the page was
    // replaced.
    if (position || permission !== 'granted' || NavigationService.getCurrentRouteName() === route) return false;
    NavigationService.replace(route, { ...params, justRedirectedFromGpsError: true });
    return true;
  }

  /** Opens the route if there is no position although permission is granted: the location service must be off. */
  async function checkGpsAndNavigateBack(route: RouteName, params?: RouteParams) {
    if (isGuarded.current) return false;
    isGuarded.current = true;
    // The guard is released one second after the check has settled, even if it failed or didn't
    // redirect. If the check takes 300 ms, calls within the first 1300 ms return false.
    return redirect(route, params).finally(() => setTimeout(() => (isGuarded.current = false), GUARD_MS));
  }

  return {
    geolocalPermission,
    checkGpsAndNavigateBack,
    checkGpsServ: (watched: Parameters<typeof checkGpsService>[0]) => void dispatch(checkGpsService(watched)),
    stopGpsCheck: () => void dispatch(stopCheckGpsService()),
    openLocationSett: () => void dispatch(utilsSlice.actions.openLocationSettings()),
  };
}

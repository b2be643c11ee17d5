import type { Action } from '@reduxjs/toolkit';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName, RouteParams } from '@/app/core/Routes';
import { hasRoute } from '@/app/frame/navigation/hasRoute';
import { setFunctionNotAvailable } from '../state/modalsSlice';

/** A notice may name a page that this version of the app doesn't have: then a message is shown instead. */
export function openPage(route: RouteName, params?: RouteParams): Action[] {
  if (!hasRoute(route)) return [setFunctionNotAvailable(true)];
  NavigationService.navigate<RouteName>(route, params);
  return [];
}

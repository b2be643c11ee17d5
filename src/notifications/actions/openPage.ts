import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName, RouteParams } from '@/app/core/Routes';
import { hasRoute } from '@/app/frame/navigation/hasRoute';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { setFunctionNotAvailable } from '../state/modalsSlice';
import type { OfAppliance } from '../state/noticeRequests';

/** A notice may name a page that this version of the app doesn't have: then a message is shown instead. */
export function openPage(route: RouteName, params?: RouteParams): Action[] {
  if (!hasRoute(route)) return [setFunctionNotAvailable(true)];
  NavigationService.navigate<RouteName>(route, params);
  return [];
}

type Subject = Partial<OfAppliance> | undefined;

/**
 * Whether a page about this appliance, or this unit, may be opened: not while unsaved changes of another one ask whether
 * their page may be left.
 */
export function isOpenFor(state: AppState, { applianceId, unit }: Subject = {}) {
  const { getActiveApplianceId, getAppliance } = appliancesSlice.selectors;
  if (!applianceId) return true;
  return applianceId === getActiveApplianceId(state) && (!unit || unit === getAppliance(state, applianceId)?.unitName);
}

export const openPageOf = (state: AppState, subject: Subject, route: RouteName, params?: RouteParams) =>
  isOpenFor(state, subject) ? openPage(route, { ...params, activeApplianceId: subject?.applianceId }) : [];

/*
 * Finds the widget in the focused route's parameters, provided that an appliance is active; an id
 * there takes precedence over a type.
 */
import type { AppState } from '@/app/core/AppState';
import { getWidgetTypeFromKey } from '../analytics/model/getWidgetTypeFromKey';
import { activeApplianceIn } from './activeApplianceIn';
import { stackRoute, type RouteState } from './model/routes';

/** The widget that the current route shows, as analytics calls it. */
export function getMixpanelWidgetType(navigation: RouteState, state: AppState): string | null | undefined {
  const route = stackRoute(navigation);
  if (!route || !activeApplianceIn(state)) return null;
  const { widgetId, widgetType } = (route.params ?? {}) as { widgetId?: unknown; widgetType?: string };
  // The type is passed on as it stands, so the result is undefined if the route names no widget at
  // all.
  if (!widgetId) return widgetType;
  return getWidgetTypeFromKey(widgetId) ?? null;
}

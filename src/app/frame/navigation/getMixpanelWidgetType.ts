import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getWidgetTypeFromKey } from '../analytics/model/getWidgetTypeFromKey';
import { stackRoute, type RouteState } from './model/routes';

/** The widget that the current route shows, as analytics calls it. */
export function getMixpanelWidgetType(navigation: RouteState, state: AppState): string | null | undefined {
  const route = stackRoute(navigation);
  if (!route || !appliancesSlice.selectors.getActiveApplianceId(state)) return null;
  const { widgetId, widgetType } = (route.params ?? {}) as { widgetId?: unknown; widgetType?: string };
  if (!widgetId) return widgetType;
  return getWidgetTypeFromKey(widgetId) ?? null;
}

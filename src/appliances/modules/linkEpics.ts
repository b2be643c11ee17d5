/*
 * Turns a link into the app into a navigation, a widget activation or nothing. The parameters are
 * tried in a fixed order: first the widget, then the appliance type and the series, and the route
 * only if none of them has text. Only the "Activate" branch can hand actions back to the store;
 * the others act directly and return an empty list.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { openFromOutside } from '@/app/frame/navigation/openFromOutside';
import { appliancesSlice } from '../state/appliancesSlice';
import { getActiveApplianceFn, handleWidgetActivation, handleWidgets } from './linkTargets';

/**
 * An empty string or a value that isn't text counts as absent, so the next parameter gets its
 * turn.
 */
const textOf = (value: unknown) => (typeof value === 'string' && value !== '' ? value : undefined);

export const linkEpics = [
  /**
   * Opens what a link names: "?widget=" a widget, "?applianceType=&series=" an appliance, else its route. A route that
   * the app doesn't know opens nothing.
   */
  defineEpic('navigateDeepLink', appliancesSlice.actions.navigateDeepLink, 'latest', ({ payload }, state) => {
    const { route, params = {} } = payload;
    const [widget, applianceType, series] = [params.widget, params.applianceType, params.series].map(textOf);
    if (widget) {
      handleWidgetActivation(state, widget);
      return [];
    }
    if (applianceType === 'Activate') return handleWidgets({ applianceType, series, mainState: state });
    if (applianceType || series) {
      const macAddress = getActiveApplianceFn(state, { applianceType, series })?.macAddress;
      if (macAddress) NavigationService.navigate(Screen.ApplianceDashboardWithTab, { macAddress });
      return [];
    }
    if (!openFromOutside(route, params)) logger.warn('[deep link] no such route', route);
    return [];
  }),
];

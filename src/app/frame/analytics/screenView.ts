/*
 * Reports a screen view to analytics. The entry point is read from the store at the moment of the
 * call and spread in last, so it would win over one in `view`.
 */
import { getStore } from '@/app/core/storeHandle';
import { logMixPanelEvent } from './logMixPanelEvent';
import { MixPanelAnalytics } from './model/vocabulary';
import { analyticsSlice } from './state/analyticsSlice';

interface ScreenView {
  from: string;
  titlePage: string;
  login: boolean;
  wowFeature?: unknown;
  widgetType?: string;
}

export function setMixpanelCurrentScreen(view: ScreenView, macAddress: string | null) {
  const { entryPoint } = analyticsSlice.selectors.getAnalyticsRoutes(getStore().getState());
  logMixPanelEvent(MixPanelAnalytics.SCREEN_VIEW, { ...view, entryPoint }, macAddress);
}

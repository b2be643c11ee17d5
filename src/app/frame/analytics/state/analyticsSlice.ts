import { createAction, type PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { RouteName, RouteParams } from '@/app/core/Routes';

export const STATE_KEY = 'analytics';

/** How the person came into the app. */
export const AnalyticsAppEntryPoint = {
  DEEP_LINK: 'deep-link',
  NOTIFICATION: 'notification',
  MANUAL: 'manual',
  CHATBOT: 'chatbot',
} as const;
export type AnalyticsAppEntryPoint = (typeof AnalyticsAppEntryPoint)[keyof typeof AnalyticsAppEntryPoint];

interface AnalyticsState {
  analyticsRoutes: {
    analyticsCurrentRoute: string;
    analyticsPreviousRoute: string;
    entryPoint: AnalyticsAppEntryPoint;
  };
}

const initialState: AnalyticsState = {
  analyticsRoutes: { analyticsCurrentRoute: '', analyticsPreviousRoute: '', entryPoint: AnalyticsAppEntryPoint.MANUAL },
};

/**
 * What analytics reports with each change of screen. It isn't reset when a session ends, since the app goes on running.
 */
export const analyticsSlice = defineSlice({
  name: STATE_KEY,
  initialState,
  actionTypes: 'asWritten',
  keepOnReset: true,
  reducers: {
    setAnalyticsEntryPoint(state, { payload }: PayloadAction<AnalyticsAppEntryPoint>) {
      state.analyticsRoutes.entryPoint = payload;
    },
    setAnalyticsRoutes(
      state,
      { payload }: PayloadAction<{ analyticsCurrentRoute: string; analyticsPreviousRoute: string }>,
    ) {
      state.analyticsRoutes.analyticsPreviousRoute = payload.analyticsPreviousRoute;
      state.analyticsRoutes.analyticsCurrentRoute = payload.analyticsCurrentRoute;
    },
  },
  selectors: {
    getAnalyticsRoutes: (state) => state.analyticsRoutes,
  },
});

interface LeaveAppliance {
  macAddress?: string;
  /** The screen to open instead of the appliance list. */
  navigateToScreen?: RouteName;
  navigateToScreenParams?: RouteParams;
  /** Stays on the current screen. */
  isMultiAccountOnboarding?: boolean;
}

/** Leaves the active appliance and opens a screen as the only one. */
export const resetActiveApplianceIdAndNavigate = createAction<LeaveAppliance>(
  `${STATE_KEY}/RESET_ACTIVE_APPLIANCE_ID_AND_NAVIGATE`,
);

import type { AppState } from '@/app/core/AppState';
import { errorSlice } from '@/app/frame/state/errorSlice';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';

const { getIsInTabNavigator, getShowTabNavigator } = navigationSlice.selectors;

/** Whether the bar of the open appliance is in sight, which then carries what floats above it. */
export const getIsTabBarShown = (state: AppState) =>
  getIsInTabNavigator(state) &&
  getShowTabNavigator(state) &&
  !errorSlice.selectors.getApplianceDashboardBoundaryError(state);

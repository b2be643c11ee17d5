import type { AppState } from '@/app/core/AppState';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';

const { getIsInTabNavigator, getShowTabNavigator } = navigationSlice.selectors;

/** Whether the active appliance's tab bar is visible. The reminder is then placed above it. */
export const getIsTabBarShown = (state: AppState) => getIsInTabNavigator(state) && getShowTabNavigator(state);

import type { PayloadAction } from '@reduxjs/toolkit';
import type { RouteName, RouteParams } from '@/app/core/Routes';
import { defineSlice } from '@/app/core/defineSlice';

export const NAVIGATION_STATE_KEY = 'navigation';

interface NavigationParameters {
  resetGesture: boolean;
  isWashingFilter: boolean;
}

interface NavigationSliceState {
  showTabNavigator: boolean;
  /** As analytics names it. */
  currentScreen: string;
  /** What one screen leaves for another. */
  temporaryNavigationParameters: RouteParams;
  inTabNavigator: boolean;
  /** The tab of the dashboard's frame that was open last. */
  currentScreenInTabNavigator: RouteName | null;
  navigationParameters: NavigationParameters;
}

const initialState: NavigationSliceState = {
  showTabNavigator: true,
  currentScreen: '',
  temporaryNavigationParameters: {},
  inTabNavigator: false,
  currentScreenInTabNavigator: null,
  navigationParameters: { resetGesture: false, isWashingFilter: false },
};

/** Where the person is. Route tracking keeps it. */
export const navigationSlice = defineSlice({
  name: NAVIGATION_STATE_KEY,
  initialState,
  reducers: {
    setShowTabNavigator(state, { payload }: PayloadAction<boolean>) {
      state.showTabNavigator = payload;
    },
    setCurrentScreen(state, { payload }: PayloadAction<string>) {
      state.currentScreen = payload;
    },
    setTemporaryNavigationParameters(state, { payload }: PayloadAction<RouteParams>) {
      state.temporaryNavigationParameters = payload;
    },
    setIsInTabNavigator(state, { payload }: PayloadAction<boolean>) {
      state.inTabNavigator = payload;
    },
    setCurrentScreenInTabNavigator(state, { payload }: PayloadAction<RouteName | null>) {
      state.currentScreenInTabNavigator = payload;
    },
    /** What isn't given stays. */
    setNavigationParameters(state, { payload }: PayloadAction<Partial<NavigationParameters>>) {
      const { navigationParameters: known } = state;
      known.isWashingFilter = payload.isWashingFilter ?? known.isWashingFilter;
      known.resetGesture = payload.resetGesture ?? known.resetGesture;
    },
  },
  selectors: {
    getShowTabNavigator: (state) => state.showTabNavigator,
    getCurrentScreen: (state) => state.currentScreen,
    getTemporaryNavigationParameters: (state) => state.temporaryNavigationParameters,
    getIsInTabNavigator: (state) => state.inTabNavigator,
    getCurrentScreenInTabNavigator: (state) => state.currentScreenInTabNavigator,
    getNavigationParameters: (state) => state.navigationParameters,
  },
});

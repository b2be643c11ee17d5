import type { RouteName } from '@/app/core/Routes';
import { defineSlice, settersOf } from '@/app/core/defineSlice';

export const NAVIGATION_STATE_KEY = 'navigation';

interface NavigationSliceState {
  showTabNavigator: boolean;
  /** The analytics name of the screen. */
  currentScreen: string;
  inTabNavigator: boolean;
  /** The tab of the dashboard's frame that was open last. */
  currentScreenInTabNavigator: RouteName | null;
}

const initialState: NavigationSliceState = {
  showTabNavigator: true,
  currentScreen: '',
  inTabNavigator: false,
  currentScreenInTabNavigator: null,
};

const to = settersOf<NavigationSliceState>();

/** The current screen. It's updated by the route tracking. */
export const navigationSlice = defineSlice({
  name: NAVIGATION_STATE_KEY,
  initialState,
  reducers: {
    setShowTabNavigator: to('showTabNavigator'),
    setCurrentScreen: to('currentScreen'),
    setIsInTabNavigator: to('inTabNavigator'),
    setCurrentScreenInTabNavigator: to('currentScreenInTabNavigator'),
  },
  selectors: {
    getShowTabNavigator: (state) => state.showTabNavigator,
    getCurrentScreen: (state) => state.currentScreen,
    getIsInTabNavigator: (state) => state.inTabNavigator,
    getCurrentScreenInTabNavigator: (state) => state.currentScreenInTabNavigator,
  },
});

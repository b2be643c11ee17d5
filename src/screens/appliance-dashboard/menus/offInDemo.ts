import { demoSlice } from '@/appliances/state/demoSlice';
import type { TabNavigatorItem } from '../frame/model/TabNavigatorItem';
import type { MenuFacts } from './model/ApplianceMenu';

/** In the demo the tab is visible, but a press only shows a toast that it isn't available: no dot invites to it. */
export const offInDemo = ({ isDemoMode, dispatch }: MenuFacts): Partial<TabNavigatorItem> =>
  isDemoMode ? { screen: null, withRedDot: false, onPress: () => dispatch(demoSlice.actions.setShowToast(true)) } : {};

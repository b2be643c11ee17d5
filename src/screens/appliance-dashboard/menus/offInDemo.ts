import { demoSlice } from '@/appliances/state/demoSlice';
import type { TabNavigatorItem } from '../frame/model/TabNavigatorItem';
import type { MenuFacts } from './model/ApplianceMenu';

/** The tab stays in sight, and a press says that the demo hasn't got it. */
export const offInDemo = ({ isDemoMode, dispatch }: MenuFacts): Partial<TabNavigatorItem> =>
  isDemoMode ? { screen: null, onPress: () => dispatch(demoSlice.actions.setShowToast(true)) } : {};

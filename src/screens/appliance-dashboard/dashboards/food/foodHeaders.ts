/*
 * Builds the header for adding items, whose left action goes back if the route has a `macAddress`
 * and otherwise opens the widget's screen.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

const { goBack, navigate } = NavigationService;

export const addInventoryItems: RouteHeader = ({ macAddress }) => ({
  kind: 'DefaultHeader',
  title: 'GLOBALS.GENERAL.ADD_ITEMS',
  back: true,
  withXClose: true,
  leftAction: macAddress ? goBack : () => navigate(Screen.SmartInventoryWidget),
});

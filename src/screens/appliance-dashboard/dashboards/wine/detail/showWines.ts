import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

const { isOpen, navigate, popToFirsOrLastOccurrence } = NavigationService;

/**
 * Returns to the list of wines: to its own page with the current filters if that is open, otherwise to the dashboard's
 * tab.
 */
export function showWines() {
  if (isOpen('WineList')) popToFirsOrLastOccurrence('WineList');
  else navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard, tabView: 1 });
}

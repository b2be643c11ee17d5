import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

const { isOpen, navigate } = NavigationService;

/** To the list of wines: its own page where that is open, else the dashboard's. */
export function showWines() {
  if (isOpen('WineList')) navigate('WineList');
  else navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard, tabView: 1 });
}

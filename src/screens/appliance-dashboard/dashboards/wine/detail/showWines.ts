import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

const { isOpen, navigate, popToFirsOrLastOccurrence } = NavigationService;

/** To the list of wines: its own page where that is open, as narrow as it was, else the dashboard's. */
export function showWines() {
  if (isOpen('WineList')) popToFirsOrLastOccurrence('WineList');
  else navigate(Screen.ApplianceDashboardWithTab, { screen: Screen.ApplianceDashboard, tabView: 1 });
}

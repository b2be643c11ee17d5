import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

/** Back to the home, also where the history has begun with another screen. */
export function goHome() {
  if (NavigationService.isOpen(Screen.MyAppliances)) NavigationService.navigate(Screen.MyAppliances);
  else NavigationService.resetStart(Screen.MyAppliances);
}

/*
 * Navigates away from the survey, either to the blog tab, with a flag for whether the answers were
 * stored, or to MyTaste.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

/** Returns to the page that opened the survey. */
export function leaveSurvey(isFromExplore: boolean, isStored: boolean) {
  if (isFromExplore)
    NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
      screen: Screen.Blog,
      params: { profilingCompleted: isStored },
    });
  else NavigationService.navigate('MyTaste');
}

import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

const SCHEDULES_TAB = 1;

/** Navigates from a form to the schedules of the active air conditioner or group; goes back if it came from there. */
export function openAcSchedules() {
  if (NavigationService.isOpen(Screen.ProgramsScheduled)) return NavigationService.navigate(Screen.ProgramsScheduled);
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
    screen: Screen.AirConditionerPrograms,
    tabView: SCHEDULES_TAB,
  });
}

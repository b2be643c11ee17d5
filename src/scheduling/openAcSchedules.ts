import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';

const SCHEDULES_TAB = 1;

/** Leads from a form to the schedules of the open air conditioner or group: back, where it came from their list. */
export function openAcSchedules() {
  if (NavigationService.isOpen(Screen.ProgramsScheduled)) return NavigationService.navigate(Screen.ProgramsScheduled);
  NavigationService.navigate(Screen.ApplianceDashboardWithTab, {
    screen: Screen.AirConditionerPrograms,
    tabView: SCHEDULES_TAB,
  });
}

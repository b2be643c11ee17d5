import type { AppState } from '@/app/core/AppState';
import {
  isInCycle,
  phaseTitleOf,
  takesProgram,
} from '@/screens/appliance-dashboard/dashboards/laundry/model/headerRules';
import {
  getDashboardFacts,
  getRunningCycle,
} from '@/screens/appliance-dashboard/dashboards/laundry/state/dashboardFacts';

/** The text key of what the appliance is busy with; undefined if it can start a program. */
export function getStartObstacle(state: AppState, macAddress: string) {
  const facts = getDashboardFacts(state, macAddress);
  if (takesProgram(facts)) return undefined;
  // The phase is checked too, as the running program isn't always known.
  const isRunning = !facts.isUpdating && (isInCycle(facts.phase) || getRunningCycle(state, macAddress));
  return isRunning ? 'WASHING_CMD&CTRL.TOAST_NOT_SELECTABLE_BUTTON.CYCLE_ALREADY_RUNNING' : phaseTitleOf(facts);
}

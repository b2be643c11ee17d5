import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { cycleFigures } from '../model/figures/cycleFigures';
import { getRunningCycle, type DashboardFacts } from '../state/dashboardFacts';

/** The duration of every program in the demo. */
const DEMO_MINUTES = 10;

/** The total duration of the running program. */
export function useCycleMinutes({ macAddress, applianceType }: DashboardFacts) {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const cycle = useAppSelector((state) => getRunningCycle(state, macAddress));
  const programs = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress)?.startProgram);
  const program = cycle && programs?.[cycle.programName];
  if (isDemoMode) return DEMO_MINUTES;
  return program && cycleFigures(applianceType, program, cycle.parameters).minutes;
}

import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { cycleFigures } from '../model/figures/cycleFigures';
import { getRunningCycle, type DashboardFacts } from '../state/dashboardFacts';

/** The total duration of the running program. */
export function useCycleMinutes({ macAddress, applianceType }: DashboardFacts) {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const cycle = useAppSelector((state) => getRunningCycle(state, macAddress));
  const programs = useAppSelector((state) => appliancesSlice.selectors.getCommandsOf(state, macAddress)?.startProgram);
  const program = cycle && programs?.[cycle.programName];
  // The demo's programs are shorter than the catalogue says.
  if (isDemoMode) return Number(cycle?.parameters.remainingTimeMM) || undefined;
  return program && cycleFigures(applianceType, program, cycle.parameters).minutes;
}

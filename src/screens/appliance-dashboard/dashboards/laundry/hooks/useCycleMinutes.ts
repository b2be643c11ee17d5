import { useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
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
  const activity = useFromAppliance((appliance) => appliance?.lastActivity, macAddress);
  // The demo's programs are shorter than the catalogue says. While one is scheduled, the activity is the former one's.
  if (isDemoMode)
    return activity?.activityEnded ? undefined : Number(activity?.parameters?.remainingTimeMM) || undefined;
  return program && cycleFigures(applianceType, program, cycle.parameters).minutes;
}

import { useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ownCommand } from '@/programs/engine/model/commands/getMappedCommand';
import { dryingProgramAfter } from '../model/shelfCommands';
import type { DashboardFacts } from '../state/dashboardFacts';

const { getApplianceCommands, getAppliances } = appliancesSlice.selectors;

/** The suggested program for the load that was just washed, if the dryer was opened from the washer's notification. */
export function useDryingProposal({ applianceType }: DashboardFacts) {
  const isAsked = !!useKuvRoute<'ApplianceDashboard'>().params.syncCycle && applianceType === 'TD';
  const programs = useAppSelector(getStartProgram);
  const name = useAppSelector(
    (state) =>
      isAsked && dryingProgramAfter(Object.values(getAppliances(state)), getApplianceCommands(state), programs),
  );
  return name ? { command: ownCommand(name, programs?.[name]) } : undefined;
}

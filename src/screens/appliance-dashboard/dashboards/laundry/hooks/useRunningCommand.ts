/*
 * Joins the appliance's running cycle with the commands last sent to get one command; without a
 * cycle there is no command.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useActiveApplianceLastCommandsSent } from '@/programs/useActiveApplianceLastCommandsSent';
import { commandOfCycle } from '../model/runningCycle';
import { getRunningCycle } from '../state/dashboardFacts';

/** The active appliance's running or scheduled program. */
export function useRunningCommand(macAddress: string) {
  const cycle = useAppSelector((state) => getRunningCycle(state, macAddress));
  // Takes no address, so `macAddress` must be the active appliance's.
  const sent = useActiveApplianceLastCommandsSent();
  return cycle && commandOfCycle(cycle, sent);
}

/*
 * Gathers what a start button needs for one unit and program. `start` passes the wanted values
 * through the check on the energy plan, whose callback sends the command. The returned `button`
 * shows whether a start is under way and what stands against it.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useStart } from '@/appliances/hooks/useStart';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { usePageNotification } from '@/notifications/usePageNotification';
import { useOutOfReachReason } from '../../../../components/useOutOfReachReason';
import { despiteEnergyPlan } from '../energyPlanNotices';
import { canStartRemotely } from '../model/programRules';
import { startAcProgram, type AcStart } from '../sendClimateCommand';
import { getIsRunning } from '../state/unitFacts';

/** Starts a program of a unit, or gives the reason why it can't be started now. */
export function useAcStart(macAddress: string, programName: string, onSent?: () => void) {
  const dispatch = useAppDispatch();
  const notify = usePageNotification();
  const outOfReach = useOutOfReachReason(macAddress);
  const isRunning = useAppSelector((state) => getIsRunning(state, macAddress));
  const unitConfiguration = useFromAppliance((appliance) => appliance?.unitConfiguration, macAddress);
  const isRemote = useAppSelector((state) => {
    const program = appliancesSlice.selectors.getCommandsOf(state, macAddress)?.startProgram?.[programName];
    return canStartRemotely(program, unitConfiguration, demoSlice.selectors.getIsDemoMode(state));
  });

  const { start, isStarting } = useStart<Omit<AcStart, 'programName'>>({
    macAddress,
    // A unit that is already running is treated as being changed, not started. Nothing is sent,
    // and `onSent` isn't called, unless `despiteEnergyPlan` runs the callback.
    send: (wanted) =>
      dispatch(
        despiteEnergyPlan(macAddress, isRunning ? 'change' : 'start', notify, () => {
          // The name is added last, so the values always go to the program whose rules were
          // checked above. `onSent` follows the dispatch without awaiting its result.
          dispatch(startAcProgram(macAddress, { ...wanted, programName }));
          onSent?.();
        }),
      ),
  });

  // A program that can't be started remotely gives that reason even if the unit is out of reach
  // too, since getting it back in reach wouldn't help. Without an obstacle the button is enabled.
  const obstacle = isRemote ? outOfReach : translate('AC.PROGRAM_DETAIL.NOT_REMOTE_DESCRIPTION');
  return {
    start,
    isRemote,
    button: { isLoading: isStarting, isDisabled: !!obstacle, disabledReason: obstacle },
  };
}

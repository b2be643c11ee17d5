import { useAppSelector } from '@/app/core/hooks';
import { unitOfCommand } from '../live/model/runOf';
import type { CommandName } from '../model/CommandPayload';
import { unitInSight } from '../model/laundryUnits';
import { isUrgent } from '../model/optimisticStatus';
import { appliancesSlice } from '../state/appliancesSlice';
import { useFromAppliance } from './useFromAppliance';
import { useMacAddress } from './useMacAddress';

const { getCommandUnderWayOf, isStopOverdue } = appliancesSlice.selectors;

/**
 * Returns whether a command has to wait for the one in progress. A stop or a pause can always be pressed, and once more
 * if it hasn't been obeyed for some seconds: `postInTurn` sends it however long the cloud or the appliance takes.
 */
export function useMustWait(named?: string) {
  const macAddress = useMacAddress(named);
  const underWay = useAppSelector((state) => getCommandUnderWayOf(state, macAddress));
  const isOverdue = useAppSelector((state) => isStopOverdue(state, macAddress));
  // A laundry centre's dryer can be stopped right after its washer.
  const isOfUnit = useFromAppliance(unitInSight, macAddress) === (unitOfCommand(underWay) ?? '');
  return (command: CommandName) =>
    isUrgent(command) ? underWay?.commandName === command && isOfUnit && !isOverdue : underWay !== undefined;
}

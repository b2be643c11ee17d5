import { useAppSelector } from '@/app/core/hooks';
import type { CommandName } from '../model/CommandPayload';
import { appliancesSlice } from '../state/appliancesSlice';
import { useMacAddress } from './useMacAddress';

const { getCommandUnderWayOf } = appliancesSlice.selectors;

const URGENT: readonly CommandName[] = ['stopProgram', 'pauseProgram'];

/**
 * Returns whether a command has to wait for the one in progress. A stop or a pause can always be pressed: `postInTurn`
 * sends it after that one, however long the cloud or the appliance takes to answer.
 */
export function useMustWait(named?: string) {
  const macAddress = useMacAddress(named);
  const underWay = useAppSelector((state) => getCommandUnderWayOf(state, macAddress)?.commandName);
  return (command: CommandName) => (URGENT.includes(command) ? underWay === command : underWay !== undefined);
}

import { useAppSelector } from '@/app/core/hooks';
import type { CommandName } from '../model/CommandPayload';
import { appliancesSlice } from '../state/appliancesSlice';
import { useMacAddress } from './useMacAddress';

const { getCommandUnderWayOf, isCommandBeingSent } = appliancesSlice.selectors;

const URGENT: readonly CommandName[] = ['stopProgram', 'pauseProgram'];

/**
 * Returns whether a command has to wait for the one in progress. A stop or a pause only waits until the cloud has that
 * one, so that it arrives after it, and not for an appliance that doesn't answer.
 */
export function useMustWait(named?: string) {
  const macAddress = useMacAddress(named);
  const underWay = useAppSelector((state) => getCommandUnderWayOf(state, macAddress)?.commandName);
  const isBeingSent = useAppSelector((state) => isCommandBeingSent(state, macAddress));
  return (command: CommandName) =>
    URGENT.includes(command) ? isBeingSent || underWay === command : underWay !== undefined;
}

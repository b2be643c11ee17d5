/*
 * Gives components a function that builds a command for the open appliance from the current state
 * and dispatches it.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { commandRequest } from '../commandRequest';
import type { CommandDetails } from '../model/CommandOrder';
import type { CommandName } from '../model/CommandPayload';
import { appliancesSlice } from '../state/appliancesSlice';
import { useMacAddress } from './useMacAddress';

/** Sends commands to the open appliance. Use `useStart` for starts and `useSetting` for settings. */
export function useSendCommand() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  return (commandName: CommandName, details?: CommandDetails) =>
    dispatch((_, getState) => {
      // The thunk reads the state at the press, not at the last render. Without a request nothing
      // is dispatched.
      const request = commandRequest(getState(), macAddress, commandName, details);
      if (request) dispatch(appliancesSlice.actions.sendApplianceCommand(request));
    });
}

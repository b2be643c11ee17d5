import { firstValueFrom, map, merge } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { whenState } from '@/app/core/whenState';
import { answerOverdue } from '@/appliances/answerOverdue';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { isSameValue } from '@/appliances/model/isSameValue';
import { parameterOf } from '@/appliances/model/parameterOf';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useChange } from '../change/useChange';

const { getAppliance, getCommandProblemOf, getCommandUnderWayOf, getLastRequestOf } = appliancesSlice.selectors;

/** The timeout for the appliance to report the new values. */
const ANSWER_MS = 10_000;

/** Calls `send`, which has to dispatch the command, and resolves to whether the appliance reports the new values. */
export const commandAnswer =
  (macAddress: string, send: () => void): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    const reported = (state: AppState, name: string) =>
      parameterOf(getAppliance(state, macAddress)?.lastShadow?.parameters, name)?.parNewVal;
    const lastCommand = () => getLastRequestOf(getState(), macAddress)?.request.sendCommandPayload;
    const former = lastCommand();
    send();
    const command = lastCommand();
    // No command was sent, for example because the appliance's programs aren't loaded yet.
    if (command === former) return false;
    const news = Object.entries(command?.parameters ?? {}).filter(([name, value]) => {
      const before = reported(getState(), name);
      return before !== undefined && !isSameValue(before, value);
    });
    const hasFailed = (state: AppState) => !!getCommandProblemOf(state, macAddress);
    const isTaken = (state: AppState) =>
      getCommandUnderWayOf(state, macAddress) !== command &&
      (news.length === 0 || news.some(([name, value]) => isSameValue(reported(state, name), value)));
    return firstValueFrom(
      merge(
        whenState((state) => hasFailed(state) || isTaken(state)).pipe(map(() => !hasFailed(getState()))),
        answerOverdue(macAddress, ANSWER_MS).pipe(map(() => false)),
      ),
    );
  };

/** A command to the open appliance that a page waits for, one at a time. `onTaken` is only called while it's open. */
export function useCommandAnswer() {
  const macAddress = useMacAddress();
  const { submit, ...progress } = useChange();
  return {
    ...progress,
    submit: (send: () => void, onTaken: () => void) => void submit(commandAnswer(macAddress, send), onTaken),
  };
}

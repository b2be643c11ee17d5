import { firstValueFrom, map, merge } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import type { AppThunk } from '@/app/core/storeHandle';
import { whenState } from '@/app/core/whenState';
import type { ChangeAnswer } from '@/app/frame/sendChange';
import { answerOverdue } from '@/appliances/answerOverdue';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { wasNotCarriedOut } from '@/appliances/model/commandProblems';
import { isSameValue } from '@/appliances/model/isSameValue';
import { parameterOf } from '@/appliances/model/parameterOf';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useChange } from '../change/useChange';

const { getAppliance, getCommandFailures, getCommandUnderWayOf, getLastRequestOf } = appliancesSlice.selectors;

/** The timeout for the appliance to report the new values. */
const ANSWER_MS = 10_000;

/**
 * Calls `send`, which has to dispatch the command, and resolves to whether the appliance reports the new values. Also
 * after a lost answer that tells whether the command has arrived.
 */
export const commandAnswer =
  (macAddress: string, send: () => void): AppThunk<Promise<ChangeAnswer>> =>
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
    function answerIn(state: AppState): ChangeAnswer {
      const failure = getCommandFailures(state)[macAddress];
      const problem = [failure, failure?.later].find((one) => one?.command === command)?.problem;
      if (problem && wasNotCarriedOut(problem)) return false;
      if (getCommandUnderWayOf(state, macAddress) === command) return undefined;
      const isTaken = news.some(([name, value]) => isSameValue(reported(state, name), value));
      return isTaken || (news.length === 0 && !problem) || undefined;
    }
    return firstValueFrom(
      merge(
        whenState((state) => answerIn(state) !== undefined).pipe(map(answerIn)),
        answerOverdue(macAddress, ANSWER_MS).pipe(map(() => null)),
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

import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { answerOverdue } from '@/appliances/answerOverdue';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { isSameValue } from '@/appliances/model/isSameValue';
import { parameterOf } from '@/appliances/model/parameterOf';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { getAppliance, getCommandProblemOf, getCommandUnderWayOf, getLastRequestOf } = appliancesSlice.selectors;

/** The timeout for the appliance to report the new values. */
const ANSWER_MS = 10_000;

/**
 * Sends a command to the open appliance and waits for the result, one command at a time. `onTaken` is called when the
 * appliance reports the new values, unless the page has been left.
 */
export function useCommandAnswer() {
  const store = useStore<AppState>();
  const macAddress = useMacAddress();
  const [stage, setStage] = useState<'waiting' | 'failed'>();
  const stopWaiting = useRef<() => void>(undefined);
  useEffect(() => () => stopWaiting.current?.(), []);

  /** `send` has to dispatch the command. */
  function submit(send: () => void, onTaken: () => void) {
    if (stopWaiting.current) return;
    const reported = (name: string) =>
      parameterOf(getAppliance(store.getState(), macAddress)?.lastShadow?.parameters, name)?.parNewVal;
    const lastCommand = () => getLastRequestOf(store.getState(), macAddress)?.request.sendCommandPayload;
    const former = lastCommand();
    send();
    const command = lastCommand();
    // No command was sent, for example because the appliance's programs aren't loaded yet.
    if (command === former) return setStage('failed');
    const news = Object.entries(command?.parameters ?? {}).filter(
      ([name, value]) => reported(name) !== undefined && !isSameValue(reported(name), value),
    );
    const isTaken = () =>
      getCommandUnderWayOf(store.getState(), macAddress) !== command &&
      (news.length === 0 || news.some(([name, value]) => isSameValue(reported(name), value)));

    function end(hasFailed: boolean) {
      stopWaiting.current?.();
      stopWaiting.current = undefined;
      setStage(hasFailed ? 'failed' : undefined);
      if (!hasFailed) onTaken();
    }
    function look() {
      if (getCommandProblemOf(store.getState(), macAddress)) end(true);
      else if (isTaken()) end(false);
    }
    setStage('waiting');
    const stopLooking = store.subscribe(look);
    const timeout = answerOverdue(macAddress, ANSWER_MS).subscribe(() => end(true));
    stopWaiting.current = () => {
      stopLooking();
      timeout.unsubscribe();
    };
    look();
  }

  return { submit, isSaving: stage === 'waiting', hasFailed: stage === 'failed' };
}

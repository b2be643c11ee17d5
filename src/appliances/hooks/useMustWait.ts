import { useEffect, useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import type { CommandName } from '../model/CommandPayload';
import { isUrgent } from '../model/optimisticStatus';
import { LONGEST_WAIT_MS } from '../postInTurn';
import { appliancesSlice } from '../state/appliancesSlice';
import { useMacAddress } from './useMacAddress';

const { getCommandUnderWayOf } = appliancesSlice.selectors;

/**
 * Returns whether a command has to wait for the one in progress. A stop or a pause can always be pressed, and once more
 * if it hasn't been obeyed for some seconds: `postInTurn` sends it however long the cloud or the appliance takes.
 */
export function useMustWait(named?: string) {
  const macAddress = useMacAddress(named);
  const underWay = useAppSelector((state) => getCommandUnderWayOf(state, macAddress));
  const [now, setNow] = useState(Date.now);
  const isOverdue = now - Date.parse(underWay?.timestamp ?? '') >= LONGEST_WAIT_MS;

  useEffect(() => {
    if (!underWay) return undefined;
    const timer = setTimeout(() => setNow(Date.now()), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [underWay]);

  return (command: CommandName) =>
    isUrgent(command) ? underWay?.commandName === command && !isOverdue : underWay !== undefined;
}

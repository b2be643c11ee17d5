import { useEffect } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useParameter } from '@/appliances/hooks/useParameter';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import {
  activeApplianceStatus,
  getActiveApplianceLastCommands,
  getActiveApplianceType,
} from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import type { CookingCommand } from '../model/CookingCommand';
import { hasProgram } from './model/runningCommand';

const timeOf = ({ timestamp = '' }: CookingCommand) => Date.parse(timestamp) || 0;

/** Searches the history too, as the last command may be a pause, and another phone may have started a program since. */
function getLastStart(state: AppState, macAddress: string): CookingCommand | undefined {
  const history = getActiveApplianceLastCommands(state) as (CommandHistory | null)[] | undefined;
  return [
    programsSlice.selectors.getLastCommandsSent(state)[macAddress],
    ...(history ?? []).map((entry) => entry?.command),
  ]
    .flatMap((command) => (command?.commandName === 'startProgram' ? [command] : []))
    .sort((one, other) => timeOf(other) - timeOf(one))[0];
}

/** The command that started the active oven's program; undefined if it was started at the oven's panel. */
export function useRunningStart() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const applianceTypeName = useAppSelector(getActiveApplianceType);
  const isOccupied = useAppSelector((state) => hasProgram(activeApplianceStatus(state)));
  const start = useAppSelector((state) => getLastStart(state, macAddress));
  const prCode = useParameter('prCode');

  useEffect(() => {
    if (isOccupied) dispatch(appliancesSlice.actions.retrieveLastCommands({ macAddress, applianceTypeName }));
  }, [dispatch, isOccupied, macAddress, applianceTypeName]);

  return isOccupied && start?.parameters?.prCode === prCode ? start : undefined;
}

/*
 * Finds the start command behind the program that the active oven is running or has scheduled.
 * While there is a program, the effect requests the last commands, the store's newest start is
 * read from the state, and the hook returns it only if it fits the reported program.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { timeOf } from '@/app/core/timeOf';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useParameter } from '@/appliances/hooks/useParameter';
import { activeApplianceStatus, getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { getNewestStart } from '../state/getNewestStart';
import { hasProgram } from './model/runningCommand';

/** The command that started the active oven's program; undefined if it was started at the oven's panel. */
export function useRunningStart() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const applianceTypeName = useAppSelector(getActiveApplianceType);
  const isOccupied = useAppSelector((state) => hasProgram(activeApplianceStatus(state)));
  // What has ended since was another one.
  const start = useAppSelector((state) =>
    getNewestStart(state, timeOf(appliancesSlice.selectors.getActiveAppliance(state)?.lastActivity?.activityEnded)),
  );
  const prCode = useParameter('prCode');

  // Runs when a program appears or the appliance changes, not on each render; an idle oven causes
  // no request.
  useEffect(() => {
    if (isOccupied) dispatch(appliancesSlice.actions.retrieveLastCommands({ macAddress, applianceTypeName }));
  }, [dispatch, isOccupied, macAddress, applianceTypeName]);

  // The same program code is required, so an older start of another program isn't taken for this
  // one. Until the commands have loaded, the result may be undefined.
  return isOccupied && start?.parameters?.prCode === prCode ? start : undefined;
}

import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

/**
 * Loads an appliance's model and programs, for pages that can be opened before the dashboard, which usually does this.
 */
export function useOwnCommands() {
  const dispatch = useAppDispatch();
  const macAddress = useAppSelector(selectors.getActiveApplianceId);
  const isMissing = useAppSelector((state) => !getActiveApplianceCommands(state));
  useEffect(() => {
    if (macAddress && isMissing) dispatch(actions.retrieveApplianceCommands(macAddress));
  }, [dispatch, macAddress, isMissing]);
}

import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { actions, selectors } = appliancesSlice;

/** For a page that may come before the dashboard, which is what loads an appliance's model and programs. */
export function useOwnCommands() {
  const dispatch = useAppDispatch();
  const macAddress = useAppSelector(selectors.getActiveApplianceId);
  const isMissing = useAppSelector((state) => !getActiveApplianceCommands(state));
  useEffect(() => {
    if (macAddress && isMissing) dispatch(actions.retrieveApplianceCommands(macAddress));
  }, [dispatch, macAddress, isMissing]);
}

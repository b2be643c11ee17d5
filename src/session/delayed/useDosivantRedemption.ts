/*
 * Watches the appliances for a pending transition and opens the redeem screen for the first one
 * found. A completed transition is acknowledged in the store, which takes it out of the search and
 * lets the next pending appliance come up.
 */
import { createSelector } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const pendingStatuses: readonly (string | undefined)[] = ['COMPLETED', 'STARTED'];

const getPending = createSelector([appliancesSlice.selectors.getAppliances], (appliances) =>
  Object.values(appliances).find(({ dvTransitionStatus }) => pendingStatuses.includes(dvTransitionStatus)),
);

/** Shows the progress of a washing machine that leaves the detergent-tank pass, once for each step. */
export function useDosivantRedemption() {
  // Selecting two plain strings keeps the effect from running again when other data of the
  // appliance changes.
  const applianceId = useAppSelector((state) => getPending(state)?.macAddress);
  const status = useAppSelector((state) => getPending(state)?.dvTransitionStatus);
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!applianceId || !status) return;
    if (status === 'COMPLETED') {
      dispatch(
        appliancesSlice.actions.updateApplianceDvTransitionStatus({ macAddress: applianceId, status: 'ACKNOWLEDGED' }),
      );
    }
    // Still passes COMPLETED after the acknowledgement, since status was captured by this render.
    NavigationService.navigate(Screen.ApplianceRedeem, { options: { isDosivant: true, status, applianceId } });
  }, [applianceId, status, dispatch]);
}

/*
 * Asks for the counters and the check-up flag of the active appliance while the screen has the
 * focus, and tells the caller how the load went. The requests are plain dispatches; their outcome
 * comes back through the store as a result code, a failure flag and a loader.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIsOffline } from '@/_shared/blocks/page-status/useIsOffline';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { activeApplianceMaintenance } from '@/appliances/maintenance/state/activeApplianceMaintenance';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { isSP } from '@/appliances/model/ApplianceType';

const { retrieveMaintenance, retrieveCheckupRequired } = maintenanceSlice.actions;

/** Reloads the active appliance's counters on focus, when the network is back, and after a program. */
export function useMaintenanceLoad() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const { applianceTypeName, unitName, lastActivity } = useApplianceRecord() ?? {};
  const lastEnd = lastActivity?.activityEnded;
  // A probe is paired with the phone: the cloud knows nothing of it.
  const isInCloud = !isSP(applianceTypeName);
  const isFocused = useIsFocused();
  const isOffline = useIsOffline();
  const { resultCode, hasLoadFailed, loader } = useAppSelector(activeApplianceMaintenance) ?? {};

  // unitName, lastEnd and isOffline aren't read inside. They are dependencies so that another
  // unit, a finished program or a change of the network repeats the load.
  useEffect(() => {
    if (!isFocused || !isInCloud) return;
    dispatch(retrieveCheckupRequired(macAddress));
    dispatch(retrieveMaintenance(macAddress));
  }, [dispatch, macAddress, unitName, lastEnd, isFocused, isInCloud, isOffline]);

  const isKnown = resultCode !== undefined;
  // A loader of false without a result code means that a load ended with nothing. A loader that is
  // still undefined means none has begun, which isn't a failure yet.
  const hasFailed = hasLoadFailed || (!isKnown && loader === false);
  return {
    isKnown,
    trouble: isOffline ? 'offline' : hasFailed ? 'failed' : undefined,
    // Repeats the counters alone, not the check-up flag, and does nothing for a probe.
    reload() {
      if (isInCloud) dispatch(retrieveMaintenance(macAddress));
    },
  } as const;
}

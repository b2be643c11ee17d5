/*
 * Turns two flags of the maintenance state into toasts. useToldOnce watches a flag, clears it in
 * the store and shows its text, so the store decides what is still to be told.
 */
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import {
  activeApplianceMaintenance,
  getIsShowToastSuccessfullyTabs,
} from '@/appliances/maintenance/state/activeApplianceMaintenance';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { useNotification } from '@/notifications/useNotification';

const { setIsShowToastSuccessfullyTabs, setHasChangeFailed } = maintenanceSlice.actions;

/**
 * Both setters take an address and a value, which is why the type of one serves for both.
 */
function useToldOnce(isDue: unknown, text: string, setIsDue: typeof setHasChangeFailed) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  const { toastMessageV2 } = useNotification();
  useEffect(() => {
    if (!isDue) return;
    // Without this the flag would stay true: the next outcome would be no change for the effect,
    // and a new mount would repeat the old toast.
    dispatch(setIsDue({ macAddress, value: false }));
    toastMessageV2('', { text: translate(text) });
  }, [isDue, text, setIsDue, dispatch, macAddress, toastMessageV2]);
}

/** Toasts for saved tabs, and for failed requests. */
export function useOutcomeToasts() {
  const areTabsSaved = useAppSelector(getIsShowToastSuccessfullyTabs);
  // Undefined until the appliance has a maintenance state, which counts as nothing to tell.
  const hasChangeFailed = useAppSelector((state) => activeApplianceMaintenance(state)?.hasChangeFailed);
  useToldOnce(areTabsSaved, 'MAINTENANCE.TABS.SAVED', setIsShowToastSuccessfullyTabs);
  useToldOnce(hasChangeFailed, 'DS.SETTING.FAILED', setHasChangeFailed);
}

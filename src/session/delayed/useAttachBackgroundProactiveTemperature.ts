/*
 * Once somebody is signed in, waits 30 seconds, reads the stored places and dispatches the action
 * that the geofencing subsystem supplies.
 */
import { authSlice } from '@/account/state/authSlice';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { useAfter } from '@/app/core/useAfter';
import { getLocalStorageData } from '../geofence/geofenceStorage';
import { mainViewSlots } from './slots';

const WAIT_MS = 30_000;

/** After a restart, resumes geofencing for the places that the person has chosen. */
export function useAttachBackgroundProactiveTemperature() {
  const isLoggedIn = useAppSelector(authSlice.selectors.isLoggedIn);
  const dispatch = useAppDispatch();

  const resume = async () => {
    const data = await getLocalStorageData();
    // The slot is read only now, after the wait. If it's still empty, or no places are stored,
    // there's no action and nothing is dispatched.
    const action = data.placesToMonitor && mainViewSlots.startBackgroundProactiveTemperature?.(data);
    if (action) dispatch(action);
  };
  const fail = (error: unknown) => logger.warn('[GeoFence Service] not resumed', error);
  useAfter(WAIT_MS, () => void resume().catch(fail), isLoggedIn);
}

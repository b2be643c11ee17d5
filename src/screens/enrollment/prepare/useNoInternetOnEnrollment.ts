/*
 * Remembers whether a connection has been reported since mounting, and offers to open the
 * settings.
 */
import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { connectivity } from '@/platform/connectivity/connectivity';
import { utilsSlice } from '@/services/state/utilsSlice';

export function useNoInternetOnEnrollment() {
  const dispatch = useAppDispatch();
  const [isWifiConnected, setIsWifiConnected] = useState(false);
  // Only ever set to true: a later loss of the connection doesn't reset it.
  useEffect(() => connectivity.subscribe(({ isConnected }) => isConnected && setIsWifiConnected(true)), []);
  return { isWifiConnected, openSettings: () => void dispatch(utilsSlice.actions.openSettings()) };
}

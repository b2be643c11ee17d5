import { useRef } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { useWhen } from '@/app/core/useWhen';
import { ConnectionStatus } from '@/services/model/utilsRecords';
import { utilsSlice } from '@/services/state/utilsSlice';

/** Returns whether the internet can be reached, and calls back once when it can be reached again. */
export function useNetwork() {
  const networkStatus = useAppSelector(utilsSlice.selectors.internetStatus);
  const callback = useRef<(() => void) | undefined>(undefined);

  useWhen(networkStatus === ConnectionStatus.CONNECTED, () => {
    const restored = callback.current;
    callback.current = undefined;
    restored?.();
  });

  const onConnectionRestored = (restored: () => void) => {
    callback.current = restored;
  };
  return { networkStatus, onConnectionRestored };
}

import { addNetworkStateListener } from 'expo-network';
import type { Network } from './types';

export const network: Network = {
  subscribe(listener) {
    let last: string | undefined;
    const subscription = addNetworkStateListener(({ type, isConnected = false }) => {
      const current = isConnected ? (type ?? 'UNKNOWN') : 'NONE';
      if (current === last) return;
      last = current;
      listener(isConnected);
    });
    return () => subscription.remove();
  },
};

import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import type { Connectivity, ConnectivityState } from './types';

const toState = ({
  type,
  isConnected = false,
  isInternetReachable = isConnected,
}: NetworkState): ConnectivityState => ({
  type: (type ?? 'unknown').toLowerCase(),
  isConnected,
  isInternetReachable,
});

export const connectivity: Connectivity = {
  read: async () => toState(await getNetworkStateAsync()),
  subscribe(listener) {
    const subscription = addNetworkStateListener((state) => listener(toState(state)));
    return () => subscription.remove();
  },
};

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
  // A phone has all of the app's code with it.
  savesData: () => false,
  subscribe(listener) {
    const subscription = addNetworkStateListener((state) => listener(toState(state)));
    return () => subscription.remove();
  },
};

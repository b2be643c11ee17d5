/*
 * Translates the network state of expo-network into the app's own form, both for a single reading
 * and for each change that a subscriber hears of.
 */
import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import type { Connectivity, ConnectivityState } from './types';

/**
 * Missing values are filled in from left to right, so reachability falls back to isConnected: {
 * type: 'WIFI', isConnected: true } becomes "wifi", true, true, and an empty state becomes
 * "unknown", false, false.
 */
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
  // Phones have all of the app's code installed.
  savesData: () => false,
  subscribe(listener) {
    const subscription = addNetworkStateListener((state) => listener(toState(state)));
    return () => subscription.remove();
  },
};

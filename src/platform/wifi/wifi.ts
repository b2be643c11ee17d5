import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';
import { PermissionsAndroid } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import { IS_IOS } from '../platformFlags';
import type { Wifi } from './types';

export const wifi: Wifi = {
  isEnabled: async () => IS_IOS || WifiManager.isEnabled(),
  enable: async () => WifiManager.setEnabled(true),
  async requestLocationAccess(accuracy) {
    // On iOS the library requests the permission itself.
    if (IS_IOS) return true;
    const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;
    // Android ignores a request for the fine location alone, and lists no networks with the coarse one.
    const answers = await PermissionsAndroid.requestMultiple([ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION]);
    return answers[accuracy === 'fine' ? ACCESS_FINE_LOCATION : ACCESS_COARSE_LOCATION] === 'granted';
  },
  isLocationOn: () => hasServicesEnabledAsync(),
  async promptForLocation() {
    if (await hasServicesEnabledAsync()) return 'already-enabled';
    await enableNetworkProviderAsync().catch((cause: unknown) => {
      throw Object.assign(new Error('The location service stays off', { cause }), { code: 'ERR00' });
    });
    return 'enabled';
  },
  async networks(rescan) {
    if (IS_IOS) return [{ SSID: await WifiManager.getCurrentWifiSSID() }];
    const found = rescan ? await WifiManager.reScanAndLoadWifiList() : undefined;
    // Android allows four scans in two minutes. Beyond that the library returns an error text instead of an array.
    return Array.isArray(found) ? found : WifiManager.loadWifiList();
  },
  join: (ssid, password) => WifiManager.connectToProtectedSSID(ssid, password, false, false),
  joinByPrefix: (prefix) => WifiManager.connectToSSIDPrefix(prefix),
  async leave(ssid) {
    await (IS_IOS ? WifiManager.disconnectFromSSID(ssid) : WifiManager.disconnect());
  },
  currentSsid: () => WifiManager.getCurrentWifiSSID(),
};

import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';
import { PermissionsAndroid } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import { IS_IOS } from '../platformFlags';
import type { Wifi } from './types';

export const wifi: Wifi = {
  isEnabled: async () => IS_IOS || WifiManager.isEnabled(),
  enable: async () => WifiManager.setEnabled(true),
  async requestLocationAccess(accuracy) {
    // There the library asks by itself.
    if (IS_IOS) return true;
    const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;
    // Android ignores a request for the fine location alone, and shows no networks for the coarse one.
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
    // Android allows four scans in two minutes. Beyond that the library answers with a sentence.
    return Array.isArray(found) ? found : WifiManager.loadWifiList();
  },
  join: (ssid, password) => WifiManager.connectToProtectedSSID(ssid, password, false, false),
  joinByPrefix: (prefix) => WifiManager.connectToSSIDPrefix(prefix),
  async leave(ssid) {
    await (IS_IOS ? WifiManager.disconnectFromSSID(ssid) : WifiManager.disconnect());
  },
  forget: (ssid) =>
    IS_IOS ? WifiManager.disconnectFromSSID(ssid).then(() => true) : WifiManager.isRemoveWifiNetwork(ssid),
  currentSsid: () => WifiManager.getCurrentWifiSSID(),
  signalStrength: () => WifiManager.getCurrentSignalStrength(),
};

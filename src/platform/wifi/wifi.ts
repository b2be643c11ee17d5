import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';
import { PermissionsAndroid } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import { IS_IOS } from '../platformFlags';
import type { Wifi } from './types';

/** Android first searches for the network, and then asks the person. */
const JOIN_SECONDS = 60;

export const wifi: Wifi = {
  isEnabled: async () => IS_IOS || WifiManager.isEnabled(),
  enable: async () => WifiManager.setEnabled(true),
  async requestLocationAccess() {
    // On iOS the library requests the permission itself.
    if (IS_IOS) return true;
    const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;
    // Android ignores a request for the fine location alone.
    const answers = await PermissionsAndroid.requestMultiple([ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION]);
    return answers[ACCESS_FINE_LOCATION] === 'granted';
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
  join: (ssid, password) => WifiManager.connectToProtectedWifiSSID({ ssid, password, timeout: JOIN_SECONDS }),
  joinByPrefix: (prefix) => WifiManager.connectToSSIDPrefix(prefix),
  async preferCurrent() {
    if (!IS_IOS) await WifiManager.forceWifiUsageWithOptions(true, { noInternet: true });
  },
  async leave(ssid) {
    if (IS_IOS) return WifiManager.disconnectFromSSID(ssid);
    await WifiManager.forceWifiUsageWithOptions(false, { noInternet: false });
    await WifiManager.disconnect();
  },
  currentSsid: () => WifiManager.getCurrentWifiSSID(),
};

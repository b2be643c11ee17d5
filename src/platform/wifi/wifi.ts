import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';
import { PermissionsAndroid } from 'react-native';
import WifiManager from 'react-native-wifi-reborn';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { IS_IOS } from '../platformFlags';
import type { Wifi } from './types';

/** Android first searches for the network, and then asks the person. */
const JOIN_SECONDS = 60;
/** How long an iPhone may take to join once the person has agreed. */
const IPHONE_JOIN_SECONDS = 15;

/** How often, and for how long, a network's name is asked for while the person is asked for the location. */
const ASK_AGAIN_MS = 3000;
const QUESTIONS = 20;

/** What the library calls a network that hides its name. */
const HIDDEN = '(hidden SSID)';

/** The libraries' codes for a declined question. Android's also means that a network in range can't be joined. */
const declined = ['userDenied', 'didNotFindNetwork'];

function tellDeclined(error: { code?: string }): never {
  throw declined.includes(error.code ?? '') ? Object.assign(new Error('Declined'), { code: 'DECLINED' }) : error;
}

/** By these an iPhone has joined networks. It would do so again by itself, unless it's told to forget them. */
const prefixes = new Set<string>();

/**
 * Without the permission an iPhone first asks for the location. Only the first time since the app's start does the
 * library wait for that answer; later, after "Allow Once", it forgets who has asked for the name.
 */
async function currentSsid() {
  for (let question = 0; question < QUESTIONS; question += 1) {
    const name = await promiseWithTimeout(WifiManager.getCurrentWifiSSID(), ASK_AGAIN_MS);
    if (name !== undefined) return name;
  }
  throw Object.assign(new Error('Nobody has answered for the location'), { code: 'locationPermissionMissing' });
}

/** An iPhone answers as soon as it has noted the network, and tells only the person if it can't join. */
async function hasJoined(prefix: string) {
  for (let second = 0; second < IPHONE_JOIN_SECONDS; second += 1) {
    const name = await currentSsid().catch(({ code }: { code?: string }) =>
      code?.startsWith('locationPermission') ? prefix : '',
    );
    if (name.startsWith(prefix)) return true;
    await new Promise((resolve) => setTimeout(resolve, 1000));
  }
  return false;
}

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
    if (IS_IOS) return [{ SSID: await currentSsid() }];
    const found = rescan ? await WifiManager.reScanAndLoadWifiList() : undefined;
    // Android allows four scans in two minutes. Beyond that the library returns an error text instead of an array.
    const networks = Array.isArray(found) ? found : await WifiManager.loadWifiList();
    return networks.filter(({ SSID }) => SSID !== HIDDEN);
  },
  join: (ssid, password) =>
    WifiManager.connectToProtectedWifiSSID({ ssid, password, timeout: JOIN_SECONDS }).catch(tellDeclined),
  async joinByPrefix(prefix) {
    await WifiManager.connectToSSIDPrefix(prefix).catch(tellDeclined);
    if (await hasJoined(prefix)) return void prefixes.add(prefix);
    await WifiManager.disconnectFromSSID(prefix);
    throw new Error(`No network like ${prefix} was joined`);
  },
  async preferCurrent() {
    if (!IS_IOS) await WifiManager.forceWifiUsageWithOptions(true, { noInternet: true });
  },
  async leave(ssid) {
    if (IS_IOS) {
      await Promise.all([ssid, ...prefixes].map((name) => WifiManager.disconnectFromSSID(name)));
      return prefixes.clear();
    }
    await WifiManager.forceWifiUsageWithOptions(false, { noInternet: false });
    await WifiManager.disconnect();
  },
  currentSsid,
};

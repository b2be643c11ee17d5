/*
 * Opens a settings screen in the way each system allows: Android starts an activity, while an
 * iPhone tries an address for Wi-Fi and Bluetooth. The app's own settings serve for the rest.
 */
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import type { SystemSettings } from './types';

/** Not awaited: on Android the promise is only resolved when the person returns to the app. */
const start = (action: string) => void startActivityAsync(action).catch(() => {});

export const systemSettings: SystemSettings = {
  canOpen: true,
  async open(screen) {
    if (screen === 'app') return Linking.openSettings();
    if (Platform.OS === 'android') {
      const { LOCATION_SOURCE_SETTINGS, WIFI_SETTINGS, BLUETOOTH_SETTINGS } = ActivityAction;
      // 'app' has been dealt with above, so the three entries cover every screen left.
      return start({ location: LOCATION_SOURCE_SETTINGS, wifi: WIFI_SETTINGS, bluetooth: BLUETOOTH_SETTINGS }[screen]);
    }
    if (screen === 'location') return Linking.openSettings();
    await Linking.openURL(screen === 'wifi' ? 'App-Prefs:WIFI' : 'App-Prefs:Bluetooth').catch(() =>
      Linking.openSettings(),
    );
  },
};

import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as ExpoDevice from 'expo-device';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { Platform } from 'react-native';
import type { Device } from './types';

const KEY = 'kuv.installation';

/** Created once, and excluded from backups: two phones with the same id would disconnect each other from MQTT. */
function installationId() {
  const fresh = randomUUID();
  try {
    const kept = getItem(KEY);
    if (kept) return kept;
    setItem(KEY, fresh, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
  } catch {
    // The keychain is locked: the id is only used until the next start.
  }
  return fresh;
}

export const device: Device = {
  uniqueId: Platform.OS === 'android' ? Application.getAndroidId() : installationId(),
  modelName: ExpoDevice.modelName ?? 'unknown',
  deviceId: ExpoDevice.modelId ?? ExpoDevice.designName ?? 'unknown',
  osVersion: String(ExpoDevice.platformApiLevel ?? ExpoDevice.osVersion ?? ''),
};

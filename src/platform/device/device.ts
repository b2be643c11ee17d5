import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from './types';

export const device: Device = {
  uniqueId:
    Platform.OS === 'android' ? Application.getAndroidId() : `${ExpoDevice.modelId}-${Application.applicationId}`,
  modelName: ExpoDevice.modelName ?? 'unknown',
  deviceId: ExpoDevice.modelId ?? ExpoDevice.designName ?? 'unknown',
  osVersion: String(ExpoDevice.platformApiLevel ?? ExpoDevice.osVersion ?? ''),
};

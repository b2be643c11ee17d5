/*
 * True on iOS and from Android 8: "8.1.0" parses to 8.
 */
import { Platform } from 'react-native';
import { device } from '@/platform/device/device';

export const isUsabillaSupported = () =>
  Platform.OS === 'ios' || (Platform.OS === 'android' && Number.parseInt(device.osVersion, 10) >= 8);

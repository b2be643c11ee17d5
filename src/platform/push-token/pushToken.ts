import {
  addPushTokenListener,
  getDevicePushTokenAsync,
  getPermissionsAsync,
  type DevicePushToken,
} from 'expo-notifications';
import type { DeviceToken } from '@/services/model/records/DeviceToken';
import type { PushToken } from './types';

const read = ({ type, data }: DevicePushToken): DeviceToken => ({
  token: String(data),
  kind: type === 'ios' ? 'ios' : 'android',
});

export const pushToken: PushToken = {
  isPossible: true,
  async get() {
    const { granted } = await getPermissionsAsync();
    return granted ? read(await getDevicePushTokenAsync()) : undefined;
  },
  subscribe(listener) {
    const subscription = addPushTokenListener((token) => listener(read(token)));
    return () => subscription.remove();
  },
};

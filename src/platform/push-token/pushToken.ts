import { getDevicePushTokenAsync, getPermissionsAsync } from 'expo-notifications';
import type { PushToken } from './types';

export const pushToken: PushToken = {
  async get() {
    const { granted } = await getPermissionsAsync();
    return granted ? String((await getDevicePushTokenAsync()).data) : undefined;
  },
};

import {
  addPushTokenListener,
  getDevicePushTokenAsync,
  getPermissionsAsync,
  unregisterForNotificationsAsync,
  type DevicePushToken,
} from 'expo-notifications';
import type { DeviceToken } from '@/services/model/records/DeviceToken';
import type { PushToken } from './types';

const read = ({ type, data }: DevicePushToken): DeviceToken => ({
  token: String(data),
  kind: type === 'ios' ? 'ios' : 'android',
});

/**
 * Android deletes the token, which takes a network. So the next person's waits for that, and a failure is made up for: it
 * would still bring the notices of the person before.
 */
let revoking: Promise<void> | undefined;

export const pushToken: PushToken = {
  isPossible: true,
  async get() {
    revoking = revoking?.catch(unregisterForNotificationsAsync);
    await revoking?.catch(() => {});
    const { granted } = await getPermissionsAsync();
    return granted ? read(await getDevicePushTokenAsync()) : undefined;
  },
  revoke: () => (revoking = unregisterForNotificationsAsync()),
  subscribe(listener) {
    const subscription = addPushTokenListener((token) => listener(read(token)));
    return () => subscription.remove();
  },
};

import {
  addPushTokenListener,
  getDevicePushTokenAsync,
  getPermissionsAsync,
  unregisterForNotificationsAsync,
  type DevicePushToken,
} from 'expo-notifications';
import type { DeviceToken } from '@/services/model/records/DeviceToken';
import { network } from '../network/network';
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

async function revoke(): Promise<void> {
  const begun = (revoking = unregisterForNotificationsAsync());
  try {
    await begun;
  } catch (error) {
    const leave = network.subscribe((isOnline) => {
      if (!isOnline) return;
      leave();
      // Unless the next person has asked for a token, which has made up for it.
      if (revoking === begun) revoke().catch(() => {});
    });
    throw error;
  }
}

export const pushToken: PushToken = {
  isPossible: true,
  async get() {
    revoking = revoking?.catch(unregisterForNotificationsAsync);
    await revoking?.catch(() => {});
    const { granted } = await getPermissionsAsync();
    return granted ? read(await getDevicePushTokenAsync()) : undefined;
  },
  revoke,
  subscribe(listener) {
    const subscription = addPushTokenListener((token) => listener(read(token)));
    return () => subscription.remove();
  },
};

import { expect, test, vi } from 'vitest';

const phone = vi.hoisted(() => ({ token: 'former', isOnline: false }));
vi.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ granted: true }),
  getDevicePushTokenAsync: async () => ({ type: 'android', data: phone.token }),
  async unregisterForNotificationsAsync() {
    if (!phone.isOnline) throw new Error('Unregistering for notifications failed');
    phone.token = 'new';
  },
}));

/** The name is built at run time, as the browser's form would be imported otherwise. */
const native = async (name: string) => (await import(`./push${name}.ts`)).pushToken;

test('after a sign-out without a network, the next person gets a token that the former one’s notices don’t reach', async () => {
  const pushToken = await native('Token');
  await expect(pushToken.revoke()).rejects.toThrow();
  phone.isOnline = true;
  expect(await pushToken.get()).toEqual({ token: 'new', kind: 'android' });
});

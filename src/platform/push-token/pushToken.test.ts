/*
 * Plays a sign-out without a network against a mocked phone, whose token changes only when
 * unregistering succeeds. The first test lets the next person ask for a token, the second one only
 * lets the network return. The token's text shows how often it was renewed: once gives "former,
 * then new".
 */
import { beforeEach, expect, test, vi } from 'vitest';

const phone = vi.hoisted(() => ({ token: '', isOnline: false, returns: [] as ((isOnline: boolean) => void)[] }));
// `push` returns the new length, which is never 0, so the subscriber gets a function to
// unsubscribe. That one does nothing: the listeners stay in `returns`.
vi.mock('../network/network', () => ({
  network: { subscribe: (listener: () => void) => phone.returns.push(listener) && (() => {}) },
}));
vi.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => ({ granted: true }),
  getDevicePushTokenAsync: async () => ({ type: 'android', data: phone.token }),
  // Fails while offline, and leaves the token as it was.
  async unregisterForNotificationsAsync() {
    if (!phone.isOnline) throw new Error('Unregistering for notifications failed');
    phone.token = `${phone.token}, then new`;
  },
}));
beforeEach(() => void Object.assign(phone, { token: 'former', isOnline: false, returns: [] }));

/** The name is built at run time, as the browser's form would be imported otherwise. */
const native = async (name: string) => (await import(`./push${name}.ts`)).pushToken;

test('after a sign-out without a network, the next person gets a token that the former one’s notices don’t reach', async () => {
  const pushToken = await native('Token');
  await expect(pushToken.revoke()).rejects.toThrow();
  phone.isOnline = true;
  expect(await pushToken.get()).toEqual({ token: 'former, then new', kind: 'android' });
  // The network tells late that it's back.
  for (const tell of phone.returns) tell(true);
  // A second renewal would have made it "former, then new, then new".
  expect(await pushToken.get()).toEqual({ token: 'former, then new', kind: 'android' });
});

test('the notices of who has signed out without a network end with its return, also if nobody else signs in', async () => {
  const pushToken = await native('Token');
  await expect(pushToken.revoke()).rejects.toThrow();
  // The network reports its return, but unregistering still fails, as `isOnline` is false.
  phone.returns.shift()!(true);
  // `shift` has emptied the list, so one entry means that the code has subscribed again after the
  // failure.
  await vi.waitFor(() => expect(phone.returns).toHaveLength(1));
  phone.isOnline = true;
  phone.returns.shift()!(true);
  await vi.waitFor(() => expect(phone.token).toBe('former, then new'));
});

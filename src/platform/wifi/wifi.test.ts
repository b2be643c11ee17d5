/*
 * Runs `wifi` against a made-up phone in simulated time. The mocked library reads and changes the
 * shared `phone`, a test sets how it behaves before it calls `wifi`, and `outcomeOf` turns the
 * result into one string. `noted` isn't among the values that are reset before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { wifi } from './wifi.ts';

/** An iPhone, with the network that it's on, what it has noted, and the one that it joins after a while. */
const phone = vi.hoisted(() => ({
  current: 'Home',
  noted: new Set<string>(),
  // The network that the phone ends up on for a prefix; with undefined it stays where it is.
  joins: (_prefix: string): string | undefined => undefined,
  refusal: undefined as string | undefined,
  /** How many questions for its name stay unanswered. */
  forgotten: 0,
  isIphone: true,
}));

// A getter, so that each read of the flag follows `phone.isIphone`; a plain value would be fixed
// once the module is loaded.
vi.mock('../platformFlags', () => ({
  get IS_IOS() {
    return phone.isIphone;
  },
}));
vi.mock('react-native', () => ({ PermissionsAndroid: {} }));
vi.mock('expo-location', () => ({}));
vi.mock('react-native-wifi-reborn', () => ({
  default: {
    // Resolves when the prefix is noted, four seconds before the network changes, so
    // `joinByPrefix` has to go on asking for the name. A refusal notes nothing.
    async connectToSSIDPrefix(prefix: string) {
      if (phone.refusal) throw Object.assign(new Error('Refused'), { code: phone.refusal });
      phone.noted.add(prefix);
      setTimeout(() => (phone.current = phone.joins(prefix) ?? phone.current), 4000);
    },
    async disconnectFromSSID(name: string) {
      phone.noted.delete(name);
    },
    // With `forgotten` at 1 the first question hangs and the second is answered. Infinity stays
    // Infinity when one is taken off, so then no question ever is.
    async getCurrentWifiSSID() {
      phone.forgotten -= 1;
      return phone.forgotten < 0 ? phone.current : new Promise(() => {});
    },
    loadWifiList: async () => [{ SSID: '(hidden SSID)' }, { SSID: 'Home' }],
  },
}));

beforeEach(() => {
  vi.useFakeTimers();
  Object.assign(phone, {
    current: 'Home',
    refusal: undefined,
    joins: (prefix: string) => `${prefix}4F2A`,
    forgotten: 0,
    isIphone: true,
  });
  // Vitest calls the returned function after the test.
  return () => vi.useRealTimers();
});

/**
 * Both handlers are attached before the time runs, so a rejection on the way is already handled.
 */
const outcomeOf = async (joining: Promise<void>) => {
  const outcome = joining.then(
    () => phone.current,
    (error: { code?: string }) => error.code ?? 'failed',
  );
  await vi.runAllTimersAsync();
  return outcome;
};

test('an iPhone counts as joined once it’s on the network, and forgets it afterwards', async () => {
  expect(await outcomeOf(wifi.joinByPrefix('WIFIOVEN-'))).toBe('WIFIOVEN-4F2A');
  expect([...phone.noted]).toEqual(['WIFIOVEN-']);
  // Only the prefix was noted, not this full name, so `leave` must also forget the prefixes it
  // remembers.
  await wifi.leave('WIFIOVEN-4F2A');
  expect([...phone.noted]).toEqual([]);
});

test('an iPhone that doesn’t find the network is told to forget it, so that it isn’t joined later', async () => {
  phone.joins = () => undefined;
  // "Home" doesn't match in any of the 15 rounds, and the error that follows has no code, hence
  // "failed". `noted` is spread after the wait, so it shows what is left.
  expect([await outcomeOf(wifi.joinByPrefix('WIFIOVEN-')), ...phone.noted]).toEqual(['failed']);
  phone.refusal = 'userDenied';
  expect(await outcomeOf(wifi.joinByPrefix('WIFIOVEN-'))).toBe('DECLINED');
});

test.each([
  [1, 'Home'],
  [Infinity, 'locationPermissionMissing'],
])(
  'after %d questions that an iPhone’s library has forgotten, the name is %s, and joining goes on',
  async (count, name) => {
    phone.forgotten = count;
    expect(await outcomeOf(wifi.currentSsid().then(() => {}))).toBe(name);
    // The questions before have counted it down. With Infinity, `currentSsid` gives up after 20
    // questions, and `hasJoined` takes the missing permission as joined.
    phone.forgotten = count;
    expect(await outcomeOf(wifi.joinByPrefix('WIFIOVEN-'))).toBe('WIFIOVEN-4F2A');
  },
);

test('Android lists no network that hides its name', async () => {
  phone.isIphone = false;
  expect(await wifi.networks(false)).toEqual([{ SSID: 'Home' }]);
});

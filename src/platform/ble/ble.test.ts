/*
 * Runs the Android side of `ble` against mocked modules, whose answers come from the shared object
 * `phone`. The tests replace its fields to play a permission given later, a return to the app and
 * a device that never answers.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { ble } from './ble.ts';

/**
 * Hoisted because the `vi.mock` factories, which use it, run before the rest of this module.
 */
const phone = vi.hoisted(() => ({
  isAllowed: false,
  comeBack: (_isActive: boolean) => {},
  explore: async (_id: string): Promise<object> => ({}),
}));

vi.mock('react-native', () => ({
  PermissionsAndroid: {
    PERMISSIONS: { BLUETOOTH_SCAN: 'scan', BLUETOOTH_CONNECT: 'connect' },
    check: async () => phone.isAllowed,
    requestMultiple: async () => ({ scan: 'never_ask_again', connect: 'never_ask_again' }),
  },
}));
vi.mock('react-native-ble-manager', () => ({
  BleScanMode: {},
  default: {
    start: async () => {},
    // The adapter is on throughout, so "Unauthorized" can only stem from the refused permission.
    checkState: async () => 'on',
    onDidUpdateState: () => ({ remove() {} }),
    retrieveServices: (id: string) => phone.explore(id),
  },
}));
vi.mock('../platformFlags', () => ({ IS_IOS: false, NEEDS_LOCATION_FOR_BLUETOOTH: false }));
vi.mock('../settings/systemSettings', () => ({ systemSettings: {} }));
vi.mock('../app-state/appState', () => ({
  appState: { isActive: () => true, subscribe: (listener: () => void) => ((phone.comeBack = listener), () => {}) },
}));

test('a refused permission that’s given in the phone’s settings counts at the return', async () => {
  const told = vi.fn<(state: string) => void>();
  ble.on('state', told);
  await ble.requestAccess();
  expect(await ble.state()).toBe('Unauthorized');
  // The permission is still missing at this first return, so it mustn't report anything. Only the
  // second one may, hence the single call expected below.
  phone.comeBack(true);
  phone.isAllowed = true;
  phone.comeBack(true);
  await vi.waitFor(() => expect(told.mock.calls).toEqual([['PoweredOn']]));
});

test('two devices are explored one after the other, and one that stays silent fails and holds up nobody', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const explored: string[] = [];
  phone.explore = (id) => {
    explored.push(id);
    return id === 'silent' ? new Promise(() => {}) : Promise.resolve({ services: [{ uuid: 'AB' }] });
  };
  // The expectation is attached before the clock moves, or the rejection would at first go
  // unhandled.
  const silent = expect(ble.discover('silent')).rejects.toThrow('services');
  const other = ble.discover('other');
  await vi.advanceTimersByTimeAsync(1000);
  expect(explored).toEqual(['silent']);
  // Together with the first second this makes 10,000 ms, the limit for exploring. The silent
  // device fails then, and the other gets its turn.
  await vi.advanceTimersByTimeAsync(9000);
  await silent;
  expect(await other).toMatchObject([{ uuid: 'ab' }]);
});

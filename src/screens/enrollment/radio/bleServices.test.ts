/*
 * Runs the two Bluetooth services and the answer parser against a fake radio, with fake timers so
 * that minutes of waiting pass at once. The mocked platform module keeps the listeners that the
 * services register, `sight` plays a device's advertisement to them, and `watch` records what a
 * stream emits. The services are shared instances, so each test starts with cleared mocks and a
 * powered adapter, and ends by destroying the services.
 */
import { Subject, type Observable } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Service } from '@/app/core/Service';
import { ble } from '@/platform/ble/ble';
import { BleEnrollService } from './BleEnrollService';
import { BleManagerService } from './BleManagerService';
import { wholeAnswers } from './bleStreams';
import type { CharacteristicRecord } from './model/gattRecords';

/**
 * Hoisted because the mock factory below is moved above the imports and would otherwise run before
 * this exists. The listener is the key and the event its value, so the map's size tells how many
 * listeners are still registered.
 */
const central = vi.hoisted(() => ({ listeners: new Map<(detail: unknown) => void, string>() }));

vi.mock('@/platform/ble/ble', () => ({
  ble: {
    ...Object.fromEntries(
      ['state', 'enable', 'startScan', 'stopScan', 'connect', 'disconnect', 'write'].map((name) => [
        name,
        vi.fn<() => Promise<void>>(async () => {}),
      ]),
    ),
    // A plain function, not a `vi.fn`, so resetting the mocks before each test leaves it working.
    on(event: string, listener: (detail: unknown) => void) {
      central.listeners.set(listener, event);
      // Gives back the remover that the streams use for their teardown. The first test relies on
      // it to see that nothing stays registered.
      return () => central.listeners.delete(listener);
    },
  },
}));

/**
 * `more` is spread last, so it can replace the name that is otherwise taken from the id.
 */
function sight(id: string, more: object = {}) {
  for (const [listener, event] of central.listeners) if (event === 'sighting') listener({ id, localName: id, ...more });
}

function watch<T>(stream: Observable<T>) {
  // `leave` refers to a subscription that is only assigned below, so it may be called only after
  // `watch` has returned.
  const seen = { items: [] as T[], error: '', isComplete: false, leave: () => subscription.unsubscribe() };
  const subscription = stream.subscribe({
    next: (item) => seen.items.push(item),
    error: ({ message }: Error) => (seen.error = message),
    complete: () => (seen.isComplete = true),
  });
  return seen;
}

/**
 * The async variant also lets promises settle between timers, which the services need as the
 * radio's calls are asynchronous.
 */
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const manager = () => BleManagerService.getInstance();
const service = () => BleEnrollService.getInstance();

beforeEach(() => {
  vi.useFakeTimers();
  // Has to come before the adapter's state is set, as it would wipe that answer too. It also puts
  // the call counts back to zero.
  vi.resetAllMocks();
  vi.mocked(ble.state).mockResolvedValue('PoweredOn');
});

afterEach(() => {
  // Done while the timers are still fake, so that the teardown sees the same clock as the test.
  Service.destroyServices();
  vi.useRealTimers();
});

// Both callers get one item although the device was seen twice, and the beacon is left out because
// it isn't connectable. One start and one stop for two callers prove that the scan is shared.
test('callers share one scan, which reports a device once; the next reports it again', async () => {
  const callers = [watch(manager().searchDevices()), watch(manager().searchDevices())];
  await pass(500);
  sight('WM-0001');
  sight('WM-0001');
  sight('beacon', { isConnectable: false });
  expect(callers.map(({ items }) => items.length)).toEqual([1, 1]);
  service().stopBleScan(false);
  expect([ble.startScan, ble.stopScan].map((call) => vi.mocked(call).mock.calls.length)).toEqual([1, 1]);

  const next = watch(manager().searchDevices());
  await pass(500);
  sight('WM-0001');
  expect(next.items).toHaveLength(1);
  // Destroying the manager must complete the open search and also remove its listeners from the
  // radio.
  manager().destroy();
  expect([next.isComplete, central.listeners.size]).toEqual([true, 0]);
});

// The headphones have manufacturer data but no appliance's name, so neither search reports them.
// DW-0003 has the name but no data, and so is missing only from the marked search.
test('appliances are known by their names, and by their mark when that is asked for', async () => {
  const [named, marked] = [watch(service().searchDevices()), watch(service().searchDevices(true))];
  await pass(500);
  sight('WM-0001', { manufacturerData: btoa('\x01\xcd') });
  sight('OV-0002', { manufacturerData: btoa('\xcd\xce') });
  // An iPhone may tell a name only the second time.
  sight('DW-0003', { localName: null });
  sight('DW-0003', { localName: null, name: 'DW-0003' });
  sight('Headphones', { manufacturerData: btoa('\xcc') });
  expect([named, marked].map(({ items }) => items.map(({ id }) => id))).toEqual([
    ['WM-0001', 'OV-0002', 'DW-0003'],
    ['WM-0001'],
  ]);
});

// Each row has the adapter's state, the call and the exact error. The message for the blank
// network name contains the device and the name, but not the password. The last password has only
// 63 characters, yet its packet is too long, so the limit applies to encoded bytes.
test.each([
  ['PoweredOff', () => manager().searchDevices(), 'BLE must be PoweredOn to start scanning!'],
  ['PoweredOn', () => manager().enableBle(), 'BLE is not turned OFF!'],
  [
    'PoweredOn',
    () => manager().writeCharacteristicWithResponse(' ', 's', 'c', ''),
    'Invalid BLE device identifier:  !',
  ],
  ['PoweredOn', () => service().pollingForFirmwareData(' '), 'Invalid device id'],
  [
    'PoweredOn',
    () => service().sendWifiCredentialsToFw({ deviceIdentifier: 'a', wifiSsid: ' ', wifiPassword: 'secret' }),
    'BleEnrollService.enroll() error: invalid parameter: a  ',
  ],
  [
    'PoweredOn',
    () => service().sendWifiCredentialsToFw({ deviceIdentifier: 'a', wifiSsid: 'b', wifiPassword: 'ü'.repeat(63) }),
    'A packet holds 255 bytes at most',
  ],
] as const)('what can’t work never reaches the radio (%#)', async (state, call: () => Observable<unknown>, error) => {
  vi.mocked(ble.state).mockResolvedValue(state);
  const seen = watch(call());
  await pass(500);
  expect(seen.error).toBe(error);
  for (const radio of [ble.startScan, ble.enable, ble.connect, ble.write]) expect(radio).not.toHaveBeenCalled();
});

test('a slow device is connected by the first attempt, and later ones don’t disconnect it', async () => {
  // The third argument of `setTimeout` is passed to `resolve`, so the connection arrives after 12
  // seconds with that MTU.
  vi.mocked(ble.connect).mockReturnValue(new Promise((resolve) => setTimeout(resolve, 12_000, { mtu: 185 })));
  const attempts = vi.spyOn(manager(), 'connect');
  const link = watch(service().connect('a'));
  await pass(60_000);
  link.leave();
  // Three attempts by the service lead to one call to the radio, so later attempts wait for the
  // pending connection instead of starting another. Leaving the stream keeps the link; only
  // destroying the manager ends it.
  expect([attempts.mock.calls.length, vi.mocked(ble.connect).mock.calls.length, link.items.length]).toEqual([3, 1, 1]);
  expect(ble.disconnect).not.toHaveBeenCalled();
  manager().destroy();
  expect(ble.disconnect).toHaveBeenCalledExactlyOnceWith('a');
});

test('a silent device is given up after six cycles, with one event and no request left', async () => {
  vi.mocked(ble.connect).mockReturnValue(new Promise(() => {}));
  const attempts = vi.spyOn(manager(), 'connect');
  const [failures, states] = [watch(service().emitterEventFailedDataChange), watch(service().enrollState$)];
  const request = watch(service().pollingForFirmwareData('a'));
  await pass(125_000);
  expect(failures.items).toEqual([]);
  await pass(2000);
  expect(failures.items).toEqual([{ errorDataChange: true }]);
  expect(request).toMatchObject({ items: [], error: '', isComplete: true });
  expect(states.items).toEqual(['StandBy', 'Connecting', 'StandBy']);
  // Over six cycles this comes to four attempts and one disconnection for each. The request itself
  // just completes, and the failure is told by the separate event.
  expect([attempts.mock.calls.length, vi.mocked(ble.disconnect).mock.calls.length]).toEqual([24, 6]);
});

test('responses are assembled from notifications of any length', () => {
  const notifications = new Subject<CharacteristicRecord>();
  const answers = watch(wholeAnswers(notifications));
  const bytes = Buffer.from('Müller\nSöhne\nhalf');
  // Both cuts fall inside a character: the first piece ends after the first of the two bytes of
  // "ü", the second after the first byte of "ö". "half" has no line end, so it is held back.
  for (const piece of [bytes.subarray(0, 2), bytes.subarray(2, 10), bytes.subarray(10)])
    notifications.next({ id: 'c', uuid: 'c', value: piece.toString('base64') });
  expect(answers.items.map(({ value }) => value)).toEqual(['Müller', 'Söhne']);
});

test('JSON is a complete response with or without the end of its line', () => {
  const notifications = new Subject<CharacteristicRecord>();
  const answers = watch(wholeAnswers(notifications));
  // The first piece isn't valid JSON until the brace arrives. The lone line end that follows finds
  // an empty buffer and must not produce an answer.
  for (const piece of ['{"a":{}', '}', '\n', '{}', '[1]\n'])
    notifications.next({ id: 'c', uuid: 'c', value: btoa(piece) });
  expect(answers.items.map(({ value }) => value)).toEqual(['{"a":{}}', '{}', '[1]']);
});

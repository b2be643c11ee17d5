/*
 * Drives the status handler with snapshots, events and commands on a fake clock, and compares what
 * its stream emits with the expected updates. `said` collects these for one test, as the handler
 * is destroyed after each. `read` and `change` make up a snapshot and a status event of a single
 * washer, and `start` brings it to the point where a command has just been sent.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { ApplianceStatusHandlerService } from './ApplianceStatusHandlerService';
import type { ApplianceSnapshot } from './model/ApplianceStatusUpdate';

const MAC = 'aa-bb';
const washer = { applianceTypeName: 'WM' } as const;
const ago = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();

let said: object[];
const handler = () => ApplianceStatusHandlerService.getInstance();

beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse('2025-06-01T10:00:00Z') });
  said = [];
  // Subscribes before a test does anything, as earlier updates aren't replayed. The callback looks
  // up `said` at each update, so `start` can replace the array.
  handler()
    .getCurrentStream$()
    .subscribe(({ macAddress: _, ...update }) => said.push(update));
});
afterEach(() => {
  // Comes before the real timers return, since destroying the handler also ends its pending
  // timeouts, which belong to the fake clock.
  ApplianceStatusHandlerService.destroyInstance();
  vi.useRealTimers();
});

const read = (snapshot: ApplianceSnapshot, machMode = '1') => {
  const shadow = { parameters: { machMode: { parNewVal: machMode, lastUpdate: ago(3600) } } };
  // The snapshot is spread last, so a test can replace the hour-old shadow, for example with an
  // empty one.
  handler().updateApplianceStatus({ macAddress: MAC, lastInformations: { shadow, ...snapshot } }, washer);
};
const change = (parName: string, parNewVal: string) => {
  const parameters = { [parName]: { parNewVal, lastUpdate: ago(0) } };
  const data = { macAddress: MAC, parameters: [{ parName, parNewVal }] };
  handler().handleMqttEvent({ category: 'STATUS_CHANGE', data }, MAC, parameters, washer);
};

describe('an appliance that was sent a command', () => {
  const start = (isConnected = true) => {
    // Gives the washer a former status, to which it can fall back when the start fails.
    handler().setSingleApplianceStatus(MAC, 'READY');
    handler().setSingleApplianceStatus(MAC, 'STARTING_PROGRAM');
    handler().startTimeouts(MAC, isConnected);
    said = [];
  };

  test.each([
    [true, 'COMMAND_NOT_RECEIVED'],
    [false, 'APPLIANCE_NOT_REACHED'],
  ])('and is silent (connected: %s) is reported, and no longer said to start', (isConnected, error) => {
    start(isConnected);
    // The first deadline is at 59,999 + 1 = 60,000 ms, the second at 120,000 ms. The connection
    // decides only which error comes first.
    vi.advanceTimersByTime(59_999);
    expect(said).toEqual([]);
    vi.advanceTimersByTime(1);
    expect(said).toEqual([{ error }, { status: 'READY' }]);
    vi.advanceTimersByTime(60_000);
    expect(said.at(-1)).toEqual({ error: 'STATUS_CHANGE_TIMEOUT' });
  });

  // The answers are functions because the table is built before `beforeEach` sets the fake clock,
  // which `ago` needs.
  test.each([
    ['its own word', () => change('remainingTimeMM', '30')],
    [
      'the command carried out',
      () => handler().handleMqttEvent({ category: 'EXECUTED_COMMAND', data: {} }, MAC, {}, washer),
    ],
    [
      'a snapshot with the command accepted 59 s ago',
      () => read({ commandHistory: { command: {}, timestampAccepted: ago(59) } }),
    ],
    ['the next command', () => handler().setSingleApplianceStatus(MAC, 'PAUSING_PROGRAM')],
    ['the end of the session', () => ApplianceStatusHandlerService.destroyInstance()],
  ])('is not reported after %s', (_, answer) => {
    start();
    answer();
    // Long enough to pass both deadlines, at 60 and 120 s.
    vi.advanceTimersByTime(200_000);
    expect(said.filter((update) => 'error' in update)).toEqual([]);
  });

  test('is still reported after a status that is no answer, and a command accepted 61 s ago', () => {
    start();
    handler().setSingleApplianceStatus(MAC, 'COOKING');
    read({ commandHistory: { command: {}, timestampAccepted: ago(61) } });
    vi.advanceTimersByTime(60_000);
    expect(said).toContainEqual({ error: 'COMMAND_NOT_RECEIVED' });
  });

  test('shows its former status when the command is refused, unless it has said something else', () => {
    handler().setSingleApplianceStatus(MAC, 'READY');
    // The second pair of parentheses calls the returned function, which takes the status back.
    handler().setSingleApplianceStatus(MAC, 'STARTING_PROGRAM')();
    expect(said.at(-1)).toEqual({ status: 'READY' });
    const takeBack = handler().setSingleApplianceStatus(MAC, 'STARTING_PROGRAM');
    change('machMode', '2');
    takeBack();
    expect(said.at(-1)).toEqual({ status: 'RUNNING' });
  });

  test('ignores a snapshot from before the command, and accepts the next one', () => {
    start();
    // Both snapshots date their value an hour back and differ only in `machMode`: the old 1 is
    // ignored, 2 gives RUNNING.
    read({});
    expect(said).toEqual([]);
    read({}, '2');
    expect(said).toEqual([{ status: 'RUNNING' }]);
  });

  // These answers prevent the error but don't tell a phase, so the starting status still has to
  // end after 60 s.
  test.each([
    ['a message about something else', () => change('spinSpeed', '1000')],
    [
      'word that it was carried out',
      () => handler().handleMqttEvent({ category: 'EXECUTED_COMMAND', data: {} }, MAC, {}, washer),
    ],
    ['a snapshot in which it is accepted', () => read({ commandHistory: { command: {}, timestampAccepted: ago(1) } })],
  ])('is not said to start for ever after %s', (_, answer) => {
    start();
    answer();
    vi.advanceTimersByTime(60_000);
    expect(said.at(-1)).toEqual({ status: 'READY' });
  });
});

describe('a snapshot', () => {
  // A minute before the fake present, and thus later than the hour-old value in the shadow.
  const command = { timestamp: '2025-06-01T09:59:00.000Z' };

  test.each<[string, ApplianceSnapshot, object[]]>([
    ['says what the appliance does', {}, [{ status: 'READY' }]],
    [
      'tells the command under way',
      { commandHistory: { command, timestampAccepted: ago(5) } },
      [{ commandInfo: command }, { status: 'READY' }],
    ],
    ['shows a new command to an idle appliance', { commandHistory: { command } }, [{ status: 'PROCESSING' }]],
    [
      'shows nothing of it while a program runs',
      { commandHistory: { command }, activity: { id: 1 } },
      [{ status: 'READY' }],
    ],
    ['of an appliance that has never reported', { shadow: {}, commandHistory: { command } }, [{ status: 'READY' }]],
    ['of one that was never sent a command', { commandHistory: {}, activity: {} }, [{ status: 'READY' }]],
  ])('%s', (_, snapshot, updates) => {
    read(snapshot);
    expect(said).toEqual(updates);
  });

  test('with an error says only that', () => {
    read({ commandHistory: { command, timestampAccepted: ago(5) } }, '6');
    expect(said).toEqual([{ status: 'ERROR' }]);
  });
});

test('an error leaves the status as it is, and a broken event is swallowed', () => {
  handler().setSingleApplianceStatus(MAC, 'READY');
  handler().setApplianceError(MAC, 'APPLIANCE_NOT_REACHED');
  // Without type data the handling fails inside; the call must neither throw nor emit anything.
  handler().handleMqttEvent({ category: 'CONNECTED', data: {} }, MAC, {}, undefined as never);
  expect(said).toEqual([{ status: 'READY' }, { error: 'APPLIANCE_NOT_REACHED' }]);
});

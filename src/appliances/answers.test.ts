/*
 * Plays both the cloud and the appliances against a real store, with a faked clock. Commands go
 * through the slice to a mocked client, which notes them in `posts` and leaves each one open until
 * the test answers it. What appliances say enters through `messages`, which answerMessages turns
 * into actions, and lists enter through storeList; the selectors then tell the status, the problem
 * and what is under way. The sequence of sending, answering, reporting and waiting is the very
 * thing under test, so a moved call makes another case. Each test begins with the washers a and b
 * at work.
 */
import { Subject } from 'rxjs';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { Service } from '@/app/core/Service';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { valueOnce } from '@/app/shell/test/drawOnce';
import { appState } from '@/platform/app-state/appState';
import { HttpFailure } from '@/services/HttpFailure';
import { utilsSlice } from '@/services/state/utilsSlice';
import { claimFailure, claimLoss } from './claimFailure';
import { commandRequest } from './commandRequest';
import { useMustWait } from './hooks/useMustWait';
import { answerMessages } from './live/answerMessages';
import type { DemoMessage } from './live/model/MqttEvent';
import { liveSlice } from './live/state/liveSlice';
import { getApplianceLabel } from './model/applianceNames';
import type { ListedAppliance } from './model/ApplianceSnapshot';
import type { ApplianceType } from './model/ApplianceType';
import type { CommandDetails } from './model/CommandOrder';
import type { CommandName } from './model/CommandPayload';
import type { LaundryUnit } from './model/laundryUnits';
import { parameterOf } from './model/parameterOf';
import { appliances } from './register';
import { appliancesSlice } from './state/appliancesSlice';
import { expectedParameters } from './state/expectedParameters';
import { storeList } from './storeList';

const { actions, selectors } = appliancesSlice;
/**
 * Counts back from the faked clock at the moment of the call, so the same argument gives another
 * time after a wait. A negative number lies ahead: ago(-86_400) is this time tomorrow.
 */
const ago = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();

/**
 * Its values are ten minutes old, so that what a test reports or lists with a smaller age is newer
 * and counts. The selectors read machMode 2 with prPhase 2 as WASHING, which many tests expect to
 * come back after a command has failed.
 */
const runningWasher = (macAddress: string): ListedAppliance => ({
  macAddress,
  applianceTypeName: 'WM',
  connectionStatus: { category: 'CONNECTED' },
  lastShadow: {
    parameters: {
      machMode: { parNewVal: '2', lastUpdate: ago(600) },
      prPhase: { parNewVal: '2', lastUpdate: ago(600) },
    },
  },
});

/**
 * Replaces the whole shadow, so the phase of the running washer is gone as well. The age matters:
 * with 60 it is newer than the 600 seconds of runningWasher, and the appliance counts as READY.
 */
const resting = (seconds: number): ListedAppliance => ({
  ...runningWasher('a'),
  lastShadow: { parameters: { machMode: { parNewVal: '1', lastUpdate: ago(seconds) } } },
});

/** The commands that were sent. The test emits their responses. */
const posts = vi.hoisted(() => [] as { parameters: object; ancillaryParameters?: object; answer: Subject<unknown> }[]);
// Vitest lifts this call above the imports. That is why `posts` has to come from vi.hoisted, and
// why the factory imports rxjs by itself instead of using the Subject from above.
vi.mock('@/services/httpClients', async () => {
  const rxjs = await import('rxjs');
  // Notes the command when it is called, not when somebody subscribes, so the length of `posts`
  // tells how many were sent. The subject says nothing by itself: a command hangs until the test
  // answers it.
  const sendCommand = ({ parameters, ancillaryParameters }: { parameters: object; ancillaryParameters?: object }) => {
    const answer = new rxjs.Subject<unknown>();
    posts.push({ parameters, ancillaryParameters, answer });
    return answer;
  };
  // Notes just the first command of the group, so one post stands for the whole group. A test that
  // wants to see who was left out has to look at whose values come first.
  const sendGroupCommand = ({ commands }: { commands: { parameters: object }[] }) => sendCommand(commands[0]!);
  return { httpClients: { appliancesMicroService: { sendCommand, sendGroupCommand } } };
});

let store: KuvStore;
let messages: Subject<DemoMessage>;
const state = () => store.getState();
const wait = (ms: number) => vi.advanceTimersByTime(ms);
/**
 * storeList works out all its actions from the state before the first of them is dispatched. Two
 * entries in one call therefore don't see each other’s effect, while two calls do.
 */
const list = (listed: ListedAppliance[]) => storeList(listed, state()).forEach((action) => store.dispatch(action));
const value = (name: string, macAddress = 'a') =>
  parameterOf(selectors.getAppliance(state(), macAddress)?.lastShadow?.parameters, name)?.parNewVal;
const status = () => selectors.getStatusOf(state(), 'a');
const isUnderWay = (macAddress = 'a') => selectors.getCommandUnderWayOf(state(), macAddress) !== undefined;
const problem = () => selectors.getCommandProblemOf(state(), 'a');

/**
 * Emits without moving the clock, so several calls arrive in the same moment. The default time is
 * taken anew for each call, and naming just another appliance keeps it.
 */
function say(values: Record<string, string>, { macAddress = 'a', timestamp = ago(0) } = {}) {
  const parameters = Object.entries(values).map(([parName, parNewVal]) => ({ parName, parNewVal }));
  messages.next({ value: { title: 'STATUS_CHANGE', data: { macAddress, timestamp, parameters } } });
}
/**
 * Messages that follow closely are gathered, and 200 ms are enough for them to reach the store.
 * Without the wait, an expectation right after a second message could still see the old state. The
 * 200 ms also count in tests that measure time.
 */
const report: typeof say = (...message) => {
  say(...message);
  wait(200);
};
/** A program that can wait. */
const patient = { parameters: { delayTime: { typology: 'range', minimumValue: 0, maximumValue: 1440 } } };

/**
 * The request is built from the state of this moment, so the appliance has to be listed before. A
 * command that needn’t wait is in `posts` as soon as this returns, and tests rely on that by
 * calling accept() or fail() right away.
 */
const send = (commandName: CommandName, macAddress = 'a', details?: CommandDetails) =>
  store.dispatch(actions.sendApplianceCommand(commandRequest(state(), macAddress, commandName, details)!));
/**
 * The default post is chosen before anything is emitted. An answer may let the next command go out
 * at once, and complete() still belongs to the one that was answered. Pass posts[0] to answer an
 * earlier one late.
 */
function accept(post = posts.at(-1)!) {
  post.answer.next({});
  post.answer.complete();
}
/**
 * Answers the latest post, which needn’t be the latest command: one that still waits for its turn
 * isn’t there yet. An error ends the subject, so whatever is emitted on it afterwards is ignored.
 */
const fail = (failure: Partial<HttpFailure>) => posts.at(-1)!.answer.error(new HttpFailure('failed', failure));
const withStatus = (code: number) => ({ response: { status: code, data: null } });

// The timers are faked first, so that all that the store and its services schedule runs on the
// clock of the test. `posts` is emptied in place because the mock holds on to that array. The list
// comes last, as it needs the registered slices.
beforeEach(() => {
  vi.useFakeTimers();
  posts.length = 0;
  store = createKuvStore();
  store.register([{ name: 'loaders', slices: [loadersSlice, utilsSlice] }, appliances]);
  messages = new Subject();
  answerMessages(messages, state).subscribe((action) => store.dispatch(action));
  list([runningWasher('a'), runningWasher('b')]);
});

// Destroying the services sends some of the commands that still wait, and drops the others. It
// happens while the timers are still faked; what it posts is cleared away before the next test.
afterEach(() => {
  Service.destroyServices();
  vi.useRealTimers();
});

describe('status messages', () => {
  // Age is compared for each parameter, not for the message. The last one is a minute old: its
  // machMode loses against the newer 3, but its remainingTimeMM is taken, as nothing newer is
  // known of that.
  test('that arrive late, or twice, don’t restore old values', () => {
    const washing = { timestamp: ago(60) };
    report({ machMode: '2' }, washing);
    report({ machMode: '3' });
    report({ machMode: '2', remainingTimeMM: '40' }, washing);
    expect([status(), value('machMode'), value('remainingTimeMM')]).toEqual(['PAUSE', '3', '40']);
  });

  // In both cases the stored date is later than that of the report. The first is a day ahead, and
  // would block all that follows until tomorrow if dates alone decided. The second is the machMode
  // 5 that the phone stored itself when the start was accepted; a report dated 30 seconds before
  // still replaces it.
  test('count after one from a wrong clock, and after a delayed start that the phone has dated', () => {
    report({ machMode: '3' }, { timestamp: ago(-86_400) });
    report({ machMode: '1' });
    expect(value('machMode')).toBe('1');
    send('startProgram', 'a', { definition: patient, choices: { delayTime: 30 } });
    accept();
    expect(value('machMode')).toBe('5');
    report({ machMode: '2' }, { timestamp: ago(30) });
    expect(value('machMode')).toBe('2');
  });

  // The time of the event decides, not the order of arrival. The list tells of an end 60 seconds
  // ago, so the message of 10 seconds ago outlasts it when the same list is read again; an end 5
  // seconds ago is newer than that message and wins.
  test('about the connection count more than a list that was made before them', () => {
    const connection = () => selectors.getAppliance(state(), 'a')?.connectionStatus?.category;
    const offline = (seconds: number): ListedAppliance => ({
      ...runningWasher('a'),
      connectionStatus: { category: 'DISCONNECTED' },
      lastConnEvent: {
        category: 'DISCONNECTED',
        macAddress: 'a',
        instantTime: ago(seconds),
        timestampEvent: Date.parse(ago(seconds)),
      },
    });
    list([offline(60)]);
    expect(connection()).toBe('DISCONNECTED');
    messages.next({ value: { title: 'CONNECTED', data: { macAddress: 'a', timestamp: ago(10) } } });
    list([offline(60)]);
    expect(connection()).toBe('CONNECTED');
    list([offline(5)]);
    expect(connection()).toBe('DISCONNECTED');

    // Whoever reports after that is connected, whether a message or a list tells it, and also if the end is told again.
    const [ended] = [offline(5)];
    // The entry is made once and used again, as ago(5) would give a later time after the report
    // has moved the clock. Only with the very same instant is it the same end told twice, by the
    // list and by the message.
    list([ended]);
    report({ machMode: '2' });
    list([ended]);
    messages.next({
      value: { title: 'DISCONNECTED', data: { macAddress: 'a', timestamp: ended.lastConnEvent?.instantTime } },
    });
    wait(200);
    expect(connection()).toBe('CONNECTED');
    messages.next({ value: { title: 'DISCONNECTED', data: { macAddress: 'a', timestamp: ago(3) } } });
    // resting() is spread last, so the entry says CONNECTED while its event is still the end of 60
    // seconds ago. What counts is the age of its machMode: 4 seconds is before the end that was
    // told for 3 seconds ago and proves nothing, 2 seconds is after it.
    const listed = (seconds: number) => ({ ...offline(60), ...resting(seconds) });
    list([listed(4)]);
    expect(connection()).toBe('DISCONNECTED');
    list([listed(2)]);
    expect(connection()).toBe('CONNECTED');
    // A service may tell it without an event of its own.
    const { lastConnEvent } = offline(1);
    // Both entries carry the same event, first with CONNECTED and then with DISCONNECTED. The
    // event’s time doesn’t change between them, and the new category counts all the same.
    list([{ ...runningWasher('a'), lastConnEvent }]);
    list([{ ...offline(1), lastConnEvent }]);
    expect(connection()).toBe('DISCONNECTED');
    list([{ ...offline(30), macAddress: 'new' }]);
    expect(selectors.getAppliance(state(), 'new')?.connectionStatus?.at).toBe(Date.parse(ago(30)));
  });

  // The start of the program decides. COTTON began 9000 seconds ago and can’t replace WOOL, which
  // began 5 seconds ago, but SILK from 2 seconds ago can. Told again after that, WOOL is too old
  // itself.
  test('about a started program count more than a list that was made before them', () => {
    const program = () => selectors.getAppliance(state(), 'a')?.lastActivity?.programName;
    const listed = (programName: string, seconds: number) =>
      list([{ ...runningWasher('a'), lastActivity: { programName, activityStarted: ago(seconds) } }]);
    listed('COTTON', 9000);
    const activity = { activityStarted: ago(5), attributes: { programName: 'PROGRAMS.WOOL' } };
    messages.next({ value: { title: 'TECHNICAL_ACTIVITY_ID', data: { macAddress: 'a', activity } } });
    listed('COTTON', 9000);
    expect(program()).toBe('PROGRAMS.WOOL');
    listed('SILK', 2);
    expect(program()).toBe('SILK');
    messages.next({ value: { title: 'TECHNICAL_ACTIVITY_ID', data: { macAddress: 'a', activity } } });
    // The message may still be held back with others. Without this wait the expectation would pass
    // before it had any chance to do harm.
    wait(200);
    expect(program()).toBe('SILK');
  });

  // Drying began 60 seconds ago. The first end is from 90 seconds ago and so lies before it; the
  // second is late enough but names a washer’s program. Just the third fits in both time and unit.
  test('about the end of a program don’t end the one that was started since, nor that of the other unit', () => {
    const ended = () => selectors.getAppliance(state(), 'a')?.lastActivity?.activityEnded;
    const end = (programName: string, timestamp: string) => {
      messages.next({ value: { title: 'CYCLEACTIVITYEND', data: { macAddress: 'a', programName, timestamp } } });
      wait(200);
    };
    const drying = { programName: 'PROGRAMS.LC.TD_COTTON', activityStarted: ago(60) };
    list([{ ...runningWasher('a'), applianceTypeName: 'LC', lastActivity: drying }]);
    end('PROGRAMS.LC.TD_WOOL', ago(90));
    expect(ended()).toBeUndefined();
    end('PROGRAMS.LC.WM_COTTON', ago(5));
    expect(ended()).toBeUndefined();
    const now = ago(0);
    end('PROGRAMS.LC.TD_COTTON', now);
    expect(ended()).toBe(now);
  });

  // A burst may cost two renderings, however long it is: one for the first message, which is shown
  // at once, and one for all the rest. If each message were dispatched alone, 500 of them would
  // draw the screen 500 times.
  test('that arrive together are rendered together, the first one at once', () => {
    wait(200);
    const drawn = vi.fn<() => void>();
    store.subscribe(drawn);
    for (let minutes = 500; minutes > 0; minutes -= 1) {
      // The loop counts down, so later messages are newer. The first one, 500, goes to b as it’s
      // even, and is in the store before the wait. At the end a has 1 and b has 2; for 1 the phase
      // is 2 + 1 = 3, which is RINSE.
      const values = { remainingTimeMM: String(minutes), prPhase: String(2 + (minutes % 3)) };
      say(values, { macAddress: minutes % 2 ? 'a' : 'b', timestamp: ago(minutes) });
    }
    expect(value('remainingTimeMM', 'b')).toBe('500');
    wait(200);
    expect([value('remainingTimeMM'), value('remainingTimeMM', 'b'), status()]).toEqual(['1', '2', 'RINSE']);
    expect(drawn).toHaveBeenCalledTimes(2);
  });
});

describe('a command', () => {
  // A number is posted as text, so warmTo(22) becomes { tempSel: '22' }. It says nothing of on or
  // off, which makes it the command that must not disturb what is known of a stop or a start.
  const warmTo = (degrees: number) =>
    send('setParameters', 'a', { definition: { parameters: { tempSel: {} } }, choices: { tempSel: degrees } });

  // The answer of the cloud is enough: machMode 5 is stored at once, without a report, and the
  // buttons are free again. It goes to the unit’s own name, since a plain or a washer’s machMode
  // would show the washer as delayed too.
  test('that delays one unit of a laundry centre leaves the other as it is, and is not waited for', () => {
    list([{ ...runningWasher('a'), applianceTypeName: 'LC' }]);
    send('startProgram', 'a', { definition: patient, programName: 'PROGRAMS.TD.COTTON', choices: { delayTime: 30 } });
    accept();
    expect([value('TDmachMode'), value('WMmachMode'), isUnderWay()]).toEqual(['5', undefined, false]);
  });

  // Both appliances have a command under way at the same time. The reports of b must leave the
  // pause of a alone, and the shared loader may not end with the resume of b while a still hasn’t
  // obeyed.
  test('is only completed by its own appliance, and the loader ends with the last command', () => {
    const isLoading = () => loadersSlice.selectors.getLoader(state(), 'sendCommand');
    send('pauseProgram');
    report({ machMode: '3' }, { macAddress: 'b' });
    send('resumeProgram', 'b');
    report({ machMode: '2' }, { macAddress: 'b' });
    expect([isUnderWay(), isUnderWay('b'), isLoading()]).toEqual([true, false, true]);
    report({ machMode: '3' });
    expect([isUnderWay(), isLoading()]).toEqual([false, false]);
  });

  // The first order names a program without a definition for it, the second wants a delay that its
  // definition doesn’t offer. The stop at the end of each round shows that the appliance still
  // takes commands, and it’s the one post of that round.
  test('to start what the appliance lacks or can’t delay is told at once, and never posted', () => {
    const before = posts.length;
    const orders: [CommandName, CommandDetails][] = [
      ['startProgram', { programName: 'PROGRAMS.WM_WD.MIXED' }],
      ['startProgram', { definition: { parameters: {} }, choices: { delayTime: 30 } }],
    ];
    for (const [commandName, details] of orders) {
      send(commandName, 'a', details);
      expect(problem()).toBe('COMMAND_IMPOSSIBLE');
      wait(2000);
      expect([status(), isUnderWay()]).toEqual(['WASHING', false]);
      send('stopProgram');
      accept();
      report({ machMode: '2' });
    }
    expect(posts.slice(before).map(({ parameters }) => parameters)).toEqual(orders.map(() => ({ onOffStatus: '0' })));
  });

  // Each command has a time of its own. The stop comes 20 seconds after the pause; 29 seconds
  // later the pause would long be over its time, but the stop has one second left.
  test('is waited for half a minute, whatever came before it', () => {
    send('pauseProgram');
    wait(20_000);
    send('stopProgram');
    wait(29_000);
    expect(isUnderWay()).toBe(true);
    wait(1000);
    expect(isUnderWay()).toBe(false);
  });

  // A message that doesn’t mention machMode is enough here, since an appliance that speaks and
  // doesn’t tell of a pause is still washing. A start is more patient: see the test of one that
  // can be stopped until the appliance tells what it does.
  test('that the appliance ignores restores phase and buttons with its next message', () => {
    send('pauseProgram');
    accept();
    expect(status()).toBe('PAUSING_PROGRAM');
    report({ remainingTimeMM: '39' });
    expect([status(), isUnderWay()]).toEqual(['WASHING', false]);
  });

  // For this appliance a 409 isn’t yet a refusal. With resultCode 1 in its data the command counts
  // as taken, with 0 as refused, so the body has to be looked at before the status is believed.
  test('that a heat-pump water heater has taken isn’t refused by its own odd answer', () => {
    list([{ macAddress: 'h', applianceTypeName: 'HW', connectionStatus: { category: 'CONNECTED' } }]);
    for (const resultCode of [1, 0]) {
      send('startProgram', 'h', { definition: patient });
      fail({ response: { status: 409, data: { message: { resultCode, commandName: 'startProgram' } } } });
      expect(selectors.getCommandProblemOf(state(), 'h')).toBe(resultCode === 1 ? undefined : 'COMMAND_REFUSED');
    }
  });

  // A reason from the cloud is told as it is if it’s a known one. “toString” is there because each
  // plain object inherits that name, so a careless lookup would find it. A failure without a
  // response is unconfirmed while the phone is connected, and not sent if it isn’t.
  test.each([
    [withStatus(409), 'COMMAND_REFUSED'],
    [{ response: { status: 409, data: { payload: { reason: 'DOOR_OPEN' } } } }, 'DOOR_OPEN'],
    [{ response: { status: 409, data: { payload: { reason: 'toString' } } } }, 'COMMAND_REFUSED'],
    [withStatus(404), 'APPLIANCE_GONE'],
    [withStatus(500), 'COMMAND_FAILED'],
    [withStatus(504), 'COMMAND_UNCONFIRMED'],
    [{ isUnreadable: true }, 'COMMAND_UNCONFIRMED'],
    [{ aborted: true }, 'COMMAND_UNCONFIRMED'],
    [{}, 'COMMAND_UNCONFIRMED'],
    [{}, 'COMMAND_NOT_SENT', false],
  ])('that fails with %j is told as %s', (failure, told, isConnected = true) => {
    store.dispatch(utilsSlice.actions.setDeviceIsConnected(isConnected));
    send('pauseProgram');
    fail(failure);
    expect([problem(), status()]).toEqual([told, 'WASHING']);
    // The appliance's own message may be lost as well.
    expect(liveSlice.selectors.getReadAt(state()) > 0).toBe(told === 'COMMAND_UNCONFIRMED');
  });

  // The buttons let a stop through although the setting is unanswered, but the post is held back
  // so that the two can’t overtake each other. After a second it still waits; within 6 more it
  // goes, without an answer to the first.
  test('to stop can be given while another one hangs, and is sent after it within seconds', () => {
    send('setParameters');
    expect(valueOnce(store, () => useMustWait('a'))('stopProgram')).toBe(false);
    wait(1000);
    send('stopProgram');
    expect(posts).toHaveLength(1);
    wait(6000);
    expect(posts.map(({ parameters }) => parameters)).toEqual([{}, { onOffStatus: '0' }]);
    accept();
    // The setting is lost after the stop was accepted. That late failure must not take back what
    // the stop has put on the screen.
    posts[0]?.answer.error(new HttpFailure('lost', { aborted: true }));
    expect(status()).toBe('ENDING_PROGRAM');
    // The appliance hasn't stopped.
    wait(60_000);
    expect(status()).toBe('WASHING');
  });

  // The report of machMode 2 proves that the start has arrived, so the stop needn’t wait for the
  // start’s answer. A second stop is held up by the first for some seconds, and can be pressed
  // again after 6.
  test('to stop never waits for the answer to a start that the appliance has obeyed, nor to a stop that hangs', () => {
    const sent = () => posts.map(({ parameters }) => Object.values(parameters)[0] as string);
    list([resting(60)]);
    send('startProgram', 'a', { definition: { parameters: { onOffStatus: {} } } });
    report({ machMode: '2' });
    send('stopProgram');
    expect(sent()).toEqual(['1', '0']);
    const mustWait = () => valueOnce(store, () => useMustWait('a'))('stopProgram');
    expect(mustWait()).toBe(true);
    wait(6000);
    expect(mustWait()).toBe(false);
    send('stopProgram');
    expect(sent()).toEqual(['1', '0', '0']);
    // The answers come in the reverse order of the posts. Once the start is answered after the
    // stops, it may have been the last to arrive, and one more 0 is posted to make sure.
    accept();
    // Nobody knows which of them arrived last.
    accept(posts[1]);
    accept(posts[0]);
    expect(sent()).toEqual(['1', '0', '0', '0']);
  });

  // The start is still queued behind warmTo(22) when the stop comes, so it’s dropped instead of
  // being sent and then stopped. What happens in between must not save it, and a queued setting
  // that switches on is dropped in the same way.
  test.each<[string, () => void, CommandName?]>([
    ['', () => {}],
    [', although the appliance reports what was set before', () => report({ tempSel: '22' })],
    [', nor a pause', () => send('pauseProgram')],
    [', nor of a setting that keeps it on', () => {}, 'setParameters'],
  ])('to stop leaves nothing of a start that waits for its turn%s', (_, happens, commandName = 'startProgram') => {
    warmTo(22);
    wait(1000);
    send(commandName, 'a', { definition: { parameters: { onOffStatus: {} } }, choices: { onOffStatus: 1 } });
    happens();
    wait(1000);
    send('stopProgram');
    accept(posts[0]);
    // Long enough for any command that was still queued to be posted by itself, so the two posts
    // are really all there is.
    wait(20_000);
    expect(posts.map(({ parameters }) => parameters)).toEqual([{ tempSel: '22' }, { onOffStatus: '0' }]);
    accept();
    expect([status(), problem()]).toEqual(['ENDING_PROGRAM', undefined]);
  });

  // A stop that arrives before the start finds nothing to stop, and is refused. Each press adds
  // one 0 while the start hangs, and its answer adds exactly one more: two presses give 1, 0, 0,
  // 0.
  test.each([1, 2])(
    'to stop is sent once more if it was refused before the start had arrived: pressed %i×',
    (times) => {
      list([resting(60)]);
      send('startProgram', 'a', { definition: { parameters: { onOffStatus: {} } } });
      // The callback runs in order and does the work of a loop: press, wait until it’s posted,
      // refuse. Its return values are the posts to expect.
      const stops = Array.from({ length: times }, () => {
        wait(1000);
        send('stopProgram');
        wait(6000);
        fail(withStatus(409));
        return '0';
      });
      expect(posts).toHaveLength(1 + times);
      // It isn't told as refused, since the next answer counts.
      expect([status(), problem()]).toEqual(['ENDING_PROGRAM', undefined]);
      accept(posts[0]);
      expect(posts.map(({ parameters }) => Object.values(parameters)[0] as string)).toEqual(['1', ...stops, '0']);
    },
  );

  describe('to stop isn’t forgotten for a pause after it', () => {
    const sent = () => posts.map(({ parameters }) => Object.values(parameters)[0] as string);
    const on = { definition: { parameters: { onOffStatus: {} } } };

    // The third post, a 1, is the pause, which would leave the appliance on if the start arrived
    // late. So the stop before it must be remembered, and is posted again once the start is
    // answered. Both rounds use one store; the report of machMode 1 at the end puts the appliance
    // to rest for the second.
    test('while the start before both hangs, whether the cloud refuses them or not', () => {
      for (const answer of [() => fail(withStatus(409)), accept]) {
        posts.length = 0;
        list([resting(60)]);
        send('startProgram', 'a', on);
        for (const name of ['stopProgram', 'pauseProgram'] as const) {
          wait(1000);
          send(name);
          wait(6000);
          answer();
        }
        expect(sent()).toEqual(['1', '0', '1']);
        accept(posts[0]);
        expect(sent()).toEqual(['1', '0', '1', '0']);
        accept();
        report({ machMode: '1' });
      }
    });

    // None of the three commands after warmTo(22) has been posted when it’s answered. What matters
    // is the end of the row: a single 1 goes out, and the 0 comes after it.
    test('while the start before both waits for its turn', () => {
      warmTo(22);
      wait(1000);
      send('startProgram', 'a', on);
      send('stopProgram');
      send('pauseProgram');
      accept(posts[0]);
      wait(20_000);
      expect(sent()).toEqual(['22', '1', '0']);
    });
  });

  // The first command is accepted after the stop, so a third post repeats the stop, and that one
  // gets the answer in the table. A failure is told while the program may still run, but not if
  // the appliance already rests, nor if a 409 says that it has nothing to stop.
  test.each<[string, CommandName, () => void, number, string?]>([
    ['fails', 'startProgram', () => {}, 500, 'COMMAND_FAILED'],
    ['is lost', 'startProgram', () => {}, 504, 'COMMAND_UNCONFIRMED'],
    ['fails after the appliance has obeyed the first one', 'pauseProgram', () => report({ machMode: '1' }), 500],
    ['is refused, as there’s nothing left to stop', 'pauseProgram', () => {}, 409],
  ])('to stop that is sent once more and %s is told like any other', (_, before, happens, answer, told) => {
    // A start needs an appliance at rest; the rows with a pause use the washer that runs from the
    // outset.
    if (before === 'startProgram') list([resting(60)]);
    send(before, 'a', before === 'startProgram' ? { definition: { parameters: { onOffStatus: {} } } } : undefined);
    wait(1000);
    send('stopProgram');
    wait(6000);
    accept();
    happens();
    accept(posts[0]);
    expect(posts).toHaveLength(3);
    fail(withStatus(answer));
    expect(problem()).toBe(told);
  });

  // A setting that names onOffStatus 1 is as risky as a start: if it arrives after the stop, it
  // switches on again. The stop is posted while it’s unanswered, and its late answer brings the
  // stop once more.
  test('to stop is sent once more if it has passed a setting that keeps the appliance on', () => {
    const sent = () => posts.map(({ parameters }) => Object.values(parameters)[0] as string);
    const keepOn = {
      definition: { parameters: { onOffStatus: {}, tempSel: {} } },
      choices: { onOffStatus: 1, tempSel: 22 },
    };
    send('setParameters', 'a', keepOn);
    report({ tempIndoor: '25' });
    send('stopProgram');
    expect(sent()).toEqual(['1', '0']);
    accept();
    accept(posts[0]);
    expect(sent()).toEqual(['1', '0', '0']);
  });

  // The warmTo(22) between the stop and the end of the start must not make the stop forgotten.
  // Whether the start arrives late or fails, the last post is a 0 and nothing is told as a
  // problem.
  test.each([
    ['is obeyed last', 'is sent once more', () => accept(posts[0])],
    ['fails', 'is the last word', () => posts[0]!.answer.error(new HttpFailure('failed', withStatus(500)))],
  ])('to stop, whatever was set since: if the start before it %s, it %s', (_, _then, end) => {
    list([resting(60)]);
    send('startProgram', 'a', { definition: { parameters: { onOffStatus: {} } } });
    wait(1000);
    send('stopProgram');
    wait(6000);
    accept();
    warmTo(22);
    end();
    accept();
    expect(posts.at(-1)?.parameters).toEqual({ onOffStatus: '0' });
    expect(problem()).toBeUndefined();
  });

  // The machMode 2 belongs to the start before. It must not be taken as the answer to the stop or
  // the pause, whose loss would then go untold while the program runs.
  test.each(['stopProgram', 'pauseProgram'] as const)(
    'to end what starts (%s) that may have got lost isn’t told as done because the program has begun',
    (commandName) => {
      list([resting(60)]);
      send('startProgram', 'a', { definition: patient });
      accept();
      send(commandName);
      report({ machMode: '2' });
      fail({ aborted: true });
      expect(problem()).toBe('COMMAND_UNCONFIRMED');
    },
  );

  // A temperature says nothing of whether the program has begun, so the status holds through both
  // reports and the person keeps the button to stop. The machMode is what settles it.
  test('to start can be stopped until the appliance tells what it does, whatever else that reports', () => {
    list([resting(60)]);
    send('startProgram', 'a', { definition: patient });
    report({ temp: '30' });
    expect(status()).toBe('STARTING_PROGRAM');
    send('stopProgram');
    report({ temp: '31' });
    expect(status()).toBe('ENDING_PROGRAM');
    report({ machMode: '1' });
    expect(status()).toBe('READY');
  });

  // Counts the stops by WMonOffStatus, which the starts here don’t carry, as they just choose
  // prCode. A later start of the dryer leaves the stop of the washer in force and it’s repeated; a
  // later start of the washer itself means that somebody wants it to run, so it isn’t.
  test.each<[string, LaundryUnit[], number]>([
    ['is sent once more if it has passed the start', ['TD'], 2],
    ['doesn’t end the next wash', ['WM', 'TD'], 1],
  ])('to stop a laundry centre’s washer %s, although the dryer was started last', (_, started, times) => {
    list([{ ...runningWasher('a'), applianceTypeName: 'LC' }]);
    const start = (unit: LaundryUnit) => {
      send('startProgram', 'a', { definition: { parameters: { prCode: {} } }, choices: { prCode: 3 }, unit });
      wait(1000);
    };
    start('WM');
    send('stopProgram', 'a', { unit: 'WM' });
    wait(6000);
    accept();
    started.forEach(start);
    accept(posts[0]);
    expect(posts.filter(({ parameters }) => 'WMonOffStatus' in parameters)).toHaveLength(times);
  });

  // The queue and the buttons work by unit here: the washer’s stop is unanswered, yet the dryer’s
  // goes out at once.
  test('to stop a laundry centre’s washer doesn’t hold up the one to its dryer', () => {
    list([{ ...runningWasher('a'), applianceTypeName: 'LC' }]);
    send('stopProgram', 'a', { unit: 'WM' });
    const mustWait = (['WM', 'TD'] as const).map((unitName) => {
      // The hook is given the address alone and takes the unit from the one in sight. It has to be
      // set before each call, or both answers would be about the same unit.
      store.dispatch(actions.setApplianceUnitName({ macAddress: 'a', unitName }));
      return valueOnce(store, () => useMustWait('a'))('stopProgram');
    });
    expect(mustWait).toEqual([true, false]);
    send('stopProgram', 'a', { unit: 'TD' });
    expect(posts).toHaveLength(2);
  });

  // The group waits because b has an unanswered setting. Meanwhile a is stopped, and the group’s
  // command would switch it on again if it kept all its members.
  test.each(['startProgram', 'setParameters'] as const)(
    'to switch a group on (%s) leaves out the member that was stopped while it waited for another one',
    (commandName) => {
      send('setParameters', 'b');
      wait(1000);
      const definition = { parameters: { onOffStatus: {}, tempSel: {} } };
      // Each member gets a temperature of its own, 20 for a and 21 for b. The mock notes the first
      // command of the group, so the 21 at the end proves that a was taken out.
      const commands = ['a', 'b'].map(
        (unit, index) =>
          commandRequest(state(), unit, commandName, { definition, choices: { onOffStatus: 1, tempSel: 20 + index } })!
            .sendCommandPayload,
      );
      store.dispatch(actions.sendGroupCommands({ groupId: 'g', commands }));
      report({ tempIndoor: '24' });
      send('stopProgram');
      accept();
      accept(posts[0]);
      expect(posts.map(({ parameters }) => parameters)).toEqual([
        {},
        { onOffStatus: '0' },
        { onOffStatus: '1', tempSel: '21' },
      ]);
    },
  );

  // The faked clock stands still between the two calls, so both carry the same time. A queue that
  // looked for strictly earlier commands would send them together.
  test('waits for its turn also behind one of the same millisecond', () => {
    warmTo(20);
    warmTo(22);
    expect(posts).toHaveLength(1);
    accept();
    expect(posts).toHaveLength(2);
  });

  // Signing out empties the queue instead of losing it. The setting for a and the stop for b are
  // posted without waiting for answers; the start for a is dropped, since nobody would be there to
  // watch what it sets going.
  test('that waits for its turn is sent when the person signs out, unless something would go on by it', () => {
    warmTo(20);
    send('setParameters', 'b');
    wait(1000);
    send('startProgram', 'a', { definition: { parameters: { onOffStatus: {} } } });
    warmTo(22);
    send('stopProgram', 'b');
    Service.destroyServices();
    expect(posts.map(({ parameters }) => parameters)).toEqual([
      { tempSel: '20' },
      {},
      { tempSel: '22' },
      { onOffStatus: '0' },
    ]);
  });

  // The stop is still open after the room’s temperature has come in, so onOffStatus is expected to
  // be 0. If the report restored the 1 it had before, a setting built on it would carry that 1 to
  // the appliance.
  test('to stop isn’t answered by a sensor: what is sent since would switch on again', () => {
    list([{ ...runningWasher('a'), applianceTypeName: 'AC' }]);
    report({ onOffStatus: '1' });
    send('stopProgram');
    report({ tempIndoor: '24' });
    expect(expectedParameters(state(), 'a')?.onOffStatus?.parNewVal).toBe('0');
    report({ onOffStatus: '0' });
    expect(isUnderWay()).toBe(false);
  });

  describe('to stop that comes while a pause is still on its way', () => {
    // A function, as `posts` is empty while the tests are being declared and is filled anew for
    // each of them.
    const answerPause = () => posts[0]!.answer;
    const refusal = new HttpFailure('refused', withStatus(409));
    beforeEach(() => {
      send('pauseProgram');
      send('stopProgram');
      // It doesn't wait for that.
      expect(posts).toHaveLength(2);
    });

    // Either could leave its trace: the pause PAUSING_PROGRAM, the stop ENDING_PROGRAM. With both
    // refused, the status has to go back to the one before the first, not to the one between them.
    test('leaves nothing of either if both are refused', () => {
      answerPause().error(refusal);
      fail(withStatus(409));
      expect(status()).toBe('WASHING');
    });

    test('isn’t told as refused if only the pause was', () => {
      answerPause().error(refusal);
      expect([problem(), status()]).toEqual([undefined, 'ENDING_PROGRAM']);
    });

    // The pause is accepted after the stop was, and must not become the command that is waited
    // for. A report without machMode doesn’t count as obedience, so a minute later the stop is
    // told.
    test('is told if the appliance ignores it, also when the pause is accepted later', () => {
      wait(6000);
      accept();
      answerPause().next({});
      report({ remainingTimeMM: '39' });
      wait(60_000);
      expect(problem()).toBe('COMMAND_NOT_RECEIVED');
    });
  });

  // The first command fails when the second has already replaced it. To offer it again would start
  // what was stopped, or set 20 where 22 is wanted.
  test.each([
    ['started', 'stopped', () => send('startProgram', 'a', { definition: patient }), () => send('stopProgram')],
    ['set', 'set anew', () => warmTo(20), () => warmTo(22)],
  ])('by which something is %s isn’t offered again once it’s %s', (_, _then, first, second) => {
    first();
    second();
    posts[0]!.answer.error(new HttpFailure('failed', withStatus(500)));
    expect(problem()).toBeUndefined();
  });

  // The report of 22 answers the setting and nothing else, so the note about the stop stays. It
  // goes when machMode 1 shows that the appliance has stopped after all.
  test('to stop that may have got lost isn’t told as done by what is set since', () => {
    send('stopProgram');
    warmTo(22);
    posts[0]!.answer.error(new HttpFailure('lost', { aborted: true }));
    report({ tempSel: '22' });
    expect([problem(), isUnderWay()]).toEqual(['COMMAND_UNCONFIRMED', false]);
    report({ machMode: '1' });
    expect(problem()).toBeUndefined();
  });

  // The stop lies between a setting that failed and one that was obeyed, and neither may hide it.
  // To send the last command again means the stop here, though warmTo(24) was sent later.
  test('to stop that the appliance ignores is told, also if a setting before it has failed, and one after it not', () => {
    warmTo(22);
    send('stopProgram');
    posts[0]!.answer.error(new HttpFailure('failed', withStatus(500)));
    accept();
    warmTo(24);
    accept();
    report({ remainingTimeMM: '39', tempSel: '24' });
    wait(60_000);
    expect(problem()).toBe('COMMAND_NOT_RECEIVED');
    store.dispatch(actions.sendApplianceLastCommand('a'));
    expect(posts.at(-1)?.parameters).toEqual({ onOffStatus: '0' });
  });

  // The time is kept in one constant, so the list repeats the machMode of the message with the
  // same date. That is old news from before the stop, and must not pass for an answer to it.
  test('to stop that the appliance ignores is told, also once the list has been read', () => {
    const timestamp = ago(30);
    const parameters = [{ parName: 'machMode', parOldVal: '3', parNewVal: '2' }];
    messages.next({ value: { title: 'STATUS_CHANGE', data: { macAddress: 'a', timestamp, parameters } } });
    send('stopProgram');
    accept();
    const machMode = { parNewVal: '2', lastUpdate: timestamp };
    list([{ ...runningWasher('a'), lastShadow: { parameters: { machMode } } }]);
    report({ remainingTimeMM: '39' });
    wait(60_000);
    expect(problem()).toBe('COMMAND_NOT_RECEIVED');
  });

  // Both units report in the same messages. The note about the dryer has to outlast the washer’s
  // stopping and its starting again, and goes only with TDmachMode 1.
  test('to stop a laundry centre’s dryer is told as ignored until that obeys, whatever the washer does', () => {
    list([{ ...runningWasher('a'), applianceTypeName: 'LC', lastShadow: { parameters: {} } }]);
    report({ WMmachMode: '2', TDmachMode: '2' });
    send('stopProgram', 'a', { unit: 'TD' });
    accept();
    send('stopProgram', 'a', { unit: 'WM' });
    accept();
    report({ WMmachMode: '1' });
    wait(60_000);
    expect(problem()).toBe('COMMAND_NOT_RECEIVED');
    report({ WMmachMode: '2' });
    expect(problem()).toBe('COMMAND_NOT_RECEIVED');
    report({ TDmachMode: '1' });
    expect(problem()).toBeUndefined();
  });

  // The dryer’s resume is overtaken by its pause, and the washer’s stop is obeyed. What remains to
  // be offered is the pause; to send the resume again would run a dryer that’s meant to stand
  // still.
  test('to resume a laundry centre’s dryer isn’t sent again once it’s to pause, whatever the washer is told', () => {
    list([{ ...runningWasher('a'), applianceTypeName: 'LC', lastShadow: { parameters: {} } }]);
    report({ WMmachMode: '2', TDmachMode: '3' });
    send('resumeProgram', 'a', { unit: 'TD' });
    accept();
    send('pauseProgram', 'a', { unit: 'TD' });
    accept();
    send('stopProgram', 'a', { unit: 'WM' });
    accept();
    report({ WMmachMode: '1' });
    wait(60_000);
    expect(selectors.getFailedCommandOf(state(), 'a')?.commandName).toBe('pauseProgram');
  });

  // Called 20 seconds after the start was accepted, so its time is that very moment, as it would
  // be in a list that tells of the taken command.
  const taken = () => ({ command: {}, timestampAccepted: ago(20) });
  const light = () => send('setParameters', 'a', { definition: { parameters: { lightStatus: {} } } });

  // None of these is a sign that the program has begun. The waits make up a minute since the
  // answer, 20 seconds before the event and 40 after it, so the event may not begin the time anew
  // either. In the last row machMode 5 was there before the start and is no answer to it.
  test.each<[string, string, (listed: ListedAppliance) => void]>([
    ['the list is read again', '1', (listed) => list([{ ...listed, commandHistory: taken() }])],
    ['the light is switched on', '1', () => [light, accept].forEach((act) => act())],
    ['a delayed start waits on', '5', () => {}],
  ])('to start that the appliance ignores is told, also if %s', (_, machMode, happens) => {
    const listed = {
      ...resting(60),
      lastShadow: { parameters: { machMode: { parNewVal: machMode, lastUpdate: ago(60) } } },
    };
    list([listed]);
    send('startProgram', 'a', { definition: patient });
    accept();
    wait(20_000);
    happens(listed);
    report({ temp: '30' });
    wait(40_000);
    expect(problem()).toBe('COMMAND_NOT_RECEIVED');
  });

  // The start belongs to the washer while the dryer is in sight and reports its time. If the unit
  // in sight were asked instead of the command’s own, the dryer at work would look like a washer
  // that has begun.
  test('to start a laundry centre’s washer that’s ignored is told, also while the dryer at work is in sight', () => {
    list([{ ...runningWasher('c'), applianceTypeName: 'LC', unitName: 'WM', lastShadow: { parameters: {} } }]);
    report({ WMmachMode: '1', TDmachMode: '2' }, { macAddress: 'c' });
    send('startProgram', 'c', { definition: { parameters: { prCode: {} } }, choices: { prCode: 3 }, unit: 'WM' });
    accept();
    store.dispatch(actions.setApplianceUnitName({ macAddress: 'c', unitName: 'TD' }));
    report({ TDremainingTimeMM: '30' }, { macAddress: 'c' });
    wait(60_000);
    expect(selectors.getCommandProblemOf(state(), 'c')).toBe('COMMAND_NOT_RECEIVED');
  });

  // The light’s refusal comes 0.2 seconds after the start was accepted. At 59.2 seconds the start
  // is still believed, at 60.2 it’s given up, so the refused command neither ends that time nor
  // stretches it.
  test('that’s refused leaves the start before it a minute to begin, and no longer', () => {
    list([resting(60)]);
    send('startProgram', 'a', { definition: patient });
    accept();
    report({ temp: '30' });
    light();
    fail(withStatus(409));
    wait(59_000);
    expect(status()).toBe('STARTING_PROGRAM');
    wait(1000);
    expect(status()).toBe('READY');
  });

  // Returns the deed instead of doing it, as the table is built before there is a store. The 6
  // seconds let the command out even if the start before it has no answer.
  const press = (name: CommandName) => () => {
    send(name);
    wait(6000);
  };
  // Names the post by its place: 0 is the start, 1 is what was pressed after it. It’s looked up
  // when the deed is done, since `posts` is empty when the table is built.
  const sayNoTo = (post: number) => () => posts[post]!.answer.error(new HttpFailure('refused', withStatus(409)));
  // The temperature is from now, and the age of machMode can be chosen. The test lists 60 at first
  // and 61 one second later, which is the same instant: machMode is old news, and just the
  // temperature is new.
  const listWith = (temp: string, restsFor: number) => () => {
    const machMode = { parNewVal: '1', lastUpdate: ago(restsFor) };
    list([{ ...resting(60), lastShadow: { parameters: { machMode, temp: { parNewVal: temp, lastUpdate: ago(0) } } } }]);
  };
  const tellReceipt = () => {
    messages.next({ value: { title: 'EXECUTED_COMMAND', data: { macAddress: 'a' } } });
    wait(20_000);
  };
  // As long as the start may still take effect, the status stays STARTING_PROGRAM and with it the
  // button to stop. It takes a refusal of the start itself to end this early, in whichever order
  // the two refusals come. A minute later each row ends in READY.
  test.each<[string, string, (() => void)[]]>([
    ['STARTING_PROGRAM', 'a refused pause', [accept, press('pauseProgram'), sayNoTo(1)]],
    ['STARTING_PROGRAM', 'a refused stop', [accept, press('stopProgram'), sayNoTo(1)]],
    ['STARTING_PROGRAM', 'a lost answer', [() => fail(withStatus(504))]],
    ['STARTING_PROGRAM', 'the word that it was carried out', [accept, tellReceipt]],
    ['STARTING_PROGRAM', 'a list with a newer temperature', [listWith('21', 61)]],
    ['READY', 'a pause, and no to both', [press('pauseProgram'), sayNoTo(0), sayNoTo(1)]],
    ['READY', 'a pause, and no to that and then to the start', [press('pauseProgram'), sayNoTo(1), sayNoTo(0)]],
  ])('to start is %s after %s, as it can be stopped until it has surely failed', (told, _, happens) => {
    listWith('20', 60)();
    send('startProgram', 'a', { definition: patient });
    wait(1000);
    happens.forEach((act) => act());
    expect(status()).toBe(told);
    wait(60_000);
    expect(status()).toBe('READY');
  });

  test('to stop that’s refused late leaves the program in sight that has begun since', () => {
    list([resting(60)]);
    send('startProgram', 'a', { definition: patient });
    accept();
    send('stopProgram');
    // Taken out before the second stop, so that a later post can’t change which command is
    // refused.
    const refuse = posts.at(-1)!.answer;
    report({ machMode: '2', prPhase: '2' });
    send('stopProgram');
    refuse.error(new HttpFailure('refused', withStatus(409)));
    expect(status()).toBe('WASHING');
  });

  // The second column is what was known before the command, the third what is reported after it.
  // An onOffStatus of 1 in either means that the wish is fulfilled and a lost answer does no harm;
  // a 0 that’s told again is no obedience.
  test.each<[string, Record<string, string>, Record<string, string>, string?]>([
    ['is told, whatever the room’s temperature is', { onOffStatus: '0' }, {}, 'COMMAND_UNCONFIRMED'],
    ['isn’t, once it has been obeyed', { onOffStatus: '0' }, { onOffStatus: '1' }],
    ['isn’t, if everything is as wanted', { onOffStatus: '1' }, {}],
    ['is told, if it only reports that it was off', { onOffStatus: '1' }, { onOffStatus: '0' }, 'COMMAND_UNCONFIRMED'],
  ])('to switch on that gets lost %s', (_, before, after, told) => {
    list([{ macAddress: 'a', applianceTypeName: 'AC', connectionStatus: { category: 'CONNECTED' } }]);
    report({ ...before, tempIndoor: '23' });
    send('setParameters', 'a', { definition: { parameters: { onOffStatus: {} } }, choices: { onOffStatus: 1 } });
    report({ ...after, tempIndoor: '24' });
    fail(withStatus(504));
    expect(problem()).toBe(told);
  });

  describe('to stop is told', () => {
    const keepOn = { definition: { parameters: { onOffStatus: {} } }, choices: { onOffStatus: 1 } };
    // An answer that never came back: the cloud may or may not have the command. The default is
    // looked up at each call, like that of accept().
    const lose = (post = posts.at(-1)!) => post.answer.error(new HttpFailure('lost', { aborted: true }));

    // The repeated stop fails while the appliance rests, so there’s nothing to tell yet. The
    // slower start has been accepted, though, and when machMode 2 shows that it runs, the stop is
    // taken up again and told a minute later.
    test('if it was obeyed, and then couldn’t end what a slower command has switched on again', () => {
      send('startProgram', 'a', keepOn);
      wait(1000);
      send('stopProgram');
      wait(6000);
      accept();
      report({ machMode: '1' });
      accept(posts[0]);
      fail(withStatus(500));
      expect(problem()).toBeUndefined();
      report({ machMode: '2' });
      wait(60_000);
      expect(problem()).toBe('COMMAND_NOT_RECEIVED');
    });

    // The stop was refused since nothing ran yet. The report shows that the lost start did arrive,
    // and then the stop is what the person has to hear about, not the start.
    test('if the start before it arrives after its answer was lost', () => {
      list([resting(60)]);
      send('startProgram', 'a', keepOn);
      lose();
      send('stopProgram');
      fail(withStatus(409));
      report({ machMode: '2' });
      wait(60_000);
      expect([problem(), selectors.getFailedCommandOf(state(), 'a')?.commandName]).toEqual([
        'COMMAND_NOT_RECEIVED',
        'stopProgram',
      ]);
    });

    // The light says nothing of running or stopping, so the failed stop stays on the screen. A new
    // command with onOffStatus takes its place, here another try to switch off.
    test('until something else is told to run or stop, and not just to light up', () => {
      send('stopProgram');
      fail(withStatus(500));
      light();
      expect(problem()).toBe('COMMAND_FAILED');
      send('setParameters', 'a', { definition: keepOn.definition, choices: { onOffStatus: 0 } });
      expect(problem()).toBeUndefined();
    });

    // The machMode 7 counts as obedience too, not just 1. The start’s lost answer must not keep
    // the stop waiting for a running program that has come to its end.
    test('but not if the program has ended, although the start’s answer was lost', () => {
      list([resting(60)]);
      send('startProgram', 'a', keepOn);
      lose();
      report({ machMode: '2' });
      send('stopProgram');
      accept();
      report({ machMode: '7' });
      wait(60_000);
      expect(problem()).toBeUndefined();
    });

    // A start of the dryer is no answer to the question of whether the washer should stop. The
    // start of the washer is, and makes the note needless.
    test('until the same unit of a laundry centre is told to run', () => {
      list([{ ...runningWasher('a'), applianceTypeName: 'LC' }]);
      const start = (unit: LaundryUnit) =>
        send('startProgram', 'a', { definition: { parameters: { prCode: {} } }, choices: { prCode: 3 }, unit });
      send('stopProgram', 'a', { unit: 'WM' });
      fail(withStatus(500));
      start('TD');
      expect(problem()).toBe('COMMAND_FAILED');
      start('WM');
      expect(problem()).toBeUndefined();
    });

    // The names of the parameters tell which unit’s stop is meant. A refused light leaves the
    // washer’s older note, while the failed stop of the dryer replaces it, so a setting weighs
    // less than a stop.
    test('after it was ignored, until another stop has failed, and not just a setting', () => {
      const told = () => {
        const { parameters } = selectors.getFailedCommandOf(state(), 'a')!;
        return [problem(), Object.keys(parameters).join()];
      };
      list([{ ...runningWasher('a'), applianceTypeName: 'LC', lastShadow: { parameters: {} } }]);
      report({ WMmachMode: '2', TDmachMode: '2' });
      send('stopProgram', 'a', { unit: 'WM' });
      accept();
      report({ WMremainingTimeMM: '39' });
      wait(60_000);
      light();
      fail(withStatus(409));
      expect(told()).toEqual(['COMMAND_NOT_RECEIVED', 'WMonOffStatus']);
      send('stopProgram', 'a', { unit: 'TD' });
      fail(withStatus(500));
      expect(told()).toEqual(['COMMAND_FAILED', 'TDonOffStatus']);
    });

    // The posts are the start, the failed stop and the pause. The start ends last, which elsewhere
    // brings the stop once more; here the person has seen the failure and chosen a pause instead,
    // and that holds.
    test('and isn’t sent again once somebody who has read that pauses the program', () => {
      list([resting(60)]);
      send('startProgram', 'a', keepOn);
      report({ machMode: '2' });
      send('stopProgram');
      fail(withStatus(500));
      send('pauseProgram');
      accept();
      report({ machMode: '3' });
      lose(posts[0]);
      expect(posts).toHaveLength(3);
    });
  });

  test('to pause that was obeyed isn’t told as ignored later, although its answer was lost', () => {
    send('pauseProgram');
    report({ machMode: '3' });
    fail({ aborted: true });
    wait(60_000);
    expect(problem()).toBeUndefined();
  });

  // The same old list is read again after 40 seconds. Its machMode 1 is from before the start, so
  // it must not undo the 5 that the appliance has reported, nor count as an answer where it was
  // silent.
  test.each<[string, Record<string, string>, Record<string, string>, string?]>([
    ['ignores is told, whatever else that reports', { temp: '30' }, {}, 'COMMAND_NOT_RECEIVED'],
    ['obeys before the cloud’s answer isn’t', { machMode: '5' }, {}],
    ['obeys in the moment of that answer isn’t', {}, { machMode: '5' }],
  ])('to start later that the appliance %s', (_, before, after, told) => {
    const listed = resting(60);
    list([listed]);
    send('startProgram', 'a', { definition: patient, choices: { delayTime: 30 } });
    report(before);
    accept();
    report(after);
    wait(40_000);
    list([listed]);
    wait(20_000);
    expect(problem()).toBe(told);
  });

  // The second command wants the appliance on, so a stop that was ignored is no longer a failure.
  // To tell it would offer to switch off what was just switched on.
  test('to stop isn’t told as ignored once it’s to be on again', () => {
    send('stopProgram');
    accept();
    send('setParameters', 'a', { definition: { parameters: { onOffStatus: {} } }, choices: { onOffStatus: 1 } });
    accept();
    report({ remainingTimeMM: '39' });
    wait(60_000);
    expect(problem()).toBeUndefined();
  });

  // The 1 comes along with a temperature and doesn’t mean that somebody wants the oven on again.
  // Unlike the lone onOffStatus of the test before, it must not settle the question of an ignored
  // stop.
  describe('to change what an oven cooks, which names “on” as well,', () => {
    const change = () =>
      send('setParameters', 'a', {
        definition: { parameters: { onOffStatus: {}, tempSel: {} } },
        choices: { onOffStatus: 1, tempSel: 150 },
      });
    beforeEach(() => list([{ ...runningWasher('a'), applianceTypeName: 'OV' }]));

    // The first row changes the temperature while the stop is still waited for, the second when
    // its minute is over and the note is there. Either way the stop is what’s told in the end.
    test.each([
      ['before it’s told that a stop was ignored', 5000],
      ['after it', 61_000],
    ])('leaves the note about that: %s', (_, laterBy) => {
      send('stopProgram');
      accept();
      report({ temp: '180' });
      wait(laterBy);
      change();
      accept();
      report({ tempSel: '150' });
      wait(60_000);
      expect([problem(), selectors.getFailedCommandOf(state(), 'a')?.commandName]).toEqual([
        'COMMAND_NOT_RECEIVED',
        'stopProgram',
      ]);
    });

    // The stop was obeyed, and the later machMode 2 is another run. If the old stop were still
    // remembered, the lost setting would bring it up and offer to end a program that nobody meant
    // to end.
    test('says nothing of a former stop that was obeyed, if its own answer is lost', () => {
      send('stopProgram');
      accept();
      report({ machMode: '1' });
      wait(60_000);
      report({ machMode: '2' });
      change();
      fail({ aborted: true });
      wait(60_000);
      expect(selectors.getFailedCommandOf(state(), 'a')?.commandName).toBe('setParameters');
    });
  });

  // No report comes at all here, which has a problem of its own, unlike an appliance that talks
  // and ignores. The setting is the later command in both rows, but the stop is the one that
  // matters and is sent again.
  test.each([
    ['before that was told', 5000],
    ['since', 120_000],
  ])('to stop is what is sent again to an appliance that is silent, whatever was set %s', (_, laterBy) => {
    send('stopProgram');
    accept();
    wait(laterBy);
    warmTo(24);
    accept();
    wait(120_000);
    expect(problem()).toBe('STATUS_CHANGE_TIMEOUT');
    store.dispatch(actions.sendApplianceLastCommand('a'));
    expect(posts.at(-1)?.parameters).toEqual({ onOffStatus: '0' });
  });

  test('to set something counts as failed by itself, whatever was ignored before', () => {
    // Asks about the latest request, whereas problem() may still tell of an older one. The test
    // shows them apart: the ignored pause stays the problem while the setting is open, fails, and
    // in the end succeeds with the report of 24.
    const hasFailed = () =>
      selectors.hasCommandFailed(state(), selectors.getLastRequestOf(state(), 'a')!.request.sendCommandPayload);
    send('pauseProgram');
    accept();
    wait(60_000);
    expect(hasFailed()).toBe(true);
    send('setParameters');
    expect([problem(), hasFailed()]).toEqual(['COMMAND_NOT_RECEIVED', false]);
    fail(withStatus(409));
    expect(hasFailed()).toBe(true);
    warmTo(24);
    fail(withStatus(504));
    expect(hasFailed()).toBe(true);
    report({ tempSel: '24' });
    expect([problem(), hasFailed()]).toEqual(['COMMAND_NOT_RECEIVED', false]);
  });

  // The stop fails after the setting was sent, so the last command by time is the setting. The
  // third post shows that the failed stop is repeated instead.
  test('to stop that has failed is what is sent again, whatever was set since', () => {
    send('stopProgram');
    send('setParameters');
    posts[0]!.answer.error(new HttpFailure('failed', withStatus(500)));
    store.dispatch(actions.sendApplianceLastCommand('a'));
    accept();
    expect(posts.map(({ parameters }) => parameters)).toEqual([{ onOffStatus: '0' }, {}, { onOffStatus: '0' }]);
  });

  // A failure can be claimed once, so that it isn’t told twice. The setting’s claim must not use
  // up that of the stop, which fails later: that gives true again, and then false.
  test('to stop that fails late is told, also if the failure of a later setting was', () => {
    send('stopProgram');
    warmTo(22);
    wait(6000);
    fail(withStatus(409));
    expect(claimFailure('a')).toBe(true);
    posts[0]!.answer.error(new HttpFailure('failed', withStatus(500)));
    expect([claimFailure('a'), claimFailure('a')]).toEqual([true, false]);
  });

  // Both commands are answered with 404. The first loss is claimed, and the second brings no new
  // one, or the person would hear twice that the same appliance is gone.
  test('to an appliance that is gone tells so once, however many were on their way', () => {
    send('pauseProgram');
    wait(1000);
    send('setParameters');
    fail(withStatus(404));
    expect(claimLoss('a')).toBe(true);
    fail(withStatus(404));
    expect([posts.length, problem(), claimLoss('a')]).toEqual([2, 'APPLIANCE_GONE', false]);
  });

  // The phone was offline when the buttons were pressed, but is connected when the stop is posted.
  // A failure without a response then means that the stop may have arrived, so it can’t be told as
  // never sent.
  test('that had to wait for another one, and whose answer is lost, isn’t told as done, nor as never sent', () => {
    const connect = (isConnected: boolean) => store.dispatch(utilsSlice.actions.setDeviceIsConnected(isConnected));
    connect(false);
    send('setParameters');
    wait(1000);
    send('stopProgram');
    connect(true);
    expect(posts).toHaveLength(1);
    wait(26_000);
    expect(posts).toHaveLength(2);
    fail({});
    expect(problem()).toBe('COMMAND_UNCONFIRMED');
  });

  test('whose answer came while the app was away isn’t told as lost, nor offered again', () => {
    // Set up before the command, so that the listeners which the command adds are caught. Calling
    // them by hand is how the test sends the app away and brings it back.
    const subscribed = vi.spyOn(appState, 'subscribe');
    const go = (isActive: boolean) => subscribed.mock.calls.forEach(([listener]) => listener(isActive));
    list([resting(60)]);
    send('startProgram', 'a', { definition: patient });
    accept();
    go(false);
    // Eight hours pass in the background, far more than the minute a start is given. They must not
    // be counted as silence of the appliance, since the app couldn’t hear it.
    wait(8 * 3_600_000);
    go(true);
    wait(2000);
    expect([status(), problem()]).toEqual(['STARTING_PROGRAM', undefined]);
    // The program has ended meanwhile.
    list([resting(3600)]);
    expect(status()).toBe('READY');
    wait(200_000);
    expect([status(), problem()]).toEqual(['READY', undefined]);
  });

  // The report of machMode 1 keeps the note, as the appliance still rests. With 2 the start has
  // worked after all, and to offer it again would make no sense, whichever way it was told as
  // failed.
  test.each([
    ['COMMAND_NOT_RECEIVED', () => wait(60_000)],
    ['COMMAND_FAILED', () => fail(withStatus(500))],
  ])('that was told as %s isn’t offered again once the appliance runs all the same', (told, end) => {
    list([resting(60)]);
    send('startProgram', 'a', { definition: patient });
    end();
    wait(2000);
    report({ temp: '20', machMode: '1' });
    expect(problem()).toBe(told);
    report({ machMode: '2' });
    expect(problem()).toBeUndefined();
  });

  /** What the list tells of a program: the code, and how many minutes after midnight it has begun. */
  type Known = {
    type?: ApplianceType;
    isOff?: boolean;
    prCode?: string;
    /**
     * Zero counts as not given. Without a value here tell() lists no activity at all, and `ended`
     * has no effect.
     */
    begun?: number;
    ended?: number;
    machMode?: string;
    powerZ1?: string;
    /** When it was reported, if the phone's clock is slow. */
    told?: number;
  };
  // The command fails at minute 60 and the second list is read at minute 80. A program begun at 70
  // is another one, so a setting or a stop meant for the first isn’t offered for it. One begun at
  // 58 was already in sight, and its record is just late. With values dated 65 by the appliance,
  // 64 is before the command too.
  test.each<[CommandName, Known, Known, boolean]>([
    ['setParameters', { prCode: '2', begun: 10 }, { prCode: '2', begun: 70 }, false],
    ['setParameters', { prCode: '2' }, { prCode: '5' }, false],
    ['resumeProgram', { prCode: '2' }, { prCode: '5' }, false],
    ['setParameters', { begun: 10 }, { begun: 10, ended: 70 }, false],
    ['setParameters', { begun: 10, ended: 20 }, { begun: 50 }, true],
    ['setParameters', { begun: 10 }, {}, true],
    ['setParameters', {}, { begun: 58 }, true],
    ['setParameters', {}, { begun: 70 }, false],
    // Somebody turns the knob before a start.
    ['setParameters', { prCode: '2', machMode: '1' }, { prCode: '5', machMode: '1' }, true],
    ['startProgram', { isOff: true, prCode: '2', machMode: '1' }, { prCode: '5', machMode: '1' }, true],
    // An air conditioner ends a program, but stays on.
    ['setParameters', { type: 'AC', begun: 10 }, { type: 'AC', begun: 10, ended: 70 }, true],
    ['stopProgram', { prCode: '2', begun: 10 }, { prCode: '5', begun: 70 }, false],
    ['stopProgram', { prCode: '2' }, { prCode: '5', begun: 70 }, true],
    ['stopProgram', { begun: 10 }, { begun: 10, ended: 70 }, true],
    // A delayed program begins, as it couldn't be cancelled.
    ['stopProgram', { machMode: '5', begun: 10 }, { begun: 10 }, true],
    // Somebody uses another zone of a hob.
    ['stopProgram', { type: 'IH', powerZ1: '5', begun: 10 }, { type: 'IH', powerZ1: '5', begun: 70 }, true],
    // The record of the program that was in sight comes late.
    ['stopProgram', { prCode: '2', begun: 10 }, { prCode: '5', begun: 58 }, true],
    ['stopProgram', { begun: 10, told: 65 }, { begun: 64 }, true],
    ['setParameters', { told: 65 }, { begun: 64 }, true],
  ])('%s for the program %j, while %j runs by now, is still offered: %s', (name, before, after, isOffered) => {
    const midnight = Date.parse('2040-01-01T00:00:00Z');
    const at = (minute?: number) => (minute ? new Date(midnight + minute * 60_000).toISOString() : undefined);
    // Whatever isn’t taken out by name here, such as prCode or powerZ1, is listed as a parameter
    // of the appliance. A new field of Known that isn’t one has to be added to the names.
    const tell = ({ type = 'WM', isOff, begun, ended, told, ...reported }: Known) => {
      const connectionStatus = { category: isOff ? 'DISCONNECTED' : 'CONNECTED' } as const;
      const values = Object.entries({ machMode: '2', ...reported });
      // All values get the same date: the told minute, or else the time of the faked clock, so the
      // second list is newer than the first.
      const parameters = Object.fromEntries(
        values.map(([key, parNewVal]) => [key, { parNewVal, lastUpdate: at(told) ?? new Date().toISOString() }]),
      );
      const lastActivity = begun ? { activityStarted: at(begun), activityEnded: at(ended) } : undefined;
      list([{ macAddress: 'a', applianceTypeName: type, connectionStatus, lastShadow: { parameters }, lastActivity }]);
    };
    // Sets the clock to minute 60 before anything is listed or sent, as the table counts its
    // minutes from midnight.
    vi.setSystemTime(midnight + 60 * 60_000);
    tell(before);
    send(name, 'a', { definition: patient });
    fail(withStatus(500));
    wait(20 * 60_000);
    // Time alone doesn’t take the offer away. This makes sure that the second list is what
    // decides.
    expect(problem()).toBeDefined();
    tell(after);
    expect(problem() !== undefined).toBe(isOffered);
  });

  // After the answer the phone’s own machMode 5 outweighs the list’s older 1. A minute later
  // ago(120) is the same instant as ago(60) was, so the list has nothing newer, and yet the 1 must
  // come back because the delay was never confirmed.
  test('that delays a start, and is ignored, leaves nothing scheduled', () => {
    list([resting(60)]);
    send('startProgram', 'a', { definition: patient, choices: { delayTime: 30 } });
    accept();
    list([resting(60)]);
    expect(status()).toBe('SCHEDULED');
    wait(60_000);
    list([resting(120)]);
    expect([problem(), status(), value('machMode')]).toEqual(['COMMAND_NOT_RECEIVED', 'READY', '1']);
  });

  // An unreadable answer leaves open whether the pause was taken, and the report settles it in
  // both orders. If it comes first, no problem arises; if it comes 5 seconds later, the problem
  // goes away.
  test.each(['before', 'after'])('is confirmed by the appliance, %s an unreadable answer', (when) => {
    send('pauseProgram');
    if (when === 'before') report({ machMode: '3' });
    fail({ isUnreadable: true });
    wait(5000);
    if (when === 'after') report({ machMode: '3' });
    expect([problem(), status()]).toEqual([undefined, 'PAUSE']);
  });
});

describe('a setting', () => {
  // Each press gets an id of its own, so that the same value chosen twice is two wishes and one
  // can’t be mistaken for the other.
  const choose = (wanted: string, name = 'tempSel') =>
    store.dispatch(actions.chooseSetting({ id: `${Math.random()}`, macAddress: 'a', name, value: wanted }));
  // Undefined means that no wish is open, which is how the tests see that a setting has been
  // fulfilled.
  const stage = (name = 'tempSel') => selectors.getWishOf(state(), 'a', name)?.stage;

  // The presses are 300 ms apart and each puts off the sending, so just the 23 goes out, 600 ms
  // after the last. The report of 22 is no answer to it; 23.00 is, since the values are compared
  // as numbers.
  test('is sent once for several presses, and is pending until the appliance reports it', () => {
    for (const wanted of ['21', '22', '23']) {
      choose(wanted);
      wait(300);
    }
    wait(300);
    expect(posts.map(({ parameters }) => parameters)).toEqual([{ tempSel: '23' }]);
    accept();
    report({ tempSel: '22' });
    expect(stage()).toBe('sent');
    report({ tempSel: '23.00' });
    expect(stage()).toBeUndefined();
  });

  // The setting itself knows nothing of the ancillary values. They come from the stored commands,
  // where a fixed parameter gives its fixedValue.
  test('travels with the ancillary values of all settings', () => {
    const ancillaryParameters = { programFamily: { typology: 'fixed', fixedValue: '[standard]' } };
    const commands = { settings: { setParameters: { parameters: {}, ancillaryParameters } } } as never;
    store.dispatch(actions.storeApplianceCommands({ applianceId: 'a', commands }));
    choose('21');
    wait(600);
    expect(posts[0]).toMatchObject({
      parameters: { tempSel: '21' },
      ancillaryParameters: { programFamily: '[standard]' },
    });
  });

  describe('that is chosen anew while the first choice is still on its way', () => {
    const sent = () => posts.map(({ parameters }) => Object.values(parameters)[0] as string);
    const members = { group: { groupId: 'g', members: ['a', 'b'] } };
    // Waits a second, longer than presses are gathered, so the wish has either been posted or is
    // waiting behind an earlier command when this returns.
    const chooseFor = (macAddress: string, wanted: string, more = {}) => {
      const wish = { id: `${Math.random()}`, macAddress, name: 'tempSel', value: wanted };
      store.dispatch(actions.chooseSetting({ ...wish, ...more }));
      wait(1000);
    };

    // While the 55 is open the 35 is held back, as it could otherwise arrive first and be
    // overwritten. An answer, a loss or 6 seconds of silence each let it go.
    test.each([
      ['is answered', accept],
      ['is lost', () => fail({ aborted: true })],
      ['isn’t answered for some seconds', () => wait(6000)],
    ])('arrives after it: once that %s', (_, end) => {
      chooseFor('a', '55');
      chooseFor('a', '35');
      expect(sent()).toEqual(['55']);
      end();
      expect(sent()).toEqual(['55', '35']);
    });

    // The group’s 24 waits for b, although a is free, and the 20 for a then waits for the group.
    // One post stands for the whole group, so 24 appears once.
    test('arrives after it in each member of a group, and in a member that leaves its group’s choice', () => {
      chooseFor('b', '18');
      chooseFor('a', '24', members);
      chooseFor('a', '20');
      expect(sent()).toEqual(['18']);
      accept();
      expect(sent()).toEqual(['18', '24']);
      accept();
      expect(sent()).toEqual(['18', '24', '20']);
    });

    describe('doesn’t wait until the app is opened again', () => {
      // Gives both settings a known value from before the choices. A later return to 60 can then
      // be told from a message that merely repeats the first choice.
      beforeEach(() => report({ tempSel: '60', windSpeed: '0' }));
      const chooseAndLeave = (first: string, second: string, name = 'tempSel') => {
        const left = vi.spyOn(appState, 'subscribe');
        chooseFor('a', first, { name });
        chooseFor('a', second, { name });
        // Leaving the foreground posts the second choice while the first is unanswered. From here
        // on nobody knows which of them the appliance hears last.
        left.mock.calls.forEach(([listener]) => listener(false));
        expect(sent()).toEqual([first, second]);
        accept();
      };

      // The first choice is answered after the second, so it may have won. The 35 goes out once
      // more, also when the appliance says 55, and its answer ends the matter: no fourth post
      // follows.
      test.each([
        ['', () => {}],
        [', also if the appliance has reported the first one last', () => report({ tempSel: '55' })],
      ])('and is sent once more when the first one has been answered%s', (_, happens) => {
        chooseAndLeave('55', '35');
        happens();
        accept(posts[0]);
        expect(sent()).toEqual(['55', '35', '35']);
        accept();
        expect(sent()).toHaveLength(3);
      });

      // The first command needn’t set the same thing by a choice of its own. It’s enough that a
      // start or another setting carries the value along, or switches on what the second choice
      // switches off.
      test.each<[string, CommandName, Record<string, string>, string, string]>([
        ['a mode that brings its own one', 'startProgram', { onOffStatus: '1', tempSel: '75' }, 'tempSel', '35'],
        ['a start, if it switches off', 'startProgram', { onOffStatus: '1' }, 'onOffStatus', '0'],
        ['a level that also switches on', 'setParameters', { onOffStatus: '1', windSpeed: '3' }, 'windSpeed', '0'],
      ])('and is sent once more after %s', (_, first, choices, name, second) => {
        const left = vi.spyOn(appState, 'subscribe');
        send(first, 'a', { definition: { parameters: { onOffStatus: {} } }, choices });
        chooseFor('a', second, { name });
        left.mock.calls.forEach(([listener]) => listener(false));
        accept();
        report(choices);
        accept(posts[0]);
        expect(posts.map(({ parameters }) => parameters)).toEqual([choices, { [name]: second }, { [name]: second }]);
      });

      // The repeated 35 is a command like any other. If the 40 didn’t wait for it, the 35 could
      // arrive last and undo the newest choice.
      test('and what is chosen next waits for that', () => {
        chooseAndLeave('55', '35');
        accept(posts[0]);
        vi.restoreAllMocks();
        chooseFor('a', '40');
        expect(sent()).toEqual(['55', '35', '35']);
        accept();
        expect(sent()).toEqual(['55', '35', '35', '40']);
      });

      // In each row the 35 is no longer surely what’s wanted, or too old to be repeated without
      // anybody looking. The report of 55 and then 60 is a change back by hand; setSystemTime
      // moves the clock without running timers, as a sleeping phone does.
      test.each([
        ['somebody has set something else at the appliance', () => report({ tempSel: '20' })],
        ['somebody has switched it off', () => report({ onOffStatus: '0' })],
        ['somebody has set it back', () => ['55', '60'].forEach((degrees) => report({ tempSel: degrees }))],
        ['something else was sent since', () => send('pauseProgram')],
        ['something else is being chosen', () => choose('30')],
        ['the phone has slept', () => vi.setSystemTime(Date.now() + 3_600_000)],
      ])('but isn’t sent once more if %s', (_, happens) => {
        chooseAndLeave('55', '35');
        happens();
        accept(posts[0]);
        // Counts just the 35s, because some of the events send a command of their own.
        expect(sent().filter((wanted) => wanted === '35')).toHaveLength(1);
      });

      // The second value would turn on power, a mode or the fan. To repeat that late, with the app
      // away, could switch on what somebody has turned off since, so two posts are the end here.
      test.each([
        ['onOffStatus', '0', '1'],
        ['powerZ1', '9', '3'],
        ['turboMode', '0', '1'],
        ['windSpeed', '1', '3'],
      ])('but isn’t sent once more if that may switch something on: %s', (name, first, second) => {
        chooseAndLeave(first, second, name);
        accept(posts[0]);
        expect(posts).toHaveLength(2);
      });
    });
  });

  test('is sent at once when the app leaves the foreground', () => {
    const left = vi.spyOn(appState, 'subscribe');
    choose('23');
    expect(posts).toHaveLength(0);
    // The listener of the latest subscription, which is the one that choosing has added. The value
    // goes out without the rest of its 600 ms, and the wait after it shows that the timer doesn’t
    // send it again.
    left.mock.lastCall![0](false);
    expect(posts.map(({ parameters }) => parameters)).toEqual([{ tempSel: '23' }]);
    wait(600);
    expect(posts).toHaveLength(1);
  });

  // The 30 seconds begin with the cloud’s answer, not with the press. After 31 seconds without one
  // the setting is still sent; after the answer it’s so for 29 more, and has failed at 30. A late
  // report still fulfils it.
  test('has failed without a report from the appliance, and succeeds if that arrives later', () => {
    choose('23');
    wait(31_000);
    // The cloud hasn't answered yet.
    expect(stage()).toBe('sent');
    accept();
    wait(29_000);
    expect(stage()).toBe('sent');
    wait(1000);
    expect(stage()).toBe('failed');
    report({ tempSel: '23' });
    expect(stage()).toBeUndefined();
  });

  test('fails at once with its own command, and not with another', () => {
    choose('1', 'lightStatus');
    wait(600);
    choose('23');
    wait(600);
    // The temperature waits behind the light until now. This answer lets it out, so that fail() on
    // the next line refuses the temperature and not the light.
    accept();
    fail(withStatus(409));
    expect([stage(), stage('lightStatus')]).toEqual(['failed', 'sent']);
  });

  // The report of 1 answers the first press, but looks like the third, which isn’t sent yet. If it
  // ended that wish, the 0 sent in between would be the last word.
  test('that goes there and back and there again is not ended by the answer to the first press', () => {
    for (const wanted of ['1', '0']) {
      choose(wanted);
      wait(600);
    }
    choose('1');
    report({ tempSel: '1' });
    wait(600);
    expect(posts.at(-1)?.parameters).toEqual({ tempSel: '1' });
  });
});

// The nickname of a is an object and is given up for some other label, the number 7 becomes text.
// Both appliances stay in the list, as one bad field must not cost the person the appliance.
test('an invalid entry of the list only loses its invalid fields', () => {
  const odd: unknown[] = [
    { ...runningWasher('a'), nickName: { text: 'Mine' } },
    { ...runningWasher('b'), nickName: 7 },
  ];
  list(odd as ListedAppliance[]);
  expect(Object.values(selectors.getAppliances(state())).map((one) => getApplianceLabel(one))).toEqual([
    expect.any(String),
    '7',
  ]);
});

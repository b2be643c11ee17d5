/*
 * Runs three epics built with `requestEpic` in a real store with fake timers. The payload of
 * `retrieveNote` and `addNote` picks a prepared response from `calls`, and the tests then watch
 * the stored note, the loader and the answer that `sendChange` promises. Time moves only when a
 * test advances it, so the delays in `calls` and the loader's 100 ms decide what has happened at
 * each check.
 */
import type { Action, PayloadAction } from '@reduxjs/toolkit';
import { concat, defer, delay, of, throwError, type Observable } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { defineSlice, request } from '@/app/core/defineSlice';
import { Service } from '@/app/core/Service';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { HttpFailure } from '@/services/HttpFailure';
import { utilsSlice } from '@/services/state/utilsSlice';
import { frame } from './register';
import { requestEpic } from './requestEpic';
import { sendChange } from './sendChange';
import { loadersSlice } from './state/loadersSlice';
import { sessionSlice } from './state/sessionSlice';
import { unlessChanged } from './unlessChanged';

const notes = defineSlice({
  name: 'notes',
  initialState: { note: '' },
  reducers: {
    storeNote(state, { payload }: PayloadAction<string>) {
      state.note = payload;
    },
    retrieveNote: request<string>(),
    addNote: request<string>(),
    changeNote: request(),
  },
  selectors: { getNote: (state) => state.note },
});
const { addNote, changeNote, retrieveNote, storeNote } = notes.actions;

const answer = (data: string) => of({ status: 200, data });
/**
 * A name without an entry, such as 'nothing', makes `call` return undefined, which means that no
 * request is needed.
 */
const calls: Record<string, Observable<{ status: number; data: string }>> = {
  twice: concat(answer('stored'), answer('new').pipe(delay(10))),
  slow: answer('slow').pipe(delay(30)),
  lost: concat(
    answer('half'),
    throwError(() => new Error('cut')),
  ),
  refused: throwError(() => new HttpFailure('refused', { response: { status: 400, data: null } })),
  removed: throwError(() => new HttpFailure('not found', { response: { status: 404, data: null } })),
  alreadyDeleted: of({ status: 404, data: '' }),
  // Throws while `call` is still looking up the response, so there is no stream yet whose error
  // could be caught. The failure handler given to `defineEpic` then answers the change with false.
  get impossible(): never {
    throw new Error('nothing can be sent');
  },
};

const rereads = vi.fn<() => Action>(() => retrieveNote('twice'));

let store: KuvStore;
const note = () => notes.selectors.getNote(store.getState());
const isLoading = () => loadersSlice.selectors.getLoader(store.getState(), 'lastCommands');

beforeEach(() => {
  vi.useFakeTimers();
  store = createKuvStore();
  const epic = requestEpic('retrieveNote', {
    on: retrieveNote,
    call: (name) => calls[name],
    store: (text) => storeNote(text),
    loader: 'lastCommands',
    loaderStays: 100,
    onFailure: () => [storeNote('failed')],
  });
  // Without a `store`, this epic leaves the note alone; a note that appears after `addNote` comes
  // from the rereading.
  const addition = requestEpic('addNote', {
    on: addNote,
    call: (name) => calls[name],
    rereads,
  });
  const change = requestEpic('changeNote', {
    on: changeNote,
    call: () => answer('changed'),
    store: () => retrieveNote('refused'),
    loaderStays: 200,
  });
  store.register([frame, { name: 'notes', slices: [notes, utilsSlice], epics: [epic, addition, change] }]);
  return () => vi.useRealTimers();
});

test('a stored response is shown also if the request fails before the app is idle', () => {
  // Each queued result takes 16 ms: 'half' is stored at 16 and the failure, which waits behind it,
  // is handled at 32, both within the 50 ms below.
  vi.stubGlobal('requestIdleCallback', (run: () => void) => setTimeout(run, 16));
  vi.stubGlobal('cancelIdleCallback', clearTimeout);
  store.dispatch(sessionSlice.actions.homeShown());
  const shown = new Set<string>();
  store.subscribe(() => shown.add(note()));
  store.dispatch(retrieveNote('lost'));
  vi.advanceTimersByTime(50);
  vi.unstubAllGlobals();
  expect([...shown]).toEqual(['', 'half', 'failed']);
});

test.each([
  ['twice', 'new'],
  ['lost', 'failed'],
])('a request whose response is %s dispatches its result before its loader is hidden', async (name, last) => {
  store.dispatch(retrieveNote(name));
  expect(isLoading()).toBe(true);
  // 'new' arrives after 10 ms, and the loader stays for 100 more, until 110. So it's still on at
  // 50 and off at 150.
  await vi.advanceTimersByTimeAsync(50);
  expect([note(), isLoading()]).toEqual([last, true]);
  await vi.advanceTimersByTimeAsync(100);
  expect(isLoading()).toBe(false);
});

test.each([
  ['twice', true],
  ['refused', false],
  ['impossible', false],
  ['nothing', true],
  // It may have been made, also if it only edits or deletes something.
  ['lost', null],
])('who waits for a change whose response is %s hears of it once that is stored', async (name, isAccepted) => {
  let known: string | undefined;
  // Keeps the note as it is when the answer is heard. If it equals the final note, nothing was
  // stored after the answer.
  const told = store.dispatch(sendChange(retrieveNote(name))).then((result) => {
    known = note();
    return result;
  });
  await vi.advanceTimersByTimeAsync(200);
  expect(await told).toBe(isAccepted);
  expect(known).toBe(note());
});

test('a change is accepted even if what it leads to fails', async () => {
  // The change's own response decides the answer. Its `store` action starts
  // `retrieveNote('refused')`, a separate request whose failure sets the note to 'failed'.
  const told = store.dispatch(sendChange(changeNote()));
  await vi.advanceTimersByTimeAsync(300);
  expect([note(), await told]).toEqual(['failed', true]);
});

test('a change that was replaced, or whose session is over, is neither accepted nor refused', async () => {
  const replaced = store.dispatch(sendChange(retrieveNote('slow')));
  // The default order is 'latest', so this cancels the first request. Its `finalize` runs before a
  // result is known and answers undefined.
  const last = store.dispatch(sendChange(retrieveNote('slow')));
  expect(await replaced).toBeUndefined();
  Service.destroyServices();
  expect(await last).toBeUndefined();
});

test('an action without a request cancels the former request and hides its loader', async () => {
  store.dispatch(retrieveNote('nothing'));
  expect(store.getState().loaders).toEqual({});
  store.dispatch(retrieveNote('slow'));
  // The cancelled request can't switch its loader off any more, so the action without a request
  // does it. In the first dispatch above no loader was on, and the loaders' state stays empty.
  store.dispatch(retrieveNote('nothing'));
  expect(isLoading()).toBe(false);
  await vi.advanceTimersByTimeAsync(50);
  expect(note()).toBe('');
});

const connect = (isConnected: boolean) => store.dispatch(utilsSlice.actions.setDeviceIsConnected(isConnected));

test('without a network a change certainly hasn’t been made', async () => {
  // The same response gives null when the app is online. What counts is the state at the time of
  // sending, so the connection has to be cut before the dispatch.
  connect(false);
  const told = store.dispatch(sendChange(retrieveNote('lost')));
  await vi.advanceTimersByTimeAsync(200);
  expect(await told).toBe(false);
});

test.each([
  ['an answer that is lost', 'lost', null],
  ['a refusal', 'refused', false],
  ['a change to what another phone has deleted', 'removed', false],
  ['a second deletion', 'alreadyDeleted', true],
])('after %s the list is read again once, as soon as there is a network', async (_, name, isAccepted) => {
  // The spy is shared by all rows, and its calls are counted at the end.
  rereads.mockClear();
  const told = store.dispatch(sendChange(addNote(name)));
  // The phone often notices that it's offline only after the request has failed.
  connect(false);
  // However long the phone is offline, the list isn't read: the wait of up to a second is followed
  // by one for the network.
  await vi.advanceTimersByTimeAsync(60_000);
  expect([await told, note()]).toEqual([isAccepted, '']);
  connect(true);
  await vi.advanceTimersByTimeAsync(5000);
  expect(note()).toBe('new');
  expect(rereads).toHaveBeenCalledOnce();
});

test('an answer from before a change isn’t stored, even if the change itself still waits for an idle moment', async () => {
  // The idle callback is never run, so the change's response stays in the queue. The change is
  // noted before that queue, which is what this test relies on.
  vi.stubGlobal('requestIdleCallback', () => 0);
  vi.stubGlobal('cancelIdleCallback', () => {});
  store.dispatch(sessionSlice.actions.homeShown());
  const read = vi.fn<() => (typeof calls)[string]>(() => calls.slow!);
  calls.changed = unlessChanged(defer(read));
  store.dispatch(retrieveNote('changed'));
  void store.dispatch(sendChange(changeNote()));
  await vi.advanceTimersByTimeAsync(50);
  // The first answer comes at 30 ms, after the change, and is dropped for a second read. That one
  // ends at 60 ms with no change since, so there is no third by 100 ms.
  expect(read).toHaveBeenCalledTimes(2);
  await vi.advanceTimersByTimeAsync(50);
  expect(read).toHaveBeenCalledTimes(2);
  vi.unstubAllGlobals();
});

test('a request ends with the session', async () => {
  store.dispatch(retrieveNote('slow'));
  // The response would have been stored at 30 ms.
  Service.destroyServices();
  await vi.advanceTimersByTimeAsync(50);
  expect(note()).toBe('');
});

test('after the home is shown, a response is processed when the app is idle', async () => {
  const idle = vi.fn<(act: () => void) => number>();
  vi.stubGlobal('requestIdleCallback', idle);
  vi.stubGlobal('cancelIdleCallback', vi.fn<() => void>());
  store.dispatch(retrieveNote('slow'));
  await vi.advanceTimersByTimeAsync(30);
  // Before the home is shown, the response is stored without asking for an idle moment.
  expect(note()).toBe('slow');

  store.dispatch(sessionSlice.actions.homeShown());
  store.dispatch(retrieveNote('twice'));
  expect(note()).toBe('slow');
  // Runs the waiting callback by hand. The first response of 'twice' had already arrived during
  // the dispatch, and 'new' would follow 10 ms later.
  idle.mock.lastCall?.[0]();
  expect(note()).toBe('stored');
  vi.unstubAllGlobals();
});

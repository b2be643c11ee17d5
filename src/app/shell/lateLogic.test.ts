/*
 * Checks how a store deals with a subsystem whose slice and epics load on demand: what reaches the
 * reducers at once, what is queued, and what is replayed, refused or dropped. Each test builds its
 * own store with setUp, dispatches actions and then moves the fake clock past the pretended
 * download. Two listeners record the payloads they hear, one registered from the start and one
 * that arrives with the late logic, so comparing them shows what was delayed or lost.
 */
import { createAction, type Action, type PayloadAction } from '@reduxjs/toolkit';
import { EMPTY } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic } from '@/app/core/defineEpic';
import { defineLazyPoint } from '@/app/core/defineLazyPoint';
import { defineSlice } from '@/app/core/defineSlice';
import { logger } from '@/app/core/logger';
import { rehydrate } from '@/app/core/persistedState';
import type { Logic, Subsystem } from '@/app/core/Subsystem';
import { sendChange, type ChangeAnswer } from '@/app/frame/sendChange';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { screensOf } from './loadSubsystems';
import { createKuvStore } from './store';

const pantry = defineSlice({
  name: 'pantry',
  initialState: { items: [] as string[] },
  persist: ['items'],
  reducers: {
    add(state, { payload }: PayloadAction<string>) {
      state.items.push(payload);
    },
  },
  selectors: { getItems: (state) => state.items },
});
const { add } = pantry.actions;
/**
 * Belongs to no slice of the subsystem. It starts the loading only because setUp names it under
 * `on`.
 */
const opened = createAction<string>('door/OPENED');
/** An action that is only known by its type, as in a notice. No loaded slice defines it. */
const bare = createAction<string>('pantry/COUNT');

const DOWNLOAD_MS = 100;
/**
 * The async variant also lets promise callbacks run between the timers, which the chained loading
 * steps need.
 */
const wait = (ms = DOWNLOAD_MS) => vi.advanceTimersByTimeAsync(ms);

/**
 * `more` is spread last, so a test can add screens or lazy points to the subsystem or replace its
 * logic.
 */
function setUp(more: Partial<Subsystem> = {}) {
  const heard = { late: [] as string[], early: [] as string[] };
  // Both listeners follow the same three actions, so any difference between their lists comes from
  // the time of loading.
  const listen = (who: string[]) =>
    defineEpic<PayloadAction<string>>(
      'listen',
      [add, opened, bare],
      'sideBySide',
      ({ payload }) => void who.push(payload),
    );
  const load = vi.fn<() => Promise<Logic>>(async () => {
    await new Promise((resolve) => setTimeout(resolve, DOWNLOAD_MS));
    return { slices: [pantry], epics: [listen(heard.late)] };
  });
  // Only the slice's name is given here. The slice itself joins the store with its first own
  // action or with the loaded logic.
  const subsystem: Subsystem = { name: 'pantry', logic: { slices: ['pantry'], on: [opened], load }, ...more };
  const store = createKuvStore();
  store.register([{ name: 'early', slices: [sessionSlice], epics: [listen(heard.early)] }, subsystem]);
  return { store, subsystem, load, heard, items: () => pantry.selectors.getItems(store.getState()) };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('the state is correct at once, with stored values, and epics get each action once and in order', async () => {
  const { store, load, heard, items } = setUp();
  // The values arrive before the slice is in the store, and restoring them doesn't start a
  // download.
  store.dispatch(rehydrate({ pantry: { items: ['salt'] } }));
  expect(items()).toEqual(['salt']);
  expect(load).not.toHaveBeenCalled();

  // The first action starts the loading. All three pass the reducers now and are collected for the
  // late epic, which gets them after 100 ms; 'tea' then reaches it directly.
  [add('rice'), opened('door'), add('oil')].forEach(store.dispatch);
  expect(items()).toEqual(['salt', 'rice', 'oil']);
  await wait();
  store.dispatch(add('tea'));
  expect(items()).toEqual(['salt', 'rice', 'oil', 'tea']);
  expect(heard).toEqual({ late: ['rice', 'door', 'oil', 'tea'], early: ['rice', 'door', 'oil', 'tea'] });
  expect(load).toHaveBeenCalledOnce();
});

test('epics that are loaded late hear first which appliance was open last, whose data they tell from the next one’s', async () => {
  const { setActiveApplianceId } = appliancesSlice.actions;
  const heard: unknown[] = [];
  const turn = defineEpic<Action>(
    'turn',
    [setActiveApplianceId, add],
    'sideBySide',
    (action) => void heard.push(action),
  );
  const { store, load } = setUp();
  load.mockResolvedValue({ slices: [pantry], epics: [turn] });
  // The late epic should get exactly these three: 'oven' was dispatched before the loading began
  // and is put in front of 'rice', while 'washer' is collected during it.
  const done = [setActiveApplianceId('oven'), add('rice'), setActiveApplianceId('washer')];
  store.dispatch(done[0]!);
  // At home.
  store.dispatch(setActiveApplianceId(null));
  // The null before this doesn't replace 'oven' as the remembered turn, since only a payload that
  // is truthy does.
  done.slice(1).forEach(store.dispatch);
  await wait();
  expect(heard).toEqual(done);
});

test('an action known only by its type is queued, and later actions of its subsystem stay behind it', async () => {
  const { store, heard, items } = setUp();
  // The type's prefix leads to the subsystem, but without a slice no reducer can take 'count'.
  // 'rice' could be reduced, yet it would overtake 'count', so it's held too. Held actions don't
  // get past the middleware, so the early listener also has to wait.
  [bare('count'), add('rice')].forEach(store.dispatch);
  await wait();
  expect(heard).toEqual({ late: ['count', 'rice'], early: ['count', 'rice'] });
  expect(items()).toEqual(['rice']);
});

test('a sign-out deletes queued actions', async () => {
  const { store, heard, items } = setUp();
  // When the sign-out comes, 'rice' waits for the epics and 'count' and 'oil' are held from the
  // reducers. Both queues are emptied, but the download goes on, so what follows is still
  // delivered.
  [add('rice'), bare('count'), add('oil'), clearRedux(), opened('next person')].forEach(store.dispatch);
  await wait();
  expect(heard.late).toEqual(['next person']);
  expect(items()).toEqual([]);
});

test('failed loading is retried; if it keeps failing, an error is shown and old actions are dropped', async () => {
  const once = setUp();
  once.load.mockRejectedValueOnce(new Error('offline'));
  once.store.dispatch(opened('door'));
  // The second attempt starts after 300 ms and takes 100 ms, so 1000 ms are enough.
  await wait(1000);
  expect(once.heard.late).toEqual(['door']);
  expect(sessionSlice.selectors.hasDroppedActions(once.store.getState())).toBe(false);

  const { store, load, heard } = setUp();
  const logged = vi.spyOn(logger, 'error');
  await load.withImplementation(
    () => Promise.reject(new Error('offline')),
    async () => {
      store.dispatch(add('rice'));
      // Three attempts fail, at 0, 300 and 1800 ms, before the subsystem gives up. That is logged
      // once, not per attempt.
      await wait(5000);
    },
  );
  expect(logged).toHaveBeenCalledOnce();
  expect(sessionSlice.selectors.hasDroppedActions(store.getState())).toBe(true);
  // The subsystem stays absent after a failure, so the next action starts a new round, now with
  // the working download. 'rice' isn't replayed, though the early listener had heard it at once.
  store.dispatch(add('oil'));
  await wait();
  expect(heard).toEqual({ late: ['oil'], early: ['rice', 'oil'] });
});

test('who waits for a change learns that its logic can’t be loaded; other changes under way aren’t refused by that', async () => {
  const { store, load } = setUp();
  load.mockRejectedValue(new Error('offline'));
  const slow = createAction('slow');
  // This epic ends without an answer, so its change stays open for the whole test.
  store.register([{ name: 'slow', epics: [defineEpic('slow', slow, 'sideBySide', () => EMPTY)] }]);
  const told = vi.fn<(isAccepted: ChangeAnswer) => void>();
  const change = store.dispatch(sendChange(add('rice')));
  // It's dispatched while the pantry is loading and so is among the missed actions as well. When
  // the loading fails, only actions that belong to the pantry are answered with false.
  void store.dispatch(sendChange(slow())).then(told);
  await wait(5000);
  expect(await change).toBe(false);
  expect(told).not.toHaveBeenCalled();
});

test('a screen waits for the logic of its subsystem', async () => {
  const { store, subsystem } = setUp({ screens: { MqttTest: { load: async () => () => null } } });
  const shown = vi.fn<() => void>();
  // The screen's own code is there at once, so the 100 ms come from the logic alone.
  void screensOf(subsystem, store).MqttTest?.load().then(shown);
  await wait(DOWNLOAD_MS - 1);
  expect(shown).not.toHaveBeenCalled();
  await wait(1);
  expect(shown).toHaveBeenCalled();
});

test('a lazy point only loads the entries of a type, and their logic only if they need it', async () => {
  const lines = defineLazyPoint<string>('lines');
  const bodies = defineLazyPoint<string>('bodies', { withLogic: true });
  const broken = vi.fn<() => Promise<string>>().mockRejectedValue(new Error('broken'));
  const { load } = setUp({
    brings: [
      lines.with({ load: async () => 'general' }),
      lines.with({ for: ['REF'], load: async () => 'cold' }),
      lines.with({ for: ['OV'], load: broken }),
      bodies.with({ for: ['REF'], load: async () => 'zones' }),
    ],
  });
  // An entry for the type wins over the general one, which serves types without their own. Without
  // either the result is undefined.
  expect([await lines.load('REF'), await lines.load('WM'), await bodies.load('WM')]).toEqual([
    'cold',
    'general',
    undefined,
  ]);
  expect(broken).not.toHaveBeenCalled();
  // Not even for `bodies`, which wants the logic: it has no entry for 'WM', so there's nothing to
  // prepare.
  expect(load).not.toHaveBeenCalled();
  // The broken entry is left out and doesn't make the whole call fail.
  expect(await lines.loadAll('OV')).toEqual(['general']);

  void bodies.load('REF');
  await wait(DOWNLOAD_MS - 1);
  expect(bodies.peek('REF')).toBeUndefined();
  await wait(1);
  expect(bodies.peek('REF')).toBe('zones');
});

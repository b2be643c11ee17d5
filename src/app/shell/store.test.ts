import { createAction, type PayloadAction } from '@reduxjs/toolkit';
import { concat, delay, of, throwError } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { clearRedux } from '@/app/core/clearRedux';
import { defineEpic, type EpicOrder } from '@/app/core/defineEpic';
import { defineSlice, sliceOfAction } from '@/app/core/defineSlice';
import { logger } from '@/app/core/logger';
import { rehydrate, storeStateNow } from '@/app/core/persistedState';
import { appState } from '@/platform/app-state/appState';
import { storage } from '@/platform/storage/storage';
import { persistStore } from './persistor';
import { createKuvStore } from './store';

/**
 * `loading` is missing from `persist`, so a test can tell stored fields from the others. A text
 * and a list give two forms that a damaged state can get wrong.
 */
const choices = defineSlice({
  name: 'choices',
  initialState: { language: 'en', seen: [] as string[], loading: false },
  persist: ['language', 'seen'],
  reducers: {
    setLanguage(state, { payload }: PayloadAction<string>) {
      state.language = payload;
    },
    see(state, { payload }: PayloadAction<string>) {
      state.seen.push(payload);
    },
    // Expects a list: with a text as payload, `payload.map` is no function and the reducer throws
    // a TypeError. The last test relies on this.
    storeNames(state, { payload }: PayloadAction<{ name: string }[]>) {
      state.seen = payload.map(({ name }) => name);
    },
    setLoading(state, { payload }: PayloadAction<boolean>) {
      state.loading = payload;
    },
  },
  selectors: { getChoices: (state) => state },
});
const { getChoices } = choices.selectors;
const { see, setLanguage, setLoading, storeNames } = choices.actions;
/**
 * Several stores register this same object. The values live in each store's own tree, so stores
 * can share them only through the storage.
 */
const subsystem = { name: 'choices', slices: [choices] };

// Without this, a language stored by one test would be restored by the next, which expects 'en'.
beforeEach(async () => {
  await Promise.all((await storage.getAllKeys()).map((key) => storage.removeItem(key)));
});

test('the sign-in, which begins with the store, doesn’t wait for the appliances’ code', async () => {
  const sliceName = () => sliceOfAction('appliances/SET_ACTIVE_APPLIANCE_ID')?.name;
  expect(sliceName()).toBeUndefined();
  // The import alone makes the slice known, as no store is created here. If the modules imported
  // above came to load it too, the first expectation would fail.
  await import('@/appliances/state/appliancesSlice');
  expect(sliceName()).toBe('appliances');
});

test('persisted fields survive a restart, even if their slice is loaded later; other fields do not', async () => {
  const before = createKuvStore();
  before.register([subsystem]);
  await persistStore(before).restore();
  before.dispatch(setLanguage('de'));
  before.dispatch(setLoading(true));
  // The second store may only restore once the first has written, or it would find no 'de'.
  await vi.waitFor(async () => expect(await storage.getItem('@kuv/state')).toContain('"de"'));

  const after = createKuvStore();
  const persistor = persistStore(after);
  await persistor.restore();
  // The slice isn't registered in this store yet, so the selector must find the language in the
  // restored state.
  expect(getChoices(after.getState()).language).toBe('de');
  after.register([subsystem]);
  // `loading` was true before the restart and is false again, while 'de' is kept.
  expect(getChoices(after.getState())).toEqual({ language: 'de', seen: [], loading: false });

  after.dispatch(clearRedux());
  expect(getChoices(after.getState()).language).toBe('en');
  storeStateNow();
  // The storage has to forget the language too, or the next start would bring 'de' back.
  await vi.waitFor(async () => expect(await storage.getItem('@kuv/state')).not.toContain('"de"'));
});

test('what comes back with its person is stored before its slice is loaded', async () => {
  const store = createKuvStore();
  await persistStore(store).restore();
  // No slice is registered in this store, so what is written must come from the stored record that
  // `rehydrate` fills.
  store.dispatch(rehydrate({ choices: { language: 'de' } }));
  await vi.waitFor(async () => expect(await storage.getItem('@kuv/state')).toContain('"de"'));
});

test('two tabs keep each other’s changes, and one that another has closed stores nothing more', async () => {
  const tabs = [createKuvStore(), createKuvStore()] as const;
  const persistors = tabs.map((tab) => persistStore(tab));
  await Promise.all(persistors.map((persistor) => persistor.restore()));
  // Without an entry this gives undefined, so a wait simply tries again.
  const fields = async () =>
    (JSON.parse((await storage.getItem('@kuv/state')) ?? '{}') as { slices?: { choices?: object } }).slices?.choices;
  tabs[0].register([subsystem]);
  tabs[0].dispatch(setLanguage('de'));
  // Exact equality: `seen` was never changed, so it must not be stored with its initial value.
  await vi.waitFor(async () => expect(await fields()).toEqual({ language: 'de' }));
  // The subsystem is loaded late in the other tab, which has been open before.
  tabs[1].register([subsystem]);
  // This tab changes only `seen`, yet the 'de' of the other tab must stay beside it.
  tabs[1].dispatch(see('a'));
  await vi.waitFor(async () => expect(await fields()).toEqual({ language: 'de', seen: ['a'] }));
  persistors[1]!.stop();
  tabs[1].dispatch(see('b'));
  // That 'b' is not stored can't be waited for by itself. The write of 'fr' from the open tab
  // gives an end to wait for, and `seen` must still be ['a'] then.
  tabs[0].dispatch(setLanguage('fr'));
  await vi.waitFor(async () => expect(await fields()).toEqual({ language: 'fr', seen: ['a'] }));
});

test('what has just changed is stored before the phone sleeps', async () => {
  // The spy has to be there before persistStore is called, to catch the listener that it
  // subscribes.
  const subscribed = vi.spyOn(appState, 'subscribe');
  const store = createKuvStore();
  store.register([subsystem]);
  await persistStore(store).restore();
  // From here on a timer started by the dispatch can't fire by itself, so the write has to come
  // from the listeners called with false.
  vi.useFakeTimers();
  store.dispatch(setLanguage('de'));
  for (const [listener] of subscribed.mock.calls) listener(false);
  // Real timers must be back before the wait, since vi.waitFor advances fake ones and a merely
  // delayed write would then pass too.
  vi.useRealTimers();
  subscribed.mockRestore();
  await vi.waitFor(async () => expect(await storage.getItem('@kuv/state')).toContain('"de"'));
});

test('slices that are loaded after the end of a session get none of its data', async () => {
  await storage.setItem('@kuv/state', '{"version":1,"slices":{"choices":{"language":"de","seen":["a"]}}}');
  const store = createKuvStore();
  const persistor = persistStore(store);
  await persistor.restore();
  store.dispatch(clearRedux());
  // `clearRedux` has emptied the stored record by now, so the slice starts with 'en' and []
  // instead of 'de' and ['a'].
  store.register([subsystem]);
  expect(getChoices(store.getState())).toEqual({ language: 'en', seen: [], loading: false });
  await vi.waitFor(async () => expect(await storage.getItem('@kuv/state')).not.toContain('"de"'));
});

test.each([
  ['cut text', '{"version":1,"slices":{"choi'],
  ['another version', '{"version":0,"slices":{"choices":{"language":"de"}}}'],
  ['fields of another form', '{"version":1,"slices":{"choices":{"language":7,"seen":"x","unknown":1}}}'],
  ['no record', '{"version":1,"slices":{"choices":5}}'],
  ['nothing where a list should be', '{"version":1,"slices":{"choices":{"seen":null}}}'],
  ['a text', '{"version":1,"slices":"choices"}'],
  ['null', 'null'],
])('a stored state that is %s is ignored', async (_, text) => {
  await storage.setItem('@kuv/state', text);
  const store = createKuvStore();
  store.register([subsystem]);
  await persistStore(store).restore();
  // The whole state is compared, so neither the number 7 as language nor the field `unknown` may
  // get through.
  expect(getChoices(store.getState())).toEqual({ language: 'en', seen: [], loading: false });
  // A damaged text must not block later writes: the next change replaces it.
  store.dispatch(setLanguage('de'));
  await vi.waitFor(async () => expect(await storage.getItem('@kuv/state')).toContain('"de"'));
});

const ask = createAction<string>('test/ask');

// 'a' takes 20 ms and 'b' 5 ms. With `latest`, 'b' drops the waiting 'a'; with `inTurn`, 'b' waits
// for 'a'; with `sideBySide`, 'b' overtakes it.
test.each<[EpicOrder, string[]]>([
  ['latest', ['b!']],
  ['inTurn', ['a!', 'b!']],
  ['sideBySide', ['b!', 'a!']],
])('an epic that uses the %s continues after an error', async (order, answers) => {
  const store = createKuvStore();
  const epic = defineEpic('ask', ask, order, ({ payload }) => {
    // Fails before there is an observable, whereas 'fail' gives one action first and then an
    // error. Neither may end the epic for the questions that follow.
    if (payload === 'throw') throw new Error('at once');
    if (payload === 'fail')
      return concat(
        of(setLanguage('half')),
        throwError(() => new Error('later')),
      );
    return of(setLanguage(`${payload}!`)).pipe(delay(payload === 'a' ? 20 : 5));
  });
  store.register([{ ...subsystem, epics: [epic] }]);
  const seen: string[] = [];
  store.subscribe(() => {
    const { language } = getChoices(store.getState());
    // Listeners run after other actions too, so repeats are dropped. 'half' has no exclamation
    // mark and isn't counted as an answer.
    if (language.endsWith('!') && language !== seen.at(-1)) seen.push(language);
  });
  for (const question of ['throw', 'fail', 'a', 'b']) store.dispatch(ask(question));
  await vi.waitFor(() => expect(seen).toEqual(answers));
});

test('an answer that its reducer can’t store is logged, and ends nothing else', async () => {
  const logged = vi.spyOn(logger, 'error');
  const store = createKuvStore();
  // The first action makes its reducer throw, and the second must still arrive. The cast lets the
  // wrong payload past the type check.
  const epic = defineEpic('ask', ask, 'inTurn', ({ payload }) => [storeNames(payload as never), setLanguage(payload)]);
  store.register([{ ...subsystem, epics: [epic] }]);
  store.dispatch(ask('de'));
  await vi.waitFor(() => expect(logged).toHaveBeenCalledWith(expect.any(String), expect.any(TypeError)));
  expect(getChoices(store.getState())).toMatchObject({ language: 'de', seen: [] });
});

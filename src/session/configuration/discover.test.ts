import { firstValueFrom, NEVER, of, throwError } from 'rxjs';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { AuthDataService } from '@/account/session/AuthDataService';
import { leaveSession } from '@/account/session/leaveSession';
import { authSlice } from '@/account/state/authSlice';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { env } from '@/app/core/rootConfig';
import { persistStore } from '@/app/shell/persistor';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { storage } from '@/platform/storage/storage';
import { ConfigMicroservice } from '@/services/clients/ConfigMicroservice';
import * as position from '../device/readPhonePosition';
import { session } from '../register';
import { utilsSlice } from '@/services/state/utilsSlice';
import { checkDiscoverList } from './configThunks';
import type { DiscoverItem } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;
const { DISCOVER_STORE_ITEMS } = AsyncStorageKeys;
const page = `${new URL(env.API_URL).origin}/page?t=\${jwtToken}&l=\${lang}&again=\${lang}`;
const item = (id: string, more: Partial<DiscoverItem> = {}) => ({ id, ...more });

let store: KuvStore;
const state = () => store.getState();
const links = () => selectors.getDiscoverItems(state()).map(({ link }) => link);
const ids = () => selectors.getDiscoverItems(state()).map(({ id }) => id);
const everythingStored = async () =>
  JSON.stringify(await Promise.all((await storage.getAllKeys()).map(storage.getItem)));

const signIn = (sfIdToken: string) =>
  firstValueFrom(AuthDataService.getInstance().updateAuthData({ sessionId: 's', sfIdToken } as never), {
    defaultValue: undefined,
  });
const cloudHas = (...discover: DiscoverItem[]) =>
  vi
    .spyOn(ConfigMicroservice, 'getDiscoverSection')
    .mockReturnValue(of({ status: 200, data: { payload: { discover } } }));

beforeEach(async () => {
  vi.restoreAllMocks();
  vi.spyOn(ConfigMicroservice, 'getDiscoverCategories').mockReturnValue(
    of({ status: 200, data: { payload: { discoverCategories: ['news'] } } }),
  );
  for (const key of await storage.getAllKeys()) await storage.removeItem(key);
  store = createKuvStore();
  store.register([session, { name: 'test', slices: [authSlice, demoSlice, utilsSlice, appliancesSlice] }]);
  store.dispatch(utilsSlice.actions.storeJwtCountry('IT'));
  await signIn('first-token');
});

afterEach(async () => {
  await store.dispatch(leaveSession());
});

test("links contain the newest token, only for the maker's own pages, and it is never stored", async () => {
  await persistStore(store).restore();
  cloudHas(item('a', { link: page }), item('b', { link: 'https://partner.example/?t=${jwtToken}' }), item('c'));
  store.dispatch(actions.retrieveDiscoverList());
  await vi.waitFor(() => expect(links()[0]).toContain('?t=first-token&l=en&again=${lang}'));
  expect(links().slice(1)).toEqual(['https://partner.example/?t=', undefined]);

  await signIn('second-token');
  expect(links()[0]).toContain('?t=second-token&');
  await vi.waitFor(async () => expect(await storage.getItem('@kuv/state')).toContain('"discoverSelectedCountry":"IT"'));
  expect(await everythingStored()).not.toMatch(/(first|second)-token/);
});

test('of quick requests the last is answered; the demo asks for nothing', async () => {
  const section = cloudHas(item('a'));
  for (const category of ['x', 'y', 'news']) store.dispatch(actions.retrieveDiscoverList(category));
  await vi.waitFor(() => expect(ids()).toEqual(['a']));
  expect(section.mock.calls).toEqual([['IT', 'news']]);
  // The filtered list must not be stored: the next start shows the whole one.
  expect(await storage.getItem(DISCOVER_STORE_ITEMS)).toBeNull();

  store.dispatch(demoSlice.actions.setDemo(true));
  store.dispatch(actions.retrieveDiscoverList());
  await new Promise((resolve) => setTimeout(resolve, 250));
  expect(section).toHaveBeenCalledOnce();
});

test('an item is new once', async () => {
  cloudHas(item('a'));
  store.dispatch(actions.retrieveDiscoverList());
  await vi.waitFor(() => expect(selectors.getNewDiscovery(state())).toBe(true));
  store.dispatch(actions.storeNewDiscovery(false));
  store.dispatch(actions.storeDiscoverList([]));
  store.dispatch(actions.retrieveDiscoverList());
  await vi.waitFor(() => expect(ids()).toEqual(['a']));
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(selectors.getNewDiscovery(state())).toBe(false);
});

test.each([
  ['in Milan', () => of({ latitude: 45.46, longitude: 9.19 }), ['milan', 'vague', 'equator', 'everywhere']],
  ['nowhere', () => throwError(() => new Error('refused')), ['equator', 'everywhere']],
  ['slow to tell', () => NEVER, ['equator', 'everywhere']],
])('a phone that is %s gets what applies there', async (_, read, expected) => {
  vi.useFakeTimers();
  vi.spyOn(position, 'readPhonePosition').mockImplementation(read);
  const at = (latitude: number, longitude: number, radius?: number) => ({ latitude, longitude, radius });
  cloudHas(
    item('milan', at(45.47, 9.18, 5000)),
    item('rome', at(41.9, 12.5, 5000)),
    item('vague', at(41.9, 12.5)),
    item('equator', at(0, 12.5, 5000)),
    item('everywhere'),
  );
  store.dispatch(actions.retrieveDiscoverList());
  await vi.advanceTimersByTimeAsync(200 + 5000);
  vi.useRealTimers();
  expect(ids()).toEqual(expected);
});

test('a list that comes from the phone has the newest token too', async () => {
  store.dispatch(actions.restoreDiscoverList([item('kept', { link: page })]));
  expect(links()[0]).toContain('first-token');
  await signIn('second-token');
  expect(links()[0]).toContain('second-token');
});

describe('at the start the list', () => {
  const now = new Date('2026-03-01T12:00:00+01:00');
  const stored = (lastTimestamp?: string) => JSON.stringify({ discoverFinalArray: [item('kept')], lastTimestamp });

  test.each([
    ['is fetched when nothing is kept', null, 'IT', 'new'],
    ['is fetched when what is kept is damaged', '{"discover', 'IT', 'new'],
    ['is fetched when its time is unknown', stored(), 'IT', 'new'],
    ['is fetched after six hours', stored('2026-03-01T06:00:00+01:00'), 'IT', 'new'],
    ['comes from the phone before that', stored('2026-03-01T06:00:01+01:00'), 'IT', 'kept'],
    ["is fetched when the kept one is another country's", stored('2026-03-01T11:00:00+01:00'), 'DE', 'new'],
  ])('%s', async (_, text, country, expected) => {
    vi.useFakeTimers({ toFake: ['Date'], now });
    if (text !== null) await storage.setItem(DISCOVER_STORE_ITEMS, text);
    store.dispatch(actions.storeDiscoverSelectedCountry(country));
    const section = cloudHas(item('new'));
    await store.dispatch(checkDiscoverList);
    await vi.waitFor(() => expect(ids()).toEqual([expected]));
    expect(section).toHaveBeenCalledTimes(expected === 'new' ? 1 : 0);
    await vi.waitFor(() => expect(selectors.getDiscoverCategories(state())).toEqual(['news']));
    vi.useRealTimers();
  });
});

/*
 * Tests the state of the wine cellar together with its service. Actions go to the store of a test
 * cloud, WineCellarMicroservice carries them out there, and selectors show the result. As answers
 * arrive later, the tests wait with `until` before they compare. The physical cellar is opened
 * before each test, so its wines are loaded and `named` finds them. `world.control` makes the
 * service refuse, cut or delay answers or use another dialect, and spies replace single calls.
 */
import { writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Action } from '@reduxjs/toolkit';
import { delay, lastValueFrom, map, of, switchMap, throwError, timer, type Observable } from 'rxjs';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { sendChange } from '@/app/frame/sendChange';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { storage } from '@/platform/storage/storage';
import { WineCellarMicroservice } from '@/services/clients/WineCellarMicroservice';
import { sampleWines } from '@/services/clients/wines/sampleWines';
import { HttpFailure } from '@/services/HttpFailure';
import { blankWine } from '@/services/model/records/blankWine';
import type { Answer } from '@/services/model/endpoint';
import type { NewWine, TastePreferences, TasteProfile } from '@/services/model/records/wineRecords';
import { holdBack } from '../../../../../cloud/test/holdBack';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { addBottle, drinkBottle, editWine } from './changeWine';
import { isVirtualCellar } from './model/cellarKinds';
import type { AddedWine } from './model/preparedWine';
import { RestoreStatus } from './model/wineEnums';
import { getActiveCellarWinesCount, getLastMonthActiveCellarStats } from './state/statisticsSelectors';
import { wineCellarSlice } from './state/wineCellarSlice';
import {
  getActivities,
  getBottleStored,
  getFilteredWines,
  getPreferences,
  getTags,
  getTotalActivitiesNumber,
} from './state/wineSelectors';
import { suggestedWines } from './taste/model/suggestedWines';
import { withLiked, type TasteField } from './taste/model/survey';
import { startZoneProgram } from './zones/startZoneProgram';

// The phone's file library is replaced by one for tests, and the native modules of the app run on
// top of it. Vitest hoists these calls above the imports, so the imported code gets the replaced
// modules as well.
vi.mock('expo-file-system', () => import('@/platform/files/test/phoneLibrary'));
vi.mock('@/platform/files/files', () => vi.importActual('@/platform/files/files.native'));
vi.mock('@/platform/files/transfers', () => vi.importActual('@/platform/files/transfers.native'));

const world = withCloud();
const { actions, selectors } = wineCellarSlice;
const state = () => world.store.getState();
/**
 * Dispatches the actions one after another without waiting for answers, so several requests can be
 * on their way at once.
 */
const send = (...all: Action[]) => all.forEach((action) => world.store.dispatch(action));
/**
 * Resolves to true for a change that was accepted, to false for a refused one, and to null if
 * nobody can tell, as when the answer is lost.
 */
const isAccepted = (action: Action) => world.store.dispatch(sendChange(action));
const until = vi.waitFor;
/**
 * Looks in the active cellar only, so the result depends on which one is open. It's undefined if
 * no wine has the name.
 */
const named = (name: string) => getBottleStored(state()).find((wine) => wine.name === name);
/**
 * Both kinds have the type WC, so only `isVirtualCellar` tells them apart. The appliances must
 * include one of each, as the results are asserted to exist.
 */
const cellars = () => {
  const all = Object.values(appliancesSlice.selectors.getAppliances(state()));
  const ofType = all.filter(({ applianceTypeName }) => applianceTypeName === 'WC');
  return { physical: ofType.find((one) => !isVirtualCellar(one))!, virtual: ofType.find(isVirtualCellar)! };
};
/**
 * Waits for a list that isn't empty, so it would time out for a cellar without wines. A cellar
 * that was loaded before passes at once, with the list that the store still has.
 */
async function open(macAddress: string) {
  send(appliancesSlice.actions.setActiveApplianceId(macAddress), actions.retrieveAllWines(macAddress));
  await until(() => expect(getBottleStored(state())).not.toEqual([]));
}

beforeEach(() => open(cellars().physical.macAddress));

test('the whole history comes, however long it is, and tells what the cellar held a month ago', async () => {
  // The service then tells neither its length nor much of its wines.
  await world.control('dialect', {});
  send(actions.retrieveAllActivities({ fromStats: true }));
  await until(() => expect(getActivities(state()).length).toBeGreaterThan(100));
  await world.control('dialect', { isOn: false });
  // The service tells little about the wine here, yet the entry has the same image as the wine in
  // the list.
  expect(getActivities(state()).find(({ name }) => name === 'Barolo')?.image).toBe(named('Barolo')!.image);
  // Without a length from the service, the total is the number of activities that were loaded.
  expect(getTotalActivitiesNumber(state())).toBe(getActivities(state()).length);
  const before = getLastMonthActiveCellarStats(state()).bottles;
  // Both numbers have to differ, or the last check couldn't tell the past from the present.
  expect(before).not.toBe(getActiveCellarWinesCount(state()));

  // Today's changes don't affect the number of a month ago.
  const { id, quantity } = named('Barolo')!;
  send(actions.sendDrankWine({ id }));
  await until(() => expect(getActivities(state())[0]).toMatchObject({ wineId: id, typeActivity: 'TASTED' }));
  expect(named('Barolo')!.quantity).toBe(quantity - 1);
  expect(getLastMonthActiveCellarStats(state()).bottles).toBe(before);
});

test('a change of a wine deletes the copies of the former history', async () => {
  const { macAddress } = cellars().physical;
  // Reads the limits of the stored copies from their keys: a key with "history" and later
  // "limit=501" gives '501'. Only limits that begin with 50 and another digit match, so copies of
  // other requests don't count.
  const copies = async () =>
    (await storage.getAllKeys()).flatMap((key) => /history.*limit=(50\d)/.exec(key)?.[1] ?? []);
  // Each change is followed by a request with a limit of its own, which makes the copies
  // distinguishable. The copy for 501 is stored after `addOne` and must be gone after `sendDrink`,
  // which leaves 502 alone.
  for (const [change, limit] of [
    [WineCellarMicroservice.addOne, 501],
    [WineCellarMicroservice.sendDrink, 502],
  ] as const) {
    await lastValueFrom(change({ macAddress, id: named('Barolo')!.id }));
    await lastValueFrom(WineCellarMicroservice.getMyActivities({ macAddress, limit }));
    // The copy may be stored later than the answer arrives. Without this wait, the next change
    // could come before there is a copy to delete.
    await vi.waitFor(async () => expect(await copies()).toContain(String(limit)));
  }
  expect(await copies()).toEqual(['502']);
});

test('the whole history of a cellar comes also when another one is opened meanwhile, or when a wine changes', async () => {
  const { physical, virtual } = cellars();
  // The whole history and a short one of 20 are requested together, and the short one must neither
  // cancel nor replace the long one.
  send(actions.retrieveAllActivities({ fromStats: true }), actions.retrieveAllActivities({ limit: 20 }));
  // The active cellar changes while the answers are on their way. They have to be stored for the
  // cellar that was asked about, not for the one that is open when they arrive.
  send(appliancesSlice.actions.setActiveApplianceId(virtual.macAddress));
  const historyOf = (macAddress: string) => wineCellarSlice.select(state()).histories[macAddress];
  await until(() => expect(historyOf(physical.macAddress)?.activities.length).toBeGreaterThan(100));
  expect(historyOf(virtual.macAddress)).toBeUndefined();
});

test('a wine is added, changed and deleted, in its own cellar only', async () => {
  const { physical, virtual } = cellars();
  const count = () => selectors.getCellarWinesCount(state())(physical.macAddress)!;
  const before = count();
  // The values are texts as someone types them: '12,50' has to become 12.5 and an empty year null.
  // The id is only there to show that the service's own id replaces it.
  const wine: AddedWine & { id: string } = {
    ...sampleWines[0]!,
    name: 'Lagrein',
    price: '12,50',
    year: '',
    quantity: 2,
    id: 'old',
  };
  send(actions.sendNewBottle(wine));
  await until(() => expect(named('Lagrein')).toMatchObject({ price: 12.5, year: null, quantity: 2 }));
  expect(named('Lagrein')!.id).not.toBe('old');
  // The count is one of bottles, not of wines, so this single wine adds 2.
  expect(count()).toBe(before + 2);

  // A price that is no number becomes null, and the year '2015' becomes the number 2015.
  send(actions.editBottle({ ...named('Lagrein')!, year: '2015', price: 'Price', quantity: 5 }));
  await until(() => expect(named('Lagrein')).toMatchObject({ price: null, year: 2015, quantity: 5 }));
  // The history tells the difference: from 2 to 5 bottles is an addition of 3.
  await until(() => expect(getActivities(state())[0]).toMatchObject({ typeActivity: 'ADDED_ONE', quantity: 3 }));

  await open(virtual.macAddress);
  expect([named('Lagrein'), getActivities(state())]).toEqual([undefined, []]);
  await open(physical.macAddress);
  send(actions.deleteBottle(named('Lagrein')!.id));
  await until(() => expect(named('Lagrein')).toBeUndefined());
  // All 5 bottles go with their wine, so the count is back where it began.
  expect(count()).toBe(before);
});

test('a new wine is in the list once, also if that is read before the answer to the new wine comes', async () => {
  const { macAddress } = cellars().physical;
  // Keeps the answer to the new wine from the app. Once `answered` has been called, the service
  // has the wine, but the app doesn't know that yet.
  const { answered, release } = holdBack(`POST winecellar/${macAddress}/bottles`);
  const addition = isAccepted(actions.sendNewBottle({ ...sampleWines[0]!, name: 'Schiava' }));
  await until(() => expect(answered).toHaveBeenCalled());
  send(actions.retrieveAllWines(macAddress));
  // The list brings the wine first. The answer that is released next is about the same wine and
  // mustn't append it again.
  await until(() => expect(named('Schiava')).toBeDefined());
  release();
  await addition;
  expect(getBottleStored(state()).filter(({ name }) => name === 'Schiava')).toHaveLength(1);
});

test('a rating or more bottles leave what another phone has changed, and the tags', async () => {
  const { macAddress } = cellars().physical;
  const wine = named('Barolo')!;
  const { id, quantity, favourite } = wine;
  const edit = vi.spyOn(WineCellarMicroservice, 'editBottle');
  // The other phone's changes are sent to the service directly, so the store doesn't know of them,
  // and `wine` is outdated when the rating is sent.
  const theirs = { comment: 'For Anna', tags: ['To keep'] };
  await lastValueFrom(WineCellarMicroservice.editBottle({ macAddress, data: { ...wine, ...theirs } }));
  await lastValueFrom(WineCellarMicroservice.sendDrink({ macAddress, id }));
  world.store.dispatch(editWine(wine, { userRating: 3 }));
  // Sending the outdated wine with a rating would bring back the drunk bottle and remove the
  // comment. The rating has to be put into the wine as the service has it now.
  await until(() => expect(named('Barolo')).toMatchObject({ ...theirs, quantity: quantity - 1, userRating: 3 }));
  // The service replaces the whole wine.
  expect(edit.mock.lastCall?.[0].data).toMatchObject(theirs);

  await lastValueFrom(WineCellarMicroservice.sendLike({ macAddress, favourite: { id, favourite: !favourite } }));
  send(actions.sendMoreBottles({ id, quantity: 3, zone: 2, tags: ['Party'] }));
  // One bottle was drunk and three are added: -1 + 3 gives 2 more than at first. The new tag joins
  // the one that was there.
  const more = { quantity: quantity + 2, favourite: !favourite, zone: 2, tags: ['To keep', 'Party'] };
  await until(() => expect(named('Barolo')).toMatchObject(more));

  // A service may answer without a number of bottles, and without the id that it was asked for.
  const payload = { ...named('Barolo')!, quantity: null as never, id: undefined as never };
  vi.spyOn(WineCellarMicroservice, 'getSingleBottle').mockReturnValueOnce(of({ status: 200, data: { payload } }));
  send(actions.sendMoreBottles({ id, quantity: 9 }));
  // The missing quantity counts as that of a blank wine, to which the 9 are added. The id comes
  // from the request, as the answer has none.
  await until(() => expect(edit.mock.lastCall?.[0].data).toMatchObject({ id, quantity: blankWine.quantity + 9 }));

  // A wine that the other phone has removed: the next try finds a list without it.
  const before = getBottleStored(state());
  expect(await isAccepted(actions.sendMoreBottles({ id: 'gone', quantity: 1 }))).toBe(false);
  // Compares the arrays themselves: a list that was read again is another array.
  await until(() => expect(getBottleStored(state())).not.toBe(before));
});

test('a bottle that is drunk while a rating is on its way stays drunk, and the last rating counts', async () => {
  const { physical, virtual } = cellars();
  const { macAddress } = physical;
  const wine = named('Barolo')!;
  const isChanging = () => selectors.getIsChanging(state());
  // A rating first reads the wine. While that answer is held back, the rating can't be finished,
  // and the changes below come in between.
  const { answered, release } = holdBack(`GET winecellar/${macAddress}/bottles/${wine.id}`);
  world.store.dispatch(editWine(wine, { userRating: 3 }));
  await until(() => expect(answered).toHaveBeenCalled());
  world.store.dispatch(drinkBottle(wine));
  world.store.dispatch(editWine(wine, { userRating: 4 }));
  // The changes that still wait must go to the cellar they were made in, though another one is
  // open by now.
  send(appliancesSlice.actions.setActiveApplianceId(virtual.macAddress));
  release();
  await until(() => expect(isChanging()).toBe(false));
  // Asks the service itself, because the selectors show the virtual cellar now.
  const { data } = await lastValueFrom(WineCellarMicroservice.getMyWines({ macAddress }));
  const changed = { quantity: wine.quantity - 1, userRating: 4 };
  expect(data.payload.find(({ id }) => id === wine.id)).toMatchObject(changed);
});

test('a bottle that was drunk just before a rating stays drunk on a slow network', async () => {
  const { macAddress } = cellars().physical;
  const { id, quantity, userRating } = named('Rioja Reserva')!;
  const { getSingleBottle, sendDrink } = WineCellarMicroservice;
  // It reaches the service once that has been asked for the wine, and before it gets the rating.
  const late = timer(80).pipe(
    switchMap(() => sendDrink({ macAddress, id })),
    delay(200),
  );
  vi.spyOn(WineCellarMicroservice, 'sendDrink').mockReturnValueOnce(late);
  // If the read began together with the drink, the service would answer it before the drink at 80
  // ms, but the app would get it only at 150 ms, with the old quantity. Written back with the
  // rating, that quantity would undo the drink, whose own answer takes another 200 ms.
  vi.spyOn(WineCellarMicroservice, 'getSingleBottle').mockImplementationOnce((asked) =>
    getSingleBottle(asked).pipe(delay(150)),
  );
  send(actions.sendDrankWine({ id }));
  // The new rating must differ from the present one, or its arrival couldn't be seen: 2 becomes 5,
  // and any other rating becomes 2.
  const rated = { id, userRating: userRating === 2 ? 5 : 2 };
  expect(await isAccepted(actions.editBottle(rated))).toBe(true);
  await until(() => expect(selectors.getIsChanging(state())).toBe(false));
  const { data } = await lastValueFrom(WineCellarMicroservice.getMyWines({ macAddress }));
  expect(data.payload.find((wine) => wine.id === id)).toMatchObject({ ...rated, quantity: quantity - 1 });
});

test('a refused change is told and leaves the wine as it was', async () => {
  const wine = named('Rioja Reserva')!;
  await world.control('faults', { path: wine.id, status: 500 });
  world.store.dispatch(addBottle(wine));
  await until(() => expect(selectors.getErrorOnUpdate(state())).toBe(true));
  // The whole wine is compared, so nothing of the refused change may remain, not even if it was
  // shown for a moment.
  expect(named('Rioja Reserva')).toEqual(wine);
});

test('a bottle whose confirmation is lost may be there, and its cellar is read again, whichever is open', async () => {
  const { id, quantity } = named('Rioja Reserva')!;
  // The service adds the bottle but its answer is cut. The result is therefore null, neither
  // accepted nor refused, and only another look at the list can tell.
  await world.control('faults', { path: id, isChange: true, answer: 'cut' });
  expect(await isAccepted(actions.sendAddWine({ id }))).toBeNull();
  const { physical, virtual } = cellars();
  send(appliancesSlice.actions.setActiveApplianceId(virtual.macAddress));
  // Reads the wines by their cellar, as the selectors would follow the active one, which is now
  // the virtual cellar.
  const ofCellar = () => wineCellarSlice.select(state()).wines[physical.macAddress];
  // Waits up to 3 seconds, since the default of one may be too short for the list to be read
  // again.
  await until(() => expect(ofCellar()?.find((wine) => wine.id === id)?.quantity).toBe(quantity + 1), 3000);
});

test('a change that the service carries out without an answer shows all the same', async () => {
  for (const change of ['addOne', 'addBottle', 'deleteBottle'] as const) {
    // The real method has to be taken before the spy replaces it, or the mock would call itself.
    // It still runs, so the service does change its list, and only the content of its answer is
    // dropped.
    const call = WineCellarMicroservice[change] as () => Observable<Answer<unknown>>;
    vi.spyOn(WineCellarMicroservice, change).mockImplementationOnce((...sent: []) =>
      call(...sent).pipe(map(() => ({ status: 200, data: {} as never }))),
    );
  }
  const { id, quantity } = named('Barolo')!;
  send(actions.sendAddWine({ id }), actions.sendNewBottle({ ...sampleWines[0]!, name: 'Teroldego' }));
  await until(() => expect([named('Barolo')!.quantity, named('Teroldego')?.name]).toEqual([quantity + 1, 'Teroldego']));
  send(actions.deleteBottle(named('Teroldego')!.id));
  await until(() => expect(named('Teroldego')).toBeUndefined());
});

test('only a service that knows of no taste leads to an empty one, not one that fails', async () => {
  const { macAddress } = cellars().physical;
  // Kept from before the spy, which passes on each request that isn't about the preferences.
  const { fetch: request } = globalThis;
  // Each try begins with the profile {}, which differs from the empty taste { payload: {} }. So
  // the result shows whether the answer was taken as "no taste yet" or left the store alone.
  const ask = async (...reply: ConstructorParameters<typeof Response>) => {
    send(actions.storeMyPreferences({ macAddress, profile: {} as never }));
    const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
      const isAsked = typeof address === 'string' && address.includes('/preferences');
      // Each request gets a new response, because a body can be read only once.
      return isAsked ? new Response(...reply) : request(address, options);
    });
    const isLoading = () => loadersSlice.selectors.getLoader(state(), 'retrievePreferences');
    send(actions.retrievePreferences());
    // The loader must be on right after the request, or the wait below could end before anything
    // was asked.
    expect(isLoading()).toBe(true);
    await until(() => expect(isLoading()).toBe(false));
    spy.mockRestore();
    return getPreferences(state());
  };
  // A 404, a null payload and an empty one all mean that there is no taste yet.
  expect(await ask('{}', { status: 404 })).toEqual({ payload: {} });
  expect(await ask('{"payload":null}')).toEqual({ payload: {} });
  expect(await ask('{"payload":{}}')).toEqual({ payload: {} });
  // An answer without a payload says nothing about the taste, even with status 200, and so counts
  // as a failure.
  expect(await ask('{"message":"Busy"}')).toEqual({});
  expect(await ask('{}', { status: 500 })).toEqual({});
  // The session's tokens are refused, and the new ones as well.
  expect(await ask('{}', { status: 403 })).toEqual({});
});

test('a taste is complete with its last answer, and still known when the service tells only its level', async () => {
  const { macAddress } = cellars().physical;
  const answers = { wines: ['RED'], countries: ['it'], foods: ['BEEF'] };
  // Answers the questions one by one, each time adding to the taste from the step before. The
  // first step starts from undefined, as a new survey does.
  const taste = Object.entries(answers).reduce<TastePreferences | undefined>(
    (former, [field, liked]) => withLiked(former, 'ENROLLMENT_WC.EXPERT', field as TasteField, liked),
    undefined,
  );
  await world.control('dialect', {});
  send(actions.sendPreferences(taste!));
  const cellar = () => appliancesSlice.selectors.getAppliance(state(), macAddress);
  await until(() => expect(cellar()?.attributes?.completeMyTasteProfile).toBe(1));

  // The first round looks at what the phone knows right after sending, the second at what it gets
  // when it asks the service. An empty profile is stored in between.
  for (const ask of [() => {}, () => send(actions.retrievePreferences())]) {
    ask();
    await until(() => expect(suggestedWines(getPreferences(state())!)).not.toEqual([]));
    send(actions.storeMyPreferences({ macAddress, profile: { payload: {} } }));
  }
  await world.control('dialect', { isOn: false });
});

// The level can be told in two ways, by `datatype` or by `type`, and either has to be recognised
// as the one that was answered.
test.each<Partial<TasteProfile>>([{ datatype: 'Expert' }, { type: 'ENROLLMENT_WC.EXPERT' }])(
  'the answers that the phone knows complete a taste of which the service tells only %j',
  (told) => {
    const { macAddress } = cellars().physical;
    const answered = withLiked(undefined, 'ENROLLMENT_WC.EXPERT', 'wines', ['RED']);
    // The second profile is like an answer of the service that has no preferences. Storing it must
    // not remove those of the first.
    for (const profile of [answered, told])
      send(actions.storeMyPreferences({ macAddress, profile: { payload: {}, ...profile } }));
    expect(getPreferences(state())).toMatchObject(answered);
  },
);

test('a cellar that the service doesn’t know yet is empty, unless the app knows its wines', async () => {
  const winesIn = (macAddress: string) => wineCellarSlice.select(state()).wines[macAddress];
  // A list stored for a cellar makes it known to the app, though the service answers 404 for it as
  // for the new one.
  send(actions.storeAllWines({ macAddress: 'known', wines: [named('Barolo')!] }));
  const known = winesIn('known');
  for (const macAddress of ['new', 'known']) {
    await world.control('faults', { path: `${macAddress}/wines`, status: 404 });
    send(actions.retrieveAllWines(macAddress));
  }
  await until(() => expect(winesIn('new')).toEqual([]));
  // A different array shows that the 404 has been dealt with. Without this wait, the comparison
  // below would pass before the answer came.
  await until(() => expect(winesIn('known')).not.toBe(known));
  expect(winesIn('known')).toEqual(known);
});

test('the first wine of a cellar stays when the service tells late that it didn’t know the cellar', async () => {
  const macAddress = 'first';
  // The 404 is delayed by 500 ms so that the new wine can be accepted first. Read as an empty list
  // by then, it would remove that wine.
  await world.control('faults', { path: `${macAddress}/wines`, status: 404, delayMs: 500 });
  send(actions.retrieveAllWines(macAddress));
  expect(await isAccepted(actions.sendNewBottle({ ...sampleWines[0]!, macAddress }))).toBe(true);
  await until(() => expect(wineCellarSlice.select(state()).wines[macAddress]).toHaveLength(1));
});

test('a label that the service recognises opens its wine', async () => {
  vi.spyOn(WineCellarMicroservice, 'sendPhoto').mockReturnValueOnce(of({ name: 'Barolo' }));
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  // Restores the navigation even if an expectation fails, so that later tests don't get the mock.
  onTestFinished(() => navigate.mockRestore());
  send(actions.recognizeScannedWineLabel({ isDemoMode: false, imagePath: 'label.jpg' }));
  await until(() =>
    expect(navigate).toHaveBeenCalledWith('WineDetails', expect.objectContaining({ item: { name: 'Barolo' } })),
  );
});

// With 404 the service has looked and found no wine, which is stored as true. With 429 it has had
// too many requests and hasn't judged the photo, which is stored as 'failed'.
test.each([
  [404, true],
  [429, 'failed'],
])('only a service that has looked at the photo blames it: %i', async (status, problem) => {
  const failure = new HttpFailure('No wine', { response: { status, data: null } });
  vi.spyOn(WineCellarMicroservice, 'sendPhoto').mockReturnValueOnce(throwError(() => failure));
  send(actions.recognizeScannedWineLabel({ isDemoMode: false, imagePath: 'label.jpg' }));
  await until(() => expect(selectors.getLabelNotRecognized(state())).toBe(problem));
});

test('wines that are changed right after one another are all stored', async () => {
  // Each favourite is turned into its opposite, so the check can't pass with the old values.
  const [first, second] = getBottleStored(state()).map(({ id, favourite }) => ({ id, favourite: !favourite }));
  send(actions.sendLikedWine(first!), actions.sendLikedWine(second!));
  // True right after the dispatch, before any answer, which is why waiting for false further down
  // tells that the changes are done.
  expect(selectors.getIsChanging(state())).toBe(true);
  await until(() => expect(getBottleStored(state()).slice(0, 2)).toMatchObject([first, second]));

  send(actions.deleteBottle(first!.id), actions.deleteBottle(second!.id));
  await until(() => expect(selectors.getIsChanging(state())).toBe(false));
  expect(getBottleStored(state()).filter(({ id }) => id === first!.id || id === second!.id)).toEqual([]);
});

test('a list from before a change doesn’t undo it when it arrives later', async () => {
  const { id, quantity } = named('Barolo')!;
  // Throws until the bottle is added, which is what `until` needs to try again.
  const isAdded = () => expect(named('Barolo')!.quantity).toBe(quantity + 1);
  const { fetch: request } = globalThis;
  let lists = 0;
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const reply = await request(address, options);
    // Holds back only the first list. The service has made it before the bottle is added, and the
    // app gets it after the addition shows, so its quantity is one too low.
    if (typeof address === 'string' && address.includes('/wines?macAddress') && ++lists === 1) {
      send(actions.sendAddWine({ id }));
      await until(isAdded);
    }
    return reply;
  });
  onTestFinished(() => spy.mockRestore());
  send(actions.retrieveAllWines(cellars().physical.macAddress));
  // Another list may come while the wine is still being added.
  await until(() => {
    // The outdated list has to be followed by another request, and the added bottle must still be
    // there after it.
    expect(lists).toBeGreaterThan(1);
    isAdded();
  });
});

test('the service narrows and sorts the list', async () => {
  // Both conditions apply together: only white wines that cost up to 14 are left, in the order of
  // their names.
  send(actions.retrieveAllWinesFiltered({ filter: { type: ['WHITE'], price: { to: 14 } }, sort: { sortBy: 'name' } }));
  await until(() =>
    expect(getFilteredWines(state()).map(({ name }) => name)).toEqual(['Grüner Veltliner', 'Riesling trocken']),
  );
});

test('where the whole list can’t be loaded, its pages add up', async () => {
  const names = () => getFilteredWines(state()).map(({ name }) => name);
  // The second page starts at 2 while 3 wines are shown, so they share one: 3 + 4 - 1 = 6. The
  // third starts at 0, which begins the list anew with 2.
  const pages = [
    { offset: 0, limit: 3 },
    { offset: 2, limit: 4 },
    { offset: 0, limit: 2 },
  ];
  const lists: string[][] = [];
  for (const page of pages) {
    const before = names();
    send(actions.retrieveAllWinesFiltered({ sort: { sortBy: 'name' }, ...page }));
    // Each page changes the names, so a difference from `before` shows that it has arrived.
    await until(() => expect(names()).not.toEqual(before));
    lists.push(names());
  }
  // The second page contains a wine of the first one.
  expect(lists.map((list) => new Set(list).size)).toEqual([3, 6, 2]);

  // A page that was requested while the former, longer list was still shown would leave a gap.
  send(
    actions.retrieveAllWinesFiltered({ sort: { sortBy: 'name' }, offset: 6, limit: 2 }),
    actions.retrieveAllWinesFiltered({ sort: { sortBy: 'name' }, offset: 2, limit: 2 }),
  );
  // Only 2 wines are shown by now. A page from 6 would leave places 2 to 5 open and is left out,
  // while the one from 2 follows directly and makes 4.
  await until(() => expect(names()).toHaveLength(4));
  // The same 4 wines as at the start of the longest list, which shows that there is neither a gap
  // nor a change of order.
  expect(names()).toEqual(lists[1]!.slice(0, 4));
});

test('an exported list fills another cellar, and brings back what was lost', async () => {
  const { physical, virtual } = cellars();
  const before = getBottleStored(state());
  send(actions.exportWineList({ cellarId: physical.macAddress, format: 'xls' }));
  await until(() => expect(selectors.getWineListUrl(state())).toBeTruthy());
  const sheet = await fetch(selectors.getWineListUrl(state())!);
  // A random name keeps runs at the same time from writing to the same file.
  const file = join(tmpdir(), `${crypto.randomUUID()}.xls`);
  writeFileSync(file, Buffer.from(await sheet.arrayBuffer()));

  await open(virtual.macAddress);
  const others = getBottleStored(state()).length;
  send(actions.setWineListToUpload({ uri: pathToFileURL(file).href, name: 'wines.xls' }), actions.restoreWineList());
  await until(() => expect(selectors.getRestoreStatus(state())).toBe(RestoreStatus.SUCCESS));
  // Restoring appends to the wines that the cellar had and replaces none of them.
  await until(() => expect(getBottleStored(state())).toHaveLength(others + before.length));
  // Picks the fields that have to survive the way through the sheet. The id is left out, as it
  // belongs to the wine in its cellar.
  const own = ({ name, price, year, grapes, foods, country, favourite, link, image }: NewWine) => ({
    name,
    price,
    year,
    grapes,
    foods,
    country,
    favourite,
    link,
    image,
  });
  // Skips the wines that were there before. The rest must also be in the order of the exported
  // list.
  expect(getBottleStored(state()).slice(others).map(own)).toEqual(before.map(own));
  expect(selectors.getWineListToUpload(state())).toBeUndefined();

  // Without a file, and with one that is no spreadsheet.
  send(actions.restoreWineList());
  // Without a file it fails at once, so there is nothing to wait for.
  expect(selectors.getRestoreStatus(state())).toBe(RestoreStatus.FAILED);
  writeFileSync(file, 'Barolo');
  // The loading flag is set first, to see that a failure clears it too.
  send(
    actions.setRestoreLoading(true),
    actions.setWineListToUpload({ uri: pathToFileURL(file).href, name: 'wines.xls' }),
  );
  send(actions.restoreWineList());
  await until(() => expect(selectors.getRestoreStatus(state())).toBe(RestoreStatus.FAILED));
  expect(selectors.getRestoreLoading(state())).toBe(false);
});

test('a wine that is deleted already leaves the list, though the answer was lost or another phone has done it', async () => {
  const { macAddress } = cellars().physical;
  const [first, second, third] = getBottleStored(state()).map(({ id }) => id);
  const ids = () => getBottleStored(state()).map(({ id }) => id);
  // The service deletes the wine, but its answer is lost. The result stays unknown, and yet the
  // wine has to leave the list.
  await world.control('faults', { path: first, isChange: true, answer: 'cut' });
  expect(await isAccepted(actions.deleteBottle(first!))).toBeNull();
  await until(() => expect(ids()).not.toContain(first));

  // Deletes both wines as another phone would, past the store, which still lists them.
  for (const id of [second!, third!]) await lastValueFrom(WineCellarMicroservice.deleteBottle({ macAddress, id }));
  // A wine that is gone already is what the deletion wanted, so it counts as accepted. A drink
  // from such a wine is refused instead, but the wine leaves the list as well.
  expect(await isAccepted(actions.deleteBottle(second!))).toBe(true);
  expect(ids()).not.toContain(second);
  expect(await isAccepted(actions.sendDrankWine({ id: third! }))).toBe(false);
  await until(() => expect(ids()).not.toContain(third));
});

test('a zone takes a program and its temperature, and the other one stays as it was', async () => {
  const { macAddress } = cellars().physical;
  // Reads the parameters from the last shadow of the appliance, which must have one. A parameter
  // that it doesn't contain gives undefined.
  const reported = () => {
    const { parameters = {} } = appliancesSlice.selectors.getAppliance(state(), macAddress)!.lastShadow!;
    return Object.fromEntries(
      ['prCode', 'tempSel', 'prCodeZ2', 'tempSelZ2', 'tempZ2'].map((name) => [
        name,
        parameters[name as 'prCode']?.parNewVal,
      ]),
    );
  };
  const { prCode, tempSel } = reported();
  world.store.dispatch(startZoneProgram('LOWER_ZONE', { program: 'PROGRAMS.WC.SPARKLING', celsius: '7' }));
  // The lower zone has the parameters that end in Z2: the sparkling program arrives as '3' and its
  // temperature as '7'. Those without the ending belong to the other zone and keep their values.
  await until(() => expect(reported()).toMatchObject({ prCode, tempSel, prCodeZ2: '3', tempSelZ2: '7' }));
  // It cools down slowly.
  await until(() => expect(Number(reported().tempZ2)).toBeLessThan(18));
});

test('a wine without a country is listed like the others, and its tags can be chosen for others', () => {
  const { macAddress } = cellars().physical;
  // The type doesn't allow null as a country, hence the cast below. The store turns it into an
  // empty text, so the wine can be listed like one that has a country.
  const odd = { ...sampleWines[0]!, id: 'odd', name: 'Odd', country: null, tags: ['Cellar door'] };
  send(actions.storeAllWines({ macAddress, wines: [odd as never] }));
  expect(named('Odd')).toMatchObject({ country: '', tags: ['Cellar door'] });
  expect(getTags(state())).toContain('Cellar door');
});

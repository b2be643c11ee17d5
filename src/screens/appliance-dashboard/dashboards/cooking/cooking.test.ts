/*
 * Runs the cooking logic in a store against a test cloud, from the dispatched action to the stored
 * answer. A test opens an appliance, which loads the logic and makes that appliance active, then
 * dispatches a request or a change and waits for its end. Faults and replaced fetch responses show
 * how failures and unusual answers are handled. The tests of the kettle's timer use fake clocks
 * and replaced notifications.
 */
import type { Action } from '@reduxjs/toolkit';
import { EMPTY, lastValueFrom, map, of, timer, toArray } from 'rxjs';
import { afterEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { withCloud } from '../../../../../cloud/test/withCloud';
import { leaveSession } from '@/account/session/leaveSession';
import { signIn } from '@/account/sign-in/signIn';
import { HOUR_MS, MINUTE_MS } from '@/app/core/durations';
import { NavigationService } from '@/app/core/NavigationService';
import { sendChange } from '@/app/frame/sendChange';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { stopDemoMode } from '@/appliances/demo/stopDemoMode';
import { liveSlice } from '@/appliances/live/state/liveSlice';
import { buildCommand } from '@/appliances/mapSendCommandPayload';
import { requestOf, type CommandPayload } from '@/appliances/model/CommandPayload';
import { MachineMode } from '@/appliances/model/machineModes';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { localNotifications } from '@/platform/notifications/localNotifications';
import { HobsMicroservice } from '@/services/clients/HobsMicroservice';
import { UnifiedApiMicroservice } from '@/services/clients/UnifiedApiMicroservice';
import { findDateSeason } from '@/services/model/statisticsSteps';
import { ownTimeEpic } from './guided/ownTimeEpic';
import { cookingRequestsSlice, type CookingRequest } from './state/cookingRequestsSlice';
import { hobsSlice } from './state/hobsSlice';
import { getIsCookingRecipe } from './state/recipeInProgress';
import { recipesSlice } from './state/recipesSlice';
import { snapAndCookSlice } from './state/snapAndCookSlice';

type Unified = typeof import('@/services/clients/UnifiedApiMicroservice');

// Opening an appliance requests its dashboard, whose lists would interfere with these tests.
vi.mock('@/services/clients/UnifiedApiMicroservice', async (original) => ({
  UnifiedApiMicroservice: {
    ...(await original<Unified>()).UnifiedApiMicroservice,
    retrieveDashboard: vi.fn<() => typeof EMPTY>(() => EMPTY),
  },
}));

const world = withCloud();
/**
 * Reads world.store anew on each call instead of keeping a reference from the time this module was
 * loaded.
 */
const state = () => world.store.getState();
const dispatch = (action: Action) => world.store.dispatch(action);
const { actions: hob, selectors } = hobsSlice;
const { actions: recipes, selectors: kept } = recipesSlice;

/**
 * Await it before the action, or the request could reach the cloud ahead of the fault.
 */
const failNext = (path: string) => world.control('faults', { path, status: 500 });
const standing = (request: CookingRequest) => cookingRequestsSlice.selectors.getRequestState(state(), request);

/**
 * The logic is loaded before the active appliance changes, so that its slices and epics are there
 * to react to the change.
 */
async function open(type: string) {
  await world.store.loadLogic('cooking');
  const { macAddress } = world.applianceOf(type);
  dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  return macAddress;
}

/**
 * Resolves to true for a change that was made, false for one that the cloud refused and null if
 * the answer was lost, as the tests below expect.
 */
const change = (action: Action) => world.store.dispatch(sendChange(action));

/** Dispatches the action and resolves with the state of the reading. */
async function ask(request: CookingRequest, action: Action) {
  dispatch(action);
  // Without this check, a 'done' left by an earlier request could be taken for the answer to this
  // one.
  expect(standing(request)).toBe('pending');
  await vi.waitFor(() => expect(standing(request)).not.toBe('pending'));
  return standing(request);
}

const listed = () => selectors.getFilteredRecipes(state()).data.map(({ idRef }) => idRef);

/** The next request to this path reaches the cloud, but its response is this one. */
function answerNext(path: string, body: object) {
  // The spy needs the former fetch: calling globalThis.fetch inside the mock would call the mock
  // again.
  const { fetch: real } = globalThis;
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const answer = await real(address, options);
    // Requests to other paths keep their own answers. The first match restores fetch before it
    // returns the prepared body.
    if (!answer.url.includes(path)) return answer;
    spy.mockRestore();
    return Response.json(body);
  });
}

test('the most used programs of a hob are read from a list or from a record', async () => {
  const macAddress = await open('IH');
  const uses = [{ programName: 'MILK', prCode: '9', counter: 4, mainIngredient: 'MILK' }];
  // One payload is a bare list with counter, the other a record whose programs carry count
  // instead. Both must end as the same list in the store.
  for (const payload of [uses, { mostUsedPrograms: [{ ...uses[0], counter: undefined, count: 4 }] }]) {
    // Emptied in each round, so that the second can't pass with what the first one stored.
    dispatch(hob.storeStatistics([]));
    answerNext('getStatistics', { payload });
    expect(await ask('statistics', hob.retrieveHobStatistics({ macAddress, applianceType: 'IH' }))).toBe('done');
    expect(selectors.getStatistics(state())).toEqual(uses);
  }
});

test('pages are loaded one by one, and a failed one keeps those already loaded', async () => {
  await open('OV');
  await ask('search', hob.sendFilters({ offset: 0 }));
  await failNext('recipes/filtered');
  expect(await ask('search', hob.sendFilters({ offset: 20 }))).toBe('failed');
  // After the failure, the 20 recipes of the first page remain and next is still true, so the same
  // offset can be requested again.
  expect([listed().length, selectors.getFilteredRecipes(state()).next]).toEqual([20, true]);
  expect(selectors.getHobsLoading(state()).RECIPE_FILTER).toBe(false);

  await ask('search', hob.sendFilters({ offset: 20 }));
  // If the pages overlapped, the set of ids would be smaller than the total.
  expect(selectors.getFilteredRecipes(state())).toMatchObject({ total: new Set(listed()).size, next: false });
  expect(listed().length).toBeGreaterThan(30);
  // Offset 0 begins a new list: the single match replaces the former pages instead of joining
  // them.
  await ask('search', hob.sendFilters({ offset: 0, selectedCountries: ['RECIPES.COUNTRY.INDIA'] }));
  expect(listed()).toEqual(['17#OV']);
});

test('a recipe that fails to load never leaves the former one to be started', async () => {
  const macAddress = await open('OV');
  await ask('recipeDetail', hob.retrieveRecipeDetail({ id: '100#OV' }));
  expect(selectors.getRecipeDetail(state())).toMatchObject({ idRef: '100#OV', macAddress });

  expect(await ask('recipeDetail', hob.retrieveRecipeDetail({ id: '999#OV' }))).toBe('failed');
  // The selectors belong to two slices, and either one could still hold recipe 100#OV.
  expect([selectors.getRecipeDetail(state()), kept.recipesDetail(state())]).toEqual([undefined, undefined]);
});

test('a hob’s recipe opens before its answer has come', async () => {
  await open('IH');
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  onTestFinished(() => navigate.mockRestore());
  dispatch(hob.retrieveRecipeDetailDashboard({ id: '83#IH' }));
  expect(standing('recipeDetail')).toBe('pending');
  // Checked before anything is awaited, so the navigation can't depend on the answer.
  expect(navigate).toHaveBeenCalledWith('RecipeDetail', { id: '83#IH', fromDashboard: true });
  // Lets the request end here, so that its answer doesn't arrive during the next test.
  await vi.waitFor(() => expect(standing('recipeDetail')).not.toBe('pending'));
});

test.each([{ payload: null }, { payload: { recipe: null } }, {}])(
  'a day without its recipe is no failure: %j',
  async (body) => {
    await open('OV');
    answerNext('daily-recipes', body);
    expect(await ask('dailyRecipe', hob.retrieveDailyRecipe())).toBe('done');
  },
);

test('no data of the oven are shown for the hob, not even from a late response', async () => {
  const read = () => vi.waitFor(() => expect(selectors.getHobsLoading(state()).RECIPE_FILTER).toBe(false));
  const known = () => [listed(), selectors.getDailyrecipe(state()), standing('search')];
  await open('OV');
  await ask('dailyRecipe', hob.retrieveDailyRecipe());
  expect(selectors.getDailyrecipe(state())?.idRef).toMatch(/#OV$/);
  dispatch(hob.sendFilters({ offset: 0 }));
  await open('IH');
  await read();
  // Nothing of the oven may remain: no list, no daily recipe and no request state, although its
  // search was under way when the hob was opened.
  expect(known()).toEqual([[], undefined, undefined]);

  await open('OV');
  dispatch(hob.sendFilters({ offset: 0 }));
  await open('IH');
  // The same again with the home in between, so that the response can come while no appliance is
  // active.
  dispatch(appliancesSlice.actions.setActiveApplianceId(null));
  await read();
  await open('IH');
  expect(known()).toEqual([[], undefined, undefined]);
});

test('a favourite is stored by the cloud, and an error changes nothing', async () => {
  await open('IH');
  const isFavourite = () => selectors.getIsFavouriteRecipe(state(), '16#IH');
  await change(hob.sendIsFavourite('16#IH'));
  await failNext('favourite-recipes');
  // The refused deletion resolves to false, and the recipe is still a favourite.
  expect([await change(hob.deleteFavourite('16#IH')), isFavourite()]).toEqual([false, true]);
  await ask('search', hob.sendFilters({ offset: 0, favourite: true }));
  expect(listed()).toContain('16#IH');

  await change(hob.deleteFavourite('16#IH'));
  // The list below the recipe keeps its pages, so it isn't read again.
  expect([isFavourite(), listed().includes('16#IH')]).toEqual([false, false]);
  // A new search from offset 0 drops the recipe, because the cloud no longer counts it as a
  // favourite.
  await ask('search', hob.sendFilters({ offset: 0, favourite: true }));
  expect(listed()).not.toContain('16#IH');
});

test('a change is sent for its own appliance, also while another one is under way', async () => {
  const macAddress = await open('IH');
  // The answer takes 100 ms, so the second deletion is dispatched while the first is still under
  // way.
  const answer = timer(100).pipe(map(() => ({ status: 200, data: { payload: undefined } })));
  const send = vi.spyOn(HobsMicroservice, 'favouriteDelete').mockReturnValue(answer);
  for (const id of ['1#IH', '2#IH']) dispatch(hob.deleteFavourite(id));
  await open('OV');
  await vi.waitFor(() => expect(send).toHaveBeenCalledTimes(2));
  // Both calls must carry the hob's address, even one that is sent after the oven has become
  // active.
  expect(send.mock.calls).toMatchObject(['1#IH', '2#IH'].map((recipeId) => [{ recipeId, macAddress }]));
  send.mockRestore();
});

test('the response to marking a favourite changes neither the open recipe nor its personal time', async () => {
  await open('OV');
  await ask('recipeDetail', hob.retrieveRecipeDetail({ id: '2#OV' }));
  const lasagne = selectors.getRecipeDetail(state());
  await change(hob.sendIsFavourite('4#OV'));
  await change(hob.deleteFavourite('4#OV'));
  // toBe compares identity: marking another recipe may not even replace the object of the open
  // one.
  expect(selectors.getRecipeDetail(state())).toBe(lasagne);

  await change(hob.deleteFavourite('2#OV'));
  // Just the favourite flag may differ; a personal time that lasagne holds has to survive.
  expect(selectors.getRecipeDetail(state())).toEqual({ ...lasagne, favourite: false });
});

test('a cloud that answers with less than ours is understood', async () => {
  await open('IH');
  await ask('recipeDetail', hob.retrieveRecipeDetail({ id: '16#IH' }));
  const { fetch: request } = globalThis;
  // Each request still reaches the cloud, but a search then returns its recipes wrapped in a
  // record with nothing else, and any other request a plain OK that isn't JSON.
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    const answer = await request(address, options);
    if (!(address as string).includes('recipes/filtered')) return new Response('OK');
    const { recipes: found, total } = await answer.json();
    return Response.json({ total, recipes: found.map((recipe: object) => ({ recipe })) });
  });
  onTestFinished(() => spy.mockRestore());
  await ask('search', hob.sendFilters({ offset: 0 }));
  expect(listed()).toContain('16#IH');

  expect(await change(hob.sendIsFavourite('16#IH'))).toBe(true);
  expect(selectors.getFavouriteRecipes(state())[0]?.idRef).toBe('16#IH');
  const soup = { applianceType: 'IH', recipeName: 'Soup', steps: [{ power: 4, duration: 9 }] };
  const { retrieveDashboard } = vi.mocked(UnifiedApiMicroservice);
  // Forgets the calls made so far, so that the wait below can only be met by a later one.
  retrieveDashboard.mockClear();
  expect(await change(hob.createRecipe(soup))).toBe(true);
  // Only the dashboard's answer has the new recipe with its id.
  await vi.waitFor(() => expect(retrieveDashboard).toHaveBeenCalled());
  // Takes back the favourite from above, so that it doesn't stay in the test cloud.
  await change(hob.deleteFavourite('16#IH'));
});

// Each row holds a request, the action that starts it and a reader for the result. The actions are
// created while the tests are collected; the readers run after the answer.
test.each<[CookingRequest, Action, () => readonly unknown[] | undefined]>([
  ['videoRecipes', hob.retrieveVideoRecipes({ offset: 0 }), () => selectors.getVideoRecipes(state()).data],
  [
    'seasonalRecipes',
    hob.retrieveSeasonalRecipes({ bundleName: 'spring' }),
    () => selectors.getSeasonalRecipes(state()).data,
  ],
  ['filters', hob.retrieveFilters(), () => selectors.getFilters(state())?.courses],
  ['ingredients', hob.retrieveIngredients({ offset: 0, limit: 5 }), () => selectors.getIngredients(state())],
  ['ksdaRecipes', recipes.retrieveRecipes({ applianceType: 'KT' }), () => kept.getRecipesKSDA(state())?.recipes],
])('the response for %s is stored where its selectors read it', async (request, action, stored) => {
  await open('OV');
  expect(await ask(request, action)).toBe('done');
  expect(stored()?.length).toBeGreaterThan(0);
});

// The first bundle name contains its season. '26.2' names none, so today's date decides, and
// findDateSeason supplies the expected season at any time of the year.
test.each([
  ['Recipes_Spring_26', 'Spring'],
  ['26.2', findDateSeason(new Date()).name],
])('seasonal are the recipes that the filters count to the season: with "%s" that’s %s', async (bundleName, season) => {
  await open('OV');
  // Removes filters that were stored earlier, so the seasonal request has to manage without them.
  dispatch(hob.storeFilters(undefined));
  await ask('seasonalRecipes', hob.retrieveSeasonalRecipes({ bundleName }));
  const seasonal = selectors.getSeasonalRecipes(state());
  await ask('search', hob.sendFilters({ offset: 0, selectedSeasons: [`RECIPES.SEASON.${season.toUpperCase()}`] }));
  // Compares the whole records, so the total and the next flag have to agree as well as the
  // recipes.
  expect(seasonal).toEqual(selectors.getFilteredRecipes(state()));
});

test('an own recipe joins the others, is changed in its place, and goes alone', async () => {
  await open('IH');
  const names = () => selectors.getUcreateRecipes(state()).map(({ recipeName }) => recipeName);
  // Starts from an empty list, so that names() holds just the two recipes created below.
  dispatch(hob.storeUcreateRecipe([]));
  for (const recipeName of ['Soup', 'Jam'])
    await change(hob.createRecipe({ applianceType: 'IH', recipeName, steps: [{ power: 4, duration: 9 }] }));
  const [soup] = selectors.getUcreateRecipes(state());
  await change(hob.editUcreateRecipe({ ...soup!, recipeName: 'Broth' }));
  expect(names()).toEqual(['Broth', 'Jam']);

  await failNext('user-recipes');
  expect([await change(hob.deleteUcreateRecipe(soup!.id)), names()]).toEqual([false, ['Broth', 'Jam']]);
  await change(hob.deleteUcreateRecipe(soup!.id));
  expect(names()).toEqual(['Jam']);

  // The mocked dashboard completes without an answer, so the actual client is fetched for the one
  // call that has to read the cloud's list.
  const { UnifiedApiMicroservice: client } = await vi.importActual<Unified>(
    '@/services/clients/UnifiedApiMicroservice',
  );
  vi.mocked(UnifiedApiMicroservice).retrieveDashboard.mockImplementationOnce(client.retrieveDashboard as never);
  // The cloud deletes the recipe but its answer is cut off, so the app can't know the outcome. The
  // change resolves to null, and the list is read anew from the dashboard, which brings 'Fluffy
  // rice' and no 'Jam'.
  await world.control('faults', { path: 'user-recipes', isChange: true, answer: 'cut' });
  expect(await change(hob.deleteUcreateRecipe(selectors.getUcreateRecipes(state())[0]!.id))).toBeNull();
  await expect.poll(names).toContain('Fluffy rice');
  expect(names()).not.toContain('Jam');

  // The answer may have been lost while the person was leaving for the home.
  dispatch(appliancesSlice.actions.setActiveApplianceId(null));
  vi.mocked(UnifiedApiMicroservice).retrieveDashboard.mockClear();
  await change(hob.retrieveOwnRecipes());
  // Without an active appliance there is no dashboard to ask for.
  expect(UnifiedApiMicroservice.retrieveDashboard).not.toHaveBeenCalled();
});

test('a recipe that the oven has started leads its history', async () => {
  const macAddress = await open('OV');
  // The command below needs a program definition, which may arrive some time after the appliance
  // is opened.
  await vi.waitFor(() => expect(getStartProgram(state())).toBeDefined());
  await ask('recipeDetail', hob.retrieveRecipeDetail({ id: '25#OV' }));
  // 25#OV stands second at first. The start has to move it to the front without leaving a second
  // entry behind.
  dispatch(hob.storeLastRecipes(['2#OV', '25#OV'].map((idRef) => ({ idRef }))));
  const start = buildCommand({
    appliance: { macAddress, applianceTypeName: 'OV' },
    commandName: 'startProgram',
    definition: getStartProgram(state())?.['PROGRAMS.OV.CAKE'],
    recipeId: '25#OV',
  });
  dispatch(appliancesSlice.actions.sendApplianceCommand(requestOf(start)));
  await vi.waitFor(() =>
    expect(selectors.getLastRecipes(state())).toMatchObject([{ recipe: { idRef: '25#OV' } }, { idRef: '2#OV' }]),
  );

  const { UnifiedApiMicroservice: client } = await vi.importActual<Unified>(
    '@/services/clients/UnifiedApiMicroservice',
  );
  // The store's list alone wouldn't show that the cloud has recorded the start, so its own history
  // is polled too.
  await vi.waitFor(async () => {
    const { data } = await lastValueFrom(
      client.retrieveDashboard({ macAddress, applianceType: 'OV', modules: ['recipeHistory'] }),
    );
    expect(data.modules.recipeHistory?.payload).toHaveProperty('history.0.recipe.idRef', '25#OV');
  });
});

test('a personal duration shows in its recipe until it is reset', async () => {
  const macAddress = await open('OV');
  // Reads both places again from the cloud: the list of personal durations and the duration in the
  // recipe's detail.
  const personal = async () => {
    await ask('durations', recipes.getAllPersonalizedHabitsDurationAction());
    await ask('recipeDetail', hob.retrieveRecipeDetail({ id: '2#OV' }));
    const ids = kept.getStoredPersonalizedHabitsRecipes(state())[macAddress]?.items.map(({ id }) => id);
    return [ids, selectors.getRecipeDetail(state())?.userCookingData?.duration];
  };
  expect(await personal()).toEqual([['2#OV', '24#OV'], 40]);
  // Of the two stored durations just this one is reset; that of 24#OV has to stay.
  await change(recipes.resetCustomDurationsRecipesAction({ arrayItemsToDelete: ['2#OV'] }));
  expect(await personal()).toEqual([['24#OV'], undefined]);
});

test('a recipe whose time is changed while it cooks gets a personal duration', async () => {
  const { control } = world;
  const macAddress = await open('OV');
  const appliance = { macAddress, applianceTypeName: 'OV' } as const;
  const isCooking = () => getIsCookingRecipe(state(), { idRef: '01#OV' });
  const setStatus = (values: Record<string, string>) => control(`appliances/${macAddress}/status`, values);
  const send = (command: CommandPayload) => dispatch(appliancesSlice.actions.sendApplianceCommand(requestOf(command)));
  await vi.waitFor(() => expect(getStartProgram(state())).toBeDefined());
  dispatch(hob.storeLastRecipes([{ idRef: '01#OV' }]));
  await vi.waitFor(() => expect(liveSlice.selectors.isLive(state())).toBe(true));
  // With a factor of 60 the remaining time would run down while the test computes with it. The
  // factor is put back at the end.
  await control('speed', { factor: 1 });
  await setStatus({ machMode: MachineMode.SELECTION_MODE, remainingTimeMM: '0' });
  onTestFinished(() => void control('speed', { factor: 60 }));

  const definition = getStartProgram(state())?.['PROGRAMS.OV.FAN'];
  const start = buildCommand({ appliance, commandName: 'startProgram', definition, choices: { prTime: '50' } });
  // The command carries '1', with neither the leading zero nor the type, and still has to be
  // recognised as 01#OV, which the history stored above names.
  send({ ...start, parameters: { ...start.parameters, recipeId: '1' } });
  await vi.waitFor(() => expect(isCooking()).toBe(true));
  await setStatus({ remainingTimeMM: '30' });
  const longer: CommandPayload = {
    ...buildCommand({ appliance, commandName: 'setParameters', definition: undefined }),
    parameters: { prTime: '35' },
  };
  send(longer);
  await vi.waitFor(async () => {
    await ask('durations', recipes.getAllPersonalizedHabitsDurationAction());
    const own = kept.getStoredPersonalizedHabitsRecipes(state())[macAddress]?.items.find(({ id }) => id === '01#OV');
    // The program was started with 50 and has 30 left, so 20 have passed; with the 35 set anew,
    // the recipe takes 55.
    expect(own?.duration).toBe(20 + 35);
  });

  // With the probe the core ends it, at any time before that.
  const accepted = of(appliancesSlice.actions.commandAccepted({ macAddress, command: longer }));
  // Asks the epic directly what it makes of an accepted command, without sending one to the oven.
  // toArray turns silence into an empty list that can be compared.
  const asked = () => lastValueFrom(ownTimeEpic.answer(accepted, state, state).pipe(toArray()));
  expect(await asked()).toHaveLength(1);
  await setStatus({ tempSelEmployedProbe1: '62' });
  await vi.waitFor(async () => expect(await asked()).toEqual([]));
});

test('a hob is told the phases of a recipe for the portions that it cooks', async () => {
  await open('IH');
  await ask('coilConfiguration', hob.retrieveCoilConfig({ recipeIds: ['60#IH'], portion: 8 }));
  // The values are texts, and a power of '0' is kept as a value of its own rather than left out.
  expect(selectors.coilConfigSelector(state())['60#IH']).toMatchObject({
    prPhase1_Power: '8',
    prPhase2_Time: '150',
    prPhase3_Power: '0',
  });
});

test('a guided answer joins the choices of its own family only', async () => {
  await open('OV');
  const MW = { selectedOptions: { foodCategory: 'FISH' } };
  const selectedOptions = { technique: 'ROASTING', foodCategory: 'BEEF' };
  dispatch(recipes.storeGuidedCooking({ MW, OV: { selectedOptions } }));
  await ask('guidedCooking', recipes.retrieveGuidedCooking({ applianceType: 'OV', ...selectedOptions }));
  const record = kept.guidedCookingSelector(state());
  // The choices of MW come back unchanged, and those of OV remain next to what the answer has
  // added.
  expect(record).toEqual({ MW, OV: expect.objectContaining({ selectedOptions }) });
  // A second key proves that the answer was stored, since selectedOptions was there before.
  expect(Object.keys(record.OV ?? {}).length).toBeGreaterThan(1);
});

// No payload or null fields are a valid answer. Values of the wrong kind, such as a text for
// cookingLevels or a list for suggestedCycle, make the request fail.
test.each([
  [{}, 'done'],
  [{ payload: { cookingLevels: null, probe: null, suggestedCycle: null } }, 'done'],
  [{ payload: { cookingLevels: 'RARE' } }, 'failed'],
  [{ payload: { suggestedCycle: [] } }, 'failed'],
])('the guided answer %j ends as %s, and leaves the choices alone', async (body, end) => {
  await open('IH');
  const record = { IH: { selectedOptions: { subCategory: 'PASTA' } } };
  dispatch(recipes.storeGuidedCooking(record));
  const send = globalThis.fetch;
  const answering = vi
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address, options) =>
      typeof address === 'string' && address.endsWith('guided-cooking') ? Response.json(body) : send(address, options),
    );
  onTestFinished(() => answering.mockRestore());
  expect(await ask('guidedCooking', recipes.retrieveGuidedCooking({ applianceType: 'IH' }))).toBe(end);
  expect(kept.guidedCookingSelector(state())).toEqual(record);
});

test('a dish is removed by the position of its shelf, and a restored ingredient gets its former place', async () => {
  const macAddress = await open('OV');
  for (const idRef of ['a', 'b', 'a'])
    dispatch(
      recipes.storeRecipeMultilevelCookingRecipesSession({
        macAddress,
        recipe: { idRef, title: '', selectedPortions: 4 },
      }),
    );
  // The same dish lies on two shelves: removing it by its id would take both, while position 0
  // takes just the first.
  dispatch(recipes.deleteStoredRecipeMultilevelCookingRecipesSession(0));
  expect(kept.getMultilevelCookingRecipesSession(state())[macAddress]?.map(({ idRef }) => idRef)).toEqual(['b', 'a']);
  await open('MW');
  // Resets the session of the active appliance, which is MW here, so the oven's two dishes stay.
  dispatch(recipes.resetMultilevelCookingSessionAction());
  expect(kept.getMultilevelCookingRecipesSession(state())[macAddress]).toHaveLength(2);
  await open('OV');
  dispatch(recipes.resetMultilevelCookingSessionAction());
  // The oven's entry disappears altogether instead of staying as an empty list.
  expect(kept.getMultilevelCookingRecipesSession(state())).toEqual({});

  const { actions: snap, selectors: snapped } = snapAndCookSlice;
  dispatch(snap.storeIngredient({ id: 1, label: 'egg', uri: 'photo' }));
  // Index 0 puts the leek before the egg, which was stored earlier. The index is just a position
  // and isn't kept in the ingredient.
  dispatch(snap.storeIngredient({ id: 2, label: 'leek', uri: '', index: 0 }));
  dispatch(snap.updateIngredientName({ id: 1, newName: 'eggs' }));
  expect(snapped.getIngredients(state())).toEqual([
    { id: 2, label: 'leek', uri: '' },
    { id: 1, label: 'eggs', uri: 'photo' },
  ]);
});

test('an oven’s pages go on after a page of another appliance, with what they showed and what was chosen', async () => {
  const known = () => [selectors.getRecipeDetail(state())?.title, kept.guidedCookingSelector(state()).OV];
  await open('OV');
  await ask('recipeDetail', hob.retrieveRecipeDetail({ id: '24#OV' }));
  dispatch(recipes.storeGuidedCooking({ OV: { selectedOptions: { foodCategory: 'MEAT' } } }));
  const before = known();
  // Makes sure that there is something to lose; comparing two empty states later would prove
  // nothing.
  expect(before).toEqual([expect.any(String), { selectedOptions: { foodCategory: 'MEAT' } }]);
  // Not awaited, so that the request can still be under way when the oven is left. The last check
  // reads what became of it.
  dispatch(hob.retrieveFilters());

  await open('WM');
  // While WM is active, the recipe, the choices and the request state are all hidden; opening the
  // oven again has to bring them back.
  expect([...known(), standing('recipeDetail')]).toEqual([undefined, undefined, undefined]);
  await open('OV');
  expect([...known(), standing('recipeDetail')]).toEqual([...before, 'done']);
  // Its response might have come meanwhile: the page may not wait for it.
  expect(standing('filters')).toBe('failed');
});

test('a later visit to the hob isn’t told of a start', async () => {
  await open('IH');
  dispatch(hob.toggleShowStartGuidedCookingNotification(true));
  await open('WM');
  await open('IH');
  // The flag was raised on the first visit and may not outlast the detour to WM.
  expect(selectors.getShowStartGuidedCookingNotification(state())).toBe(false);
});

test('photographed ingredients stay when another appliance is opened', async () => {
  await open('OV');
  // Opening an appliance doesn't clear the ingredients, so the test empties the list itself,
  // before and after.
  dispatch(snapAndCookSlice.actions.cleanAll());
  dispatch(snapAndCookSlice.actions.storeIngredient({ id: 1, label: 'egg', uri: 'photo' }));
  await open('IH');
  // Waits until the recipes belong to the hob, which shows that the switch has been handled.
  // Counting the ingredients earlier would prove nothing.
  await vi.waitFor(() =>
    expect(selectors.getRecipesOwner(state())).toBe(appliancesSlice.selectors.getActiveApplianceId(state())),
  );
  expect(snapAndCookSlice.selectors.getIngredients(state())).toHaveLength(1);
  dispatch(snapAndCookSlice.actions.cleanAll());
});

test('only an accepted start makes the recipe’s next step due', async () => {
  const macAddress = await open('OV');
  const id = '24#OV';
  const command = {
    ...buildCommand({
      appliance: { macAddress, applianceTypeName: 'OV' },
      commandName: 'startProgram',
      definition: undefined,
    }),
    recipeId: id,
  };
  // Merely notes step 3. Its number may not be given until a command with the same recipe id is
  // accepted; the failed one below changes nothing.
  dispatch(recipes.askForStep({ id, number: 3 }));
  dispatch(appliancesSlice.actions.commandFailed({ macAddress, command, problem: 'COMMAND_FAILED' }));
  expect(kept.getStartedStep(state(), id)?.number).toBeUndefined();
  dispatch(appliancesSlice.actions.commandAccepted({ macAddress, command }));
  expect(kept.getStartedStep(state(), id)?.number).toBe(3);
});

describe('a kettle’s timer', () => {
  // Clears repeatedly, because another notification can become active once the first is gone.
  const closePopups = () => {
    while (notificationsSlice.selectors.getActiveNotification(state()))
      dispatch(notificationsSlice.actions.clearActiveNotification());
  };
  // Runs after a failed test as well, so that neither fake timers nor open notifications reach the
  // next one.
  afterEach(() => {
    vi.useRealTimers();
    closePopups();
  });

  test('notifies at its own end, and not at that of a cancelled one, and lasts until somebody has read it', async () => {
    await open('OV');
    // The resolved value serves as the id of the notice, by which it is cancelled later.
    const show = vi.spyOn(localNotifications, 'show').mockResolvedValue('first');
    const cancel = vi.spyOn(localNotifications, 'cancel').mockResolvedValue();
    const kettle = { activeApplianceId: 'kettle' };
    const titles: (string | undefined)[] = [];
    // Records the told title at every change of the store, so that even a brief notification of
    // the first timer would be noticed.
    const stop = world.store.subscribe(() =>
      titles.push(notificationsSlice.selectors.getInfusionTimerOf(state(), 'kettle')?.recipeTitle),
    );
    // Switched after open, so that loading the logic still runs on real time.
    vi.useFakeTimers();

    dispatch(recipes.setInfusionTimer({ ...kettle, recipeTitle: 'Green tea', timerEnd: Date.now() + 2000 }));
    await vi.advanceTimersByTimeAsync(1000);
    dispatch(recipes.deleteInfusionTimer(kettle));
    // One notice was shown, and the same one was cancelled, a second before its end.
    expect([show.mock.calls.length, cancel.mock.calls]).toEqual([1, [['first']]]);
    dispatch(recipes.setInfusionTimer({ ...kettle, recipeTitle: 'Chai', timerEnd: Date.now() + 4000 }));
    // Four seconds have now passed since the first timer was set. It was due after two, whereas
    // Chai is due after five and has to be running still.
    await vi.advanceTimersByTimeAsync(3000);
    expect(kept.getInfusionTimer(state()).kettle?.recipeTitle).toBe('Chai');

    await vi.advanceTimersByTimeAsync(1000);
    stop();
    // The first title told is Chai, so Green tea never was. The timer outlives its end and goes
    // when its notification is closed.
    expect([kept.getInfusionTimer(state()).kettle?.recipeTitle, titles.find(Boolean)]).toEqual(['Chai', 'Chai']);
    closePopups();
    expect(kept.getInfusionTimer(state())).toEqual({});
  });

  test('that ended while the phone slept is told when it wakes', async () => {
    await open('OV');
    const told = () => notificationsSlice.selectors.getInfusionTimerOf(state(), 'kettle')?.recipeTitle;
    const seen = new Set<string | undefined>();
    const stop = world.store.subscribe(() => seen.add(told()));
    vi.useFakeTimers();
    const timerEnd = Date.now() + 5 * MINUTE_MS;
    dispatch(recipes.setInfusionTimer({ activeApplianceId: 'kettle', recipeTitle: 'Chai', timerEnd }));
    await vi.advanceTimersByTimeAsync(1000);
    expect(seen).not.toContain('Chai');
    // Timers of a sleeping phone stand still, but its clock goes on.
    vi.setSystemTime(timerEnd);
    // One second of fake time has to suffice. A single timeout over the five minutes would still
    // be waiting, so the end must be found by comparing the clock with timerEnd.
    await vi.advanceTimersByTimeAsync(1000);
    stop();
    expect(seen).toContain('Chai');
  });

  test('that ended this morning is gone without a word', async () => {
    await open('OV');
    const told: (string | undefined)[] = [];
    const stop = world.store.subscribe(() =>
      told.push(notificationsSlice.selectors.getInfusionTimerOf(state(), 'kettle')?.recipeTitle),
    );
    // Nine hours after its end the timer is dropped in silence, unlike the one above, whose end
    // had only just passed.
    const morning = { activeApplianceId: 'kettle', recipeTitle: 'Chai', timerEnd: Date.now() - 9 * HOUR_MS };
    dispatch(recipes.setInfusionTimer(morning));
    await vi.waitFor(() => expect(kept.getInfusionTimer(state())).toEqual({}));
    stop();
    expect(told).not.toContain('Chai');
  });

  test('stays with its person, and calls nobody else', async () => {
    vi.spyOn(localNotifications, 'show').mockResolvedValue('chai');
    const cancel = vi.spyOn(localNotifications, 'cancel').mockResolvedValue();
    // Goes through a whole change of session: leaving, signing in, showing the home and loading
    // the cooking logic again.
    const enter = async (email: string) => {
      await world.store.dispatch(leaveSession());
      await world.store.dispatch(signIn(email, world.cloud.password));
      dispatch(sessionSlice.actions.homeShown());
      await world.store.loadLogic('cooking');
    };
    await open('OV');
    dispatch(
      recipes.setInfusionTimer({ activeApplianceId: 'kettle', recipeTitle: 'Chai', timerEnd: Date.now() + 9e5 }),
    );
    // The id of the notice has to be stored before the session ends, as it is needed to cancel the
    // notice later.
    await vi.waitFor(() => expect(kept.getInfusionNotice(state(), 'kettle')).toBe('chai'));
    await enter(world.cloud.email);
    await vi.waitFor(() => expect(kept.getInfusionTimer(state()).kettle?.recipeTitle).toBe('Chai'));
    // The same person has come back, so the timer is still there and its notice stands.
    expect(cancel).not.toHaveBeenCalledWith('chai');

    // For another person the notice is cancelled by its id, and the timer is gone from the store.
    await enter('single@kuv.example');
    await vi.waitFor(() => expect(cancel).toHaveBeenCalledWith('chai'));
    expect(kept.getInfusionTimer(state())).toEqual({});
    await enter(world.cloud.email);
    // Waits until the first person's oven is known again, so that the next test can open it.
    await vi.waitFor(() => expect(world.applianceOf('OV')).toBeDefined());
  });

  test('that was started in the demo calls nobody after it', async () => {
    await open('OV');
    vi.spyOn(localNotifications, 'show').mockResolvedValue('tea');
    const cancel = vi.spyOn(localNotifications, 'cancel').mockResolvedValue();
    dispatch(demoSlice.actions.setDemo(true));
    dispatch(sessionSlice.actions.homeShown());
    dispatch(
      recipes.setInfusionTimer({ activeApplianceId: 'kettle', recipeTitle: 'Chai', timerEnd: Date.now() + 9e5 }),
    );
    await vi.waitFor(() => expect(kept.getInfusionNotice(state(), 'kettle')).toBe('tea'));
    // Leaving the demo has to cancel the notice, although the timer was set to 9e5 ms, which is 15
    // minutes, just before.
    await world.store.dispatch(stopDemoMode());
    await vi.waitFor(() => expect(cancel).toHaveBeenCalledWith('tea'));
  });
});

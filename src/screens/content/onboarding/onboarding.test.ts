/*
 * Runs presses on appliances and requests for features against a test cloud and a real store, and
 * checks which pages they open and in which order. Navigation is mocked: each name passed to
 * `navigate` is added to `opened`, and the last one counts as the current route. A test can
 * therefore move the person on by pushing a name itself. Much of the loading goes on after a press
 * has resolved, so tests wait for the list or the stored state before they go on.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openFamilySharing } from '@/account/family/openFamilySharing';
import { personalValue } from '@/account/session/personalStorage';
import { endWaiting } from '@/app/core/awaitOpening';
import { HOUR_MS } from '@/app/core/durations';
import { NavigationService } from '@/app/core/NavigationService';
import { doneTutorials } from '@/app/frame/tutorials/doneTutorials';
import type { Appliance } from '@/appliances/model/Appliance';
import type { Phase } from '@/appliances/model/phases/Phase';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { firstOvenTutorial } from '@/screens/appliance-dashboard/dashboards/ovens/walkthroughs/firstOvenTutorial';
import { openOnboarding } from '@/screens/support/openOnboarding';
import { storage } from '@/platform/storage/storage';
import { HttpService } from '@/services/HttpService';
import { endFaults } from '../../../../cloud/test/controlOf';
import { withCloud } from '../../../../cloud/test/withCloud';
import { openAppliance } from '../tutorials/openAppliance';
import { retrieveApplianceOnboarding, retrieveOnboardingByEventCode } from './onboardingLoaders';
import { checkIfOnboardingShowed, getOnboarding, setOnboardingShowed, storeOnboarding } from './Onboardings';

const world = withCloud();
const DASHBOARD = 'ApplianceDashboardWithTab';
let opened: string[] = [];

beforeEach(async () => {
  opened = [];
  // Onboardings are kept in storage, so without this a test would find those that an earlier one
  // had stored.
  await personalValue('onboardings').set(undefined);
  vi.spyOn(NavigationService, 'navigate').mockImplementation((name) => void opened.push(name));
  vi.spyOn(NavigationService, 'getCurrentRouteName').mockImplementation(() => opened.at(-1));
  // The helpers take an appliance from the world and open it through the store, so the store's
  // list has to be loaded first.
  await vi.waitFor(() => expect(appliancesSlice.selectors.isListLoaded(world.store.getState())).toBe(true));
});
afterEach(async () => {
  // One of the distractions sets the clock ahead, and `disturb` leaves faults in the cloud that a
  // test may not have used up. Both would reach into the next test.
  vi.useRealTimers();
  vi.restoreAllMocks();
  await endFaults(world.cloud.url);
});

/**
 * Gives up what was awaited before it asks for the appliance, as any touch on a page does. A press
 * on something else thus cancels an opening that is still loading.
 */
const press = (macAddress: string) => {
  endWaiting();
  return world.store.dispatch(openAppliance(macAddress));
};

async function open(type: string) {
  const { macAddress } = world.applianceOf(type);
  // No page is drawn here that could activate its appliance. Without this the loader wouldn't find
  // the appliance in front and would hold its onboarding back.
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(macAddress));
  await press(macAddress);
  return macAddress;
}

/** Returns a function that lists the requests for onboardings since. */
function watchRequests() {
  // The spy has no implementation of its own, so requests still reach the cloud. The returned
  // function reads the calls when it's invoked, so one watch can be counted several times.
  const fetched = vi.spyOn(globalThis, 'fetch');
  return () =>
    fetched.mock.calls.filter(([address]) => typeof address === 'string' && address.includes('/onboarding?'));
}

test("the dashboard doesn't wait for its onboarding, which is asked for without tokens and only once", async () => {
  const asked = watchRequests();
  await open('RVC');
  // The press has resolved with the dashboard alone; the onboarding follows on top of it once its
  // answer is there.
  expect(opened).toEqual([DASHBOARD]);
  await vi.waitFor(() => expect(opened).toEqual([DASHBOARD, 'Onboarding']));
  expect(asked()[0]?.[1]?.headers).toEqual({});

  await setOnboardingShowed('RVC_FIRST_STEPS');
  await open('RVC');
  const washer = await open('WD');
  // The answer is stored after the dashboard has opened. Pressing again before that could send a
  // second request. An appliance without an onboarding counts as shown from then on.
  await vi.waitFor(async () => expect(await checkIfOnboardingShowed(washer)).toBe(true));
  await open('WD');
  expect(opened.slice(2)).toEqual([DASHBOARD, DASHBOARD, DASHBOARD]);
  // Four openings make two requests, one for each of the two appliances.
  expect(asked()).toHaveLength(2);
  // It outlives a sign-out, so it doesn't say what somebody owns.
  expect(JSON.stringify(await personalValue('onboardings').get())).not.toContain(washer);
});

test('the onboarding also comes when its answer is faster than the dashboard is drawn', async () => {
  const { macAddress } = world.applianceOf('RVC');
  // With no active appliance, only the parameters of the current route can tell which one the
  // dashboard is about. That is why this test uses `press`, as `open` would activate the
  // appliance.
  world.store.dispatch(appliancesSlice.actions.setActiveApplianceId(null));
  const getCurrentRoute = () => ({ params: vi.mocked(NavigationService.navigate).mock.lastCall?.[1] });
  vi.spyOn(NavigationService, 'getNavigation').mockReturnValue({ getCurrentRoute } as never);
  await press(macAddress);
  await vi.waitFor(() => expect(opened).toEqual([DASHBOARD, 'Onboarding']));
});

/** An oven whose record lacks its version, and whose walkthrough is done. */
async function addOven() {
  await doneTutorials.setTutorialDone('OV_ZT4_Walkthrough');
  const wish = { email: world.cloud.email, model: 'OV-zt4', seriesVersion: '' };
  const { macAddress } = await world.control<Appliance>('appliances', wish);
  const { getAppliance, getCommandsOf } = appliancesSlice.selectors;
  // The oven was created in the cloud only, so the store has to fetch its list again to know it.
  world.store.dispatch(appliancesSlice.actions.retrieveAppliances());
  await vi.waitFor(() => expect(getAppliance(world.store.getState(), macAddress)).toBeDefined());
  // A precondition for the tests that use this oven: its commands aren't known yet, so opening it
  // has to wait.
  expect(getCommandsOf(world.store.getState(), macAddress)).toBeUndefined();
  return macAddress;
}

test('an oven whose record lacks its version waits for the model’s, so that its introduction is shown once', async () => {
  const [oven, other] = [await addOven(), await addOven()];
  // Who presses another one meanwhile wants that.
  await Promise.all([oven, other].map(press));
  expect(opened).toEqual([DASHBOARD]);
  expect(vi.mocked(NavigationService.navigate).mock.lastCall).toEqual([
    DASHBOARD,
    expect.objectContaining({ activeApplianceId: other }),
  ]);
});

test('an oven without a connection has its introduction at once', async () => {
  // The cloud doesn't know this address, so the walkthrough has to follow from the record itself.
  const oven = { macAddress: 'unknown to the cloud', connectivity: 'none' } as Appliance;
  expect(await firstOvenTutorial(oven)).toBe('OV_OnlyContent_Walkthrough');
});

/**
 * Each entry has the words for the test's title and the act itself. The last one fakes only
 * `Date`, so timers and requests go on while the clock jumps an hour ahead.
 */
const distractions = [
  ['uses the page', endWaiting],
  ['has moved on', () => opened.push('MyAppliances')],
  ['has put the phone away', () => vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + HOUR_MS })],
] as const;

test.each(distractions)('an onboarding that loads once the person %s is shown at the next opening', async (_, act) => {
  const robot = await open('RVC');
  act();
  // A copy, as `opened` goes on growing. After 'has moved on' it holds the dashboard and
  // 'MyAppliances', so four names are expected in the end.
  const before = [...opened];
  await vi.waitFor(async () => expect(await getOnboarding(robot)).not.toBeNull());
  // A new request would fail now, so the onboarding at the second opening can only be the stored
  // one.
  await disturb({ status: 500 });
  await open('RVC');
  await vi.waitFor(() => expect(opened).toEqual([...before, DASHBOARD, 'Onboarding']));
});

const askForFeature = (forceVisualization = false) => {
  endWaiting();
  return world.store.dispatch(
    retrieveOnboardingByEventCode({
      eventCode: 'WIDGET_FOOD_LOCATOR',
      screenAfterOnboarding: 'HubFoodLocator',
      forceVisualization,
    }),
  );
};
const disturb = (fault: object) => world.control('faults', { path: 'onboarding', ...fault });

test('a feature opens after its onboarding, or if that fails, and the help can show it again', async () => {
  // The first request fails and leads straight to the feature. Nothing is stored then, so the
  // second asks again and shows the onboarding. Once that is marked as shown, the third goes to
  // the feature, and the forced one shows the onboarding again.
  await disturb({ status: 500 });
  await askForFeature();
  await askForFeature();
  await setOnboardingShowed('WIDGET_FOOD_LOCATOR');
  await askForFeature();
  // One that was shown may have changed since.
  const asked = watchRequests();
  await askForFeature(true);
  expect(asked()).toHaveLength(1);
  expect(opened).toEqual(['HubFoodLocator', 'Onboarding', 'HubFoodLocator', 'Onboarding']);
});

test("a feature doesn't wait long for its onboarding", async () => {
  // Longer than the 2000 ms for which the loader waits, so the feature opens without its
  // onboarding.
  await disturb({ delayMs: 4000 });
  await askForFeature();
  expect(opened).toEqual(['HubFoodLocator']);
});

test('who presses again what is still loading doesn’t wait longer, and it opens once', async () => {
  const oven = await addOven();
  for (const [ask, page] of [
    [askForFeature, 'Onboarding'],
    [() => press(oven), DASHBOARD],
  ] as const) {
    opened = ['Home'];
    // Both are started before either is awaited. The page has to be there after the first alone,
    // and must not come again with the second.
    const [first, second] = [ask(), ask()];
    await first;
    expect(opened).toContain(page);
    await second;
    expect(opened).toEqual(['Home', page]);
  }
});

test.each(distractions)('nothing opens late once the person %s', async (_, act) => {
  const oven = await addOven();
  for (const ask of [askForFeature, () => press(oven)]) {
    opened = ['Home'];
    const asking = ask();
    // Acts while the request is under way. With the clock, the second round adds a further hour,
    // as `Date.now()` is read at each call.
    act();
    const before = [...opened];
    await asking;
    expect(opened).toEqual(before);
  }
});

test('nothing opens if the person presses something else while the phone reads what it has stored', async () => {
  const { macAddress: id } = world.applianceOf('WD');
  await storeOnboarding(id, { eventCode: 'WM_FIRST_STEPS', steps: [] });
  opened = ['Home'];
  // Kept before the spy replaces it, so that the mock can still read the real value.
  const { getItem } = storage;
  vi.spyOn(storage, 'getItem').mockImplementation((key) => {
    // Every read from storage now counts as a moment in which the person pressed something else.
    // Each of the three openings below has to notice that after its read.
    endWaiting();
    return getItem(key);
  });
  await press(id);
  await openOnboarding({ id }, { retrieveApplianceOnboarding, retrieveOnboardingByEventCode });
  await openFamilySharing();
  expect(opened).toEqual(['Home']);
});

test('an appliance that opened without an introduction doesn’t do so later with one from the help', async () => {
  const { macAddress, applianceTypeName: applianceType, series, brand } = world.applianceOf('WD');
  await open('WD');
  await vi.waitFor(async () => expect(await checkIfOnboardingShowed(macAddress)).toBe(true));
  // Without `params` this is a request from the help, not a first access on the dashboard.
  const asking = world.store.dispatch(retrieveApplianceOnboarding({ macAddress, applianceType, series, brand }));
  opened.push('MyAppliances');
  await asking;
  expect(opened).toEqual([DASHBOARD, 'MyAppliances']);
  // The help has stored an onboarding for this appliance. It stays marked as shown because it was
  // so before the request.
  expect(await checkIfOnboardingShowed(macAddress)).toBe(true);

  expect(await getOnboarding(macAddress)).not.toBeNull();
  // A stored onboarding only holds for the language in which it was loaded.
  vi.spyOn(HttpService.getInstance(), 'getLocalLanguage').mockReturnValue('it');
  expect(await getOnboarding(macAddress)).toBeNull();
});

test('an appliance that nobody has opened yet still opens with its introduction after a look into the help', async () => {
  const { macAddress, applianceTypeName: applianceType, series, brand } = world.applianceOf('RVC');
  // Nobody has opened this appliance, so the loader doesn't mark what it stores as shown, and the
  // first opening still has it to show.
  const asking = world.store.dispatch(retrieveApplianceOnboarding({ macAddress, applianceType, series, brand }));
  opened.push('MyAppliances');
  await asking;
  await open('RVC');
  await vi.waitFor(() => expect(opened).toEqual(['MyAppliances', DASHBOARD, 'Onboarding']));
});

test('an oven that heats opens without an introduction, which comes the next time', async () => {
  const { macAddress } = world.applianceOf('OV');
  const setStatus = (status: Phase) =>
    world.store.dispatch(appliancesSlice.actions.storeApplianceStatus({ macAddress, status }));
  // Set in the store directly. While the oven is cooking, its dashboard opens without the
  // walkthrough; once it's ready, the walkthrough comes instead.
  setStatus('COOKING');
  await open('OV');
  setStatus('READY');
  await open('OV');
  expect(opened).toEqual([DASHBOARD, 'OVWalkthrough']);
});

test('a laundry centre that dries opens at once, also while its washer has a fault', async () => {
  const { macAddress } = await world.control<Appliance>('appliances', { email: world.cloud.email, model: 'LC' });
  await world.control(`appliances/${macAddress}/status`, { WMerrors: '04', TDmachMode: '2' });
  world.store.dispatch(appliancesSlice.actions.retrieveAppliances());
  const status = () => appliancesSlice.selectors.getStatusOf(world.store.getState(), macAddress);
  // The fault covers the running dryer in the overall status, so that status alone can't tell that
  // the appliance is busy.
  await vi.waitFor(() => expect(status()).toBe('ERROR'));
  // Deliberately not awaited: the dashboard has to be open before the dispatch returns.
  void press(macAddress);
  expect(opened).toEqual([DASHBOARD]);
});

test('a walkthrough comes before the dashboard until it is done', async () => {
  await open('AW');
  await doneTutorials.setTutorialDone('ATW_Walkthrough');
  const heatPump = await open('AW');
  // Waits until loading in the background is over, so that an onboarding on top of the dashboard
  // would show up in the list.
  await vi.waitFor(async () => expect(await checkIfOnboardingShowed(heatPump)).toBe(true));
  expect(opened).toEqual(['ATWWalkthrough', DASHBOARD]);
});

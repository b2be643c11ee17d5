/*
 * Follows a link from its address to the page it opens. `prepareDeeplink` splits the address into
 * route and parameters; `navDeepLink` opens the page at once, or keeps the link until a sign-in,
 * the appliances or the widgets are there. Every test gets a new store with the link epics and
 * imitates those events by dispatching their actions. The mocked `navigate` records what was
 * opened, and since kept links open a tick later, tests call `settled` before they look.
 */
import { Linking } from 'react-native';
import { firstValueFrom } from 'rxjs';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { SecureRecord } from '@/account/session/SecureRecord';
import { authSlice } from '@/account/state/authSlice';
import { awaitOpening } from '@/app/core/awaitOpening';
import { NavigationService } from '@/app/core/NavigationService';
import { openAddress } from '@/app/core/openAddress';
import { Screen } from '@/app/core/Screen';
import { sessionStarted } from '@/app/core/session';
import { addTexts } from '@/app/core/translate';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import type { Appliance } from '@/appliances/model/Appliance';
import { linkEpics } from '@/appliances/modules/linkEpics';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { AVAILABLE_WIDGET_ID } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { analyticsSlice } from '@/app/frame/analytics/state/analyticsSlice';
import { deepLinkEpics } from './deepLinkEpics';
import { handleLinks } from './handleLinks';
import { DeepLinkBaseUrl } from '@/app/frame/navigation/model/DeepLinkBaseUrl';
import { prepareDeeplink } from '@/app/frame/navigation/model/prepareDeeplink';
import { navDeepLink } from './navDeepLink';
import { promoLinkOpened } from './promoDeepLinks';

// The rules of the query: a name without '=' gets '', a repeated name collects its values in a
// list, and '+' and '%20' are both spaces. Only the first '=' separates, so `sum=1%2B1=2` gives
// '1+1=2'. A second '?' ends the query, a `link` parameter replaces the outer address, and a value
// that can't be decoded stays as written.
test.each([
  ['kuv://Profile', 'Profile', {}],
  ['kuv://Profile?', 'Profile', {}],
  ['Profile?a=1&b', 'Profile', { a: '1', b: '' }],
  ['kuv://Profile?a=1&a=2&a=3', 'Profile', { a: ['1', '2', '3'] }],
  ['kuv://Profile?first+name=Ada%20L&sum=1%2B1=2', 'Profile', { 'first name': 'Ada L', sum: '1+1=2' }],
  ['kuv://Profile?a=1?b=2', 'Profile', { a: '1' }],
  ['https://page.example/?link=kuv://Profile?a=1', 'Profile', { a: '1' }],
  ['kuv://Profile?a=%E0%A4%A', 'Profile', { a: '%E0%A4%A' }],
])('%s is read', (url, route, params) => {
  expect(prepareDeeplink(url)).toEqual({ route, params });
});

/**
 * The only appliance in most tests: links that ask for type WD or for 'aa-01' find it, while those
 * for TD find none.
 */
const WASHER: Appliance = {
  macAddress: 'aa-01',
  applianceTypeName: 'WD',
  lastShadow: { parameters: { dvMode: { parNewVal: '1', lastUpdate: '' } } },
};
let store: KuvStore;
const navigate = vi.spyOn(NavigationService, 'navigate');
// `push` is passed on to `navigate`, so a single mock records every page, whichever way it was
// opened.
vi.spyOn(NavigationService, 'push').mockImplementation((...page) => NavigationService.navigate(...page));
const open = (url: string) => navDeepLink({ url, isAppOpen: true });
/**
 * Waits 5 ms of real time, longer than the `timer(0)` of the epics. Tests that expect nothing to
 * open need it too, or they would pass before the link had a chance.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 5));

beforeEach(() => {
  store = createKuvStore();
  store.register([
    {
      name: 'test',
      slices: [authSlice, demoSlice, appliancesSlice, widgetsSlice, analyticsSlice],
      epics: [...deepLinkEpics, ...linkEpics],
    },
  ]);
  // The spies live as long as the module, so the calls of the previous test must be forgotten
  // here.
  navigate.mockReset();
});

describe('a signed-in person', () => {
  beforeEach(() => {
    // Makes 'TEST.FAULT' a known text key. A link may name such a key as title, while a title in
    // free words is dropped.
    addTexts({ 'TEST.FAULT': 'Turn off the tap' });
    store.dispatch(authSlice.actions.setLoggedIn(true));
    store.dispatch(appliancesSlice.actions.storeAppliances([WASHER]));
  });

  // Pages opened by a link get this mark. It's set by the app: `fromDeepLink=no` in an address
  // doesn't change it.
  const marked = { fromDeepLink: true };
  const dashboard = ['ApplianceDashboardWithTab', { macAddress: 'aa-01' }];
  // The second column holds the arguments of the first `navigate` call, or undefined if nothing
  // may open. Nothing opens for a foreign host, an unknown or excluded page, or an appliance that
  // isn't the person's. 'toString' is there because every object has a property of that name, so a
  // plain lookup would take it for a page. Links to a dashboard end in the same call whether they
  // give a type, a series or an address, and lose further parameters such as `tab`.
  test.each<[url: string, opened: unknown[] | undefined]>([
    ['kuv://Help', ['Help', marked]],
    ['https://app.kuv.example/Help/?topic=wifi', ['Help', { topic: 'wifi', ...marked }]],
    ['kuv://Help?screen=MqttTest&params=x&fromDeepLink=no', ['Help', marked]],
    // Anybody can write a link: it sends no file, and says nothing in the app's name.
    [
      'kuv://LabelInventoryNewItemDetails?imagePath=file%3A%2F%2F%2Fa&isWidget=1',
      ['LabelInventoryNewItemDetails', { isWidget: '1', ...marked }],
    ],
    [
      'kuv://ApplianceHelp?title=Call%20us&header=a&header=b&errorCode=Call%20us&category=c',
      ['ApplianceHelp', { category: 'c', ...marked }],
    ],
    [
      'kuv://ApplianceHelp?title=TEST.FAULT&errorCode=E07&errorCode=E08&errorCodesHex=Call%20us',
      ['ApplianceHelp', { title: 'TEST.FAULT', errorCode: ['E07', 'E08'], ...marked }],
    ],
    ['kuv://OutDatedAppBlockScren', undefined],
    ['kuv://ApplianceConnectionStatusWaiting', undefined],
    ['kuv://AlexaAuthConfirmationView?state=s', ['AlexaAuthConfirmationView', { request_state: 's', ...marked }]],
    ['kuv://ApplianceDashboard?applianceType=WD', dashboard],
    ['kuv://ApplianceDashboard?series=vesko', dashboard],
    ['kuv://ApplianceDashboard?macAddress=aa-01&tab=x', dashboard],
    ['kuv://Maintenance?macAddress=aa-01', ['Maintenance', { macAddress: 'aa-01', ...marked }]],
    ['kuv://Maintenance?macAddress=somebody-elses', undefined],
    ['kuv://ApplianceDashboardWithTab', undefined],
    ['kuv://ApplianceDashboard?applianceType=TD', undefined],
    ['https://evil.example/Help', undefined],
    ['kuv://MqttTest', undefined],
    ['kuv://NoSuchHelp', undefined],
    ['kuv://toString', undefined],
    ['kuv://Ciam', undefined],
    ['', undefined],
  ])('who opens %s', async (url, opened) => {
    const isAwaited = awaitOpening('another page');
    open(url);
    await settled();
    expect(navigate.mock.calls[0]).toEqual(opened);
    // Once a link has opened a page, the wait for 'another page' must be over. In rows where
    // nothing opens, the left side is already false and the wait isn't checked.
    expect(!!opened && isAwaited()).toBe(false);
  });

  test.each([
    ['kuv://Deals', 'Deals'],
    ['https://app.kuv.example/', 'MyAppliances'],
    ['kuv://promo', 'MyAppliances'],
  ])('opening a promotion by %s stores it first, and passes no parameters to the screen', (address, screen) => {
    const dispatch = vi.spyOn(store, 'dispatch');
    open(`${address}?campaignSlug=spring-24&spaceSlug=home`);
    expect(dispatch).toHaveBeenCalledWith(promoLinkOpened({ campaignSlug: 'spring-24', spaceSlug: 'home' }));
    // There was no `settled` before this: for a signed-in person the page opens within the call
    // itself. The slugs reach the store only, so the screen gets an empty object.
    expect(navigate.mock.calls).toEqual([[screen, {}]]);
  });
});

test('a link waits for the sign-in, and if it contains an appliance, for the list of appliances', async () => {
  open('kuv://ApplianceDashboard?applianceType=WD');
  store.dispatch(authSlice.actions.setLoggedIn(true));
  store.dispatch(sessionStarted());
  await settled();
  // Signed in and with a session, but without the list it's unknown whether the person has a WD,
  // so the link still waits.
  expect(navigate).not.toHaveBeenCalled();
  store.dispatch(appliancesSlice.actions.storeAppliances([WASHER]));
  await settled();
  // A second list must not open the link again, which `toHaveBeenCalledOnce` checks below.
  store.dispatch(appliancesSlice.actions.storeAppliances([WASHER]));
  await settled();
  expect(navigate).toHaveBeenCalledOnce();
});

test('a link to the app inside its contents opens its page, and any other the device’s browser', async () => {
  const openUrl = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  store.dispatch(authSlice.actions.setLoggedIn(true));
  // Registers the handling of the app's own links with `openAddress`; the first two addresses
  // depend on it.
  handleLinks.forEach((contribution) => contribution.bring());
  const addresses = [
    'kuv://Help',
    `${DeepLinkBaseUrl.Web}Help`,
    `${DeepLinkBaseUrl.Web}terms`,
    'https://other.example/Help',
  ];
  for (const address of addresses) await openAddress(address);
  expect(navigate).toHaveBeenCalledTimes(2);
  // The first two addresses are pages and the last two go to the browser. 'terms' is among these
  // although it has the app's own web address, because no page belongs to it. `flat` turns the
  // calls [[a], [b]] into [a, b].
  expect(openUrl.mock.calls.flat()).toEqual(addresses.slice(2));
});

test('a link to a widget waits for the home, which brings the widgets', async () => {
  store.dispatch(authSlice.actions.setLoggedIn(true));
  open('kuv://ApplianceDashboard?widget=stains');
  store.dispatch(appliancesSlice.actions.storeAppliances([WASHER]));
  await settled();
  expect(navigate).not.toHaveBeenCalled();
  const stains = { id: '1', name: AVAILABLE_WIDGET_ID.STAINS, default: false, createdAt: '' };
  // The widgets must be stored before the home is marked as initialised, because that action makes
  // the epic try the link again.
  store.dispatch(widgetsSlice.actions.saveWidgets([stains]));
  store.dispatch(appliancesSlice.actions.setHomeInitialised(true));
  await settled();
  expect(navigate.mock.calls).toEqual([[Screen.HubStainsWidget, { widgetId: stains }]]);
});

test.each([
  ['an hour later', undefined, 61],
  ['for somebody else', 'eva', 1],
])('a link whose appliance never came is not opened %s', async (_, next, minutes) => {
  // The account is set before the login flag, so that at the moment of signing in it's already
  // known who the person is.
  const enter = (sfPersonAccountId: string) => {
    store.dispatch(authSlice.actions.setUserInfoData({ sfPersonAccountId } as never));
    store.dispatch(authSlice.actions.setLoggedIn(true));
  };
  enter('anna');
  open('kuv://ApplianceDashboard?applianceType=WD');
  // Stops the clock at a later time: 61 minutes are 3,660,000 ms, just over an hour. The other row
  // moves it by one minute only, so that nothing but the change of person can be the reason there.
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  if (next) enter(next);
  store.dispatch(appliancesSlice.actions.storeAppliances([WASHER]));
  await settled();
  // Restored before the expectation, so that a failure doesn't leave later tests with a stopped
  // clock.
  vi.mocked(Date.now).mockRestore();
  expect(navigate).not.toHaveBeenCalled();
});

test('a link is kept during a sign-in outside the app, and is then opened once', async () => {
  // Opens the same stored record that the link code uses, so the test can look into it and fill
  // it.
  const kept = new SecureRecord<{ url: string; at: number }>('kuv.link');
  // Returns the number of pages opened so far, not only by this sign-in. The expected values below
  // are therefore running totals.
  const signIn = async () => {
    store.dispatch(authSlice.actions.setLoggedIn(true));
    store.dispatch(sessionStarted());
    await settled();
    return navigate.mock.calls.length;
  };
  open('kuv://Help');
  await settled();
  const link = await firstValueFrom(kept.load());
  expect(link?.url).toBe('kuv://Help');
  expect(await signIn()).toBe(1);
  // The record is removed on opening; otherwise the next start would open the link again.
  expect(await firstValueFrom(kept.load())).toBeUndefined();

  // As after a restart, when only the stored link is left.
  await firstValueFrom(kept.store(link));
  // The first sign-in opens the stored link and raises the total from 1 to 2. The second finds
  // nothing left and stays at 2.
  expect([await signIn(), await signIn()]).toEqual([2, 2]);
  // Two hours old, so it's too late to open and the total stays at 2.
  await firstValueFrom(kept.store({ url: 'kuv://Help', at: Date.now() - 2 * 60 * 60 * 1000 }));
  expect(await signIn()).toBe(2);
});

test.each([
  'FamilyInvitation?invitation=i1',
  'Deals?campaignSlug=spring&spaceSlug=home',
  'Maintenance?macAddress=mine',
])('the demo keeps %s, which needs an account, until the sign-in', async (link) => {
  const { setDemo } = demoSlice.actions;
  // The session of the real account, whose list has the appliance 'mine'. The demo's list has only
  // 'aa-01'.
  const startSession = async () => {
    store.dispatch(sessionStarted());
    store.dispatch(appliancesSlice.actions.storeAppliances([{ ...WASHER, macAddress: 'mine' }]));
    await settled();
  };
  // Pressed before the demo, and in it.
  for (const isInDemo of [false, true]) {
    navigate.mockReset();
    store.dispatch(setDemo(isInDemo));
    store.dispatch(appliancesSlice.actions.storeAppliances([WASHER]));
    open(`kuv://${link}`);
    store.dispatch(setDemo(true));
    store.dispatch(sessionStarted());
    await settled();
    // In the demo, each of the three links leads to 'FamilyInvitation' without parameters instead
    // of its own page. A link pressed before the demo opens nothing while it lasts.
    expect(navigate.mock.calls).toEqual(isInDemo ? [['FamilyInvitation', {}]] : []);

    store.dispatch(setDemo(false));
    store.dispatch(authSlice.actions.setLoggedIn(true));
    await startSession();
    // Looks at the last call, because the one made in the demo is still recorded.
    // 'Deals?campaignSlug=spring&spaceSlug=home' must have opened 'Deals'.
    expect(navigate.mock.lastCall?.[0]).toBe(link.split('?')[0]);
    // Both rounds share one store, so the second must begin signed out again, or its link wouldn't
    // have to wait.
    store.dispatch(authSlice.actions.setLoggedIn(false));
  }
});

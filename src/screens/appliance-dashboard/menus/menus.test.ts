/*
 * Tests the appliance menus through their registered definitions: what the bar and More offer,
 * what a press does and which command is sent. Most tests call menuOf, which loads a menu, builds
 * facts for it and returns the tabs and entries that would show. Tests of commands first get
 * appliances with appliancesOf, then press a button and read the last request from the store.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';
import { subsystems } from '@/app/shell/subsystems';
import { ApplianceType } from '@/appliances/model/ApplianceType';
import type { SECTION_ENUM } from '@/appliances/model/SECTION_ENUM';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { withCloud } from '../../../../cloud/test/withCloud';
import { startAirConditioner } from '../dashboards/climate/air-conditioner/airConditionerPower';
import { airPurifierSlice } from '../dashboards/climate/air-purifier/state/airPurifierSlice';
import { routeOfTab, shownTabs } from '../frame/model/shownTabs';
import type { MenuFacts, MenuType } from './model/ApplianceMenu';
import { applianceMenus } from './model/applianceMenus';
import { GenericApplianceMenu } from './model/GenericApplianceMenu';
import { generateShopLink, getCMShoppingLink } from './model/shopLinks';
import { shownSections } from './model/shownSections';
import { pressEntry } from './pressEntry';
import { newFeaturesOf } from './useNewFeatures';

const world = withCloud();
/**
 * Reads the store anew at each call, so that a test sees the effect of what it has just
 * dispatched.
 */
const state = () => world.store.getState();
const { actions, selectors } = appliancesSlice;
// Fake timers and spies of one test must not carry over to the next, which may need real loading
// and navigation.
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * What a test changes. record is merged into the appliance, flags lists the features that search
 * reports as on, own replaces values that the menu selects from the store, and the other fields
 * override facts by name.
 */
type Given = Partial<Omit<MenuFacts, 'appliance'>> & {
  record?: Partial<MenuFacts['appliance']>;
  flags?: SECTION_ENUM[];
  own?: object;
};

/** The menu of a type as the frame would show it. */
async function menuOf(type: MenuType, { record, flags = [], own, ...given }: Given = {}) {
  // Falls back to the generic menu when load gives nothing for the type.
  const menu = (await applianceMenus.load(type)) ?? GenericApplianceMenu;
  // The order of the spreads matters: values selected from the store come after the defaults, own
  // replaces those, and given wins over everything.
  const facts: MenuFacts = {
    appliance: type === 'PET' ? undefined : { macAddress: 'm', applianceTypeName: type, ...record },
    series: record?.seriesVersion ?? record?.series,
    reach: 'REACHABLE',
    isDemoMode: false,
    country: 'IT',
    language: 'it',
    unreadNotifications: 0,
    isOtaAvailable: false,
    hasNewHints: false,
    hasNewStatistics: false,
    // A test can replace this function as a whole, as the first one does to turn all flags on or
    // off.
    search: (section) => flags.includes(section),
    dispatch: world.store.dispatch,
    toast: vi.fn<MenuFacts['toast']>(),
    notify: { immersivePopup: () => {}, toastMessage: () => {} },
    showFeatureNotAvailableToast: vi.fn<() => void>(),
    ...menu.select?.(state()),
    ...own,
    ...given,
  };
  // Some may be undefined: a record with just the brand tresk gives ['tresk', undefined,
  // undefined].
  const traits = [record?.brand, record?.series, facts.series];
  const tabs = shownTabs(menu.tabs(facts), { hasBody: type !== 'PET', traits });
  const button = tabs.find(({ isActionButton }) => isActionButton);
  return { menu, facts, tabs, button, entries: shownSections(menu, facts).flat() };
}

// Runs each type with all flags on and then all off. The type is part of each compared pair, so
// that a failure names it.
test('every bar fits, begins with a dashboard and ends with More, and all that it offers leads to a page', async () => {
  const pages = new Set(subsystems.flatMap(({ screens }) => Object.keys(screens ?? {})));
  for (const type of [...Object.values(ApplianceType), 'AC_GROUP', 'PET'] as const) {
    for (const hasAll of [true, false]) {
      const { tabs, entries } = await menuOf(type, { search: () => hasAll, record: { brand: 'pelva' } });
      const names = tabs.map(({ name }) => name);
      const first = type === 'PET' ? 'PetDashboard' : 'ApplianceDashboard';
      expect([type, names[0], tabs.at(-1)?.testID]).toEqual([type, first, 'MORE']);
      // Compares the number of distinct names with the number of tabs, capped at 5. Five distinct
      // names give 5 and 5; six distinct ones fail with 6 against 5, and five with one repeated
      // fail with 4 against 5.
      expect([type, new Set(names).size]).toEqual([type, Math.min(names.length, 5)]);

      // Entries with an address are left out, as they open a web page and their path isn't used as
      // a route.
      const routes = [
        ...tabs.map((tab) => tab.path ?? routeOfTab(tab)),
        ...tabs.flatMap(({ menuElements = [] }) => menuElements.map(({ navigation }) => navigation)),
        ...entries.filter(({ address }) => !address).map(({ path }) => path),
      ];
      // A missing route is no failure, since a tab may open none. The filter leaves the unknown
      // routes, so a failure lists them by name.
      expect([type, routes.filter((route) => route && !pages.has(route))]).toEqual([type, []]);
    }
  }
});

// Columns: the type, the changed facts, the name of the tab and whether it opens. The flag moves
// WM from AllPrograms to ProgramsListPage, while NC shows CabinetProgramList with it.
test.each<[MenuType, Given, RouteName, boolean]>([
  ['BL', { record: { series: 'kivra7' } }, 'KsdaRecipesScreen', true],
  ['BL', { record: { series: 'kivra5' } }, 'KsdaRecipesScreen', false],
  ['KT', {}, 'KsdaProgramList', true],
  ['CVC', { record: { series: 'tx8' } }, 'MaintenanceCVC', true],
  ['CVC', { record: { series: 'tbk6' } }, 'MaintenanceCVC', false],
  ['WM', {}, 'AllPrograms', true],
  ['WM', { flags: ['ENABLE_NEW_PROGRAM_LIST'] }, 'ProgramsListPage', true],
  ['NC', { flags: ['ENABLE_NEW_PROGRAM_LIST'] }, 'CabinetProgramList', true],
])('%s with %j: the tab %s opens (%s), or says that it is coming', async (type, given, name, opens) => {
  const { tabs, facts } = await menuOf(type, given);
  const tab = tabs.find((item) => item.name === name)!;
  tab.onPress?.();
  // A tab from comingSoonIf has null as its screen and the toast as its onPress. So it has no
  // route, and the press above counts as one call of the mock.
  expect(routeOfTab(tab)).toBe(opens ? name : undefined);
  expect(facts.showFeatureNotAvailableToast).toHaveBeenCalledTimes(opens ? 0 : 1);
});

// Columns: the type, the routes of its tabs and the routes in its wheel. With CONTENTS_ONLY,
// startableProgramsTab returns an empty list instead of a tab.
test.each<[MenuType, string[], string[]]>([
  ['WM', ['ApplianceDashboard', 'Discover'], ['Wardrobe', 'GarmentLabelScan']],
  ['IH', ['ApplianceDashboard', 'Recipes', 'Discover'], []],
])('the app offers no programs of a %s that it can’t start', async (type, pages, features) => {
  const { tabs, button, entries } = await menuOf(type, { reach: 'CONTENTS_ONLY' });
  // The empty list drops tabs that open no route, so the action button and a More that opens the
  // drawer don't appear here.
  expect(tabs.flatMap((tab) => routeOfTab(tab) ?? [])).toEqual(pages);
  expect((button?.menuElements ?? []).map(({ navigation }) => navigation)).toEqual(features);
  const paths = entries.map(({ path }) => path);
  expect(paths).not.toContain('SmartCheckUp');
  // The dot on More may be about one of them.
  expect(paths).toContain('Notifications');
});

test('a room unit’s check-up, which names its faults, is under More', async () => {
  const { entries } = await menuOf('AC', { record: { applianceInstallationType: 'RAC' } });
  expect(entries.map(({ path }) => path)).toContain('SmartCheckUp');
});

test('only what an appliance has can be cleaned', async () => {
  const routes = async (type: MenuType, given: Given) => (await menuOf(type, given)).entries.map(({ path }) => path);
  // The Given for AC stays empty in both rounds below. Just the commands stored for this active
  // unit differ, so the menu has to find out from the store whether the unit can clean itself.
  const shopUnit = { macAddress: 'shop', applianceTypeName: 'AC' } as const;
  world.store.dispatch(actions.addAppliance(shopUnit));
  world.store.dispatch(actions.setActiveApplianceId('shop'));
  for (const [program, has] of [
    ['PROGRAMS.AC.IOT_COOL', false],
    ['PROGRAMS.AC.IOT_SELF_CLEAN', true],
  ] as const) {
    // The cast lets this partial object pass the type check. Commands are keyed by program name.
    const commands = { startProgram: { [program]: { programName: program } } } as never;
    world.store.dispatch(actions.storeApplianceCommands({ applianceId: 'shop', commands }));
    expect((await routes('AC', {})).includes('MaintenanceAC')).toBe(has);
  }
  // Otherwise appliancesOf('AC') would find this made-up unit too when it reads the same store.
  world.store.dispatch(actions.removeAppliance('shop'));
  for (const series of ['KJD 48', 'WCB 76'])
    expect((await routes('WC', { record: { series } })).includes('Maintenance')).toBe(series !== 'KJD 48');
});

// Columns: the changed facts and the IDs in the wheel, in order. undefined means no wheel, as for
// tresk with ADVANCED_DRINK_ASSISTANT.
test.each<[Given, string[] | undefined]>([
  [{ record: { brand: 'pelva' } }, ['smart_drink', 'food_locator']],
  [{ record: { brand: 'tresk' } }, ['smart_drink']],
  [{ record: { brand: 'tresk', seriesVersion: 'multidoorBrik90kivra9' } }, ['smart_drink', 'webcam', 'food_locator']],
  [{ record: { brand: 'tresk' }, flags: ['ADVANCED_DRINK_ASSISTANT'] }, undefined],
  [{ record: { brand: 'pelva' }, flags: ['ADVANCED_DRINK_ASSISTANT', 'FOOD_LOCATOR'] }, ['smart_drink']],
  [{ record: { brand: 'korbe' }, reach: 'CONTENTS_ONLY' }, ['only_smart_drink', 'only_food_locator']],
])('the wheel of a refrigerator with %j', async (given, ids) => {
  expect((await menuOf('REF', given)).button?.menuElements?.map(({ id }) => id)).toEqual(ids);
});

// The first case is in demo mode as well, so the refusal has to win over the demo toast.
test.each<[Given, string]>([
  [{ own: { userInUnsupportedCountry: true, lacksConsent: false }, isDemoMode: true }, 'refused'],
  [{ own: { lacksConsent: false }, isDemoMode: true }, 'demo'],
  [{ own: { lacksConsent: true } }, 'asked'],
  [{ own: { lacksConsent: false } }, 'opened'],
])("the purifier's allergy entry with %j is %s, and nothing else", async (given, outcome) => {
  // Records the actions instead of passing them to the store, so that the test can compare them
  // exactly.
  const dispatch = vi.fn<(action: unknown) => never>();
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  const { menu, facts, entries } = await menuOf('AP', { ...given, dispatch });
  const close = vi.fn<() => void>();
  // Set after menuOf, which has to wait for the real loading of the menu.
  vi.useFakeTimers();
  pressEntry(
    entries.find(({ path }) => path === 'AllergicOptions')!,
    menu,
    facts,
    close,
  );
  // The drawer is asked to close at once, but what follows has to wait: at 399 ms nothing has been
  // dispatched, and the millisecond after that completes the 400.
  vi.advanceTimersByTime(399);
  expect([close.mock.calls.length, dispatch.mock.calls.length]).toEqual([1, 0]);
  vi.advanceTimersByTime(1);

  // Expected calls by outcome, each a list of arguments as in mock.calls. The outcomes refused and
  // opened have no key here, so they expect no dispatch.
  const later = {
    demo: [[demoSlice.actions.setShowToast(true)]],
    asked: [[airPurifierSlice.actions.setPrivacyAgree({ firstTime: true, confirmed: false })]],
  }[outcome];
  expect(dispatch.mock.calls).toEqual(later ?? []);
  expect(facts.toast).toHaveBeenCalledTimes(outcome === 'refused' ? 1 : 0);
  expect(navigate).toHaveBeenCalledTimes(outcome === 'opened' ? 1 : 0);
});

/**
 * Waits for the list, requests the commands of each appliance of the type and waits until all are
 * stored, so that a test can send a command right away. The records were read before that, so
 * their lastShadow doesn't follow later updates. With no match the result is an empty list, as
 * every() holds for it.
 */
async function appliancesOf(type: string) {
  await vi.waitFor(() => expect(selectors.isListLoaded(state())).toBe(true));
  const found = Object.values(selectors.getAppliances(state())).filter((known) => known.applianceTypeName === type);
  for (const { macAddress } of found) world.store.dispatch(actions.retrieveApplianceCommands(macAddress));
  await vi.waitFor(() =>
    expect(found.every(({ macAddress }) => selectors.getCommandsOf(state(), macAddress))).toBe(true),
  );
  return found;
}
/**
 * Undefined as long as nothing has been sent to the appliance.
 */
const lastSentTo = (macAddress: string) => selectors.getLastRequestOf(state(), macAddress)?.request;

test("the purifier's switch sends the opposite of its state alone, once for a double press", async () => {
  const [{ macAddress, lastShadow } = { macAddress: '' }] = await appliancesOf('AP');
  world.store.dispatch(actions.setActiveApplianceId(macAddress));
  // The menu is built anew for each press, so the second one sees what the first has changed in
  // the store. A powerTab has no onPress while its command is pending.
  (await menuOf('AP')).button?.onPress?.();
  (await menuOf('AP')).button?.onPress?.();
  await vi.waitFor(() => expect(lastSentTo(macAddress)).toBeDefined());
  expect(lastSentTo(macAddress)).toMatchObject({ commandName: 'setParameters', originScreen: 'appliance_settings' });
  // Worked out from the shadow read before the presses: '1' expects '0', while any other value, or
  // none, expects '1'.
  const onOffStatus = lastShadow?.parameters?.onOffStatus?.parNewVal === '1' ? '0' : '1';
  // toEqual fails on any further parameter, which shows that the state is sent alone.
  expect(lastSentTo(macAddress)?.sendCommandPayload.parameters).toEqual({ onOffStatus });
});

test('finding the robot sounds it', async () => {
  const [robot] = await appliancesOf('RVC');
  // The record brings its own macAddress in place of 'm', so the command goes to a robot that the
  // store knows.
  const { button } = await menuOf('RVC', { record: robot });
  button?.menuElements?.find(({ navigation }) => navigation === 'FindMe')?.action?.();
  expect(lastSentTo(robot!.macAddress)?.sendCommandPayload.parameters).toEqual({ findSound: '1' });
});

// Columns: the reported mode, the programs run with the latest first, the expected program and the
// reason, which only the title uses. In the first case the mode rules out the latest program,
// IOT_HEAT, so the next one is taken; in the third IOT_SELF_CLEAN is passed over.
test.each([
  ['1', ['IOT_HEAT', 'IOT_COOL'], 'IOT_COOL', 'not with the heating of last winter, after a remote control has cooled'],
  ['4', ['IOT_HEAT', 'IOT_COOL'], 'IOT_HEAT', 'with its last program'],
  ['6', ['IOT_SELF_CLEAN', 'IOT_HEAT'], 'IOT_HEAT', 'never with a self-cleaning'],
])('an air conditioner in mode %s that has run %j goes on with %s: %s', async (machMode, names, expected) => {
  const [unit] = await appliancesOf('AC');
  const { macAddress, lastShadow } = unit!;
  // Stamped with the current time, so that the mode counts as a fresh report.
  const data = { machMode: { parNewVal: machMode, lastUpdate: new Date().toISOString() } };
  world.store.dispatch(actions.updateShadow({ macAddress, data }));
  const history = names.map((name) => ({ command: { programName: `PROGRAMS.AC.${name}` } }));
  world.store.dispatch(startAirConditioner(macAddress, history));
  // The temperature has to be the one from the shadow read at the start: switching on keeps the
  // last setting.
  expect(lastSentTo(macAddress)?.sendCommandPayload).toMatchObject({
    programName: `PROGRAMS.AC.${expected}`,
    parameters: { onOffStatus: '1', tempSel: lastShadow?.parameters?.tempSel?.parNewVal },
  });
});

test('the switch of a running group stops each member', async () => {
  const members = (await appliancesOf('AC')).map(({ macAddress }) => macAddress);
  world.store.dispatch(actions.storeAppliancesGroup([{ id: 'g', name: 'Upstairs', appliances: members }]));
  world.store.dispatch(actions.setActiveApplianceId('g'));
  // A command still pending from before could make the button ignore the press.
  await vi.waitFor(() => expect(selectors.isAnyCommandUnderWay(state())).toBe(false));
  const { button } = await menuOf('AC_GROUP');
  expect(button?.isOn).toBe(true);
  button?.onPress?.();
  const sent = selectors.getLastGroupCommand(state())?.commands;
  // toEqual compares in order, so there has to be one stop command for each member, in the order
  // of the group.
  expect(
    sent?.map(({ macAddress, commandName, parameters }) => [macAddress, commandName, parameters.onOffStatus]),
  ).toEqual(members.map((macAddress) => [macAddress, 'stopProgram', '0']));
});

test('the links to the shops', () => {
  // The & in the product has to arrive as %26. Unescaped it would begin a new parameter and cut
  // the product to 31.
  expect(generateShopLink({ product: '31&0', line: 'ap', country: 'IT' })).toMatch(
    /\/accessori\/kuv\.asp\?product=31%260&line=ap&country=IT$/,
  );
  // BE with de gets the international page, whereas GB gets its own even with fr. The match is
  // case-sensitive, as gb falls back too.
  const pathOf = (country: string, language: string) => new URL(getCMShoppingLink(country, language)).pathname;
  expect([pathOf('CH', 'de'), pathOf('BE', 'de'), pathOf('GB', 'fr'), pathOf('gb', 'en')]).toEqual([
    '/ch-de/kaffee',
    '/international/coffee',
    '/gb/coffee',
    '/international/coffee',
  ]);
});

test('a feature is new until it has been seen; an unlisted one stays new and is logged', () => {
  const error = vi.spyOn(logger, 'error').mockReturnValue();
  const seen = newFeaturesOf(['ECO_DELAY_STATISTICS', 'ECO_DELAY_STATISTICS', 'OTHER']);
  // Of the 12 listed features, one has been seen. The repeated key counts once and OTHER isn't
  // listed, so 12 - 1 = 11 remain.
  expect(seen.getNewFeaturesCountByType('Statistics')).toBe(11);
  // The function is passed on its own, so it has to work without its object as this.
  expect(['ECO_DELAY_STATISTICS', 'OTHER'].map(seen.canShowNewFeatureBadge)).toEqual([false, true]);
  expect(error).toHaveBeenCalledExactlyOnceWith('useNewFeatures.check: feature with key OTHER not found');
});

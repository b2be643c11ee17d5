/*
 * Checks the header functions of all the tables merged below, in three ways. One test calls each
 * with no parameters and counts the results, one compares the look that given parameters lead to,
 * and one presses a button and checks which NavigationService method gets the call. The spies and
 * the merged tables are made once when the module loads. Before each test the recorded calls are
 * cleared and the English texts are loaded again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { addTexts, speak } from '@/app/core/translate';
import appTexts from '@/generated/texts/app.en.json';

// The tables refer to the service's functions when they are loaded, so these have to be mocked before.
vi.spyOn(NavigationService, 'goBack');
vi.spyOn(NavigationService, 'navigate');
vi.spyOn(NavigationService, 'replace');
vi.spyOn(NavigationService, 'resetStart');
vi.spyOn(NavigationService, 'setParams');
vi.spyOn(NavigationService, 'popToFirsOrLastOccurrence');
/**
 * Spreading merges the exports by name: if two modules export the same name, the later one
 * replaces the earlier, and the count of 36 below would miss one.
 */
const tables = {
  ...(await import('@/screens/enrollment/enrollmentHeaders')),
  ...(await import('@/screens/appliance-dashboard/dashboards/wine/wineHeaders')),
  ...(await import('@/screens/appliance-dashboard/dashboards/inverter/inverterHeaders')),
  ...(await import('@/screens/appliance-dashboard/dashboards/heat-pumps/heatPumpHeaders')),
  ...(await import('@/screens/appliance-dashboard/dashboards/climate/climateHeaders')),
  ...(await import('@/scheduling/scheduleHeaders')),
  ...(await import('@/screens/appliance-dashboard/dashboards/food/foodHeaders')),
  ...(await import('@/screens/appliance-dashboard/dashboards/laundry/laundryHeaders')),
  ...(await import('@/screens/support/supportHeaders')),
  ...(await import('@/screens/appliance-dashboard/dashboardHeaders')),
  ...(await import('@/screens/content/contentHeaders')),
  ...(await import('@/screens/appliance-dashboard/dashboards/laundry-features/garmentHeaders')),
};

beforeEach(() => {
  // Clears the recorded calls but leaves the spies in place, so the references that the tables
  // took at loading stay valid.
  vi.clearAllMocks();
  addTexts(appTexts);
  speak('en', {});
});

// A header has to cope with an empty object, because preloadHeader calls it with one and
// withHeader does so for a route without parameters. Exports that aren't functions are skipped. A
// new header changes the first number, and the second too if it disables the swipe.
test('all headers work without parameters, and 17 of them disable the swipe back', () => {
  const looks = Object.values(tables)
    .filter((header) => typeof header === 'function')
    .map((header) => header({}));
  expect(looks).toHaveLength(36);
  expect(looks.filter(({ gestureEnabled }) => gestureEnabled === false)).toHaveLength(17);
});

// Only the listed properties are compared. The pairs with the same header show which parameter
// makes the difference. An unknown icon such as '../x' falls back to the HOME title instead of
// becoming part of a key, and the country 'it' is put into its key in capitals.
test.each<[header: keyof typeof tables, params: Record<string, unknown>, look: Record<string, unknown>]>([
  ['addApplianceAlone', { EPP_Page: true }, { title: 'GLOBALS.GENERAL.TROUBLESHOOTING' }],
  ['addApplianceAlone', {}, { title: 'ENROLLMENT_COMMON.HEADER_NAME.STEP_ADD_APPLIANCE' }],
  ['appliancePaired', { isEnrollmentPromo: true }, { hideProgressBar: true, hideLeftSlot: true }],
  ['appliancePaired', { titleHeader: 'X' }, { title: 'X', hideProgressBar: false, hideLeftSlot: false }],
  ['heatPumpMode', { isFromSchedule: true }, { hideLeftAction: true, rightIconName: 'x-close' }],
  ['heatPumpMode', {}, { hideLeftAction: false, rightIconName: '', back: true }],
  ['goodnightOption', { isPet: true, isEditNavigation: true }, { title: undefined, back: false, withXClose: true }],
  ['inverterDetail', { inverterTypeIcon: 'GRID' }, { title: 'IN.DETAIL_HEADER_TITLE.GRID' }],
  ['inverterDetail', { inverterTypeIcon: '../x' }, { title: 'IN.DETAIL_HEADER_TITLE.HOME' }],
  ['wineList', {}, { kind: 'TabViewHeader' }],
  ['wineList', { fromCountryStats: true, selectedCountry: 'it' }, { title: 'WC.WINE_COUNTRIES.IT' }],
  ['wineList', { fromGrapesStats: true, selectedGrape: 'Merlot' }, { title: 'Merlot wines' }],
])('%s of a page opened with %o', (header, params, look) => {
  expect((tables[header] as (typeof tables)['support'])(params)).toMatchObject(look);
});

type Press = 'leftAction' | 'rightAction' | 'onPressLeft' | 'onPressRight';

// The first two rows fix a precedence: with singleAdd and isFromDashboard both set, the button
// only resets singleAdd, and the dashboard is opened only once singleAdd is gone.
test.each<
  [header: keyof typeof tables, press: Press, params: object, call: keyof typeof NavigationService, args: unknown[]]
>([
  [
    'airConditionerGroup',
    'onPressLeft',
    { singleAdd: true, isFromDashboard: true },
    'setParams',
    [{ singleAdd: false }],
  ],
  [
    'airConditionerGroup',
    'onPressLeft',
    { isFromDashboard: true },
    'navigate',
    ['ApplianceDashboardWithTab', { screen: 'GroupPage' }],
  ],
  ['airConditionerGroup', 'onPressLeft', {}, 'goBack', []],
  ['wifiCredentials', 'onPressRight', { isChangeWiFiOnly: true }, 'resetStart', ['MyAppliances']],
  ['support', 'leftAction', { from: 'MyAppliances' }, 'popToFirsOrLastOccurrence', ['MyAppliances', true]],
  ['scanToCare', 'leftAction', { isWidget: true }, 'navigate', ['MyAppliances']],
  ['addInventoryItems', 'leftAction', {}, 'navigate', ['SmartInventoryWidget']],
])('%s, %s, of a page opened with %o, leads on by %s', (header, press, params, call, args) => {
  // If the header has no such button, nothing is called here and the next line fails with no
  // recorded call.
  (tables[header] as (typeof tables)['support'])(params)[press]?.();
  expect(vi.mocked(NavigationService[call])).toHaveBeenCalledExactlyOnceWith(...(args as never[]));
});

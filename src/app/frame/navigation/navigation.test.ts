/*
 * Plays navigation states and actions into a real store and watches what comes out: the reports to
 * a fake analytics sender, the selectors' values, and the actions that NavigationService sends to
 * a fake navigator. Store and sender are set up anew for each test. NavigationService is shared by
 * all tests, so those that give it a navigator also take it away again.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { NavigationService } from '@/app/core/NavigationService';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { widgetsSlice } from '../widgets/state/widgetsSlice';
import { analyticsEpics } from '@/appliances/analytics/analyticsEpics';
import { analytics, type AnalyticsSender } from '../analytics/logMixPanelEvent';
import { analyticsSlice, resetActiveApplianceIdAndNavigate } from '../analytics/state/analyticsSlice';
import type { OpenRoute } from './model/routes';
import { onStateChange } from './onStateChange';
import { showDashboard } from './showDashboard';
import { navigationSlice } from './state/navigationSlice';

const { actions, selectors } = navigationSlice;
const slices = [navigationSlice, analyticsSlice, widgetsSlice, appliancesSlice];
let store: KuvStore;
const report = vi.fn<AnalyticsSender>();

beforeEach(() => {
  store = createKuvStore();
  store.register([{ name: 'test', slices, epics: analyticsEpics }]);
  report.mockReset();
  analytics.with({ send: report }).bring();
  // Vitest runs the function returned here after each test, which takes the fake sender away
  // again.
  return () => analytics.with({ send: undefined }).bring();
});

/**
 * A dashboard with two tabs, of which index 1, the given one, is focused. The tab 'other' must
 * never turn up in a report.
 */
const frame = (tab: string, params = {}): OpenRoute => ({
  name: 'ApplianceDashboardWithTab',
  params: { macAddress: 'aa-01', ...params },
  state: { index: 1, routes: [{ name: 'other' }, { name: tab }] },
});
/**
 * The last route given is the focused one; those before it lie below it in the stack.
 */
const moveTo = (...routes: OpenRoute[]) => onStateChange({ index: routes.length - 1, routes });
const home = { name: 'MyAppliances' };
/**
 * A missing "from" is joined as empty text, which is why the first report reads ' > Ciam'.
 */
const moves = () => report.mock.calls.map(([, { from, titlePage }]) => [from, titlePage].join(' > '));

// Six moves lead to five reports, because the change of tab from ApplianceDashboard to Maintenance
// isn't one. The way to Help therefore still starts from ApplianceDashboard, while the way back
// names the tab that is open then.
test('each change of screen is reported once, and the tabs of a dashboard are one screen', () => {
  store.dispatch(analyticsSlice.actions.setAnalyticsEntryPoint('notification'));
  moveTo({ name: 'Ciam' });
  moveTo(home);
  moveTo(home, frame('ApplianceDashboard'));
  store.dispatch(actions.setCurrentScreenInTabNavigator('Maintenance'));
  moveTo(home, frame('Maintenance'));
  moveTo(home, frame('Maintenance'), { name: 'Help', params: { wowFeature: 'star_cycle' } });
  moveTo(home, frame('Maintenance'));
  // A state that is undefined adds no report, and the store still counts as being in the tabs
  // afterwards.
  onStateChange(undefined);
  expect(moves()).toEqual([
    ' > Ciam',
    'Ciam > MyAppliances',
    'MyAppliances > ApplianceDashboard',
    'ApplianceDashboard > Help',
    'Help > Maintenance',
  ]);
  expect(report.mock.calls.map(([, { login, wowFeature }]) => [login, wowFeature])).toEqual([
    [true, undefined],
    [false, undefined],
    [false, undefined],
    [false, 'star_cycle'],
    [false, undefined],
  ]);
  // The entry point was set before the first move, but it's the third report, the opening of the
  // dashboard, that has to carry it.
  expect(report.mock.calls[2]).toMatchObject([{}, { entryPoint: 'notification' }, { macAddress: 'aa-01' }]);
  expect(selectors.getIsInTabNavigator(store.getState())).toBe(true);
});

// The three answers open none, one or two of the pages that only somebody with an allergy sees. A
// report that named one of them as the origin of AllergicSuccess would give the answer away, so
// the last two reports must read the same in all three cases.
test('no event tells whether somebody has an allergy', () => {
  const answers = [[], ['AllergicChoicePage'], ['AllergicChoicePage', 'AllergicLevelPage']];
  const told = answers.map((pages) => {
    report.mockClear();
    for (const name of ['MyAppliances', 'AllergicProfile', ...pages, 'AllergicSuccess']) moveTo({ name });
    return moves().slice(-2);
  });
  // A set keeps equal texts once, so a size of 1 means that the three answers can't be told apart.
  expect(new Set(told.map(String)).size).toBe(1);
});

test('the pets have a dashboard of their own', () => {
  store.dispatch(widgetsSlice.actions.setActiveWidget('PET'));
  moveTo(home, frame('PetDashboard'));
  // The current screen is the tab's name, not that of the frame around it.
  expect(selectors.getCurrentScreen(store.getState())).toBe('PetDashboard');
});

test('the tab bar follows the screen, even if analytics fail', () => {
  // The sender throws at every report, yet the tab bar must still be hidden by PhotoDetails and
  // brought back by the dashboard. The reset before each test removes this behaviour again.
  report.mockImplementation(() => {
    throw new Error('no analytics');
  });
  const isShown = () => selectors.getShowTabNavigator(store.getState());
  moveTo({ name: 'PhotoDetails' });
  expect(isShown()).toBe(false);
  moveTo(home, frame('ApplianceDashboard'));
  expect(isShown()).toBe(true);
});

// Each row has a payload and the arguments expected for resetStart. Home is opened without
// parameters even if some are given, as the second row shows. In the last row nothing opens, but
// the appliance is left all the same.
test.each([
  [{ macAddress: 'aa-01' }, ['MyAppliances', undefined]],
  [{ navigateToScreen: 'MyAppliances', navigateToScreenParams: { a: 1 } }, ['MyAppliances', undefined]],
  [{ navigateToScreen: 'GroupPage', navigateToScreenParams: { a: 1 } }, ['GroupPage', { a: 1 }]],
  [{ isMultiAccountOnboarding: true }, undefined],
] as const)('an appliance is left before another screen opens: %o', async (payload, opened) => {
  const active = () => appliancesSlice.selectors.getActiveApplianceId(store.getState());
  const seen: unknown[] = [];
  // Records the active appliance at the moment of opening: a null in the list proves that the
  // appliance was left first, which a check at the end couldn't show.
  const open = vi.spyOn(NavigationService, 'resetStart').mockImplementation(() => void seen.push(active()));
  store.dispatch(
    appliancesSlice.actions.storeAppliances([
      { macAddress: 'aa-01', applianceTypeName: 'WD', unitName: 'WM' } as Appliance,
    ]),
  );
  store.dispatch(appliancesSlice.actions.setActiveApplianceId('aa-01'));
  store.dispatch(widgetsSlice.actions.setActiveWidget('PET'));
  store.dispatch(resetActiveApplianceIdAndNavigate(payload));
  // The screen may open only after the dispatch has returned, so the test waits a little before it
  // looks.
  await new Promise((resolve) => setTimeout(resolve, 5));
  // Without a call there is no first entry, which matches the undefined of the last row.
  expect(open.mock.calls[0]).toEqual(opened);
  expect(seen).toEqual(opened ? [null] : []);
  expect([active(), widgetsSlice.selectors.getActiveWidget(store.getState())]).toEqual([null, null]);
  // A later test needs the real resetStart, to see its action reach the navigator.
  open.mockRestore();
});

// ApplianceInfo and ApplianceName lie between the two dashboards, so they belong to the other
// appliance and have to open as new pages. What lies below both dashboards, or from the upper one
// on, may be returned to.
test.each([
  ['ApplianceInfo', false],
  ['ApplianceName', false],
  ['AirConditionerHub', true],
  ['Help', true],
  ['ApplianceDashboardWithTab', true],
])('a dashboard above unsaved changes never returns to the other appliance’s pages: %s', (name, returns) => {
  const below = ['MyAppliances', 'AirConditionerHub', 'ApplianceDashboardWithTab', 'ApplianceInfo', 'ApplianceName'];
  const routes = [...below, 'ApplianceDashboardWithTab', 'Help'].map((route) => ({ name: route }));
  const dispatch = vi.fn<(action: { payload: object }) => void>();
  const navigator = { isReady: () => true, getRootState: () => ({ routes }), dispatch };
  NavigationService.setTopLevelNavigator(navigator as never);
  NavigationService.navigate(name as 'Help');
  // The navigator is removed before the check, so a failure doesn't leave it to the next test.
  NavigationService.setTopLevelNavigator(null);
  expect(dispatch.mock.lastCall?.[0].payload).toMatchObject({ name, pop: returns });
});

test('the way back from help never leads to another appliance’s pages below', () => {
  const dispatch = vi.fn<(action: { payload: object }) => void>();
  const dashboard = 'ApplianceDashboardWithTab';
  const routes = ['MyAppliances', dashboard, 'ApplianceName', dashboard, 'Support'].map((name) => ({ name }));
  NavigationService.setTopLevelNavigator({ isReady: () => true, getRootState: () => ({ routes }), dispatch } as never);
  NavigationService.popToFirsOrLastOccurrence(dashboard, true);
  NavigationService.setTopLevelNavigator(null);
  // Support is at position 4 and the upper dashboard at 3, so one page is popped. The lower
  // dashboard at 1 would take three, past ApplianceName.
  expect(dispatch.mock.lastCall?.[0].payload).toEqual({ count: 1 });
});

// With the blocking page open, navigate and push send nothing to the navigator, while resetStart
// still does. The single dispatch at the end counts for all three calls.
test('nothing leads past the page that blocks an outdated app, but the end of the session', () => {
  const dispatch = vi.fn<() => void>();
  const routes = [{ name: 'OutDatedAppBlockScren' }];
  NavigationService.setTopLevelNavigator({ isReady: () => true, getRootState: () => ({ routes }), dispatch } as never);
  NavigationService.navigate('Help');
  NavigationService.push('Help');
  expect(dispatch).not.toHaveBeenCalled();
  NavigationService.resetStart('Help');
  expect(dispatch).toHaveBeenCalledOnce();
  NavigationService.setTopLevelNavigator(null);
});

test.each([
  ['goes back to an open dashboard', ['MyAppliances', 'ApplianceDashboardWithTab'], ['ApplianceDashboardWithTab']],
  [
    'leaves no page of a started program below a new one',
    ['MyAppliances'],
    ['MyAppliances', 'ApplianceDashboardWithTab'],
  ],
])('what leads to the dashboard %s', (_, open, expected) => {
  // The row's list decides what counts as open, and navigate only records its calls, so no
  // navigator is needed.
  vi.spyOn(NavigationService, 'isOpen').mockImplementation((name) => open.includes(name));
  const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
  showDashboard();
  // With a dashboard open, one step returns to it. Otherwise home comes first, which closes the
  // pages above it before the dashboard opens.
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(expected);
});

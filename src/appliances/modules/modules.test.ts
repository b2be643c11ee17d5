/*
 * Checks how the rows of the real subsystems turn payloads into actions, without a network. The
 * helpers `home` and `read` build a response with a single module, pass it through the same
 * functions that the epics use, and return the outcome for comparison. The home's rows are loaded
 * once for the whole file, those of a dashboard for each call, because they depend on the type.
 */
import { beforeAll, describe, expect, test, vi } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { programsSlice } from '@/programs/state/programsSlice';
import { otaSlice } from '@/screens/enrollment/state/otaSlice';
import { hobsSlice } from '@/screens/appliance-dashboard/dashboards/cooking/state/hobsSlice';
import { petsSlice } from '@/screens/appliance-dashboard/dashboards/pets/state/petsSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import type { Appliance } from '../model/Appliance';
import type { DashboardType, HomeRow } from './modulePoints';
import { loadDashboardRows, loadHomeRows, readDashboardModules, readHomeModules } from './readModules';

let rows: HomeRow[];
// The subsystems are registered first, since it's their rows that are loaded next. The store
// itself isn't needed any further.
beforeAll(async () => {
  createKuvStore().register(subsystems);
  rows = await loadHomeRows();
});

const started = Date.UTC(2026, 0, 20);
const country = (jwtCountry: string) => ({ utils: { ...utilsSlice.getInitialState(), jwtCountry } });

/**
 * The payloads of the resulting actions if the response only contains this module, by the ends of the actions' types.
 */
function home(name: string, payload: unknown, state = {}, isDemoMode = false) {
  // All other modules are missing from this response, so their errors are silenced, and defaults
  // for missing modules also turn up in the result.
  const actions = readHomeModules(rows, { [name]: { success: true, payload } }, { state, isDemoMode }, () => {});
  // If two actions had the same ending, only the later payload would be kept.
  return Object.fromEntries(
    actions.map((action) => [action.type.split('/').at(-1), (action as { payload?: unknown }).payload]),
  );
}

describe('the home', () => {
  test('reports each invalid module, and uses defaults for four of them', () => {
    const onModuleError = vi.fn<(...facts: unknown[]) => void>();
    // The three ways to be invalid: an empty string is no payload, a failed module is refused in
    // spite of its content, and a module such as "rmp" isn't there at all.
    const actions = readHomeModules(
      rows,
      {
        draw: { success: true, payload: '' },
        appOperation: { success: false, payload: [{ type: 'appOperation', value: 'true' }] },
        appUpdate: { success: true, payload: {} },
      },
      { state: {}, isDemoMode: false },
      onModuleError,
    );
    expect(onModuleError.mock.calls).toContainEqual(['draw', 'Missing payload']);
    expect(onModuleError.mock.calls).toContainEqual(['appOperation', 'Api error on module (success=false)']);
    expect(onModuleError.mock.calls).toContainEqual(['rmp', 'Missing module data']);
    // The list is exact, so it also shows that invalid modules without a default add no action.
    expect(actions.map(({ type }) => type.split('/').at(-1))).toEqual([
      'STORE_AVAILABLE_ARTICLES_LANGUAGES',
      'STORE_APP_FEATURES',
      'STORE_MULTI_ACCOUNT_ENABLED_THIS_ACCOUNT',
      'STORE_SHOPPING_ECOMMERCE_CONFIG',
    ]);
  });

  // Some rows show where reading is strict: only "true" switches the operation on, "TRUE" gives
  // false. Country codes, in contrast, match in either case, so "IT" is found in "fr|it", but an
  // empty country isn't. Numeric texts become numbers while "auto" stays text, and the unknown
  // type "XK" is dropped. In the history, commands listed under "WM" get that unit's name, and
  // appliances without any command are left out.
  test.each<[string, unknown, object, object?]>([
    ['appOperation', [{ type: 'appOperation', value: 'TRUE' }], { STORE_APP_OPERATION: false }],
    ['appOperation', { 0: { type: 'appOperation', value: 'true' } }, { STORE_APP_OPERATION: true }],
    [
      'draw',
      [{ value: '0.5' }, { value: '120' }, { value: 'auto' }],
      { STORE_DISCOVER_DRAWER_SNAP_POINTS: [0.5, 120, 'auto'] },
    ],
    ['enabledAnalytics', [], { STORE_ANALYTICS_CONFIGURATION: [] }],
    ['applianceConfiguration', { WM: {}, XK: {} }, { STORE_CONFIGURATIONS: { WM: {} } }],
    [
      'forceUpdateVersion',
      [{ value: 'no', androidMinVersion: '2.1' }],
      { STORE_FORCE_USER_UPDATE: false, STORE_APP_MIN_VERSION: '2.1' },
    ],
    [
      'shopping',
      [{ id: 'enabled-countries', value: 'fr|it' }],
      { STORE_SHOPPING_ECOMMERCE_CONFIG: true },
      country('IT'),
    ],
    [
      'shopping',
      [{ id: 'enabled-countries', value: 'fr|it' }],
      { STORE_SHOPPING_ECOMMERCE_CONFIG: false },
      country(''),
    ],
    [
      'rmp',
      [
        { key: 'current-privacy-policy-version', value: '3' },
        { key: 'privacy-policy-v3-en-url', value: 'en' },
      ],
      { STORE_REMOTE_MONITORING_CONFIG: { privacyPolicyVersion: '3', privacyPolicyUrl: 'en' } },
    ],
    [
      'applianceHistory',
      { lc: { history: [{ WM: [{ a: 1 }, { a: 2 }] }, { a: 3 }] }, none: {}, empty: { history: [] } },
      { STORE_ALL_LAST_COMMANDS: { lc: [{ a: 1, unitName: 'WM' }, { a: 2, unitName: 'WM' }, { a: 3 }] } },
    ],
  ])('%s: %j', (name, payload, stored, state) => {
    // A partial comparison, because the defaults of other modules may be in the result too.
    expect(home(name, payload, state)).toMatchObject(stored);
  });

  test('an update that was under way and is no longer listed is said to be through, once', () => {
    const running = { jobId: '1', macAddress: 'ov', state: 'IN_PROGRESS', otaUpdate: 'IN_PROGRESS' as const };
    // The flag says whether the message about a completed update is already set.
    const state = (updateCompletedToast: boolean) => ({
      ota: { ...otaSlice.getInitialState(), activeOtaCampaigns: { ov: running }, toasts: { updateCompletedToast } },
    });
    // The same job now comes as "SUCCEEDED", which ends it: its target version "7" is stored as
    // the last one and the campaign is removed.
    const campaigns = { ov: [{ ...running, state: 'SUCCEEDED', targetfwversion: '7' }] };
    expect(home('activeOTACampaigns', campaigns, state(false))).toMatchObject({
      STORE_LAST_FW_VERSION: { id: 'ov', version: '7' },
      SET_UPDATE_COMPLETED_TOAST: 'ov',
      REMOVE_ACTIVE_OTA_CAMPAIGN: 'ov',
    });
    expect(home('activeOTACampaigns', campaigns, state(true))).not.toHaveProperty('SET_UPDATE_COMPLETED_TOAST');
  });

  test('a pet’s task whose reminder comes the day before stands under its own day, the latest first', () => {
    // A store with just this slice is enough, as the check goes through the reducer and the
    // selector instead of looking at the actions.
    const store = createKuvStore();
    store.register([{ name: 'test', slices: [petsSlice] }]);
    const payload = [
      { id: 'bath', nextNotificationDate: '2026-01-31', endsAt: '2026-03-08T00:00:00.000Z' },
      { id: 'vet', nextNotificationDate: '2026-01-31T09:00:00', remindOnPreviousDay: true },
    ];
    readHomeModules(rows, { petTasks: { success: true, payload } }, { state: {}, isDemoMode: false }).forEach(
      store.dispatch,
    );
    // The reminder for "vet" is on 31 January, so the task itself is on 1 February, across the end
    // of the month. That makes it later than "bath", which has no such flag, keeps 31 January and
    // so comes second. The end date loses its time of day.
    expect(petsSlice.selectors.getPetTasks(store.getState())).toMatchObject([
      { id: 'vet', nextNotificationDate: '2026-02-01' },
      { id: 'bath', endsAt: '2026-03-08' },
    ]);
  });

  test('widgets that were offered a week ago and not taken are off, in the demo all are new', () => {
    // The age of an offer depends on the current time, so the clock is set to midnight UTC on 20
    // January.
    vi.useFakeTimers({ now: started });
    const offered = (name: string, createdAt: string) => ({ name: `HUBS.WIDGET.${name}`, default: true, createdAt });
    // The pets' widget is exactly seven days old, which already counts as a week. The other one,
    // at five days and 23 hours, is still new.
    const widgets = [offered('STAINS', '2026-01-14T01:00:00Z'), offered('PET', '2026-01-13T00:00:00Z')];
    const statuses = (isDemo: boolean) =>
      (home('widget', widgets, {}, isDemo).SAVE_WIDGETS as { currentStatus: string }[]).map(
        (widget) => widget.currentStatus,
      );
    // This isn't the order of the payload: the widget that is off comes first, although it was
    // listed second.
    expect(statuses(false)).toEqual(['WIDGET_DISABLED', 'WIDGET_NEW']);
    expect(statuses(true)).toEqual(['WIDGET_NEW', 'WIDGET_NEW']);
    // Later tests would otherwise run with the fake clock.
    vi.useRealTimers();
  });
});

describe('a dashboard', () => {
  // The module is marked as failed and is accepted only because the demo mode is on. A test that
  // passes `isDemoMode: false` in `more` therefore sees a real failure. Without an appliance the
  // rows are those of "WM".
  const read = async (name: string, payload: unknown, activeAppliance?: Partial<Appliance>, more = {}) =>
    readDashboardModules(
      await loadDashboardRows(activeAppliance?.applianceTypeName ?? 'WM'),
      { [name]: { success: false, payload } },
      { state: {}, isDemoMode: true, macAddress: 'x', activeAppliance: activeAppliance as Appliance, ...more },
    );
  const { storeFavoriteCommands, mapProgramsList } = programsSlice.actions;
  const dryer = { command: { programName: 'PROGRAMS.LC.TD_MIXED' } };
  // The dryer's "TD" is in its name.
  const washer = { command: { programName: 'PROGRAMS.LC.WM_OUTDOOR' } };

  // In a single list only the program's name tells the unit. "WM_OUTDOOR" contains the letters
  // "TD", so merely searching for them would show the washer's favourite under the dryer.
  test.each([
    ['by unit', [{ WM: [washer] }, { TD: [dryer] }]],
    [
      'by unit, with null for the other one',
      [
        { WM: [washer], TD: null },
        { WM: null, TD: [dryer] },
      ],
    ],
    ['in one list', [washer, dryer]],
  ])('shows the favourites of the unit that is looked at, which come %s', async (_, favourites) => {
    const centre = { applianceTypeName: 'LC', unitName: 'TD' } as const;
    // The second action, which rebuilds the programs, is there because the context allows it; the
    // next test leaves that out and gets only the first.
    expect(await read('favourite', { favourites }, centre, { allowedMapProgramsList: true })).toEqual([
      storeFavoriteCommands([dryer]),
      mapProgramsList(null),
    ]);
  });

  test('shows no favourites of a unit if only the other one has some', async () => {
    const centre = { applianceTypeName: 'LC', unitName: 'WM' } as const;
    // An empty list is stored rather than nothing, so no earlier favourites stay visible.
    expect(await read('favourite', { favourites: [{ TD: [dryer] }] }, centre)).toEqual([storeFavoriteCommands([])]);
  });

  const cool = { programName: 'PROGRAMS.AC.IOT_COOL' };
  // Whatever the shape, the outcome is a list of records with a `command`: bare commands are
  // wrapped, null is dropped, and a missing value gives an empty list.
  test.each([
    ['in a history', [{ command: cool }], [{ command: cool }]],
    ['bare', [cool, null], [{ command: cool }]],
    ['in a record', { commands: [cool] }, [{ command: cool }]],
    ['not at all', undefined, []],
  ])('of a group takes its last commands, which come %s', async (_, lastCommand, commands) => {
    // "GROUP" isn't the type of an appliance, but `read` takes the dashboard's type from there,
    // hence the cast.
    const actions = await read('lastCommandsGroups', { lastCommand }, { applianceTypeName: 'GROUP' as 'AC' });
    expect(actions).toContainEqual(expect.objectContaining({ payload: { applianceGroupId: 'x', commands } }));
  });

  test('asks for another page of recipes only after a full one', async () => {
    const page = async (length: number) =>
      (await read('recipeFiltered', { recipes: Array.from({ length }, () => ({})) }, { applianceTypeName: 'IH' })).find(
        hobsSlice.actions.storedFilteredRecipes.match,
      );
    // A page of 20 counts as full, so another may follow; 19 means that the end is reached. The
    // response gives no total, which is stored as 0.
    expect(await page(20)).toMatchObject({ payload: { next: true, total: 0 } });
    expect(await page(19)).toMatchObject({ payload: { next: false } });
  });

  test.each<[DashboardType, string]>([
    ['WM', 'adaptiveGoodNight favourite programListRules schedule'],
    ['OV', 'favoriteRecipes favourite jollyFunction recipeHistory userRecipes'],
    ['IH', 'favoriteRecipes favourite recipeFiltered recipeHistory recipes userRecipes'],
    ['KT', 'favoriteRecipes favourite'],
    ['AC', 'airConditionerSchedule favourite'],
    ['GROUP', 'airConditionerGroupSchedule lastCommandsGroups'],
    ['HO', ''],
  ])('of the type %s asks for its own modules', async (type, modules) => {
    // Sorted, so the order in which the subsystems add their rows doesn't matter. A row too many
    // would still show up.
    expect(
      (await loadDashboardRows(type))
        .map(({ module }) => module)
        .sort()
        .join(' '),
    ).toBe(modules);
  });

  test('says nothing of a module that has failed, outside the demo', async () => {
    expect(await read('schedule', { 1: {} }, undefined, { isDemoMode: false })).toEqual([]);
    // In the demo the same module is used despite its failure, and even an empty schedule leads to
    // two actions.
    expect(await read('schedule', {})).toHaveLength(2);
  });

  // Only a module that is absent allows the conclusion that there are no recipes, so an empty list
  // is stored. After a failure nothing is known, and the state stays as it is.
  test.each([
    ['has none', {}, [hobsSlice.actions.storeUcreateRecipe([])]],
    ['couldn’t read them', { userRecipes: { success: false, payload: null } }, []],
  ])('without own recipes tells whether the person %s', async (_, modules, actions) => {
    const context = { state: {}, isDemoMode: false, macAddress: 'x' };
    expect(readDashboardModules(await loadDashboardRows('OV'), modules, context)).toEqual(actions);
  });
});

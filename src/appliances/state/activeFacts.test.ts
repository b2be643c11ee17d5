/*
 * Checks what selectors derive from the open appliance, on a real store that is created anew for
 * each test. `open` puts an appliance and its commands into the store and makes it the active one;
 * the tests then read facts, guided questions, the route of a program and the star cycle. Expected
 * values depend on which source wins: the appliance's own record, its reports or its model.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { createKuvStore, type KuvStore } from '@/app/shell/store';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { Appliance } from '../model/Appliance';
import type { ApplianceCommands } from '../model/ApplianceCommands';
import { openProgramEpics } from '@/programs/openProgramEpics';
import * as facts from './applianceFacts';
import { recordOf } from '../storeList';
import { appliancesSlice } from './appliancesSlice';
import { getCurrentApplianceGuidedWashCluster } from './guidedWashCluster';
import { guidedWashingSlice } from './guidedWashingSlice';
import { getSelectedCommand, isFavouriteType } from './selectedCommand';
import { selectedCommandSlice } from './selectedCommandSlice';

const { actions, selectors } = appliancesSlice;
const { storeConfigurations } = configSlice.actions;
const MAC = 'aa-01';
let store: KuvStore;
const state = () => store.getState();

beforeEach(() => {
  store = createKuvStore();
  const slices = [appliancesSlice, configSlice, guidedWashingSlice, selectedCommandSlice];
  // The epics are needed for the test of `openProgram`, where an action has to lead to a
  // navigation.
  store.register([{ name: 'test', slices, epics: openProgramEpics }]);
});

/**
 * Attributes are given as a plain record and turned into the name and value pairs in which a model
 * lists them. `commands` can add programs, but its own `applianceModel` would be replaced by the
 * one made here.
 */
function open(appliance: Partial<Appliance>, attributes: Record<string, string> = {}, commands?: ApplianceCommands) {
  const named = Object.entries(attributes).map(([parName, parValue]) => ({ parName, parValue }));
  // The given appliance is spread last, so it can replace the default type of an oven.
  store.dispatch(actions.addAppliance({ macAddress: MAC, applianceTypeName: 'OV', ...appliance }));
  store.dispatch(
    actions.storeApplianceCommands({
      applianceId: MAC,
      commands: { ...commands, applianceModel: { attributes: named } },
    }),
  );
  store.dispatch(actions.setActiveApplianceId(MAC));
}

/**
 * Builds a last report from plain values: `{ errors: '08' }` becomes an entry `errors` whose
 * `parNewVal` is '08'. The fixed time plays no part in the expected results.
 */
const reporting = (values: Record<string, string>): Partial<Appliance> => ({
  lastShadow: {
    parameters: Object.fromEntries(
      Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2026-01-01T00:00:00Z' }]),
    ),
  },
});

// Each row ends with the arguments for `open`: the appliance, then optionally the model's
// attributes and the commands. In the row with the reported update, the record says '1' and the
// model '40'; '1' is expected because the record goes before the model.
test.each<[what: string, read: (state: AppState) => unknown, expected: unknown, ...Parameters<typeof open>]>([
  ['an upright', facts.getIsUpright, true, { applianceTypeName: 'REF', seriesVersion: 'upright306Kivra1' }],
  ['the largest', facts.getIsUpright, true, { applianceTypeName: 'REF', seriesVersion: 'up595Kivra1' }],
  [
    'one that cools only',
    facts.getIsChiller,
    true,
    { applianceTypeName: 'REF' },
    {},
    { startProgram: { A: { ancillaryParameters: { zone: { enumValues: ['chiller'] } } } } },
  ],
  [
    'a camera that only its own record names',
    facts.getIntegratedCameraMacAddress,
    'aa-02',
    recordOf({
      macAddress: MAC,
      applianceTypeName: 'OV',
      attributes: [{ parName: 'cewMacAddress', parValue: 'aa-02' }] as never,
    }),
  ],
  ['an oven for one probe', facts.getSupportsOnlyOneProbe, true, {}, { probe: '1' }],
  [
    'an update that the appliance has reported after its model was read',
    (now) => facts.getEppParserSetAttribute(now)?.parValue,
    '1',
    { attributes: { eppParserSet: '1' } },
    { eppParserSet: '40' },
  ],
  ['no update', facts.getEppParserSetAttribute, undefined, {}],
  ['a fault', facts.getHasError, true, reporting({ errors: '08' })],
  ['no fault', facts.getHasError, false, reporting({ errors: '00' })],
])('the active appliance tells %s', (_, read, expected, ...appliance) => {
  // Selectors may run before an appliance is open, so each must cope with an empty state.
  expect(() => read(state())).not.toThrow();
  open(...appliance);
  expect(read(state())).toEqual(expected);
});

// An 'LC' is guided by its unit: 'TD' gives the questions for 'D' and 'WM' those for 'W'. The
// other types decide by themselves.
test.each<[Partial<Appliance>, guide: string | undefined]>([
  [{ applianceTypeName: 'TD' }, 'D'],
  [{ applianceTypeName: 'LC', unitName: 'TD' }, 'D'],
  [{ applianceTypeName: 'LC', unitName: 'WM' }, 'W'],
  [{ applianceTypeName: 'DW' }, 'DW'],
  [{ applianceTypeName: 'WD' }, 'W+D'],
])('%j is guided by the questions for %s', (appliance, guide) => {
  open(appliance);
  // Until the choices are stored, the result is an empty object rather than undefined.
  expect(getCurrentApplianceGuidedWashCluster(state())).toEqual({});
  // Each cluster carries its own name, so the result shows which one was picked.
  const choices = Object.fromEntries(['W', 'D', 'DW', 'W+D'].map((name) => [name, { asks: name }]));
  store.dispatch(guidedWashingSlice.actions.storeGuidedClusterChoices(choices));
  // The same washing type is set in each row, yet a dryer still has to get 'D': the chosen type
  // must not override the appliance's.
  store.dispatch(guidedWashingSlice.actions.setGuidedWashingType('W+D'));
  expect(getCurrentApplianceGuidedWashCluster(state())).toEqual({ asks: guide });
});

test.each([
  [false, 'ProgramCycleDetails'],
  [true, 'NewProgramCycleDetails'],
])(
  'a program opens in the detail that the configuration has for its type (new: %s)',
  (ENABLE_NEW_PROGRAM_DETAIL, route) => {
    // The mock keeps the call from reaching a real navigator and records the route.
    const navigate = vi.spyOn(NavigationService, 'navigate').mockReturnValue();
    open({ applianceTypeName: 'WM' });
    // The configuration is stored by appliance type, so this switch applies because the open
    // appliance is a 'WM'.
    store.dispatch(storeConfigurations({ WM: { sections: { ENABLE_NEW_PROGRAM_DETAIL } } }));
    const selectedCommandValues = { command: { programName: 'A', origin: 'favoriteProgram' } };
    store.dispatch(selectedCommandSlice.actions.openProgram({ selectedCommandValues }));
    expect(navigate).toHaveBeenLastCalledWith(route, expect.objectContaining({ isOnlyWashing: false }));
    // The origin 'favoriteProgram' has to survive in the selected command, since the favourite is
    // recognised from it.
    expect(isFavouriteType(getSelectedCommand(state()))).toBe(true);
  },
);

test('a star cycle belongs to the appliance on which it was changed', () => {
  open({});
  store.dispatch(actions.setStarCycleParams({ temp: '40' }));
  // The change is kept beside the original parameters and doesn't overwrite them: 40 and 60 are
  // both still readable.
  store.dispatch(actions.updateStarCycle({ temp: '60' }));
  expect([selectors.getStarCycleParams(state()), selectors.getUpdatedStarCycle(state())]).toEqual([
    { temp: '40' },
    { temp: '60' },
  ]);
  // No appliance with this id is in the store; changing the active id alone must hide the other
  // one's changes.
  store.dispatch(actions.setActiveApplianceId('aa-02'));
  expect(selectors.getUpdatedStarCycle(state())).toBeUndefined();
});

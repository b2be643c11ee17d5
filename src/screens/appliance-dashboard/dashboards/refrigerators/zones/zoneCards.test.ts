/*
 * Checks the refrigerator cards from the appliance catalogue up to the shown rows. A catalogue
 * model is loaded into a real store, getRefrigeratorStatus turns that state into a status, and the
 * model functions are run on it without rendering a component. Some tests replace parts of the
 * commands or the status to reach cases that no catalogue model is used for. The last ones
 * dispatch to the store and read the status again, to check memoizing and the demo.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { freezers, refrigerators } from '@/appliances/catalogue/families/refrigerators';
import { firstStatus } from '@/appliances/catalogue/firstStatus';
import type { Model } from '@/appliances/catalogue/Model';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { tarNixTable } from '@/services/clients/tarNixTable';
import { foodCategoryId, foodCategoryKey, type FoodCategoryName } from '@/services/model/records/foodCategories';
import { statusLineOf } from '../dashboard/model/statusLineOf';
import { turnsCabinet, type RefrigeratorStatus } from '../model/RefrigeratorStatus';
import { sectionsOf } from '../model/sectionsOf';
import { activeModeOf, modeChoicesOf } from '../model/zoneModes';
import type { ZoneRow } from '../model/ZoneSection';
import {
  freezerTemperatures,
  offeredTemperatures,
  startingTemperature,
  zoneTemperatures,
} from '../model/zoneTemperatures';
import { isSetFor } from '../tar-nix/model/tarNixSetting';
import { drawerTextsOf } from './model/drawerTexts';
import { shownRow, type CardFacts } from './model/shownRow';
import { sendTemperature } from './sendTemperature';
import { getRefrigeratorStatus } from './state/refrigeratorStatus';

const { actions, selectors } = appliancesSlice;
const macAddress = 'a1';
/**
 * Brings plain values into the shape of a shadow, in which each parameter has a value and a time.
 */
const shadowOf = (values: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(values).map(([name, parNewVal]) => [name, { parNewVal, lastUpdate: '2026-01-01' }]),
  );

/**
 * Builds a new store holding one active appliance. The given values override the model's first
 * status, so a test names just the parameters it is about. The demo slice is registered
 * separately, ahead of the slices of the subsystems.
 */
function open(model: Model, values: Record<string, string> = {}) {
  const store = createKuvStore();
  store.register([{ name: 'demo', slices: [demoSlice] }, ...subsystems.map(({ name, slices }) => ({ name, slices }))]);
  const parameters = shadowOf({ ...firstStatus(model, macAddress), ...values });
  store.dispatch(actions.storeAppliances([{ ...model.record, macAddress, lastShadow: { parameters } }]));
  store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands: commandsOf(model) }));
  store.dispatch(actions.setActiveApplianceId(macAddress));
  return store;
}
/**
 * Opens a store of its own for each call, so no test sees another one's wishes or shadow.
 */
const statusOf = (model: Model, values?: Record<string, string>) =>
  getRefrigeratorStatus(open(model, values).getState());

/**
 * A card type without an entry here would vanish from the joined string instead of failing by
 * itself, so a new type needs its own letter.
 */
const letters = {
  TEMPERATURE: 'T',
  MODE_SELECTION: 'M',
  VISUAL_ZONE: 'V',
  VISUAL_GREVOLI_ZONE: 'G',
  CABINET_SETTINGS: 'C',
  INVENTORY: 'I',
};

// Each string lists the zones and their cards in order. For example, "vtRoom1:MVI" stands for a
// mode card, a visual zone card and an inventory card, and "II" for two inventory rows in one
// zone.
test.each([
  ['brik83Kivra5', 'fridge:TMI freezer:TMI vtRoom1:MVI vtRoom2:TMI'],
  ['velmora', 'fridge:TMI freezer:TMI'],
  ['velmoraPro', 'fridge:TMI freezer:TMI vtRoom1:TVI'],
  ['brik83Kivra1', 'fridge:TI freezer:TMI vtRoom2:TI'],
  ['fd83', 'fridge:TMI freezer:TMI vtRoom2:TI'],
  ['fd', 'fridge:TMI freezer:TMI vtRoom1:MI vtRoom2:TI'],
  ['camera', 'fridge:TMI freezer:TMI vtRoom1:TVI vtRoom2:TM'],
  ['qv90', 'fridge:TMI freezer:TMI vtRoom1:TVI vtRoom2:GI'],
  ['qv90b', 'fridge:TMI freezer:TMI vtRoom1:MI vtRoom2:I'],
  ['velmora3d', 'fridge:TMI freezer:TMI vtRoom1:MI'],
  ['sd60', 'fridge:TMI chiller:TMI'],
  ['monodoor', 'upper:TMI lower:TMI'],
  ['upright', 'freezer:TMIC'],
  ['contentsOnly', 'fridge:II freezer:II pantry:II'],
  ['unconnected', 'fridge:II freezer:II'],
] as const)('the cards of %s are %s', (name, cards) => {
  const sections = sectionsOf(statusOf(refrigerators[name]));
  expect(sections.map(({ zone, data }) => `${zone}:${data.map(({ type }) => letters[type]).join('')}`).join(' ')).toBe(
    cards,
  );
});

/** Their second room has no modes, so only its attribute tells that it's there. */
const silent = ['fd83', 'qv90b'];

// The zones must also be found from the commands alone. One store keeps the model's attributes,
// the other loses those whose names start with vtRoom or zones, and both must lead to the same
// cards.
test.each(Object.entries(refrigerators).filter(([name]) => !silent.includes(name)))(
  '%s shows the same cards if its model names no zones',
  (_, model) => {
    // Compares the zones and the number of cards in each, not the types of the cards.
    const cards = ({ getState }: ReturnType<typeof open>) =>
      sectionsOf(getRefrigeratorStatus(getState())).map(({ zone, data }) => `${zone}: ${data.length}`);
    // Two stores, so that replacing the commands in one leaves the other as the reference.
    const [told, untold] = [open(model), open(model)];
    const commands = commandsOf(model);
    const attributes = commands.applianceModel?.attributes?.filter(({ parName }) => !/^(vtRoom|zones)/.test(parName));
    const applianceModel = { ...commands.applianceModel, attributes };
    untold.dispatch(
      actions.storeApplianceCommands({ applianceId: macAddress, commands: { ...commands, applianceModel } }),
    );
    expect(cards(untold)).toEqual(cards(told));
  },
);

// With tempSelZ2 and the attributes removed, the freezer's modes are the remaining sign of it.
// Adding a chiller program must add a zone and not replace the freezer.
test('a freezer that has modes shows, also if its temperature isn’t described, or a chiller has modes, too', () => {
  const store = open(refrigerators.velmora);
  const commands = commandsOf(refrigerators.velmora);
  const { tempSelZ2: _, ...parameters } = commands.settings!.setParameters!.parameters!;
  const settings = { ...commands.settings, setParameters: { ...commands.settings!.setParameters, parameters } };
  const untold = { ...commands, settings, applianceModel: { ...commands.applianceModel, attributes: [] } };
  // Uses the same store again, so each call also checks that changed commands get past the
  // memoized selectors.
  const zonesWith = (modes = {}) => {
    const startProgram = { ...commands.startProgram, ...modes };
    store.dispatch(actions.storeApplianceCommands({ applianceId: macAddress, commands: { ...untold, startProgram } }));
    return sectionsOf(getRefrigeratorStatus(store.getState())).map(({ zone }) => zone);
  };
  const { 'PROGRAMS.REF.CHILLER': chiller } = commandsOf(refrigerators.sd60).startProgram!;
  expect(zonesWith()).toEqual(['fridge', 'freezer']);
  expect(zonesWith({ 'PROGRAMS.REF.CHILLER': chiller })).toEqual(['fridge', 'freezer', 'chiller']);
});

// The version "next" stands for one that the code has no entry for. The status may differ in that
// field alone, which shows that the zones don't depend on a known version.
test.each([refrigerators.monodoor, refrigerators.upright306, freezers.monodoor, freezers.twoZones, freezers.upright])(
  'a new version of model %# has the same zones, as it can set the same temperatures',
  (model) => {
    const known = statusOf(model);
    const seriesVersion = 'next';
    const status = statusOf({ ...model, record: { ...model.record, seriesVersion } });
    expect(status).toEqual({ ...known, seriesVersion });
    expect(sectionsOf(status)).toEqual(sectionsOf(known));
  },
);

// The border lies between -1 and 0: -24 and -1 leave a freezing cabinet as it is, while 0 and 4
// would turn it into a fridge.
test.each([refrigerators.upright, refrigerators.upright306, refrigerators.upright595, freezers.upright])(
  'upright %# asks before a temperature thaws its food, or freezes it',
  (model) => {
    expect([-24, -1, 0, 4].map((celsius) => turnsCabinet(statusOf(model), celsius))).toEqual([
      false,
      false,
      true,
      true,
    ]);
  },
);

// A record without connectivity must not be taken for one that shows contents only: undefined
// gives false, as "wifible" does, while "nfc" gives true.
test.each([
  ['nfc', true],
  ['', true],
  ['wifible', false],
  [undefined, false],
])('with the connectivity "%s" a refrigerator only shows its food: %s', (connectivity, isContentsOnlyRef) => {
  const model = { ...refrigerators.plain, record: { ...refrigerators.plain.record, connectivity } };
  expect(statusOf(model as Model)).toMatchObject({ isContentsOnlyRef });
});

const namesOf = (status: RefrigeratorStatus, zone: ZoneRow['zone']) =>
  modeChoicesOf(status, zone).map(({ commandType }) => commandType);

// The freezer's list ends with NO_MODE_SELECTED, while the list of vtRoom1 has no such entry. The
// lists are compared in order, so moving a mode fails the test, too.
test('a zone offers its own modes, and "no mode" only where one can be ended', () => {
  const usual = statusOf(refrigerators.brik83Kivra7);
  expect(namesOf(usual, 'freezer')).toEqual(['SUPER_FREEZE', 'AUTO_SET', 'NO_MODE_SELECTED']);
  expect(namesOf(usual, 'vtRoom1')).toEqual(['ZERO_FRESH', 'QUICK_COOL', 'CHEESE', 'FRUIT_AND_VEG']);
  expect(namesOf(statusOf(refrigerators.velmora), 'freezer')).toContain('ECO_MODE');

  // Adds an ECO program to a model in order to check that its freezer still doesn't offer it under
  // that name.
  const withEco = {
    ...usual,
    programs: { ...usual.programs, 'PROGRAMS.REF.ECO': usual.programs['PROGRAMS.REF.AUTO_SET'] },
  };
  expect(namesOf(withEco, 'freezer')).not.toContain('ECO');
  // The last choice for this room ends the mode by sending zeroDegreeMode with the fixed value 0.
  const last = modeChoicesOf(statusOf(refrigerators.threeDoors), 'vtRoom1').at(-1);
  expect(last?.options.parameters?.zeroDegreeMode?.fixedValue).toBe('0');
});

// The two rooms read different parameters: 2 in tempSelZ3 makes vtRoom1 MILK_AND_EGGS, while 0 in
// tempSelZ4 makes vtRoom2 ZERO_FRESH.
test('each room is in the mode of its own temperature', () => {
  const status = statusOf(refrigerators.brik90Kivra10Iw, { tempSelZ3: '2', tempSelZ4: '0' });
  expect(activeModeOf(status, 'vtRoom1').commandType).toBe('MILK_AND_EGGS');
  expect(activeModeOf(status, 'vtRoom2').commandType).toBe('ZERO_FRESH');
  expect(drawerTextsOf(status, { type: 'TEMPERATURE', zone: 'fridge' })[0]).toContain(
    'fridge.fridge_TEMPERATURE_TITLE',
  );
});

test('a picker offers what the appliance describes, and only that can be confirmed', () => {
  // A reported "none" is no temperature to start from, so the picker begins at 0, the lowest of
  // the offered 0, 3 and 5.
  const manual = zoneTemperatures(statusOf(refrigerators.qv90, { tempSelZ3: 'none' }), 'vtRoom1');
  expect([offeredTemperatures(manual), startingTemperature(manual)]).toEqual([[0, 3, 5], 0]);
  expect(zoneTemperatures(statusOf(refrigerators.plain), 'vtRoom1').parameter).toBeUndefined();

  // The values are emptied so that the fallbacks show. If parameters exist but don't describe the
  // temperature, the range is -24 to 4 with -16 selected; without parameters everything is 0. In
  // both cases toEqual also proves that no parameter is defined, so nothing can be sent.
  const upright = { ...statusOf(freezers.upright), values: {} };
  const undescribed = { ...upright, setParametersCommand: { parameters: {} } };
  expect(freezerTemperatures(undescribed, 'freezer')).toEqual({ minTemp: -24, maxTemp: 4, selectedTemp: -16 });
  expect(freezerTemperatures({ ...upright, setParametersCommand: {} }, 'freezer')).toEqual({
    minTemp: 0,
    maxTemp: 0,
    selectedTemp: 0,
  });
  // The lower zone has its own parameter, tempSelLZ, and a range of its own.
  expect(freezerTemperatures(statusOf(freezers.twoZones), 'lower')).toMatchObject({
    parameter: 'tempSelLZ',
    minTemp: -24,
    maxTemp: -16,
    selectedTemp: -20,
  });
});

// None of these descriptions gives a usable choice: a fixed value, a range without a maximum, and
// two lists without a number. Both temperature functions must then leave the parameter undefined.
test.each([
  { typology: 'fixed', fixedValue: '-18' },
  { typology: 'range', minimumValue: '-24' },
  { enumValues: [] },
  { enumValues: [''] },
])('a temperature described as %j can’t be set, as it would be set to 0', (tempSelZ2) => {
  const status = { ...statusOf(freezers.monodoor), setParametersCommand: { parameters: { tempSelZ2 } } };
  expect(zoneTemperatures(status, 'freezer').parameter).toBeUndefined();
  expect(freezerTemperatures(status, 'freezer').parameter).toBeUndefined();
});

/**
 * Supplies facts for an appliance that is online, without faults or wishes, and holds three items
 * of food. Whatever a test passes in more replaces these, as it is spread last.
 */
const shown = (status: RefrigeratorStatus, row: ZoneRow, more?: Partial<CardFacts>) =>
  shownRow(row, {
    status,
    hasError: false,
    isOffline: false,
    selectedCategoriesTarNix: [],
    dynamicSwitchZoneInventoryType: 'FRIDGE',
    food: { count: 3, expiring: 0 },
    wishes: [],
    ...more,
  });

// Whether a running mode hides the set temperature depends on the model and the zone:
// softFreezeMode gives dashes for the lower zone of the monodoor refrigerator, but the twoZones
// freezer still reads -20. In the last case undefined means that there is no row or that it has no
// title.
test.each([
  [refrigerators.plain, 'freezer', 'energySavingStatus', '- - ° C'],
  [refrigerators.plain, 'fridge', 'quickModeZ2', '4° C'],
  [refrigerators.upright, 'freezer', 'energySavingStatus', '-18° C'],
  [refrigerators.sd60, 'chiller', 'quickModeZ2', '1° C'],
  [refrigerators.monodoor, 'lower', 'softFreezeMode', '- - ° C'],
  [freezers.twoZones, 'lower', 'softFreezeMode', '-20° C'],
  [refrigerators.mordan, 'freezer', 'quickModeZ1', undefined],
] as const)('model %#: its $1 with $2 on reads $3', (model, zone, mode, title) => {
  expect(shown(statusOf(model, { [mode]: '1' }), { zone, type: 'TEMPERATURE' })?.title).toBe(title);
});

// Being offline blocks the temperature card and replaces its value with dashes, but leaves the
// inventory pressable. A fault blocks the inventory as well. The expiration row isn't pressable
// here even without either, with no food about to expire.
test('food can be looked at while the appliance is offline, but not during a fault', () => {
  const status = statusOf(refrigerators.plain);
  const food = { zone: 'fridge', type: 'INVENTORY' } as const;
  expect(shown(status, food, { isOffline: true })?.isPressable).toBe(true);
  expect(shown(status, food, { hasError: true })?.isPressable).toBe(false);
  expect(shown(status, { ...food, subType: 'INVENTORY_EXPIRATION' })?.isPressable).toBe(false);
  expect(shown(status, { zone: 'fridge', type: 'TEMPERATURE' }, { isOffline: true })).toMatchObject({
    title: '- - ° C',
    isPressable: false,
  });
});

// The same failed wish reaches both models. The visual card of camera shows it, while that of
// brik83Kivra7 has no state.
test('a pro compartment shows at its food that the appliance has not accepted the setting', () => {
  const wishes = [{ zone: 'vtRoom1', parameter: 'tempSelZ3', isMode: true, state: 'failed' }] as const;
  const row = { zone: 'vtRoom1', type: 'VISUAL_ZONE' } as const;
  expect(shown(statusOf(refrigerators.camera), row, { wishes })?.state).toBe('failed');
  expect(shown(statusOf(refrigerators.brik83Kivra7), row, { wishes })?.state).toBeUndefined();
});

// The wish is named after quickModeZ1, not after the card's own tempSelZ1. The fridge card must
// wait all the same, as the wish is for its zone and isn't a mode, and the freezer card must stay
// unaffected.
test('a temperature that was only confirmed, which ends a mode, is shown as waiting', () => {
  const wishes = [{ zone: 'fridge', parameter: 'quickModeZ1', isMode: false, state: 'waiting' }] as const;
  const stateOf = (zone: 'fridge' | 'freezer', keyParam: string) =>
    shown(statusOf(refrigerators.plain), { zone, type: 'TEMPERATURE', keyParam }, { wishes })?.state;
  expect([stateOf('fridge', 'tempSelZ1'), stateOf('freezer', 'tempSelZ2')]).toEqual(['waiting', undefined]);
});

// Each case gives the model, the set temperature, the chosen food and whether they fit. In
// brik83Kivra7, fish and meat fit 0 but not 5, while fruit fits 5.
test.each<[keyof typeof refrigerators, string, FoodCategoryName[], boolean]>([
  ['brik83Kivra7', '0', ['FISH', 'MEAT'], true],
  ['brik83Kivra7', '5', ['FISH', 'MEAT'], false],
  ['brik83Kivra7', '5', ['FRUIT'], true],
  ['camera', '-1', ['FISH', 'MEAT'], true],
  ['camera', '2', ['FISH', 'MEAT'], false],
  // Only the service knows what it has suggested for three.
  ['camera', '0', ['FISH', 'MEAT', 'POULTRY'], true],
])('the drawer of %s at %s °C is set for %j: %s', (name, tempSelZ3, chosen, isSet) => {
  const food = chosen.map((category) => ({ id: foodCategoryId(category), name: foodCategoryKey(category) }));
  const status = statusOf(refrigerators[name], { tempSelZ3 });
  expect(isSetFor(food, status, tarNixTable)).toBe(isSet);
  // Without a table of suggestions no choice counts as set, so useCardFacts passes on no
  // categories until the table is there.
  expect(isSetFor(food, status, [])).toBe(false);
});

// The holiday takes precedence: the status line names it although the room's temperature is set to
// 0 and its state is "working".
test('a drawer that a holiday has switched off isn’t said to be in its mode', () => {
  const status = statusOf(refrigerators.brik83Kivra7, { tempSelZ3: '0', holidayMode: '1' });
  expect(statusLineOf(status, 'vtRoom1', 'working')).toBe('Holiday');
});

// Both parameters match the MEASURED pattern. The status is computed again, but its fields are the
// same, so the earlier object comes back. That's why toBe is needed here: toEqual would also pass
// for a copy.
test('measured values don’t render the cards again', () => {
  const store = open(refrigerators.plain);
  const before = getRefrigeratorStatus(store.getState());
  store.dispatch(actions.updateShadow({ macAddress, data: shadowOf({ tempZ1: '7', doorStatusZ1: '1' }) }));
  expect(getRefrigeratorStatus(store.getState())).toBe(before);
});

// The number 7 is stored as the text "7", both as the setting tempSelZ1 and as the measured
// tempZ1, since a demo has no appliance that would report it. No wish may arise, because nothing
// would ever confirm it.
test('the demo keeps a temperature without sending it', () => {
  const store = open(refrigerators.brik83Kivra7);
  store.dispatch(demoSlice.actions.setDemo(true));
  store.dispatch(sendTemperature('fridge', 'tempSelZ1', 7));
  expect(getRefrigeratorStatus(store.getState()).values.tempSelZ1).toBe('7');
  expect(selectors.getAppliance(store.getState(), macAddress)?.lastShadow?.parameters?.tempZ1?.parNewVal).toBe('7');
  expect(selectors.getWishesOf(store.getState(), macAddress)).toBeUndefined();
});

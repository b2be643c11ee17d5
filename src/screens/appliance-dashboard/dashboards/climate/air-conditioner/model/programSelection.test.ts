/*
 * Takes models from the catalogue through the path of an edit: a stored command becomes a
 * selection, a mode or the drawer changes it, and the resulting parameters are compared. `open`
 * prepares the start of that path for a model and a program. The expected numbers depend on the
 * catalogue's programs, so a change there can fail a test here. The tests of the modes share one
 * selection and rely on each change returning a new one.
 */
import { describe, expect, test } from 'vitest';
import { airConditioners } from '@/appliances/catalogue/families/airConditioners';
import type { Model } from '@/appliances/catalogue/Model';
import { getAdditionalParameters, mainEntriesOf } from './acParameterCatalogue';
import { directionText } from './acParameters';
import { favouriteWith, runningProgramName, selectionOf } from './AcProgram';
import { unitOf } from './AcUnit';
import { getEcoMode } from './ecoMode';
import { changeOf, confirmLeadsBack, draftOf, type DrawerDraft } from './parameterChange';
import { canStartRemotely } from './programRules';
import { applyParameterChange, changesOf, switchMode, withChanges } from './programSelection';

/**
 * `console` is renamed because it would hide the global object of that name.
 */
const { room, cassette, compactCassette, duct, console: floorUnit, vuxCassette } = airConditioners;
const key = (name: string) => `PROGRAMS.AC.IOT_${name}`;

/**
 * `parameters` stand for the stored command, and the program supplies values that they lack. The
 * draft is made from the completed selection, so it contains those values too.
 */
function open(model: Model, name = 'COOL', parameters = {}) {
  const context = { programName: key(name), programs: model.programs({}), series: model.record.series };
  const selection = selectionOf({ command: { programName: key(name), parameters } }, context.programs);
  const unit = unitOf(model.record);
  return { context, selection, unit, draft: draftOf(selection.parameters, unit) };
}

/**
 * Holds just the changed value, whereas the drawer's own change carries all values along.
 */
const setting = (changedParam: string, value: string) => ({ changedParam, params: { [changedParam]: value } });

describe('the settings of a program', () => {
  test.each([
    [room, 'FAN', 'TEMPERATURE! FAN_SPEED FAN_DIRECTION PRECISE_DEHUMIDIFICATION HUMAN_DETECTION'],
    [duct, 'FAN', 'TEMPERATURE! FAN_SPEED FAN_DIRECTION! HUMAN_DETECTION'],
    [cassette, 'COOL', 'TEMPERATURE FAN_SPEED FAN_DIRECTION'],
    [vuxCassette, 'COOL', 'TEMPERATURE FAN_SPEED FAN_DIRECTION PRECISE_DEHUMIDIFICATION'],
  ])('follow the kind of unit, and are disabled (!) where the program fixes them: %#', (model, name, expected) => {
    const { context, selection, unit } = open(model, name);
    const entries = mainEntriesOf[unit.kind](selection.parameters, context.programName, context.programs);
    // Compares lists, so a missing, additional or reordered setting fails as well as a wrong
    // disabled state.
    expect(Object.entries(entries).map(([entry, { disabled }]) => entry + (disabled ? '!' : ''))).toEqual(
      expected.split(' '),
    );
  });

  test('show whole degrees and defaults', () => {
    // 22.5 becomes 22, so the value is cut and not rounded. The fan speed isn't among the given
    // values, so the 5 has to come from the program.
    expect(mainEntriesOf.room({ tempSel: '22.5' }, key('COOL'), room.programs({}))).toMatchObject({
      TEMPERATURE: { val: '22' },
      FAN_SPEED: { val: '5' },
      FAN_DIRECTION: { selected: false },
    });
  });

  test('have eco mode first as soon as it has any value', () => {
    // '0' counts as a value: eco mode is then listed although it is off. Without the argument its
    // entry has to be missing altogether, not just disabled.
    const modes = (ecoMode?: string) => getAdditionalParameters({}, key('DRY'), room.programs({}), { ecoMode }, 'CAC');
    expect(Object.keys(modes('0')).slice(0, 2)).toEqual(['ECO_MODE', 'ANTI_MILDEW']);
    expect(modes('0')).toMatchObject({
      ECO_MODE: { disabled: true },
      RAPID_MODE: { disabled: true },
      NIGHT_MODE: { disabled: false },
    });
    expect(modes()).not.toHaveProperty('ECO_MODE');
  });
});

test('what the remote control sets while a person edits other settings is kept', () => {
  // The draft is made at 24 degrees and is applied further down to a selection at 28. Its old
  // temperature must not come back with a change of the direction.
  const { context, selection, unit, draft } = open(room, 'COOL', { tempSel: '24', windSpeed: '5' });
  // The changes are the difference between before and after, here the silent mode and its fan
  // speed. Since the temperature isn't among them, replaying them on the selection at 28 degrees
  // leaves it alone.
  const changes = changesOf(selection, switchMode(selection, 'SILENT_MODE', true, context));
  const { selection: warmer } = open(room, 'COOL', { tempSel: '28', windSpeed: '5' });
  expect(withChanges(warmer, changes).parameters).toEqual({
    ...warmer.parameters,
    muteStatus: '1',
    windSpeed: '3',
  });
  // The drawer has been open since before.
  expect(applyParameterChange(warmer, changeOf('FAN_DIRECTION', draft, unit), context).parameters.tempSel).toBe('28');
});

describe('modes', () => {
  // Speed 2 is what has to return after the modes, and the sensor's '2' is what a chosen direction
  // has to reset.
  const { context, selection } = open(room, 'COOL', { windSpeed: '2', humanSensingStatus: '2' });

  test('rapid and silent exclude each other, and give the fan speed back', () => {
    // Silent mode comes first, so that rapid mode has to end it. Switching rapid mode off must
    // then restore the speed 2 from before both modes, not one that silent mode had set.
    const rapid = switchMode(switchMode(selection, 'SILENT_MODE', true, context), 'RAPID_MODE', true, context);
    expect(rapid.parameters).toMatchObject({ rapidMode: '1', muteStatus: '0', windSpeed: '1' });
    expect(switchMode(rapid, 'RAPID_MODE', false, context).parameters).toMatchObject({
      rapidMode: '0',
      windSpeed: '2',
    });
    // Choosing the speed that rapid mode already uses keeps the mode; 3 differs from 1 and ends
    // it.
    expect(applyParameterChange(rapid, setting('windSpeed', '1'), context).parameters.rapidMode).toBe('1');
    expect(applyParameterChange(rapid, setting('windSpeed', '3'), context).parameters.rapidMode).toBe('0');
  });

  test('eco sets its values, and ends with any other', () => {
    // Rapid mode is on beforehand, so this also shows that eco mode ends it and replaces its fan
    // speed.
    const eco = switchMode(switchMode(selection, 'RAPID_MODE', true, context), 'ECO_MODE', true, context);
    expect(eco).toMatchObject({
      ecoMode: '1',
      parameters: { tempSel: '26', windDirectionVertical: '6', windSpeed: '5', rapidMode: '0' },
    });
    // Several fan speeds can be allowed, so 3 is accepted besides the 5 that was set. The
    // temperature has one allowed value: 25 instead of 26 ends eco mode.
    expect(applyParameterChange(eco, setting('windSpeed', '3'), context).ecoMode).toBe('1');
    expect(applyParameterChange(eco, setting('tempSel', '25'), context).ecoMode).toBe('0');
    // The direction has the form in which an appliance reports it, among plain strings, so both
    // forms are read in one call.
    const turned = { ...eco.parameters, windDirectionVertical: { parNewVal: '8' } };
    // The two calls differ in more than the series: this one passes the programs inside the
    // dictionary, the next one passes them alone. The direction 8 fails against the required 6
    // here, but a duct's directions aren't compared.
    expect(getEcoMode(turned, key('COOL'), { startProgram: context.programs }, 'value', '1')).toBe('0');
    expect(getEcoMode(turned, key('COOL'), context.programs, 'value', '1', 'duct')).toBe('1');
  });

  test('rules that cannot be read count as none', () => {
    // A single brace isn't valid JSON. The parsing error must not reach the caller, and the answer
    // is undefined rather than '0', as for a program without rules.
    const programs = { broken: { ancillaryParameters: { programRules: { fixedValue: '{' } } } };
    expect(getEcoMode({}, 'broken', programs, 'value', '0')).toBeUndefined();
  });

  test('a chosen direction ends the presence sensor', () => {
    // The shared selection starts with the sensor at '2', so the '0' below can only come from the
    // change of direction.
    const turned = applyParameterChange(selection, setting('windDirectionVertical', '8'), context);
    expect(turned.parameters).toMatchObject({ windDirectionVertical: '8', humanSensingStatus: '0' });
  });
});

test('a favourite of a unit without the presence sensor is still recognised after its flap was moved', () => {
  const { context, selection } = open(floorUnit);
  const { parameters } = applyParameterChange(selection, setting('windDirectionVertical', '8'), context);
  const favourite = { command: { programName: context.programName, parameters } };
  // The saved parameters pass through `selectionOf` again, as they would on reopening. What that
  // adds or drops must not keep them from matching the favourite.
  const reopened = selectionOf(favourite, context.programs);
  expect(favouriteWith(context.programName, reopened.parameters, [favourite])).toBe(favourite);
});

describe('the air direction', () => {
  // Imitates a person who has placed blade 2 at position 3 in the second step. The other blades
  // keep the positions of the draft.
  const oneBlade = (draft: DrawerDraft): DrawerDraft => ({
    ...draft,
    step: 'POSITION',
    selectedBlade: 2,
    fourSidesWindType: '0',
    positionBladeCAC: { ...draft.positionBladeCAC, 2: 3 },
  });

  test.each([cassette, compactCassette])('of a single blade reaches the command: $id', (model) => {
    const { context, selection, unit, draft } = open(model);
    const placed = oneBlade(draft);
    // The compact cassette isn't of the installation type 'CAC', so confirming first leads back to
    // the list.
    expect(confirmLeadsBack(placed, unit)).toBe(model === compactCassette);
    // This is why its draft is confirmed from the first step. `changeOf` then names no changed
    // parameter, and the new position arrives through `positionBladeCAC` alone. For the other
    // cassette the change names blade 2 itself.
    const confirmed: DrawerDraft = model === cassette ? placed : { ...placed, step: 'SWING_TYPE' };
    const { parameters } = applyParameterChange(selection, changeOf('FAN_DIRECTION', confirmed, unit), context);
    expect(parameters).toMatchObject({
      '4SidesWindDirection1': '6',
      '4SidesWindDirection2': '3',
      all4SidesWindDirection: '0',
    });
  });

  test.each([
    [compactCassette, '0000', 'Fan mode fixed', '1'],
    [compactCassette, '6066', 'Blades one by one', '0'],
    [cassette, '0000', '--', '0'],
  ])('of a cassette reads as its blades are placed: %#', ({ record }, places, text, windType) => {
    // Each digit is one blade's position: '6066' puts blade 2 at 0 and the others at 6.
    const values = Object.fromEntries([...places].map((place, index) => [`4SidesWindDirection${index + 1}`, place]));
    const blades = { ...values, all4SidesWindDirection: '0' };
    expect(directionText(blades, unitOf(record))).toBe(text);
    // Four zeros mean fixed blades on the compact cassette, and the draft treats them as moving
    // together. On the other cassette 0 is no position, so no blade counts as fixed and the type
    // stays '0'.
    expect(draftOf(blades, unitOf(record)).fourSidesWindType).toBe(windType);
  });

  test('of single blades outlasts a schedule, which keeps nothing else of the blades', () => {
    // Just two blades are stored, without the shared position. The selection has to add its '0'
    // itself.
    const placed = { '4SidesWindDirection1': '2', '4SidesWindDirection2': '3' };
    expect(open(cassette, 'COOL', placed).selection.parameters).toMatchObject({
      ...placed,
      all4SidesWindDirection: '0',
    });
    // Without blades of its own the command keeps the program's shared position 6, so the reset
    // must depend on the blades being set. A room unit must not gain the parameter even if blades
    // are passed.
    expect(open(cassette).selection.parameters).toMatchObject({ all4SidesWindDirection: '6' });
    expect(open(room, 'COOL', placed).selection.parameters).not.toHaveProperty('all4SidesWindDirection');
  });

  test('needs both flaps, but on a console', () => {
    // Only the vertical flap has a value. The room unit then reports no change, while the console,
    // which has no horizontal flap to wait for, does.
    const draft = draftOf({ windDirectionVertical: '8' }, unitOf(room.record));
    expect(changeOf('FAN_DIRECTION', draft, unitOf(room.record))).toEqual({});
    expect(changeOf('FAN_DIRECTION', draft, unitOf(floorUnit.record)).changedParam).toBe('windDirectionVertical');
  });
});

test.each([
  [undefined, false, true],
  ['1_TO_1', false, true],
  ['1_TO_N', false, false],
  ['1_TO_N', true, true],
])(
  'the hot cleaning with the outdoor unit %s, in the demo: %s, starts from the phone: %s',
  (configuration, isDemo, can) => {
    // Only '1_TO_N' is refused, and the demo lifts even that because it is checked before the
    // rules. An unknown configuration falls back to the program's general setting.
    expect(canStartRemotely(room.programs({})[key('SELF_CLEAN_56')], configuration, isDemo)).toBe(can);
  },
);

test('the running program is determined by the reported values, not by the last start', () => {
  // COOL is passed in each case, yet the reported values have to win. In the second case
  // `healthMode` makes the difference between COOL and UV_AND_COOL, as the machine mode alone
  // doesn't settle it.
  const running = (values: Record<string, string>) => runningProgramName(values, room.programs({}), [key('COOL')]);
  expect(running({ machMode: '4' })).toBe(key('HEAT'));
  expect(running({ machMode: '1', healthMode: '1' })).toBe(key('UV_AND_COOL'));
  expect(running({ machMode: '6', selfCleaningStatus: '1' })).toBe(key('SELF_CLEAN'));
});

/*
 * Checks the rules for options from the outside: which are shown, how they're sorted into main and
 * further ones, how a choice changes the command, and what labels say. The cases share the
 * definitions `levels` and `onOff`, a washer-dryer from the catalogue, and the helper `cotton`,
 * which makes a fresh command around the given parameters. Expected texts are English, so the
 * language is set before the first case runs.
 */
import { beforeAll, expect, test } from 'vitest';
import { washerDryers } from '@/appliances/catalogue/families/washers';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { showEstimatedLabel } from '../../../model/showEstimatedLabel';
import { machineOf } from '../../test/machineOf';
import { speakEnglish } from '../../test/speakEnglish';
import { functionAnticrease } from '../commands/functionAnticrease';
import { getTemperature } from '../commands/getTemperature';
import { updateCommandParameters } from '../commands/updateCommandParameters';
import { getCardValue } from '../labels/cardValues';
import { descriptionOptionList, mapCommandIdToCommandDesc } from '../labels/optionTitles';
import type { ProgramCommand, Values } from '../ProgramCommand';
import { checkWashParameters, resetDryLevelOrDryTime } from '../tresk/washParameters';
import {
  isMappedMainOptions,
  isNotDrySteamDirty,
  isOptionVisible,
  mainCommandsIDsFunc,
  returnMainAndAdditionalCommandsFunc,
} from './mainOptions';
import { getMappedAdditionalOptions, mapCurrentCommandValues } from './optionEntries';
import { getIsDryType } from './steamAndDrying';

beforeAll(speakEnglish);

const { commands } = machineOf(washerDryers.kormelPro);
/**
 * Each call gives a new object, which matters because some of the functions under test change the
 * command that they're given.
 */
const cotton = (parameters: Values = {}): ProgramCommand => ({
  command: { programName: 'PROGRAMS.WM_WD.RESISTANT_COTTON', parameters, ancillaryParameters: {} },
});
const valuesOf = ({ command }: ProgramCommand) => command.parameters;

/**
 * Two values other than 0 and 1, so this is never taken for a switch, unlike `onOff`, whose range
 * gives just 0 and 1.
 */
const levels: ParameterDefinition = { typology: 'enum', enumValues: ['1', '2'], defaultValue: '1' };
const onOff: ParameterDefinition = { typology: 'range', minimumValue: '0', maximumValue: '1', incrementValue: '1' };

test.each([
  ['spinSpeed', '800', 'D', false],
  ['spinSpeed', '800', 'WD', true],
  ['dryLevel', '2', 'W', false],
  ['steamLevel', '0', 'W', false],
  ['hygiene', '0', 'D', true],
])('%s at %s in a program of type %s is shown: %s', (id, value, type, isShown) => {
  expect(isOptionVisible(id, value, type)).toBe(isShown);
});

// The two rows are alternatives: with a level of 2 the dryer shows its level, with 0 its time.
// Filtering both names proves that exactly one of them is main.
test.each([
  ['2', 'dryLevel'],
  ['0', 'dryTime'],
])('a dryer at level %s has %s as its main option', (level, main) => {
  const program = { parameters: { dryLevel: levels, dryTimeMM: levels } };
  const isMain = (id: string) => isMappedMainOptions('TD', levels, id, program, '0', '0', true, level);
  expect(['dryLevel', 'dryTime'].filter(isMain)).toEqual([main]);
});

test('options are sorted into main, further and none', () => {
  const ids = mainCommandsIDsFunc('WD', false, [], cotton());
  const all = { dryTimeMM: levels, prewash: onOff, lang: levels };
  // The definition of dryTimeMM comes back under the name dryTime, and lang ends up in neither
  // group.
  expect(returnMainAndAdditionalCommandsFunc(all, ids, undefined, { lang: true })).toEqual({
    mainCommands: { dryTime: levels },
    additionalCommands: { prewash: onOff },
  });
  expect(mainCommandsIDsFunc('DW', false, ['openDoor', 'tabs'], cotton())).toMatchObject({
    openDoor: false,
    tabs: true,
  });
  expect(
    ['0', '2'].map((dirtyLevel) => isNotDrySteamDirty('WM', 'dirtyLevel', { parameters: { dirtyLevel } })),
  ).toEqual([false, true]);
  // The dryTimeMM among the parameters doesn't count here. Only a dryType among the ancillary
  // parameters makes the difference.
  expect(
    [{}, { dryType: levels }].map((ancillaryParameters) =>
      getIsDryType({ parameters: all, ancillaryParameters }, 'WD'),
    ),
  ).toEqual([false, true]);
});

test('only known switches are further options, and the softener is shown as it was chosen', () => {
  // Two of the three drop out: temp isn't a switch, and unheardOf is one but not a known
  // parameter. An array in toMatchObject must also match in length, so a surplus entry would fail.
  const entries = getMappedAdditionalOptions(
    { prewash: onOff, temp: levels, unheardOf: onOff },
    cotton({ prewash: '1' }),
  );
  expect(entries).toMatchObject([{ name: 'prewash', value: '1', selected: true }]);
  // The command itself has no softener status. The entry is selected because the status '1' is
  // passed separately.
  const softener = mapCurrentCommandValues(undefined, cotton(), true, '1', 'WM', onOff, 'autoSoftenerStatus');
  expect(softener).toMatchObject([{ selected: true }]);
});

// Best ironing starts at 2 in each row, so the 2 in the second row means that it was left alone.
test.each([
  [true, false, '0'],
  [true, true, '2'],
  [false, false, '1'],
])('anticrease %s, keeping %s, leaves best ironing at %s', (isOn, keeps, bestIroning) => {
  const values = functionAnticrease(isOn, cotton({ bestIroning: '2' }), valuesOf, true, '3', undefined, keeps);
  expect(values).toEqual({ bestIroning, dryLevel: '3' });
});

test('to choose a value again takes it back, but not the dry level', () => {
  const chosen = cotton({ temp: '60', dryLevel: '1' });
  // The temperature 60 is already chosen, so choosing it again falls back to 40. The dry level 1
  // is chosen again too but stays, and the spin speed is simply new.
  const again = updateCommandParameters(chosen, commands, { temp: '60', dryLevel: '1', spinSpeed: '800' });
  expect(valuesOf(again)).toEqual({ temp: '40', dryLevel: '1', spinSpeed: '800' });
  // No change is asked for here: the type 'W' alone is enough to set the dry level to 0.
  expect(valuesOf(updateCommandParameters(chosen, commands, {}, 'W')).dryLevel).toBe('0');
});

test('drying is taken out without adding what the command lacks, and a stain goes by its value', () => {
  const timed = cotton({ dryTime: '2', dryLevelAllowed: '3' });
  // The result is read from `timed` itself, as the function changes its argument. It has no
  // dryLevel, and none may be added.
  resetDryLevelOrDryTime('1', timed);
  expect(valuesOf(timed)).toEqual({ dryTime: '2', dryLevelAllowed: '0' });
  const choices = { dryOn: false, isTD4k1: true, allStain: [{ label: 'TEA', value: 7 }] };
  expect(valuesOf(checkWashParameters(choices, cotton({ stainType: 'TEA' })))).toMatchObject({
    dryLevel: '11',
    stainType: '7',
  });
});

// The last two rows differ only in whether drying is compared. A dry level of 0 against 2 ends the
// estimate only when it is.
test.each([
  [{ aiQuickCleanStatus: '1', temp: '30', dryLevel: '2' }, false, true],
  [{ aiQuickCleanStatus: '0', temp: '30', dryLevel: '2' }, false, false],
  [{ aiQuickCleanStatus: '1', temp: '40', dryLevel: '0' }, false, true],
  [{ aiQuickCleanStatus: '1', temp: '40', dryLevel: '0' }, true, false],
])('a run with %o, drying compared %s, is estimated: %s', (parameters, comparesDrying, isEstimated) => {
  const parametersFlat = { aiQuickCleanStatus: '0', temp: '40', dryLevel: '2' };
  expect(showEstimatedLabel({ parametersFlat }, cotton(parameters), comparesDrying)).toBe(isEstimated);
});

test('what cards and drawers say', () => {
  const span = { ancillaryParameters: { temp: { ...onOff, minimumValue: '20', maximumValue: '60' } } };
  // A temperature of '0' is a value like others and mustn't be replaced by the span, which stands
  // in only when none is set.
  expect([getTemperature(cotton(), span), getTemperature(cotton({ temp: '0' }), span)]).toEqual(['20-60', '0']);
  expect([
    getCardValue("45'", 'dryTime'),
    getCardValue('90', 'spinSpeed'),
    getCardValue('1', 'drying', { applianceTypeName: 'WD' }),
    mapCommandIdToCommandDesc('unheardOf'),
    descriptionOptionList('temp'),
  ]).toEqual(['45 min', '90', 'Iron dry', 'N/A', '']);
  // A capital followed by a small letter or a space tells a translated text from an untranslated
  // key in capitals.
  expect(descriptionOptionList('prewash')).toMatch(/^[A-Z][a-z ]/);
});

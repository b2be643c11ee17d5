/*
 * Checks how a command gets its values, from the definitions of a program to the body that is
 * posted. The first tables cover a single parameter: which source wins, and what becomes of a
 * choice that the definition doesn't allow. Then come changes of settings, which follow looser
 * rules, and ancillary parameters. The last group builds whole commands and passes some through
 * `commandBody`, which adapts them to the type of appliance.
 */
import { describe, expect, test } from 'vitest';
import { buildCommand, mapSendCommandPayload } from '../mapSendCommandPayload';
import type { ParameterDefinition, ParameterDefinitions } from './ApplianceCommands';
import { commandBody } from './commandBody';
import type { CommandPayload } from './CommandPayload';
import { commandValues, mapAncillaries, settingValues, type Choices } from './commandValues';

/**
 * The values are numbers here while the expected results are strings, so the rows also check the
 * conversion to text.
 */
const temperature: ParameterDefinition = { typology: 'enum', enumValues: [20, 40, 60], defaultValue: 40 };
/**
 * The bounds are strings, unlike the numbers of the other definitions. '1600' must be compared as
 * a number to count as too high.
 */
const spin: ParameterDefinition = { typology: 'range', minimumValue: '0', maximumValue: '1400', defaultValue: '800' };

// The columns after the name are definition, choice, own value and expected result. A fixed value
// beats the choice, the choice beats the own value, and that beats the default. An undefined or
// empty choice falls through to the next source, but null ends the search: the parameter is left
// out although the appliance reports '20'.
test.each<[string, ParameterDefinition, Choices[string], string | undefined, string | undefined]>([
  ['the fixed value before any choice', { typology: 'fixed', fixedValue: 7, defaultValue: 1 }, 5, '3', '7'],
  ['a fixed 0', { typology: 'fixed', fixedValue: 0, defaultValue: 1 }, undefined, undefined, '0'],
  [
    'the default of an empty fixed value',
    { typology: 'fixed', fixedValue: '', defaultValue: 1 },
    undefined,
    undefined,
    '1',
  ],
  ['the choice', temperature, 60, '20', '60'],
  ["the appliance's own value", temperature, undefined, '20', '20'],
  ['the default where the program knows no such value', temperature, undefined, '90', '40'],
  ['the default where the own value is out of range', spin, '', '1600', '800'],
  ['the default where the own value is no number', spin, undefined, 'off', '800'],
  ['nothing where the person left it out', temperature, null, '20', undefined],
  ['nothing where there is nothing', { typology: 'enum' }, undefined, undefined, undefined],
])('a command takes %s', (_, definition, choice, own, expected) => {
  const ownValues = own === undefined ? {} : { x: { parNewVal: own, lastUpdate: '' } };
  expect(commandValues({ x: definition }, { choices: { x: choice }, ownValues })).toEqual(
    expected === undefined ? {} : { x: expected },
  );
});

/**
 * In the ranges below 7 is never a bound, so it can't be mistaken for a choice moved to the
 * nearest end.
 */
const range = (minimumValue: number, maximumValue: number): ParameterDefinition => ({
  typology: 'range',
  minimumValue,
  maximumValue,
  incrementValue: 1,
  defaultValue: 7,
});
const listed = (...enumValues: (string | number)[]): ParameterDefinition => ({
  typology: 'enum',
  enumValues,
  defaultValue: 7,
});

// The rule depends on the parameter's name as well as its definition. A time of 120 is cut to 99,
// but mode 3 becomes the default 7, as codes have no nearest neighbour. A delay of 30 is closer to
// 0 than to 180, yet 180 is sent, because 0 would start at once. The 0 for a probe stays although
// its range begins at 30.
test.each<[string, string, ParameterDefinition, string | number, string | undefined]>([
  ['the nearest bound', 'prTime', range(10, 99), 120, '99'],
  ['53 °F, which lies between two steps', 'tempSel', range(5, 20), '11.7', '11.7'],
  ['the nearest listed temperature', 'temp', listed(20, 30), 90, '30'],
  ['the default for a code that is not listed', 'machMode', listed(1, 2), 3, '7'],
  ['a number as the list writes it', 'tempSel', listed('24', '26'), '26.00', '26'],
  ['the first delay rather than none', 'delayTime', listed(0, 180, 360), 30, '180'],
  ['a text', 'rooms', listed('all'), '2,3', '2,3'],
  ['0 for a probe that is not used', 'tempSelEmployedProbe1', range(30, 95), 0, '0'],
  ['the default for a failed calculation', 'prTime', listed(5, 7), Number.NaN, '7'],
])('of a choice beyond the definition %s is sent', (_, name, definition, choice, expected) => {
  expect(commandValues({ [name]: definition }, { choices: { [name]: choice } })[name]).toBe(expected);
});

test('a change of settings sends what was chosen, and of the rest only what is reported', () => {
  // `lightStatus` is neither chosen nor reported below, so its absence from both results shows
  // that a change of settings doesn't send defaults.
  const definitions = {
    onOffStatus: { typology: 'fixed', fixedValue: '1' },
    machMode: listed(1, 2),
    lightStatus: listed(0, 1),
    tempSel: range(18, 22),
  };
  // The reported mode '3' isn't in the list, so it's left out, while '22.00' lies within the range
  // and is sent as written.
  const ownValues = {
    machMode: { parNewVal: '3', lastUpdate: '' },
    tempSel: { parNewVal: '22.00', lastUpdate: '' },
  };
  const settings = (choices: Choices) => settingValues(definitions, { choices, ownValues });
  // `rapidMode` has no definition and is sent all the same. The fixed `onOffStatus` isn't sent
  // unasked.
  expect(settings({ rapidMode: 0 })).toEqual({ rapidMode: '0', tempSel: '22.00' });
  // A choice beats the fixed value here, and mode 4 stays although it isn't listed. The
  // temperature is still limited, from 30 to 22.
  expect(settings({ onOffStatus: 0, machMode: 4, tempSel: 30 })).toEqual({
    onOffStatus: '0',
    machMode: '4',
    tempSel: '22',
  });
});

test('ancillary definitions become values, and the program rules stay whole', () => {
  const programRules = { temp: { $series: ['a'] } };
  const definitions = {
    programType: { typology: 'fixed', fixedValue: 'W', mandatory: 1 },
    prPosition: { defaultValue: 3, mandatory: 0 },
    empty: { typology: 'fixed', fixedValue: '' },
    programRules,
  };
  expect(mapAncillaries(definitions)).toEqual({ programType: 'W', prPosition: '3', programRules });
  // With true as the second argument, `prPosition` drops out because its `mandatory` is 0. The
  // rules stay although they have no such member.
  expect(mapAncillaries(definitions, true)).toEqual({ programType: 'W', programRules });
  // The arrow function matters: passed directly, `mapAncillaries` would get the index from `map`
  // as its second argument.
  expect([null, 'text', [1]].map((odd) => mapAncillaries(odd))).toEqual([{}, {}, {}]);
});

describe('a command', () => {
  const appliance = { macAddress: 'aa-bb', applianceTypeName: 'WM' } as const;

  test('has the frame that the cloud and the appliance read', () => {
    const payload = mapSendCommandPayload(
      'aa-bb',
      'setParameters',
      null,
      { a: { defaultValue: 1 } },
      { light: '1' },
      'WC',
    );
    expect(payload).toMatchObject({
      applianceOptions: {},
      attributes: { channel: 'mobileApp', origin: 'standardProgram' },
      device: { mobileOs: 'android', appVersion: expect.any(String) },
      ancillaryParameters: { a: '1' },
      parameters: { light: '1' },
    });
    expect(payload.timestamp).toMatch(/^\d{4}-\d\d-\d\dT[\d:]{8}\.\d{3}Z$/);
    // Holds only if both members come from one reading of the clock, as two readings could differ
    // by a millisecond.
    expect(payload.transactionId).toBe(`aa-bb_${payload.timestamp}`);
  });

  test('is built from its program and what was chosen, and leaves the dictionary as it is', () => {
    const delayTime = { typology: 'range', minimumValue: 0, maximumValue: 1440, incrementValue: 30 };
    // Modules run in strict mode, where writing to a frozen object throws, so a change to this
    // dictionary would fail the test. The freeze is shallow and doesn't cover the definitions
    // inside.
    const parameters: ParameterDefinitions = Object.freeze({ temp: temperature, spinSpeed: spin, delayTime });
    const payload = buildCommand({
      appliance,
      commandName: 'startProgram',
      definition: { parameters, ancillaryParameters: { programType: { typology: 'fixed', fixedValue: 'W' } } },
      choices: { temp: 20, delayTime: 30 },
      programName: 'PROGRAMS.WM_WD.COTTON',
      origin: 'favoriteProgram',
      prStr: 'Cotton',
    });
    expect(payload).toMatchObject({
      programName: 'PROGRAMS.WM_WD.COTTON',
      parameters: { temp: '20', spinSpeed: '800', delayTime: '30' },
      ancillaryParameters: { programType: 'W' },
      attributes: { origin: 'favoriteProgram', prStr: 'Cotton' },
    });
  });

  // The 0 for a WD must arrive as '0', which a plain truthiness check would lose.
  test.each([
    ['WM', '2', undefined],
    ['TD', 2, '2'],
    ['WD', 0, '0'],
    ['TD', undefined, undefined],
    ['TD', 'null', undefined],
    ['WD', '', undefined],
  ])('to a %s with drying level %j is posted with %j', (applianceType, dryLevel, posted) => {
    const parameters = { temp: '40', dryLevel } as CommandPayload['parameters'];
    // There is no `commandName`, so `commandBody` adds no stop value and only the drying level can
    // differ.
    const body = commandBody({ ...appliance, applianceType, parameters } as unknown as CommandPayload);
    expect(body.parameters).toEqual(posted === undefined ? { temp: '40' } : { temp: '40', dryLevel: posted });
    // The level must still be in the caller's object, as `commandBody` is to work on a copy.
    expect(parameters).toHaveProperty('dryLevel', dryLevel);
  });

  test.each([
    ['BL', 0],
    ['KT', '0'],
  ] as const)('that stops a %s is posted with %j, wherever it was pressed', (type, onOffStatus) => {
    // Without a definition, `commandParameters` falls back on an empty one for `onOffStatus`, so a
    // stop still has its value.
    const stop = buildCommand({
      appliance: { macAddress: '', applianceTypeName: type },
      commandName: 'stopProgram',
      definition: undefined,
    });
    // `toEqual` tells 0 from '0', which is the whole difference between the two rows.
    expect(commandBody(stop).parameters).toEqual({ onOffStatus });
  });
});

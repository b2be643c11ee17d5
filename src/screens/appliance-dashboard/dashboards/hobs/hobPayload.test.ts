/*
 * Checks the commands that start programs on hobs from the catalogue, from the choice of a zone to
 * recipes, the probe and the power limit. Most cases build a program with programOf or
 * recipeProgram, change it with the helpers for manual programs, and read the parameters of the
 * result. Where the zone matters, startRequest adds it last, and zoneOf from the demo's simulation
 * reads it back.
 */
import { expect, test } from 'vitest';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { hobs } from '@/appliances/catalogue/families/hobs';
import { zoneOf } from '@/appliances/demo/simulations/hobZones';
import { programOf, startRequest } from './hobPayload';
import { hobOf } from './model/Hob';
import { MANUAL_PROGRAM } from './model/HobProgram';
import { asTakenToday } from './model/hobCards';
import { withCoreTemperature, withFirstPhase } from './model/manualProgram';
import { powerLimitParameters } from './model/powerLevels';
import { onCoil, takesCoil } from './model/zoneAddress';
import { recipeProgram } from './recipe/recipeProgram';

type Name = keyof typeof hobs;
const hobNamed = (name: Name) => hobOf('02-00', hobs[name].record.series, commandsOf(hobs[name]));

// The values stand in the order of hob.zones and need not count upwards: the first coil of
// maxiCoil goes out as 3, and the first of zoneMap as 02.
test.each<[Name, string, string]>([
  ['kivra6', 'zone', '1 2 3 4'],
  ['kivra4', 'zone', '1 2 3 4'],
  ['skarn317', 'zone', '1 2 3 4'],
  ['twoFlex', 'zone', '1 2 3 4'],
  ['threeCoils', 'zone', '1 2 3'],
  ['oneFlex', 'zone', '1 2 3'],
  ['maxiCoil', 'zone', '3 1 2'],
  ['sixZones', 'zone', '1 2 3 4 5 6'],
  ['zoneMap', 'zoneMap', '02 01 08 10 04'],
])('on %s the coil under the finger is the one that heats', (name, parameter, values) => {
  const hob = hobNamed(name);
  const program = programOf(hob, MANUAL_PROGRAM)!;
  const sent = hob.zones.map((coil) => startRequest(hob, { program, coil }).sendCommandPayload.parameters);
  // toEqual ignores keys that are undefined, but a value in the other field would fail here, so
  // each command names its zone in one way only.
  expect(sent.map(({ zone, zoneMap }) => ({ zone, zoneMap }))).toEqual(
    values.split(' ').map((value) => ({ [parameter]: value })),
  );
  // Reading the zone back has to give the coil that was asked for, so that the simulation and the
  // commands agree on the numbering.
  expect(sent.map(zoneOf)).toEqual(hob.zones);
});

test.each<Name>(['nimbrel', 'double'])('commands for %s contain no zone, so none can be selected', (name) => {
  const hob = hobNamed(name);
  const program = programOf(hob, MANUAL_PROGRAM)!;
  expect(takesCoil(program.parameters, hob)).toBe(false);
  // A coil that is passed anyway must not add a zone to the command.
  expect(zoneOf(startRequest(hob, { program, coil: 2 }).sendCommandPayload.parameters)).toBeUndefined();
});

// The preset may use the other field than the command needs, so it has to be removed or
// overwritten. With zoneCombination, coil 3 becomes 04 in zoneMap, but coil 6 goes into zone;
// without it, coil 5 is written as 5 into both fields for kivra6 and as 05 for nimbrel.
test.each([
  [{ zone: '1' }, 3, true, 'kivra6', { zoneMap: '04' }],
  [{ zoneMap: '01' }, 6, true, 'kivra6', { zone: '6' }],
  [{}, 2, true, 'nimbrel', { zoneMap: '02' }],
  [{ zoneMap: '01' }, 5, false, 'kivra6', { zone: '5', zoneMap: '5' }],
  [{ zoneMap: '01' }, 5, false, 'nimbrel', { zoneMap: '05' }],
  [{ zone: '1' }, 2, false, 'nqs', { zone: '2' }],
])('no preset is left after the choice: %o on coil %i', (preset, coil, zoneCombination, series, expected) => {
  expect(onCoil(preset, coil, { zoneCombination, series })).toEqual(expected);
});

test('a program from the history goes out as a new command, with what was chosen', () => {
  const hob = hobNamed('kivra6');
  // startRequest spreads the old command before it sets the new stamp and the hob's address, so
  // neither of these two values may survive.
  const old = { ...programOf(hob, MANUAL_PROGRAM)!, transactionId: 'old', macAddress: 'another' };
  // A power of 0 doesn't reach the command, which is expected to have 6.
  const program = withFirstPhase(hob, old, { power: 0, duration: 120 });
  const request = startRequest(hob, { program, coil: 2, ancillaries: { alarm: '0' } });
  expect(request).toMatchObject({
    applianceMacAddress: '02-00',
    mpProgramSteps: 'single',
    sendCommandPayload: {
      transactionId: expect.stringMatching(/^02-00_/),
      parameters: { prPhase1_Power: '6', prPhase1_Time: '120', probe: '0' },
      ancillaryParameters: { alarm: '0', programFamily: '[standard]' },
    },
  });
});

test('an earlier program is repeated as its program takes it today, and a recipe with its own phases', () => {
  const hob = hobNamed('kivra6');
  // These values differ from the program's own on purpose. Frying gets back its code, power 7 and
  // 60 minutes, and loses the second phase's time, while the recipe keeps all four values as they
  // were.
  const parameters = { prCode: '99', prPhase1_Power: '6', prPhase1_Time: '300', prPhase2_Time: '5' };
  const again = (programName: string) => asTakenToday(hob, { ...programOf(hob, programName)!, parameters }).parameters;
  const frying = 'PROGRAMS.IH.IOT_STANDARD_PAN_FRYING';
  const { prCode } = programOf(hob, frying)!.parameters;
  expect(again(frying)).toMatchObject({ prCode, prPhase1_Power: '7', prPhase1_Time: '60', prPhase2_Time: '0' });
  expect(again('PROGRAMS.IH.IOT_RECIPE')).toEqual(parameters);
});

test('with the probe the core ends a program, not its own time, which comes back without it', () => {
  const hob = hobNamed('kivra6');
  // Sets the targets one after the other, each time with the same minutes, like a person who
  // changes the target several times.
  const timeAfter = (minutes: number, ...targets: number[]) => {
    const plain = withFirstPhase(hob, programOf(hob, 'PROGRAMS.IH.IOT_STANDARD_SIMMERING')!, { duration: minutes });
    return targets.reduce((program, target) => withCoreTemperature(hob, program, target, minutes), plain).parameters
      .prPhase1_Time;
  };
  // A second target leaves the 56 minutes as they are, and a target of 0 brings back the person's
  // own time, even the 150 that were cut off at 180 with the probe.
  expect([timeAfter(40, 54), timeAfter(40, 54, 60), timeAfter(40, 54, 0), timeAfter(150, 54), timeAfter(150, 54, 0)])
    // The program takes three hours at most.
    .toEqual(['56', '56', '40', '180', '150']);
});

test('a recipe brings its code and its phases, and without phases it cannot start', () => {
  const hob = hobNamed('kivra6');
  // The recipe's own code, 212, has to end up in the parameters, and the 8 portions are sent as
  // text.
  const recipe = { idRef: '12#IH', title: 'Risotto', prCode: '212', prName: 'IOT_RECIPE' };
  const phases = { prPhase1_Power: '7', prPhase1_Time: '5', prPhase2_Power: '4', prPhase2_Time: '18' };
  expect(startRequest(hob, { program: recipeProgram(hob, recipe, phases, 8)!, coil: 1 })).toMatchObject({
    mpProgramSteps: 'multi',
    sendCommandPayload: {
      recipeId: '12#IH',
      parameters: { ...phases, prCode: '212' },
      ancillaryParameters: { portion: '8' },
    },
  });
  expect(recipeProgram(hob, recipe, {}, 8)).toBeUndefined();
});

test.each<[Name, boolean, string, string]>([
  ['kivra6', true, '1', '54'],
  ['kivra6', false, '0', '160'],
  ['kivra4', true, '0', '160'],
])(
  'on %s a recipe with probe %s ends by the core, or never holds the pan at its temperature',
  (name, probe, sent, degrees) => {
    const steps = [{ temperature: 220 }, { temperature: 160, temperatureProbe: 54 }];
    const recipe = { idRef: '14#IH', title: 'Steak', prName: 'IOT_RECIPE', probe, steps, cookingTime: 10 };
    // The phases carry the core's target, 54, as the temperature of phase 2. Without the probe it
    // would count as the pan's temperature, so the 160 of the recipe's second step replaces it.
    const phases = { prPhase1_Temp: '220', prPhase2_Power: '5', prPhase2_Time: '3', prPhase2_Temp: '54' };
    // With the probe, the time of phase 2 comes from the recipe's cookingTime, with 10 minutes
    // becoming 14; without it, the phase's own 3 minutes stay.
    expect(recipeProgram(hobNamed(name), recipe, phases, 4)?.parameters).toMatchObject({
      probe: sent,
      prPhase1_Temp: '220',
      prPhase2_Temp: degrees,
      prPhase2_Time: sent === '1' ? '14' : '3',
      prCode: '200',
    });
  },
);

test('the power limit is all zeros but the level, and is not sent to a hob that knows none', () => {
  // The Set reduces all other parameters to their distinct values, so a single one that isn't 0
  // makes the comparison fail.
  const { powerManagement, ...others } = powerLimitParameters(hobNamed('kivra6'), '2')!;
  expect([powerManagement, new Set(Object.values(others))]).toEqual(['2', new Set(['0'])]);
  expect(
    powerLimitParameters(hobOf('02-00', '', { startProgram: { A: { parameters: { prCode: {} } } } }), '2'),
  ).toBeUndefined();
});

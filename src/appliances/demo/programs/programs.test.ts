/*
 * Checks the demo's program tables through getDemoCommands, the same call that the demo's own data
 * relies on, so a mistyped row shows up here. The first test collects the faults of every command
 * table with faultOf and compares the list with an empty one, so that a failure names them all at
 * once. The others compare hand-picked types and the stored favourites and last commands with
 * those definitions.
 */
import { expect, test } from 'vitest';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import texts from '../texts/en.json';
import { demoAppliances } from '../demoAppliances';
import { favouritesOf, historyOf } from '../demoCommands';
import { commandTables } from './commandTables';
import { getDemoCommands } from './getDemoCommands';
import type { RemainingTimes } from './programTable';

/** What is wrong with a definition; nothing when it makes sense. */
function faultOf({ typology, fixedValue, defaultValue, enumValues, ...range }: ParameterDefinition) {
  if (typology === 'fixed') return fixedValue === '' && 'no value';
  if (typology === 'enum') return !enumValues!.includes(defaultValue!) && 'the default is not among the values';
  const [lowest, highest, step, value] = [
    range.minimumValue,
    range.maximumValue,
    range.incrementValue,
    defaultValue,
  ].map(Number) as [number, number, number, number];
  // Written as a negation so that a missing bound or step, which Number turns into NaN, also
  // counts as a fault.
  if (!(step > 0 && lowest < highest)) return 'not a range';
  // With 40 to 100 in steps of 5, a default of 100 passes since 60 % 5 is 0, while 42 leaves 2. A
  // missing default is NaN and fails on the remainder.
  return (value < lowest || value > highest || (value - lowest) % step !== 0) && 'the default can not be reached';
}

test.each(Object.entries(commandTables))('the programs and settings of %s make sense', (type) => {
  const commands = getDemoCommands({ applianceTypeName: type as keyof typeof commandTables });
  const programs = Object.entries(commands.startProgram!) as [string, NonNullable<(typeof commands)['stopProgram']>][];
  // The settings join the programs as one more named pair, so the same loop checks both. A
  // parameter that is also ancillary is checked only in its ancillary form, which the spread puts
  // last.
  const faults = [...programs, ['settings', commands.settings!.setParameters!] as const].flatMap(([name, command]) =>
    Object.entries({ ...command.parameters, ...command.ancillaryParameters }).flatMap(([parameter, definition]) => {
      const fault = faultOf(definition!);
      return fault ? [`${name}, ${parameter}: ${fault}`] : [];
    }),
  );
  expect(faults).toEqual([]);

  // A program without a description fails here too, because undefined is looked up as the key
  // "undefined".
  const keys = programs.flatMap(([name, { description }]) => [name, description as string]);
  expect(keys.filter((key) => !(key in texts))).toEqual([]);

  // Missing codes become empty strings in the join, so two programs without any of the four would
  // look the same and fail the comparison of sizes below.
  const codes = programs.map(([, { parameters }]) =>
    ['prCode', 'prPosition', 'WMprCode', 'TDprCode'].map((name) => parameters![name]?.fixedValue).join(' '),
  );
  expect(new Set(codes).size).toBe(programs.length);
});

test.each(['WM', 'WD', 'TD', 'DW', 'NC', 'OV'] as const)(
  '%s offers a choice of programs, each with its time',
  (type) => {
    const programs = Object.values(getDemoCommands({ applianceTypeName: type }).startProgram!);
    const minutes = programs.map((program) => (program!.remainingTimes as RemainingTimes).remainingTime?.fixedValue);
    expect(programs.length).toBeGreaterThanOrEqual(8);
    // The negated comparison keeps missing times, which become NaN, as well as zero.
    expect(minutes.filter((value) => !(Number(value) > 0))).toEqual([]);
  },
);

test('every demo appliance that is commanded by programs has some', () => {
  const without = demoAppliances.filter(
    (appliance) => Object.keys(getDemoCommands(appliance).startProgram!).length < 3,
  );
  // The order is that of demoAppliances, and a type would be listed once per appliance, so
  // reordering or adding such appliances changes this list.
  expect(without.map(({ applianceTypeName }) => applianceTypeName)).toEqual(['HO', 'TV', 'AS', 'IN', 'CVC', 'SP']);
});

test('a washer-dryer dries after washing where the program allows it, a washing machine never', () => {
  const cotton = (type: 'WM' | 'WD') =>
    getDemoCommands({ applianceTypeName: type }).startProgram!['PROGRAMS.WM_WD.RESISTANT_COTTON']!;
  const { parameters, ancillaryParameters, remainingTimes } = cotton('WD');
  expect(parameters?.dryLevel).toMatchObject({ enumValues: ['0', '1', '2', '3', '4'], defaultValue: '3' });
  expect(ancillaryParameters?.programType?.fixedValue).toBe('W+D');
  // Compared in full, unlike dryLevel above: level 0 must have no entry among the times.
  expect(remainingTimes).toEqual({
    remainingTime: { typology: 'fixed', fixedValue: '155' },
    dryLevel: { 1: 90, 2: 105, 3: 140, 4: 165 },
  });
  expect(cotton('WM')).toMatchObject({ ancillaryParameters: { programType: { fixedValue: 'W' } } });
  expect(cotton('WM').parameters).not.toHaveProperty('dryLevel');
});

test('favourites and last commands are programs that their appliance has', () => {
  const kept = demoAppliances.flatMap((appliance) =>
    [...favouritesOf(appliance), ...historyOf(appliance)].map(({ command }) => ({
      programs: getDemoCommands(appliance).startProgram!,
      command: command!,
    })),
  );
  // The loop below would pass on an empty list, so this makes sure that there is something to
  // check.
  expect(kept.length).toBeGreaterThan(60);
  for (const { programs, command } of kept) {
    // An unknown program counts as one without parameters, so a command that sends some fails
    // below. The names are compared as lists, so their order must match the definition too.
    const definitions = programs[command.programName!]?.parameters ?? {};
    expect(Object.keys(command.parameters!)).toEqual(Object.keys(definitions));
  }
});

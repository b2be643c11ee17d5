/*
 * Checks the catalogue's data as a whole, so that a mistake in a row fails here instead of in an
 * appliance created from it. Models are turned into command dictionaries by `commandsOf`, and the
 * tests then read the parameter definitions, times and codes in them. The later tests do the same
 * for the demo appliances, including the commands kept as their favourites and history. Faults are
 * mostly gathered into lists and compared with an empty one, so a failure shows the offending
 * entries at once.
 */
import { expect, test } from 'vitest';
import type { ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { catalogue, usualModelOf } from '../../../cloud/appliances/catalogue';
import { demoAppliances } from '../demo/demoAppliances';
import { favouritesOf, historyOf } from '../demo/demoCommands';
import texts from '../demo/texts/en.json';
import { ApplianceType } from '../model/ApplianceType';
import { commandsOf } from './commandsOf';
import type { RemainingTimes } from './programTable';

/** Describes the error in a definition; undefined if it's valid. */
function faultOf({ typology, fixedValue, defaultValue, enumValues, ...range }: ParameterDefinition) {
  if (typology === 'text') return false;
  if (typology === 'fixed') return fixedValue === '' && 'no value';
  // A missing default counts as a fault too, since `includes(undefined)` finds nothing among
  // strings.
  if (typology === 'enum') return !enumValues!.includes(defaultValue!) && 'the default is not among the values';
  const [lowest, highest, step, value] = [
    range.minimumValue,
    range.maximumValue,
    range.incrementValue ?? 1,
    defaultValue,
  ].map(Number) as [number, number, number, number];
  // Written as a negation so that a missing bound, which `Number` turns into NaN, fails as well.
  if (!(step > 0 && lowest < highest)) return 'not a range';
  // Steps count from the minimum, not from zero: in a range of 20 to 90 by 10, a default of 45
  // leaves 25 % 10 = 5 and is reported.
  return (value < lowest || value > highest || (value - lowest) % step !== 0) && 'the default can not be reached';
}

const programsOf = (type: ApplianceType) => commandsOf(usualModelOf(type)!).startProgram!;

test('every type has a model, and no two models have one name', () => {
  expect(Object.values(ApplianceType).filter((type) => !usualModelOf(type))).toEqual([]);
  expect(new Set(catalogue.map(({ id }) => id)).size).toBe(catalogue.length);
  expect(new Set(catalogue.map(({ modelName }) => modelName)).size).toBe(catalogue.length);
});

test.each(catalogue)('the programs and settings of $id make sense', (model) => {
  const commands = commandsOf(model);
  const programs = Object.entries(commands.startProgram!) as [string, NonNullable<(typeof commands)['stopProgram']>][];
  // The settings join the list as one more command, so their definitions pass through the same
  // check as those of the programs.
  const faults = [...programs, ['settings', commands.settings!.setParameters!] as const].flatMap(([name, command]) =>
    Object.entries({ ...command.parameters, ...command.ancillaryParameters }).flatMap(([parameter, definition]) => {
      const fault = faultOf(definition!);
      return fault ? [`${name}, ${parameter}: ${fault}`] : [];
    }),
  );
  expect(faults).toEqual([]);

  // Both the program's key and its description must be keys of the English texts.
  const keys = programs.flatMap(([name, { description }]) => [name, description as string]);
  expect(keys.filter((key) => !(key in texts))).toEqual([]);

  // Two programs of a model must differ in at least one of these codes. An absent code joins as an
  // empty string, so two programs without any of them would collide.
  const codes = programs.map(([, { parameters }]) =>
    ['prCode', 'prPosition', 'WMprCode', 'TDprCode'].map((name) => parameters![name]?.fixedValue).join(' '),
  );
  expect(new Set(codes).size).toBe(programs.length);
});

test.each(['WM', 'WD', 'TD', 'DW', 'NC', 'OV'] as const)(
  '%s offers a choice of programs, each with its time',
  (type) => {
    const programs = Object.values(programsOf(type));
    const minutes = programs.map((program) => (program!.remainingTimes as RemainingTimes).remainingTime?.fixedValue);
    expect(programs.length).toBeGreaterThanOrEqual(8);
    // The negated comparison also catches a program without a time, because NaN is not greater
    // than 0.
    expect(minutes.filter((value) => !(Number(value) > 0))).toEqual([]);
  },
);

test('every demo appliance that needs programs has some', () => {
  // A freezer has two modes, and no more.
  const without = demoAppliances.filter(
    ({ model }) =>
      Object.keys(commandsOf(model).startProgram!).length < (model.record.applianceTypeName === 'FRE' ? 2 : 3),
  );
  // One entry per appliance, without removing duplicates, so a second demo appliance of a listed
  // type changes the result.
  const types = without.map(({ model }) => model.record.applianceTypeName);
  expect(types.toSorted()).toEqual(['AS', 'CVC', 'HO', 'IN', 'SP', 'TV']);
});

test('a washer-dryer dries after washing where the program allows it, a washing machine never', () => {
  const cotton = (type: 'WM' | 'WD') => programsOf(type)['PROGRAMS.WM_WD.RESISTANT_COTTON']!;
  const { parameters, ancillaryParameters, remainingTimes } = cotton('WD');
  expect(parameters?.dryLevel).toMatchObject({ enumValues: ['0', '1', '2', '3', '4'], defaultValue: '3' });
  expect(ancillaryParameters?.programType?.fixedValue).toBe('W+D');
  expect(remainingTimes).toMatchObject({
    remainingTime: { typology: 'fixed', fixedValue: '155' },
    dryLevel: { 1: 90, 2: 105, 3: 140, 4: 165 },
  });
  expect(cotton('WM')).toMatchObject({ ancillaryParameters: { programType: { fixedValue: 'W' } } });
  expect(cotton('WM').parameters).not.toHaveProperty('dryLevel');
});

test('favourites and last commands are programs that their appliance has', () => {
  const kept = demoAppliances.flatMap((appliance) =>
    [...favouritesOf(appliance), ...historyOf(appliance)].map(({ command }) => ({
      programs: commandsOf(appliance.model).startProgram!,
      command: command!,
    })),
  );
  // Keeps the loop below from passing merely because there is nothing to compare.
  expect(kept.length).toBeGreaterThan(60);
  for (const { programs, command } of kept) {
    const definitions = programs[command.programName!]?.parameters ?? {};
    // Compares the order of the names as well as the names themselves.
    expect(Object.keys(command.parameters!)).toEqual(Object.keys(definitions));
  }
});

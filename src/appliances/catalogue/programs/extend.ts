import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { readCommand, type Notes, type RemainingTimes } from '../programTable';

/** The program with these parameters, and without those named in `instead`. */
export function withNotes(program: CommandDefinition, notes: Notes, ...instead: string[]): CommandDefinition {
  const { parameters, ancillaryParameters } = readCommand(notes);
  const kept = Object.entries(program.parameters ?? {}).filter(([name]) => !instead.includes(name));
  return {
    ...program,
    parameters: { ...Object.fromEntries(kept), ...parameters },
    ancillaryParameters: { ...program.ancillaryParameters, ...ancillaryParameters },
  };
}

export const timesOf = (program: CommandDefinition) => program.remainingTimes as RemainingTimes;

export const withTimes = (program: CommandDefinition, times: object): CommandDefinition => ({
  ...program,
  remainingTimes: { ...timesOf(program), ...times },
});

/** `fixedValue` is the table of what decides what, and `enumValues` names the values that it speaks of. */
export function withRules(program: CommandDefinition, table: object, names: object = {}): CommandDefinition {
  const programRules: object = { typology: 'fixed', fixedValue: JSON.stringify(table), enumValues: names };
  return { ...program, ancillaryParameters: { ...program.ancillaryParameters, programRules } };
}

/** A rule's entries, from a deciding value to the one that it sets. */
export const ruleOf = (entries: readonly (readonly [string | number, string | number])[]) =>
  Object.fromEntries(entries.map(([deciding, value]) => [deciding, { fixedValue: String(value) }]));

/** By parameter and value, the minutes that it takes in a program of two and a half hours. */
export type Costs = Readonly<Record<string, Readonly<Record<string, number>>>>;

const FULL_MINUTES = 150;
const SHORTEST_TO_VARY = 30;

/** Tells what each value adds to the program's time, beside its default. Short programs feel it less, the shortest not at all. */
export function withCosts(program: CommandDefinition, costs: Costs): CommandDefinition {
  const own = Number(timesOf(program).remainingTime?.fixedValue);
  if (own < SHORTEST_TO_VARY) return program;
  const share = Math.min(1, own / FULL_MINUTES);
  const added = Object.entries(costs).flatMap(([name, minutes]) => {
    const proposed = program.parameters?.[name]?.defaultValue;
    if (proposed === undefined) return [];
    const beside = Object.entries(minutes).map(
      ([value, cost]) => [value, Math.round((cost - (minutes[proposed] ?? 0)) * share)] as const,
    );
    return [[name, Object.fromEntries(beside.filter(([, cost]) => cost !== 0))] as const];
  });
  return withTimes(program, { added: Object.fromEntries(added) });
}

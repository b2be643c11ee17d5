import type { CommandDefinition, ParameterDefinition } from '@/appliances/model/ApplianceCommands';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { firstGiven } from './values';

/** A laundry centre's parameters under the names that they have in a washing machine or a dryer. */
export const stripTDWMKeys = <Value>(values: Readonly<Record<string, Value>> | null | undefined) =>
  withoutUnit(values ?? {});

export type Program = CommandDefinition & Required<Pick<CommandDefinition, 'parameters' | 'ancillaryParameters'>>;

/** A program of the dictionary in the form that the rules use. An unknown program has no parameters. */
export const strippedProgram = (program: CommandDefinition | undefined): Program => ({
  ...program,
  parameters: stripTDWMKeys(program?.parameters),
  ancillaryParameters: stripTDWMKeys(program?.ancillaryParameters),
});

export const ownValueOf = (definition: ParameterDefinition | null | undefined) =>
  firstGiven(definition?.fixedValue, definition?.defaultValue);

export const isFixed = (definition: Pick<ParameterDefinition, 'typology'> | null | undefined) =>
  definition?.typology === 'fixed';

type Bound = string | number | undefined;

/** All values from start to end in steps; empty where the step is invalid and would never reach the end. */
export function generateRange(start: Bound, end: Bound, step: Bound): number[] {
  const [last, stride] = [Number(end), Number(step)];
  const range: number[] = [];
  if (!(stride > 0) || !Number.isFinite(last)) return range;
  // Rounded, as three steps of 0.1 would otherwise add up to more than 0.3.
  for (let value = Number(start); value <= last; value = Number((value + stride).toFixed(6))) range.push(value);
  return range;
}

/** Every value that a definition offers, in its order. */
export function valuesOf(definition: ParameterDefinition | null | undefined): string[] {
  const { typology, enumValues, minimumValue, maximumValue, incrementValue } = definition ?? {};
  if (typology === 'enum' && Array.isArray(enumValues)) return enumValues.map(String);
  const range = typology === 'range' ? generateRange(minimumValue, maximumValue, incrementValue) : [];
  const own = ownValueOf(definition);
  return range.length > 0 || own === undefined ? range.map(String) : [own];
}

export const highestOf = (definition: ParameterDefinition | undefined) =>
  firstGiven(definition?.maximumValue, valuesOf(definition).at(-1));

/** The parameters that say how to dry. One of them is in use at a time. */
export const DRY_KEYS = ['dryTimeMM', 'dryTime', 'dryLevel'] as const;
export const isDryKey = (key: string) => DRY_KEYS.some((name) => name === key);

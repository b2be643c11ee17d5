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

const MOST_VALUES = 20;

/** The step for a range that names none: 1, 10, 100…, so that there aren't too many values to choose from. */
const roundStep = (span: number) => 10 ** Math.max(0, Math.ceil(Math.log10(span / MOST_VALUES)));

/** All values from start to end in steps. */
export function generateRange(start: Bound, end: Bound, step: Bound): number[] {
  const last = Number(end);
  const stride = Number(step) > 0 ? Number(step) : roundStep(last - Number(start));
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

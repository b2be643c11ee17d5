import type { ShadowParameters } from './Appliance';
import type { ParameterDefinition, ParameterDefinitions } from './ApplianceCommands';
import type { AncillaryValues, ProgramRules } from './CommandPayload';
import { parameterOf } from './parameterOf';
import { offeredValue, takenValue } from './takenValue';

/** Values by parameter name. `null` omits the parameter from the command. */
export type Choices = Record<string, string | number | null | undefined>;

interface Sources {
  /** The values that the person has chosen. Names without a definition are sent too. */
  choices?: Choices;
  /** The appliance's current status, for commands that keep values that weren't chosen. */
  ownValues?: ShadowParameters;
}

/** What has gone wrong in a calculation is no value either, nor is its text. */
const nothing: readonly unknown[] = [null, undefined, '', Number.NaN, 'NaN', 'undefined'];
const isGiven = (value: unknown): value is string | number => !nothing.includes(value);
const given = (value: Choices[string]) => (isGiven(value) ? value : undefined);

const isFixed = ({ typology, fixedValue }: ParameterDefinition) => typology === 'fixed' && isGiven(fixedValue);

/**
 * One value for each name that is defined or chosen. `taken` is what the definition makes of the choice, or else of the
 * appliance's current value. Names without a definition keep what was chosen.
 */
function collect(
  definitions: ParameterDefinitions | undefined,
  { choices = {}, ownValues }: Sources,
  valueOf: (definition: ParameterDefinition, taken: Choices[string], choice: Choices[string]) => Choices[string],
): Record<string, string> {
  const names = new Set([...Object.keys(definitions ?? {}), ...Object.keys(choices)]);
  const values = [...names].map((name) => {
    const definition = definitions?.[name];
    const choice = given(choices[name]);
    if (!definition || choices[name] === null) return [name, choice] as const;
    const own = given(parameterOf(ownValues, name)?.parNewVal);
    const taken = choice === undefined ? offeredValue(definition, own) : takenValue(name, definition, choice);
    return [name, valueOf(definition, taken, choice)] as const;
  });
  return Object.fromEntries(values.flatMap(([name, value]) => (isGiven(value) ? [[name, String(value)]] : [])));
}

/**
 * The values of a command as strings. For each parameter the first one that exists counts: the fixed value, the
 * person's choice and the appliance's current value as far as the definition allows them, the default. Parameters
 * without any are omitted.
 */
export const commandValues = (definitions?: ParameterDefinitions, sources: Sources = {}) =>
  collect(definitions, sources, (definition, taken) =>
    isFixed(definition) ? definition.fixedValue : (taken ?? definition.defaultValue),
  );

/**
 * The values that change an appliance's settings: only what was chosen or is reported, since a default would change
 * something else as well. The appliance itself refuses what it doesn't know.
 */
export const settingValues = (definitions?: ParameterDefinitions, sources: Sources = {}) =>
  collect(definitions, sources, (_, taken, choice) => taken ?? choice);

/** A program's default values. */
export const mapCommandParameters = (definitions: ParameterDefinitions | undefined) => commandValues(definitions);

/** The values of ancillary definitions. Program rules are copied as whole definitions. */
export function ancillaryValues(
  definitions: ParameterDefinitions | null | undefined,
  choices: Choices = {},
): AncillaryValues {
  const { programRules, ...others } = definitions ?? {};
  const rules = programRules && { programRules: programRules as ProgramRules };
  const values = collect(others, { choices }, (definition, _, choice) =>
    isFixed(definition) ? definition.fixedValue : (choice ?? definition.defaultValue),
  );
  return { ...values, ...rules };
}

const isOptional = (definition: ParameterDefinition | undefined) =>
  isGiven(definition?.mandatory) && Number(definition.mandatory) === 0;

/** The same for values that may not be definitions, optionally without those that the appliance doesn't need. */
export function mapAncillaries(definitions: unknown, withoutOptional = false): AncillaryValues {
  if (typeof definitions !== 'object' || definitions === null || Array.isArray(definitions)) return {};
  const entries = Object.entries(definitions as ParameterDefinitions);
  return ancillaryValues(Object.fromEntries(entries.filter(([, entry]) => !(withoutOptional && isOptional(entry)))));
}

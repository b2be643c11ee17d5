import type { ShadowParameters } from './Appliance';
import type { ParameterDefinition, ParameterDefinitions } from './ApplianceCommands';
import type { AncillaryValues, ProgramRules } from './CommandPayload';
import { parameterOf } from './parameterOf';

/** Values by parameter name. `null` omits the parameter from the command. */
export type Choices = Record<string, string | number | null | undefined>;

interface Sources {
  /** The values that the person has chosen. Names without a definition are sent too. */
  choices?: Choices;
  /** The appliance's current status, for commands that keep values that weren't chosen. */
  ownValues?: ShadowParameters;
}

const isGiven = (value: unknown): value is string | number => value != null && value !== '';

/** Whether the program allows this value, which another program may have set. */
function allows({ typology, enumValues, minimumValue, maximumValue }: ParameterDefinition, value: string) {
  if (typology === 'enum') return enumValues?.some((allowed) => String(allowed) === value) ?? true;
  if (typology !== 'range') return true;
  const isBelow = isGiven(minimumValue) && !(Number(value) >= Number(minimumValue));
  const isAbove = isGiven(maximumValue) && !(Number(value) <= Number(maximumValue));
  return !isBelow && !isAbove;
}

function valueOf(definition: ParameterDefinition, choice: Choices[string], own: string | undefined) {
  if (definition.typology === 'fixed' && isGiven(definition.fixedValue)) return definition.fixedValue;
  if (isGiven(choice)) return choice;
  return isGiven(own) && allows(definition, own) ? own : definition.defaultValue;
}

/**
 * The values of a command as strings. For each parameter the first one that exists counts: the fixed value, the
 * person's choice, the appliance's current value, the default. Parameters without any are omitted.
 */
export function commandValues(
  definitions: ParameterDefinitions | undefined,
  { choices = {}, ownValues = {} }: Sources = {},
): Record<string, string> {
  const defined = Object.entries(definitions ?? {}).map(
    ([name, definition]) =>
      [name, definition && valueOf(definition, choices[name], parameterOf(ownValues, name)?.parNewVal)] as const,
  );
  const added = Object.entries(choices).filter(([name]) => !definitions?.[name]);
  return Object.fromEntries(
    [...defined, ...added].flatMap(([name, value]) =>
      isGiven(value) && choices[name] !== null ? [[name, String(value)]] : [],
    ),
  );
}

/** A program's default values. */
export const mapCommandParameters = (definitions: ParameterDefinitions | undefined) => commandValues(definitions);

/** The values of ancillary definitions. Program rules are copied as whole definitions. */
export function ancillaryValues(definitions: ParameterDefinitions = {}, choices: Choices = {}): AncillaryValues {
  const { programRules, ...others } = definitions;
  const rules = programRules && { programRules: programRules as ProgramRules };
  return { ...commandValues(others, { choices }), ...rules };
}

const isOptional = (definition: ParameterDefinition | undefined) =>
  isGiven(definition?.mandatory) && Number(definition.mandatory) === 0;

/** The same for values that may not be definitions, optionally without those that the appliance doesn't need. */
export function mapAncillaries(definitions: unknown, withoutOptional = false): AncillaryValues {
  if (typeof definitions !== 'object' || definitions === null || Array.isArray(definitions)) return {};
  const entries = Object.entries(definitions as ParameterDefinitions);
  return ancillaryValues(Object.fromEntries(entries.filter(([, entry]) => !(withoutOptional && isOptional(entry)))));
}

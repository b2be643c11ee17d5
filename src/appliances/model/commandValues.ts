import type { ShadowParameters } from './Appliance';
import type { ParameterDefinition, ParameterDefinitions } from './ApplianceCommands';
import type { AncillaryValues, ProgramRules } from './CommandPayload';
import { parameterOf } from './parameterOf';

/** Values by parameter name. `null` leaves the parameter out on purpose. */
export type Choices = Record<string, string | number | null | undefined>;

interface Sources {
  /** What the person has chosen. Names that the program doesn't define are sent too. */
  choices?: Choices;
  /** The appliance's present status, for commands that keep what isn't chosen as it is. */
  ownValues?: ShadowParameters;
}

const isGiven = (value: unknown): value is string | number => value != null && value !== '';

/** Whether a program takes the value that another one has left in the appliance. */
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
 * The values that a command sends, as texts: of each parameter its fixed value, else the person's choice, else the
 * appliance's own value, else the default. What has none is left out.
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

/** A program's own values, with nothing chosen. */
export const mapCommandParameters = (definitions: ParameterDefinitions | undefined) => commandValues(definitions);

/** The values of ancillary definitions. The program rules among them are carried whole. */
export function ancillaryValues(definitions: ParameterDefinitions = {}, choices: Choices = {}): AncillaryValues {
  const { programRules, ...others } = definitions;
  const rules = programRules && { programRules: programRules as ProgramRules };
  return { ...commandValues(others, { choices }), ...rules };
}

const isOptional = (definition: ParameterDefinition | undefined) =>
  isGiven(definition?.mandatory) && Number(definition.mandatory) === 0;

/** The same for what may be no definitions at all, and without those that the appliance can do without. */
export function mapAncillaries(definitions: unknown, withoutOptional = false): AncillaryValues {
  if (typeof definitions !== 'object' || definitions === null || Array.isArray(definitions)) return {};
  const entries = Object.entries(definitions as ParameterDefinitions);
  return ancillaryValues(Object.fromEntries(entries.filter(([, entry]) => !(withoutOptional && isOptional(entry)))));
}

/*
 * Turns the definition of a program option, together with the selected command, into entries that
 * a screen can list. Both exported functions go through entriesOf: one lays overrides over the
 * definition of a single option, the other collects the switches from a whole set of definitions.
 * No state is kept, so the entries have to be built again once the command changes.
 */
import type { ParameterDefinition, ParameterDefinitions } from '@/appliances/model/ApplianceCommands';
import { ApplianceCommandsParameters } from '@/appliances/model/CommandParameterKey';
import { isFixed, ownValueOf, valuesOf } from '../definitions';
import { mapCommandValuesToLabels } from '../labels/optionLabels';
import { withParameters, type ProgramCommand } from '../ProgramCommand';
import { OFF, ON } from '../values';

export interface OptionEntry {
  name: string;
  label: string;
  value: string;
  selected: boolean;
  disabled: boolean;
  onOff: boolean;
}

/** One entry for each value of an option; a switch has one, for "on". */
function entriesOf(
  name: string,
  definition: ParameterDefinition | undefined,
  { command }: ProgramCommand,
  applianceType?: string,
) {
  const values = valuesOf(definition);
  // A range from 0 to 1 in steps of 1 gives "0,1" and is a switch. Values such as "0,1,2" keep an
  // entry apiece.
  const onOff = values.join() === `${OFF},${ON}`;
  return (onOff ? [ON] : values).map((value): OptionEntry => ({
    name,
    label: mapCommandValuesToLabels({ applianceType, label: name, value, withUnit: true }),
    value,
    selected: value === (command.parameters[name] ?? ownValueOf(definition)),
    disabled: isFixed(definition),
    onOff,
  }));
}

/**
 * An override wins field by field over the definition. With an automatic softener its status goes
 * into the command first, as an entry is selected by what the command holds.
 */
export const mapCurrentCommandValues = (
  overrides: ParameterDefinitions | undefined,
  selected: ProgramCommand,
  hasAutoSoftener: boolean,
  autoSoftenerStatus: string | undefined,
  applianceType: string | undefined,
  definition: ParameterDefinition | undefined,
  id: string,
) =>
  entriesOf(
    id,
    { ...definition, ...overrides?.[id] },
    hasAutoSoftener ? withParameters(selected, { autoSoftenerStatus }) : selected,
    applianceType,
  );

/** The switches among these options that the app knows. */
export const getMappedAdditionalOptions = (
  definitions: ParameterDefinitions,
  selected: ProgramCommand,
  applianceType?: string,
) =>
  Object.entries(definitions)
    .filter(([name]) => name in ApplianceCommandsParameters)
    .flatMap(([name, definition]) => entriesOf(name, definition, selected, applianceType))
    .filter(({ onOff }) => onOff)
    .map((entry) => ({ ...entry, label: entry.name }));

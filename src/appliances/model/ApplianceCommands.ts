import type { NamedValue } from './Appliance';
import type { AncillaryValues, CommandName } from './CommandPayload';
import type { ModelAttributes } from './ModelAttributes';

/** The definition of one parameter of a program in the command dictionary. */
export interface ParameterDefinition {
  typology?: 'fixed' | 'range' | 'enum' | string;
  fixedValue?: string | number;
  defaultValue?: string | number;
  mandatory?: boolean | number | string;
  minimumValue?: string | number;
  maximumValue?: string | number;
  incrementValue?: string | number;
  enumValues?: readonly (string | number)[];
}

export type ParameterDefinitions = Record<string, ParameterDefinition | undefined>;

/** The minutes of a program: as normally shown, and those of the whole cycle when it also or only dries. */
export interface Durations {
  standard?: number;
  'W+D'?: number;
  D?: number;
}

/** Members that every program in the store has, but that may be missing in the cloud's dictionary. */
interface ProgramFacts {
  type: CommandName;
  /** The program's key; of any other command, the command's name. */
  name: string;
  description: string;
  protocolType: string;
  parameters: ParameterDefinitions;
  ancillaryParameters: ParameterDefinitions;
  /** The program's own values. */
  parametersFlat: Record<string, string>;
  ancillaryParametersFlat: AncillaryValues;
  /** Of laundry and dishwashers. */
  durations: Durations | null;
}

/** One program, or another command, of an appliance's dictionary. */
export interface CommandDefinition extends Partial<ProgramFacts> {
  programName?: string;
  parametersUIScreen?: Record<string, unknown>;
  /** The program's text key. */
  prStr?: string;
  [more: string]: unknown;
}

export type StoredProgram = CommandDefinition & ProgramFacts;

export interface ApplianceModel {
  id?: string | number;
  /** The cloud's id of the model. In a record from the database, `id` is the id of the row. */
  modelId?: string | number;
  name?: string;
  code?: string;
  applianceTypeId?: string | number;
  applianceTypeName?: string;
  brand?: string;
  connectivity?: string;
  attributes?: NamedValue[];
}

/** An appliance's command dictionary, with its model and its last known status. */
export interface ApplianceCommands {
  applianceModel?: ApplianceModel;
  startProgram?: Record<string, CommandDefinition | undefined>;
  stopProgram?: CommandDefinition;
  pauseProgram?: CommandDefinition;
  resumeProgram?: CommandDefinition;
  settings?: { setParameters?: CommandDefinition } & Record<string, CommandDefinition | undefined>;
  options?: Record<string, string>;
  resultCode?: string;
  dictionaryId?: number;
}

/** Converts a list of names and values to a record; incomplete entries are left out. */
export const mapApplianceAttributes = (attributes: unknown): ModelAttributes =>
  Array.isArray(attributes)
    ? Object.fromEntries(
        (attributes as Partial<NamedValue>[]).flatMap(({ parName, parValue }) =>
          parName && parValue ? [[parName, parValue] as const] : [],
        ),
      )
    : {};

import type { NamedValue, ShadowParameters } from './Appliance';

/** What the command dictionary says of one parameter of a program. */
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

/** One program, or another command, of an appliance's dictionary. */
export interface CommandDefinition {
  programName?: string;
  parameters?: ParameterDefinitions;
  ancillaryParameters?: ParameterDefinitions;
  parametersUIScreen?: Record<string, unknown>;
  /** The program's text key. */
  prStr?: string;
  [more: string]: unknown;
}

export interface ApplianceModel {
  id?: string | number;
  name?: string;
  code?: string;
  applianceTypeId?: string | number;
  applianceTypeName?: string;
  brand?: string;
  connectivity?: string;
  attributes?: NamedValue[];
}

/** Everything that an appliance can be told, with its model and its last known status. */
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
  lastShadow?: { parameters?: ShadowParameters };
}

/** A list of names and values as a map; entries without either are left out. */
export const mapApplianceAttributes = (attributes: unknown): Record<string, string> =>
  Array.isArray(attributes)
    ? Object.fromEntries(
        (attributes as Partial<NamedValue>[]).flatMap(({ parName, parValue }) =>
          parName && parValue ? [[parName, parValue] as const] : [],
        ),
      )
    : {};

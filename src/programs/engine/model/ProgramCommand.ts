import type { AncillaryValues, SendCommandOrigin } from '@/appliances/model/CommandPayload';

/** Parameters by name. Switches are "1" and "0". */
export type Values = Record<string, string | undefined>;

export type CommandValues = {
  programName: string;
  /** As the service that proposed the program calls it. */
  suggestedProgramName?: string;
  parameters: Values;
  ancillaryParameters: AncillaryValues;
  origin?: SendCommandOrigin;
};

/** A program with a value for each of its parameters: what a person picks, changes and starts. */
export type ProgramCommand = { id?: string; SK?: string; favouriteName?: string; command: CommandValues };

export interface RunningCommand {
  parameters?: Values;
  /** The channel "appliance" marks a cycle that was started on the machine itself. */
  attributes?: { channel?: string; prStr?: string };
}

/** The same as it comes from the store, a route, a favourite or the history, where anything may be missing. */
export interface CommandSource {
  id?: string;
  SK?: string;
  favouriteName?: string;
  /** Where it's the cycle that is running. */
  currentRunCommand?: RunningCommand;
  /** What the list showed, where the program opens with the settings of its last run. */
  listed?: CommandSource['command'];
  command?: {
    programName?: string;
    suggestedProgramName?: unknown;
    parameters?: Readonly<Record<string, unknown>>;
    ancillaryParameters?: Readonly<Record<string, unknown>>;
    origin?: unknown;
    attributes?: unknown;
  };
}

export const withParameters = <Selected extends ProgramCommand>(selected: Selected, changes: Values): Selected => ({
  ...selected,
  command: { ...selected.command, parameters: { ...selected.command.parameters, ...changes } },
});

import type { ShadowParameters } from '@/appliances/model/Appliance';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { commandValues } from '@/appliances/model/commandValues';

export interface CleaningOptions {
  /** A value of `powerMode`. */
  powerMode: string;
  edgeStatus: boolean;
  fullAndGo: boolean;
}

export const optionNames = ['powerMode', 'edgeStatus', 'fullAndGo'] as const;

export const readOptions = (values: Readonly<Record<string, string | undefined>>): CleaningOptions => ({
  powerMode: values.powerMode ?? '',
  edgeStatus: values.edgeStatus === '1',
  fullAndGo: values.fullAndGo === '1',
});

/** Converts the options to a command's parameters. */
export const writeOptions = ({ powerMode, edgeStatus, fullAndGo }: CleaningOptions) => ({
  powerMode,
  edgeStatus: edgeStatus ? '1' : '0',
  fullAndGo: fullAndGo ? '1' : '0',
});

/** The same for a program, which may lack some of the options. */
export const choicesOf = ({ parameters = {} }: CommandDefinition, options: CleaningOptions) =>
  Object.fromEntries(Object.entries(writeOptions(options)).filter(([name]) => parameters[name]));

/** A program's initial options: its fixed values, else the robot's own settings, else the program's defaults. */
export const optionsOf = (program: CommandDefinition | undefined, ownValues?: ShadowParameters): CleaningOptions =>
  readOptions(commandValues(program?.parameters, { ownValues }));

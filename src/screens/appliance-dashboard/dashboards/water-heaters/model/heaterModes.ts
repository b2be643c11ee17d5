import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { definitionValue } from '../../../model/programFacts';

export interface HeaterMode {
  programName: string;
  /** The value of `machMode`. */
  machMode: string;
  program: CommandDefinition;
}

/** The modes that can be selected, from the heater's start commands. */
export const heaterModesOf = (commands: ApplianceCommands | undefined): HeaterMode[] =>
  Object.entries(commands?.startProgram ?? {}).flatMap(([programName, program]) => {
    const isOffered = String(program?.ancillaryParameters?.remoteVisible?.fixedValue ?? '1') === '1';
    const machMode = String(definitionValue(program?.parameters?.machMode) ?? '');
    return program && isOffered ? [{ programName, machMode, program }] : [];
  });

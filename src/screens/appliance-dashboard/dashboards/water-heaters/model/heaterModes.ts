/*
 * Turns a heater's start commands into the modes to choose from, without hidden programs and
 * holiday programs. Without commands the list is empty.
 */
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { isHolidayProgram } from '@/scheduling/model/programLists';
import { definitionValue } from '../../../model/programFacts';

export interface HeaterMode {
  programName: string;
  /** The value of `machMode`. */
  machMode: string;
  program: CommandDefinition;
}

/** The modes that can be selected, from the heater's start commands. */
export const heaterModesOf = (type: string, commands: ApplianceCommands | undefined): HeaterMode[] =>
  Object.entries(commands?.startProgram ?? {}).flatMap(([programName, program]) => {
    // A program that doesn't state `remoteVisible` counts as visible. The conversion to text lets
    // 1 and '1' pass alike.
    const isVisible = String(program?.ancillaryParameters?.remoteVisible?.fixedValue ?? '1') === '1';
    const isOffered = isVisible && !isHolidayProgram(type, program);
    // Stays an empty string if no value is found.
    const machMode = String(definitionValue(program?.parameters?.machMode) ?? '');
    return program && isOffered ? [{ programName, machMode, program }] : [];
  });

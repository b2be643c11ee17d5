/*
 * Makes a command from a program's definition, filled with the program's own values. A pick from a
 * list may set another origin, and suggestions lay their values over the same base.
 */
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { ancillaryValues, mapCommandParameters } from '@/appliances/model/commandValues';
import { strippedProgram } from '../definitions';
import type { CommandValues, ProgramCommand } from '../ProgramCommand';

/** A program with its own values. */
export function ownCommand(programName: string, definition: CommandDefinition | undefined): CommandValues {
  // An unknown program arrives as undefined and still yields a command with its name, so a caller
  // that needs a known one must check first, as `suggest` does.
  const { parameters, ancillaryParameters } = strippedProgram(definition);
  return {
    programName,
    parameters: mapCommandParameters(parameters),
    ancillaryParameters: ancillaryValues(ancillaryParameters),
    origin: SendCommandOrigin.StandardProgram,
  };
}

/** The command for a program that was picked from a list. */
export const getMappedCommand = (
  { programId }: { programId: string },
  startProgram: ApplianceCommands['startProgram'],
  origin: SendCommandOrigin = SendCommandOrigin.StandardProgram,
): ProgramCommand => ({ command: { ...ownCommand(programId, startProgram?.[programId]), origin } });

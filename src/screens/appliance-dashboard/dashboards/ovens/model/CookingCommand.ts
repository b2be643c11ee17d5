import type { CommandPayload, SendCommandOrigin } from '@/appliances/model/CommandPayload';

/** A program with plain values, as passed from a list or a card to its settings page. */
export interface CookingCommand extends Partial<CommandPayload> {
  origin?: SendCommandOrigin;
}

export interface SelectedProgram {
  command?: CookingCommand;
}

/** Of a command in a history only the program and its parameters are certain. */
export const isStart = ({ commandName, programName }: CookingCommand) =>
  commandName ? commandName === 'startProgram' : !!programName;

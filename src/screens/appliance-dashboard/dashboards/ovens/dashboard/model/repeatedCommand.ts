import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { commandValues } from '@/appliances/model/commandValues';
import type { CookingCommand } from '../../model/CookingCommand';
import { withinBounds } from '../../programs/model/cookingDraft';

/**
 * An earlier start as its card shows it and sends it again: within the program's present bounds, and with the
 * program's own values where it named none. One that didn't ask for preheating doesn't now: it may be in its time.
 */
export function repeatedCommand(command: CookingCommand, program: CommandDefinition | undefined): CookingCommand {
  if (!program) return command;
  const sent = { ...(program.parameters?.preheatStatus && { preheatStatus: '0' }), ...command.parameters };
  const choices = { ...sent, ...withinBounds(sent, program) };
  return { ...command, parameters: commandValues(program.parameters, { choices }) };
}

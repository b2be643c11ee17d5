import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { commandValues } from '@/appliances/model/commandValues';
import { preheats } from '@/appliances/model/preheats';
import type { CookingCommand } from '../../model/CookingCommand';
import { withinBounds, withoutProposedCore } from '../../programs/model/cookingDraft';

/**
 * Prepares an earlier start command to be shown and sent again: its values are limited to the program's current bounds,
 * and missing ones get the program's defaults. Preheating is as in that command, whose default may have changed.
 */
export function repeatedCommand(command: CookingCommand, program: CommandDefinition | undefined): CookingCommand {
  if (!program) return command;
  const preheatStatus = preheats(command) ? '1' : '0';
  const preheating = program.parameters?.preheatStatus && { preheatStatus };
  // Where the probe has no place in the oven, nobody has chosen it, and its temperature is only the proposed one.
  const byClock = command.parameters?.zoneEmployedProbe1 === '0' && { tempSelEmployedProbe1: '0' };
  const sent = { ...withoutProposedCore(program), ...preheating, ...command.parameters, ...byClock };
  const choices = { ...sent, ...withinBounds(sent, program) };
  return { ...command, parameters: commandValues(program.parameters, { choices }) };
}

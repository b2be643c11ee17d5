import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { commandValues } from '@/appliances/model/commandValues';
import { countsOnHotOven, preheats } from '@/appliances/model/preheats';
import type { CookingCommand } from '../../model/CookingCommand';
import { WHOLE_CAVITY, withinBounds, withoutProposedCore, withTimeForCore } from '../../programs/model/cookingDraft';

/**
 * Prepares an earlier start command to be shown and sent again: its values are limited to the program's current bounds,
 * and missing ones get the program's defaults. Preheating is as in that command, whose default may have changed,
 * unless that counted on a hot oven.
 */
export function repeatedCommand(command: CookingCommand, program: CommandDefinition | undefined): CookingCommand {
  if (!program) return command;
  const preheatStatus = preheats(command) ? '1' : '0';
  const preheating = program.parameters?.preheatStatus && { preheatStatus };
  // Where the probe has no place in the oven, nobody has chosen it, and its temperature is only the proposed one.
  const byClock = command.parameters?.zoneEmployedProbe1 === '0' && { tempSelEmployedProbe1: '0' };
  const usual = countsOnHotOven(command, program) && { preheatStatus: undefined };
  const sent = { ...withoutProposedCore(program), ...preheating, ...command.parameters, ...byClock, ...usual };
  const place = Number(sent.tempSelEmployedProbe1) > 0 && { zoneEmployedProbe1: String(WHOLE_CAVITY) };
  const choices = { ...place, ...sent, ...withinBounds(sent, program) };
  const parameters = commandValues(program.parameters, { choices });
  // A recipe has a time of its own.
  const isRoast = Number(parameters.tempSelEmployedProbe1) > 0 && !Number(parameters.recipeId);
  return { ...command, parameters: isRoast ? withTimeForCore(parameters, program) : parameters };
}

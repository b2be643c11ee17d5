import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { mapCommandParameters } from '@/appliances/model/commandValues';
import type { Values } from '@/programs/engine/model/ProgramCommand';
import { without } from '@/programs/engine/model/values';

/** A program's default settings. An oven that preheats by the clock is told of it beside the parameters only. */
export function quickStartParameters(started: Values, program: CommandDefinition, isPreheatManual: boolean): Values {
  const { prCode, preheatStatus, tempSel, prTime } = mapCommandParameters(program.parameters);
  const parameters = { ...started, prCode, preheatStatus, tempSel, prTime };
  return isPreheatManual ? without(parameters, 'preheatStatus') : parameters;
}

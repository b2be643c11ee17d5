import type { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { toProgramCommand } from '@/programs/engine/model/commands/toProgramCommand';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';

/** Removes the delay from a scheduled command, so that it starts at once when it's repeated. */
export function withoutDelay(source: CommandSource, origin?: SendCommandOrigin) {
  const selected = toProgramCommand(source);
  const { command } = selected;
  const { ecoDelayStart: _, schedulingType: __, ...ancillaryParameters } = command.ancillaryParameters;
  const parameters = { ...command.parameters, ...('delayTime' in command.parameters && { delayTime: '0' }) };
  return { ...selected, command: { ...command, parameters, ancillaryParameters, origin: origin ?? command.origin } };
}

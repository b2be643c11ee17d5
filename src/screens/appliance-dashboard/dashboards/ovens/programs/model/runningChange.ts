import type { CommandPayload } from '@/appliances/model/CommandPayload';
import type { Values } from '@/programs/engine/model/ProgramCommand';

/**
 * What a running oven is told: only what its page lets a person change, so that no default switches its light or its
 * probe. A duration that is sent counts anew, so the same one isn't.
 */
export function runningChange(
  payload: CommandPayload,
  { tempSel, prTime }: Values,
  running: Values,
  isGeneric: boolean,
): CommandPayload {
  return {
    ...payload,
    ancillaryParameters: { ...payload.ancillaryParameters, ...(isGeneric && { isGenericProgram: '1' }) },
    parameters: { ...(tempSel && { tempSel }), ...(prTime !== running.prTime && { prTime }), onOffStatus: '1' },
  };
}

import type { CommandPayload } from '@/appliances/model/CommandPayload';
import type { Values } from '@/programs/engine/model/ProgramCommand';

/**
 * The parameters for a change to a running oven: only those that the page can edit, so that no default value switches
 * its light or probe. An unchanged duration is left out, as sending it would restart the countdown.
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

import type { ShadowParameters } from '../../model/Appliance';
import type { CommandPayload } from '../../model/CommandPayload';
import { isProgramCommand } from '../../model/optimisticStatus';
import { parameterOf } from '../../model/parameterOf';
import { TELLS_RUN } from './runOf';

/** Whether this command would change none of the reported values. */
export function changesNothing({ commandName, parameters }: CommandPayload, reported: ShadowParameters = {}) {
  const differs = ([name, value]: [string, unknown]) => (parameterOf(reported, name)?.parNewVal ?? value) !== value;
  if (Object.entries(parameters).some(differs)) return false;
  const staysOff = parameters.onOffStatus === '0' && reported.onOffStatus !== undefined;
  if (!isProgramCommand(commandName) || staysOff) return true;
  // An oven that repeats its last program gets the same values, but still has to report that it runs.
  return Object.keys(reported).every((name) => !TELLS_RUN.test(name) || name in parameters);
}

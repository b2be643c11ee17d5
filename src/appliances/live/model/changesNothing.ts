import type { ShadowParameters } from '../../model/Appliance';
import type { CommandPayload } from '../../model/CommandPayload';
import { isProgramCommand } from '../../model/optimisticStatus';
import { parameterOf } from '../../model/parameterOf';
import { TELLS_RUN } from './runOf';

/** Whether an appliance that obeys this command is left with nothing to report. */
export function changesNothing({ commandName, parameters }: CommandPayload, reported: ShadowParameters = {}) {
  const differs = ([name, value]: [string, unknown]) => (parameterOf(reported, name)?.parNewVal ?? value) !== value;
  if (Object.entries(parameters).some(differs)) return false;
  const staysOff = parameters.onOffStatus === '0' && reported.onOffStatus !== undefined;
  if (!isProgramCommand(commandName) || staysOff) return true;
  // An oven that repeats its last program gets the values that it has, and still has to say that it runs.
  return Object.keys(reported).every((name) => !TELLS_RUN.test(name) || name in parameters);
}

import { MINUTE_MS } from '@/app/core/durations';
import type { ParameterDefinitions } from '../../model/ApplianceCommands';
import { delayedUnit, type CommandPayload } from '../../model/CommandPayload';
import { nearestIn, offerOf } from '../../model/offers';

interface Facts {
  /** The program's. */
  definitions: ParameterDefinitions | undefined;
  /** The appliance counts the delay to the end of the program. */
  countsToEnd: boolean;
  now: number;
}

/**
 * A command that was made a while ago, as it has to be sent now: a delayed start keeps its time, so its delay is shorter.
 * Undefined if that time has passed.
 */
export function withDelayLeft(sent: CommandPayload, { definitions, countsToEnd, now }: Facts) {
  const unit = delayedUnit(sent);
  const passed = (now - Date.parse(sent.timestamp)) / MINUTE_MS;
  if (unit === undefined || passed < 1) return sent;
  const name = `${unit}delayTime`;
  const delay = Number(sent.parameters[name]);
  const minutes = nearestIn([0, ...offerOf(definitions?.[name])], Math.abs(delay) - passed) ?? 0;
  const running = countsToEnd ? Number(sent.ancillaryParameters.remainingTime ?? 0) : 0;
  if (minutes <= running) return undefined;
  return { ...sent, parameters: { ...sent.parameters, [name]: String(Math.sign(delay) * minutes) } };
}

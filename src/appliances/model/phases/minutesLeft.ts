import type { ShadowParameters } from '../Appliance';
import { parameterOf } from '../parameterOf';

const TIMES = ['remainingTimeHH', 'remainingTimeMM'] as const;

const read = (parameters: ShadowParameters, name: (typeof TIMES)[number], unit: string) =>
  parameters[name]?.parNewVal || parameterOf(parameters, unit + name)?.parNewVal || undefined;

const MINUTE_MS = 60_000;

/** The minutes that a program has left, as the appliance last reported them; null when it reports none. */
export function getMinutesLeft(parameters: ShadowParameters, unitName = ''): number | null {
  const hours = read(parameters, 'remainingTimeHH', unitName);
  const minutes = Number(read(parameters, 'remainingTimeMM', unitName)) || 0;
  if (hours === undefined) return minutes || null;
  return (Number(hours) || 0) * 60 + minutes;
}

/**
 * The minutes left at this moment. Appliances report their time now and then; between two reports it runs down here.
 * `isRunning` is false for a paused program and for one that waits for its start: their time stands still.
 */
export function minutesLeftNow(
  parameters: ShadowParameters,
  { unitName = '', isRunning = true, now = Date.now() }: { unitName?: string; isRunning?: boolean; now?: number } = {},
): number | null {
  const reported = getMinutesLeft(parameters, unitName);
  if (!reported || !isRunning) return reported;
  const times = TIMES.flatMap((name) => {
    const parameter = parameters[name]?.parNewVal ? parameters[name] : parameterOf(parameters, unitName + name);
    const updated = Date.parse(parameter?.lastUpdate ?? '');
    return Number.isNaN(updated) ? [] : [updated];
  });
  const passed = times.length > 0 ? Math.floor((now - Math.max(...times)) / MINUTE_MS) : 0;
  // A program that should be over has a minute left until the appliance says that it has ended.
  return Math.min(reported, Math.max(1, reported - passed));
}

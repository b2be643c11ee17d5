import { MINUTE_MS } from '@/app/core/durations';
import type { ShadowParameters } from '../Appliance';
import { parameterOf } from '../parameterOf';

const TIMES = ['remainingTimeHH', 'remainingTimeMM'] as const;

const read = (parameters: ShadowParameters, name: (typeof TIMES)[number], unit: string) =>
  parameters[name]?.parNewVal || parameterOf(parameters, unit + name)?.parNewVal || undefined;

/** The minutes that a program has left, as the appliance last reported them; null when it reports none. */
export function getMinutesLeft(parameters: ShadowParameters, unitName = ''): number | null {
  const hours = read(parameters, 'remainingTimeHH', unitName);
  const minutes = Number(read(parameters, 'remainingTimeMM', unitName)) || 0;
  if (hours === undefined) return minutes || null;
  return (Number(hours) || 0) * 60 + minutes;
}

/**
 * The remaining minutes at this moment. Appliances report them only now and then, so they are counted down in between.
 * `isRunning` is false for a paused program and for one that waits for its start: their time doesn't change.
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
  // An overdue program stays at one minute until the appliance reports its end.
  return Math.min(reported, Math.max(1, reported - passed));
}

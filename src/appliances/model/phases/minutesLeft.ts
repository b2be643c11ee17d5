import { MINUTE_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import { numberOf } from '@/app/core/units';
import type { ShadowParameter, ShadowParameters } from '../Appliance';
import { MachineMode } from '../machineModes';
import { parameterOf } from '../parameterOf';

const TIMES = ['remainingTimeHH', 'remainingTimeMM'] as const;

const read = (parameters: ShadowParameters, name: string, unit: string) =>
  parameterOf(parameters, name)?.parNewVal ? parameterOf(parameters, name) : parameterOf(parameters, unit + name);

/** The minutes that a program has left, as the appliance last reported them; null when it reports none. */
export function getMinutesLeft(parameters: ShadowParameters, unitName = ''): number | null {
  const [hours, minutes] = TIMES.map((name) => read(parameters, name, unitName)?.parNewVal || undefined);
  if (hours === undefined) return Number(minutes) || null;
  return (Number(hours) || 0) * 60 + (Number(minutes) || 0);
}

/** The latest of the moments at which these values were reported; undefined if none is known. */
function latestOf(...parameters: (ShadowParameter | undefined)[]) {
  const moments = parameters.map((parameter) => parameter?.receivedAt ?? timeOf(parameter?.lastUpdate));
  const known = moments.filter((moment) => !Number.isNaN(moment));
  return known.length > 0 ? Math.max(...known) : undefined;
}

/** Minutes that pass from a moment on. Without it they stand still. */
export interface Countdown {
  minutes: number | null;
  since?: number;
  /** The appliance isn't heard, so nobody knows what has come after the end. */
  isStale?: boolean;
}

/**
 * The minutes that are left now. What is overdue stays at one minute until the appliance reports its new phase; if it
 * isn't heard, nothing is left.
 */
export function minutesLeftNow({ minutes, since, isStale }: Countdown, now: number): number | null {
  if (!minutes || since === undefined) return minutes;
  const passed = Math.max(0, Math.floor((now - since) / MINUTE_MS));
  return Math.min(minutes, Math.max(isStale ? 0 : 1, minutes - passed));
}

/** The moment at which it ends. It stays the same from minute to minute. */
export function endOf({ minutes, since = Infinity, isStale }: Countdown, now: number): number | undefined {
  const end = Math.min(now, since) + (minutes ?? 0) * MINUTE_MS;
  return minutes && (end > now || !isStale) ? Math.max(now, end) : undefined;
}

/**
 * The remaining time of a program. Appliances report it only now and then, so it's counted down in between, but not
 * through the time in which the program was paused or waited for its start.
 */
export function programCountdown(parameters: ShadowParameters, isRunning: boolean, unitName = ''): Countdown {
  const minutes = getMinutesLeft(parameters, unitName);
  const times = TIMES.map((name) => read(parameters, name, unitName));
  const mode = read(parameters, 'machMode', unitName);
  const pausedAt = mode?.parNewVal === MachineMode.PAUSE_MODE ? latestOf(mode) : undefined;
  if (pausedAt) return { minutes: minutesLeftNow({ minutes, since: latestOf(...times) }, pausedAt) };
  return { minutes, since: isRunning ? latestOf(...times, mode) : undefined };
}

/** The time until a delayed start. */
export function delayCountdown(parameters: ShadowParameters, unitName = ''): Countdown {
  const delay = read(parameters, 'delayTime', unitName);
  return {
    minutes: numberOf(delay?.parNewVal) ?? null,
    since: latestOf(delay, read(parameters, 'machMode', unitName)),
  };
}

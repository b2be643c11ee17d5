import { timeText } from '@/app/core/dates';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import type { Phase } from '@/appliances/model/phases/Phase';
import { isHeating } from './runningCommand';

/** Degrees and minutes. */
export interface Readings {
  phase: Phase | undefined;
  inside?: number;
  target?: number;
  core?: number;
  coreTarget?: number;
  delay?: number;
  minutesLeft: number | null;
  /** "HH:mm". */
  endsAt: string | null;
}

/** From here on, an oven that rests is too hot to touch. */
const HOT = 50;

const told = (figure: string, key?: string, values?: Record<string, string>) => ({
  figure,
  caption: key && translate(key, values),
});

/** The one figure that matters now: the wait, the heat that builds up, the core of the food, or the time left. */
export function heroFigure({ phase, inside, target, core, coreTarget, delay, minutesLeft, endsAt }: Readings) {
  if (phase === 'SCHEDULED') return delay ? told(hoursAndMinutes(delay), 'SCHEDULES.UNTIL_START') : undefined;
  if (phase === 'PREHEATING' && target && inside !== undefined)
    return told(temperatureText(inside), 'OVEN_DASHBOARD.HEATING_TO', { temperature: temperatureText(target) });
  if (phase === 'COOKING' && coreTarget && core)
    return told(temperatureText(core), 'OVEN_DASHBOARD.CORE_UNTIL', { temperature: temperatureText(coreTarget) });
  if (isHeating(phase) || phase === 'PAUSE') {
    if (!minutesLeft) return undefined;
    const left = hoursAndMinutes(minutesLeft);
    return endsAt ? told(left, 'APPLIANCE_DASHBOARD.ENDS_AT', { time: timeText(endsAt) }) : told(left);
  }
  return inside !== undefined && inside >= HOT ? told(temperatureText(inside), 'OVEN_DASHBOARD.STILL_HOT') : undefined;
}

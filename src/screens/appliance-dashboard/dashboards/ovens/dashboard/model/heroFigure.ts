import { timeText } from '@/app/core/dates';
import { hoursAndMinutes } from '@/app/core/durations';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import type { Phase } from '@/appliances/model/phases/Phase';
import { isHeating } from './runningCommand';

/** Values are in °C and minutes. */
export interface Readings {
  phase: Phase | undefined;
  inside?: number;
  target?: number;
  core?: number;
  coreTarget?: number;
  delay?: number | null;
  minutesLeft: number | null;
  /** "HH:mm". */
  endsAt: string | null;
}

/** From this temperature on (°C), an oven that is off is shown as hot. */
const HOT = 50;

const told = (figure: string, key?: string, values?: Record<string, string>) => ({
  figure,
  caption: key && translate(key, values),
});

/**
 * The hero's main figure: the time until the start, the rising temperature, the core temperature, or the remaining
 * time.
 */
export function heroFigure({ phase, inside, target, core, coreTarget, delay, minutesLeft, endsAt }: Readings) {
  if (phase === 'SCHEDULED') {
    const readyAt = endsAt && translate('REF.RECIPES.READY_AT', { time: timeText(endsAt) });
    const caption = [translate('SCHEDULES.UNTIL_START'), readyAt].filter(Boolean).join(' · ');
    return delay ? { figure: hoursAndMinutes(delay), caption } : undefined;
  }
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

import { minutesOfTime } from '@/app/core/dates';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { atTime } from '../../model/firings';

/** The hours within which a plan may start a program, as "HH:mm". One that ends before it starts passes midnight. */
export interface StartWindow {
  start: string;
  end: string;
}

export const ALL_DAY: StartWindow = { start: '00:00', end: '23:59' };
/** What is proposed for solar energy. */
export const SUNNY_HOURS: StartWindow = { start: '10:00', end: '16:00' };

export const isAllDay = ({ start, end }: StartWindow) => start === ALL_DAY.start && end === ALL_DAY.end;

export const windowOf = (options: Partial<SmartGridOptions> | undefined): StartWindow => ({
  start: options?.startAfter || ALL_DAY.start,
  end: options?.startBefore || ALL_DAY.end,
});

/** Start and end of the current time range, if now is within it, else of the next one. */
export function windowAhead({ start, end }: StartWindow, now = new Date()) {
  const nights = minutesOfTime(end) > minutesOfTime(start) ? 0 : 1;
  const turn = (daysLater: number) => ({
    opening: atTime(now, start, daysLater),
    closing: atTime(now, end, daysLater + nights),
  });
  return [turn(-1), turn(0)].find(({ closing }) => closing > now) ?? turn(1);
}

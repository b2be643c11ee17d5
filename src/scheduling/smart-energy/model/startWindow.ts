import { isoDay, minutesOfTime, timeText, weekdayOf } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { atTime } from '../../model/firings';
import { getDayString } from '../../model/scheduleRows';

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

/** Start and end of the current time range, if now is within it, else of the next one. Without days it's any day. */
export function windowAhead({ start, end }: StartWindow, now = new Date(), days: readonly number[] = []) {
  const nights = minutesOfTime(end) > minutesOfTime(start) ? 0 : 1;
  const turn = (daysLater: number) => ({
    opening: atTime(now, start, daysLater),
    closing: atTime(now, end, daysLater + nights),
  });
  const isListed = (opening: Date) => days.length === 0 || days.includes(weekdayOf(opening));
  const turns = [-1, 0, 1, 2, 3, 4, 5, 6, 7].map(turn);
  return turns.find(({ opening, closing }) => closing > now && isListed(opening)) ?? turn(1);
}

/** Says when a program starts by itself. The key is that of the text for a later time. */
export function whenText(
  window: StartWindow,
  now: Date,
  { days, key = 'SMART_ENERGY.PLAN.BETWEEN' }: { days?: readonly number[]; key?: string } = {},
) {
  const { opening, closing } = windowAhead(window, now, days);
  const end = timeText(window.end);
  const fromNow = isoDay(closing) === isoDay(now) ? 'FROM_NOW' : 'FROM_NOW_TO_TOMORROW';
  if (opening < now) return translate(`SMART_ENERGY.PLAN.${fromNow}`, { end });
  const start = timeText(window.start);
  return translate(key, { start, end, startAfter: start, startBefore: end, day: getDayString(opening, now) });
}

/**
 * Whether the energy provider may start the appliance now. A time window over midnight belongs to the day on which it
 * starts.
 */
export function isInSmartGridWindow(
  { days, startAfter, startBefore }: Pick<SmartGridOptions, 'days' | 'startAfter' | 'startBefore'>,
  now = new Date(),
) {
  if (!days || !startAfter || !startBefore) return false;
  const nights = minutesOfTime(startBefore) < minutesOfTime(startAfter) ? 1 : 0;
  return [0, -1].some((daysLater) => {
    const opening = atTime(now, startAfter, daysLater);
    const isListed = days.length === 0 || days.includes(weekdayOf(opening));
    return isListed && opening <= now && now <= atTime(now, startBefore, daysLater + nights);
  });
}

import { dateOf, isoDay, minutesOfTime, timeOfDay, timeText, weekdayOf } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { SmartGridOptions } from '@/services/configuration/model/Configuration';
import { atTime } from '../../model/firings';
import { homeClock } from '../../model/homeClock';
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

interface Turn {
  opening: Date;
  closing: Date;
}

/** Start and end of the current time range, if now is within it, else of the next one. Without days it's any day. */
export function windowAhead({ start, end }: StartWindow, now = new Date(), days: readonly number[] = []): Turn {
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
export function whenText({ opening, closing }: Turn, now: Date, key = 'SMART_ENERGY.PLAN.BETWEEN') {
  const end = timeText(timeOfDay(closing));
  const fromNow = isoDay(closing) === isoDay(now) ? 'FROM_NOW' : 'FROM_NOW_TO_TOMORROW';
  if (opening < now) return translate(`SMART_ENERGY.PLAN.${fromNow}`, { end });
  const start = timeText(timeOfDay(opening));
  return translate(key, { start, end, startAfter: start, startBefore: end, day: getDayString(opening, now) });
}

type Plan = Pick<SmartGridOptions, 'days' | 'startAfter' | 'startBefore' | 'scheduledCommand'>;

const daysOf = ({ days, scheduledCommand }: Plan) => scheduledCommand?.days ?? days;

/** The time range ahead of a stored plan, whose hours and days are those of its home, while its person may be abroad. */
function planAhead(plan: Plan, now: Date): Turn {
  const clock = homeClock(plan.scheduledCommand?.timezoneOffset, now);
  const { opening, closing } = windowAhead(windowOf(plan), clock.read(now), daysOf(plan));
  return { opening: clock.momentOf(opening), closing: clock.momentOf(closing) };
}

/** Undefined once the hours of a single run are over. */
export const planText = (plan: Plan, now: Date, key: string) =>
  dateOf(plan.scheduledCommand?.dateISOend) < now ? undefined : whenText(planAhead(plan, now), now, key);

/**
 * Whether the energy provider may start the appliance now. A time window over midnight belongs to the day on which it
 * starts.
 */
export const isInSmartGridWindow = (plan: Plan, now = new Date()) =>
  !!daysOf(plan) && !!plan.startAfter && !!plan.startBefore && planAhead(plan, now).opening <= now;

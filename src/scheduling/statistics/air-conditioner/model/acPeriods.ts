import { addDays, addHours, addMonths, addWeeks, addYears, startOfISOWeek, startOfMonth, startOfYear } from 'date-fns';
import { dateOf, isoDay, type Moment } from '@/app/core/dates';
import type { Step } from '@/services/model/records/statistics';
import { SEASONS, stepName } from '@/services/model/statisticsSteps';
import { FilterDate } from '../../model/vocabulary';

export const periodChoices: readonly { filter: FilterDate; value: string; title: string }[] = [
  { filter: FilterDate.HOUR, value: 'HOUR', title: 'AC.STATISTICS.HOURS' },
  { filter: FilterDate.DAY, value: 'DAYS', title: 'AC.STATISTICS.DAYS' },
  { filter: FilterDate.WEEK, value: 'WEEK', title: 'AC.STATISTICS.WEEKS' },
  { filter: FilterDate.MONTH, value: 'MONTHS', title: 'AC.STATISTICS.MONTHS' },
  { filter: FilterDate.YEAR, value: 'YEARS', title: 'AC.STATISTICS.YEARS' },
  { filter: FilterDate.SEASON, value: 'YEARS', title: 'AC.STATISTICS.SEASONS' },
];

const titles: Record<FilterDate, string> = {
  HOUR: 'AC.STATISTICS.BY_HOURS',
  DAY: 'AC.STATISTICS.BY_DAYS',
  WEEK: 'AC.STATISTICS.BY_WEEKS',
  MONTH: 'AC.STATISTICS.BY_MONTHS',
  YEAR: 'AC.STATISTICS.BY_YEARS',
  SEASON: 'AC.STATISTICS.BY_SEASONS',
  CUSTOM: 'AC.STATISTICS.CUSTOM_PERIOD',
};

export const mapGraphicTitle = (filter: FilterDate) => titles[filter];

/** The bars of a custom period. */
export function calculatePeriodToShow(days: number): number {
  if (days === 2) return 48;
  if (days < 2 || days > 365) return 24;
  if (days <= 7) return days + 1;
  return Math.ceil(days <= 31 ? (4 * days) / 31 : (12 * days) / 365);
}

type Bars = readonly [step: Step, count: number];

const fixedBars: Record<Exclude<FilterDate, 'CUSTOM'>, Bars> = {
  HOUR: ['hour', 24],
  DAY: ['day', 5],
  WEEK: ['week', 6],
  MONTH: ['month', 6],
  YEAR: ['year', 3],
  SEASON: ['season', SEASONS.length],
};

/** The unit of a bar (hour, day, week ...) and the number of bars. */
export function getPeriodNumberString(filter: FilterDate, days = 0): Bars {
  if (filter !== FilterDate.CUSTOM) return fixedBars[filter];
  if (days > 730) return ['year', 5];
  if (days > 365) return fixedBars.SEASON;
  if (days > 31) return ['month', calculatePeriodToShow(days)];
  if (days > 7) return ['week', calculatePeriodToShow(days)];
  return [days > 2 ? 'day' : 'hour', calculatePeriodToShow(days)];
}

const stepsFrom = {
  hour: addHours,
  day: addDays,
  week: (date: Date, steps: number) => startOfISOWeek(addWeeks(date, steps)),
  month: (date: Date, steps: number) => startOfMonth(addMonths(date, steps)),
  year: (date: Date, steps: number) => startOfYear(addYears(date, steps)),
};

export interface AcPeriod {
  step: Step;
  /** The bars' names in the response, the oldest first. */
  labels: readonly string[];
  from: string;
  to: string;
}

/**
 * The bars up to `end`, each computed by counting back from there, so that weeks are right at the turn of the year. The
 * first and the last bar of a custom period may be incomplete, since exactly its days are requested.
 */
export function acPeriodOf(filter: FilterDate, days = 0, end: Moment = new Date()): AcPeriod {
  const [step, usual] = getPeriodNumberString(filter, days);
  const last = dateOf(end);
  const to = isoDay(last);
  const first = filter === FilterDate.CUSTOM && step !== 'hour' ? addDays(last, -days) : undefined;
  if (step === 'season') return { step, labels: SEASONS, from: isoDay(first ?? addDays(last, -364)), to };

  const startOf = (barsBack: number) => stepsFrom[step](last, -barsBack);
  const starts = [startOf(0)];
  while (first ? starts.at(-1)! > first : starts.length < usual) starts.push(startOf(starts.length));
  const names = starts.map((start) => stepName(step, start));
  // A custom year has the same month at both ends, but the response has only one bar of that name.
  const labels = first ? [...new Set(names)] : names;
  return { step, labels: labels.toReversed(), from: isoDay(first ?? starts.at(-1)!), to };
}

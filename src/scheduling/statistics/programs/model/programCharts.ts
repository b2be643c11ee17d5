/*
 * Turns launches, listed by day, into legends and stacked chart layers. `ranked` adds up the
 * launches per name; the legends give the top names their colours, and the chart looks its colours
 * up in the same legend, so that both agree. The layers are then spread over the bars by label,
 * which is why points and labels must be formatted alike.
 */
import { differenceInCalendarDays } from 'date-fns';
import { dateOf, shownWeekdays, weekdayOf, type Moment } from '@/app/core/dates';
import type { ProgramUse, ProgramUses } from '@/services/model/records/statistics';
import type { ChartColor } from '../../model/LegendItem';
import { fillEmptyDates, type ChartSeries } from './chartSeries';

export interface LegendEntry {
  color: ChartColor;
  /** A text key. */
  title: string;
  count: number;
}

const OTHERS_COLOR = 'darkGrey';
const programColors = ['azure', 'lightGreen', 'brightOrange', 'orangeyRed'] as const;
const courseColors = ['azure', 'malibu', 'brightOrange', 'orangeyRed', 'lightGreen', '#8d45ad'] as const;

/** One entry per name with its total launches, in descending order. Ties keep their original order. */
export function ranked(statistics: ProgramUses, nameOf: (use: ProgramUse) => string | undefined) {
  const totals = new Map<string, ProgramUse & { name: string }>();
  for (const use of Object.values(statistics).flat()) {
    const name = nameOf(use);
    // The sum goes on, but the other fields come from the latest use seen: 2 launches on Monday
    // and 3 on Friday give one entry with 5 and Friday's `date`. A use without a name is skipped.
    if (name) totals.set(name, { ...use, name, counter: (totals.get(name)?.counter ?? 0) + use.counter });
  }
  return [...totals.values()].sort((a, b) => b.counter - a.counter);
}

const legendOf = (totals: ReturnType<typeof ranked>, palette: readonly ChartColor[]): LegendEntry[] =>
  palette.flatMap((color, place) => {
    // There may be fewer totals than colours; the colours left over make no entry.
    const total = totals[place];
    return total ? [{ color, title: total.name, count: total.counter }] : [];
  });

/** The four most used programs, and the others as one. */
export function getProgramLegendArray(statistics: ProgramUses): LegendEntry[] {
  const totals = ranked(statistics, ({ programName }) => programName);
  // With totals of 9, 7, 5, 4, 2 and 1, the first four keep their own entries and the others share
  // one with the count 3.
  const others = totals.slice(programColors.length);
  const count = others.reduce((sum, { counter }) => sum + counter, 0);
  const legend = legendOf(totals, programColors);
  return others.length > 0 ? [...legend, { color: OTHERS_COLOR, title: 'GLOBALS.GENERAL.OTHERS', count }] : legend;
}

/** The six most cooked courses. */
export const getRecipeLegendArray = (statistics: ProgramUses) =>
  legendOf(
    ranked(statistics, ({ course }) => course),
    courseColors,
  );

export const getDataSourceArray = (statistics: ProgramUses) =>
  Object.entries(statistics).map(([date, programs]) => ({ date, programs }));

/** The chart's layers over the days of a week or month: the first layer has the first entry of each day, and so on. */
export function getStackDataArray(
  statistics: ProgramUses,
  range: { start: Moment; end: Moment },
  isWeekly: boolean,
  locale: string,
  byProgram: boolean,
): ChartSeries[] {
  // `Intl` takes language tags with hyphens and throws a RangeError for a form like 'pt_BR'.
  const weekdays = new Intl.DateTimeFormat(locale.replace('_', '-'), { weekday: 'short' });
  // 2024 began with a Monday.
  const weekdayLabel = (day: number) => weekdays.format(new Date(2024, 0, 1 + day, 12)).toUpperCase();
  // Both ends belong to the range: from the 1st to the 31st is a difference of 30 days, but 31
  // bars.
  const length = differenceInCalendarDays(dateOf(range.end), dateOf(range.start)) + 1;
  // Months use plain day numbers without leading zeros, the same text as `getDate()` gives for the
  // points below. A point whose label isn't in this list wouldn't appear in any bar.
  const labels = isWeekly ? shownWeekdays().map(weekdayLabel) : Array.from({ length }, (_, place) => String(place + 1));

  const legend = byProgram ? getProgramLegendArray(statistics) : getRecipeLegendArray(statistics);
  // A program beyond the top four isn't found here and gets the colour of the others.
  const colorOf = (name: string | undefined) => legend.find(({ title }) => title === name)?.color;

  // Sorting by depth puts the first entries of all days before any second ones. Two uses on Monday
  // and one on Tuesday come out as Monday's first, Tuesday's, Monday's second, and make three
  // layers. In a week, days whose weekday can't be determined are dropped.
  const points = getDataSourceArray(statistics)
    .flatMap(({ date: day, programs }) => programs.map((use, depth) => ({ day, use, depth })))
    .filter(({ day }) => !isWeekly || !Number.isNaN(weekdayOf(day)))
    .sort((a, b) => a.depth - b.depth)
    .map(({ day, use: { counter, programName, course, date } }) => ({
      count: counter,
      date: isWeekly ? weekdayLabel(weekdayOf(day)) : String(dateOf(date).getDate()),
      programName,
      color: byProgram ? (colorOf(programName) ?? OTHERS_COLOR) : colorOf(course),
    }));
  return fillEmptyDates(points, labels, isWeekly);
}

/** Only the recipes, which have a course, or only the plain programs. */
export const usesOfKind = (statistics: ProgramUses, byProgram: boolean): ProgramUses =>
  Object.fromEntries(
    getDataSourceArray(statistics).map(({ date, programs }) => [
      date,
      programs.filter(({ course }) => !course === byProgram),
    ]),
  );

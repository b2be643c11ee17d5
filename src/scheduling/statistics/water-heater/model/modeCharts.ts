/*
 * Counts how often each mode was switched to per weekday or month, for a stacked bar chart.
 * `getStackWhArray` chooses the column labels, then the changes are filtered, grouped by mode and
 * counted. Changes and columns are matched by the text of their labels, so both sides must be
 * formatted alike, capitals included.
 */
import { eachMonthOfInterval } from 'date-fns';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { cloudDateOf, dateOf, dateText, weekdayName, WEEKDAYS, type Moment } from '@/app/core/dates';
import type { ModeChange } from '@/services/model/records/statistics';
import type { ChartSeries } from '../../programs/model/chartSeries';

export interface ModeFilter {
  value: string;
  selected: boolean;
}

interface Range {
  start: Moment;
  end: Moment;
}

const modeColors: Readonly<Record<string, string | undefined>> = {
  NORMAL: colors.azure,
  ECO: colors.lightishGreen,
  MAX: colors.orangeyRed,
  BPS: colors.lightPurple,
};

/**
 * Ignores case, so 'eco' and 'ECO' get the same color. A mode that isn't in the table is dark
 * grey.
 */
export const setColorForWhStatistics = (mode: string) => modeColors[mode.toUpperCase()] ?? colors.darkGrey;

/**
 * The label holds no year or week number. The records must therefore be limited to the range
 * beforehand, or a change from March of another year would count for this March too.
 */
const labelOf = (moment: Moment, isWeekly: boolean) =>
  dateText(cloudDateOf(moment), isWeekly ? { weekday: 'short' } : { month: 'short' }).toUpperCase();

/**
 * Months that are only partly in the range count as well: 15 January to 2 March gives three
 * labels.
 */
export const getRangeMonths = ({ start, end }: Range) =>
  eachMonthOfInterval({ start: dateOf(start), end: dateOf(end) }).map((month) => labelOf(month, false));

/**
 * A mode is hidden only by a filter that names it and isn't selected. Modes without a filter stay
 * visible.
 */
const isHidden = (mode: string, filters: readonly ModeFilter[]) =>
  filters.some(({ value, selected }) => !selected && value.toUpperCase() === mode.toUpperCase());

/** Groups the changes by mode, in the order of first appearance. */
const byMode = (records: readonly ModeChange[]) =>
  [...new Set(records.map(({ value }) => value))].map((mode) => ({
    mode,
    color: setColorForWhStatistics(mode),
    times: records.filter(({ value }) => value === mode).map(({ timestamp }) => timestamp),
  }));

export const fillStackWhBarChartData = (
  records: readonly ModeChange[],
  filters: readonly ModeFilter[],
  labels: readonly string[],
  isWeekly: boolean,
): ChartSeries[] =>
  byMode(records.filter(({ value }) => !isHidden(value, filters))).map(({ mode, color, times }) => {
    const bars = times.map((time) => labelOf(time, isWeekly));
    // Each mode gets an entry for every label, with a count of 0 where nothing happened, so that
    // the layers line up. Two changes on Monday and one on Wednesday give 2, 0, 1, 0, 0, 0, 0.
    return labels.map((date) => ({ date, programName: mode, color, count: bars.filter((bar) => bar === date).length }));
  });

/** A layer for each mode that is shown, from Monday to Sunday or over the months of the range. */
export function getStackWhArray(
  filters: readonly ModeFilter[],
  records: readonly ModeChange[],
  range: Range,
  isWeekly: boolean,
) {
  const labels = isWeekly ? WEEKDAYS.map((day) => weekdayName(day, 'short').toUpperCase()) : getRangeMonths(range);
  return fillStackWhBarChartData(records, filters, labels, isWeekly);
}

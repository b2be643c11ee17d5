import { colors } from '@/_shared/design-system/model/legacyColors';
import type { Moment } from '@/app/core/dates';
import type { ModeShare, ProgramShares } from '@/services/model/records/statistics';
import { stepName } from '@/services/model/statisticsSteps';
import { paintOf } from '../../model/LegendItem';
import { FilterDate } from '../../model/vocabulary';
import { acPeriodOf, getPeriodNumberString } from './acPeriods';

export interface ModeEntry extends ModeShare {
  color?: string;
  /** The height of its segment in the bar. */
  count?: number;
}

type Statistics = Record<string, ModeEntry[] | ModeEntry>;

/** Each label with its entries. An array of pairs, as an object would sort numeric keys: week 1 before week 52. */
export type Bars = readonly (readonly [label: string, entries: readonly ModeEntry[]])[];

export const NO_DATA = 'NO_DATA';
const MAINTENANCE = 'AC.STATISTICS.MAINTENANCE';
const PURIFY = 'AC.STATISTICS.PURIFY';

const groups: Readonly<Record<string, string | undefined>> = {
  IOT_SELF_CLEAN: MAINTENANCE,
  IOT_SELF_CLEAN_56: MAINTENANCE,
  IOT_NANO_AQUA: PURIFY,
  IOT_PURIFY: PURIFY,
  IOT_UV: PURIFY,
  IOT_UV_AND_FAN: PURIFY,
};

/** Gives modes that the chart combines a common name. */
export const checkProgramName = (entries: readonly ModeEntry[]): ModeEntry[] =>
  entries.map((entry) => ({ ...entry, programName: groups[entry.programName] ?? entry.programName }));

const modeColors: Readonly<Record<string, string | undefined>> = {
  IOT_FAN: colors.lightPurple,
  IOT_COOL: colors.niceBlue,
  IOT_DRY: colors.lighterPink,
  IOT_HEAT: colors.salmonRed,
  IOT_AUTO: colors.jaggedIce,
  IOT_10_HEATING: colors.dullYellowGreen,
  IOT_UV_AND_DRY: colors.sparklingWine,
  [PURIFY]: colors.brightGreen,
  [MAINTENANCE]: paintOf('orangeYellow'),
};

/** A mode without a colour of its own gets one derived from its name, so that it's the same in every bar. */
function mapColorProgram(programName = ''): string {
  const ofName = programName.split('').reduce((hash, letter) => (hash * 131 + letter.charCodeAt(0)) % 0xfffffd, 0);
  return modeColors[programName] ?? `#${ofName.toString(16).padStart(6, '0')}`;
}

const mapEntries = (statistics: Statistics, change: (entry: ModeEntry, key: string) => ModeEntry): Statistics =>
  Object.fromEntries(
    Object.entries(statistics).map(([key, value]) => [
      key,
      Array.isArray(value) ? value.map((entry) => change(entry, key)) : change(value, key),
    ]),
  );

export const addColorToStatistics = (statistics: Statistics): Statistics =>
  mapEntries(statistics, (entry, date) => ({
    ...entry,
    color: mapColorProgram(entry.programName),
    count: entry.percentage || 0,
    date,
  }));

/** Converts an hour from UTC to local time. With an offset of half an hour, it's rounded down to the full hour. */
export function localHour(utcTime: string): string {
  const now = Date.now();
  const today = new Date(now);
  today.setUTCHours(Number.parseInt(utcTime, 10), 0, 0, 0);
  if (today.getTime() > now) today.setUTCDate(today.getUTCDate() - 1);
  return Number.isNaN(today.getTime()) ? utcTime : stepName('hour', today);
}

export const isMoment = (value: ModeEntry['date']): value is string => /^\d{4}-\d\d-\d\d/.test(String(value));

/** As pairs, since two hours have the same label when the clocks go back. */
type Labelled = readonly (readonly [label: string, value: ModeEntry[] | ModeEntry])[];

/** Replaces each entry's date by its bar's label, unless it is a label already. Hours are converted to local time. */
export function formatStatisticsDate(statistics: Statistics, filter: FilterDate, days = 0): Labelled {
  const [step] = getPeriodNumberString(filter, days);
  const labelOf = (value: ModeEntry['date'] = '') => {
    if (isMoment(value)) return stepName(step, value);
    return step === 'hour' ? localHour(String(value)) : String(value);
  };
  const labelled = mapEntries(statistics, (entry) => ({ ...entry, date: labelOf(entry.date) }));
  return Object.entries(labelled).map(([key, value]) => [
    step === 'hour' ? labelOf(key) : key,
    step === 'week' ? [value].flat() : value,
  ]);
}

/** The entry for each bar. Of bars with the same name, as when the clocks go back, the second one gets the second entry. */
export const byPlace = <Entry>(labels: readonly string[], entries: readonly (readonly [label: string, Entry])[]) =>
  labels.map((label, place) => {
    const before = labels.slice(0, place).filter((other) => other === label).length;
    return entries.filter(([name]) => name === label)[before]?.[1];
  });

/** All bars of the period, the oldest first. A bar without data gets a placeholder entry without a name. */
export function fillEmptyDates(statistics: Labelled, filter: FilterDate, days?: number, end?: Moment): Bars {
  const { labels } = acPeriodOf(filter, days, end);
  return byPlace(labels, statistics).map((value = [], place) => {
    const date = labels[place]!;
    const entries = [value].flat().map((entry) => ({ ...entry, count: entry.percentage ?? 0, date }));
    return [date, entries.length > 0 ? entries : [{ programName: '', color: '', date, count: 0 }]];
  });
}

/** A point for each entry. A bar without figures is grey, and full. */
export const getStackBarsData = (bars: Bars): { x: string; y: ModeEntry }[] =>
  bars.flatMap(([x, entries]) =>
    entries.map((entry) => ({
      x,
      y: {
        ...entry,
        ...(!entry.programName && { programName: NO_DATA, color: colors.wildSand, count: 100 }),
        date: String(entry.date ?? ''),
      },
    })),
  );

export interface ModeLayer {
  programName: string;
  color?: string;
  /** Per cent of each bar's time. */
  values: number[];
}

/** Converts the response to the chart's layers, one for each mode. */
export function modeLayers(answer: ProgramShares, filter: FilterDate, days?: number, end?: Moment): ModeLayer[] {
  const named = Object.fromEntries(
    Object.entries(answer).map(([key, modes]) => [key, checkProgramName([modes].flat())]),
  );
  const bars = fillEmptyDates(formatStatisticsDate(addColorToStatistics(named), filter, days), filter, days, end);
  const layers = new Map<string, ModeLayer>();
  bars.forEach((bar, place) => {
    for (const { y } of getStackBarsData([bar])) {
      const { programName, color } = y;
      const layer = layers.get(programName) ?? { programName, color, values: bars.map(() => 0) };
      layer.values[place] = (layer.values[place] ?? 0) + (y.count ?? 0);
      layers.set(programName, layer);
    }
  });
  return [...layers.values()];
}

/*
 * Invents a household's past appliance cycles and condenses them into the records of a usage
 * screen. `pastCycles` makes at most one cycle for each hour of use, and the other functions only
 * read the resulting list. They take the newest cycles from its end, so the order must stay oldest
 * first. Requests for a period are first narrowed by `within`, then grouped by the day that
 * `dayThere` returns.
 */
import { isWeekend, setHours } from 'date-fns';
import { MINUTE_MS } from '@/app/core/durations';
import type {
  ModeChange,
  PeriodRequest,
  ProgramStatistics,
  ProgramUses,
  SmartGridStatistics,
  TemperatureTrend,
} from '@/services/model/records/statistics';
import { chance, dayName, daysOf, dayThere, grouped, rounded, sumOf, within, type Past } from './chance';

/** A program or recipe that a household uses. */
export interface Habit {
  programName: string;
  /** Distinguishes a hob's recipes, which all use the same program. */
  prCode?: string;
  minutes?: number;
  /**
   * Programs without one are left out of the temperature statistics.
   */
  temperature?: number;
  title?: string;
  course?: string;
  mainIngredient?: string;
}

export interface Cycle extends Habit {
  /** The start time. */
  at: number;
  /** How full the appliance was, from 0 to 1. */
  load: number;
  isEcoDelayed: boolean;
  /** The energy saved by a start at a cheaper time. */
  savedKWh: number;
}

const HOURS_OF_USE = [8, 13, 19];

/** Generates the cycles, the oldest first. The first habits of the list are used most often. */
export const pastCycles = (seed: string, habits: readonly Habit[], past: Past): Cycle[] =>
  daysOf(past).flatMap((day) =>
    HOURS_OF_USE.flatMap((hour) => {
      // The label is part of the key, so each decision about a cycle gets its own draw.
      const draw = (what: string) => chance(what, seed, dayName(day), hour);
      // Squaring favours the front: with five habits, a draw of 0.4 gives 0.16 * 5 = 0.8, so index
      // 0. An empty list gives undefined, which is dropped below.
      const habit = habits[Math.floor(draw('program') ** 2 * habits.length)];
      const at = setHours(day, hour).getTime() + Math.floor(draw('minute') * 60) * MINUTE_MS;
      // A cycle still running at `past.until` is left out. Without a duration, only the start
      // counts.
      const hasEnded = at + (habit?.minutes ?? 0) * MINUTE_MS < past.until;
      if (!habit || !hasEnded || draw('use') > (isWeekend(day) ? 0.45 : 0.25)) return [];
      const load = rounded(0.45 + 0.55 * draw('load'));
      const savedKWh = draw('grid') < 0.6 ? rounded(0.1 + 0.3 * load) : 0;
      // `chance(seed)` lacks the day and hour, so one seed has the same eco share in all its
      // cycles.
      return [{ ...habit, at, load, savedKWh, isEcoDelayed: draw('eco') < 0.15 + 0.4 * chance(seed) }];
    }),
  );

export const loadSizeOf = (load: number) =>
  load < 0.7 ? 'WASHING_CMD&CTRL.SMART_AI.LOAD_SIZE_M' : 'WASHING_CMD&CTRL.SMART_AI.LOAD_SIZE_L';

/**
 * Expects whole minutes: 125 becomes 2h05m.
 */
const durationText = (minutes: number) => `${Math.floor(minutes / 60)}h${String(minutes % 60).padStart(2, '0')}m`;

function lastCycleOf({ programName, at, load, minutes = 60 }: Cycle): ProgramStatistics['lastCycle'] {
  // A load of 0.8 gives a factor of 0.98, so 150 minutes become 147. A full load takes longer than
  // the default.
  const taken = Math.round(minutes * (0.3 + 0.85 * load));
  return {
    programName,
    activityStarted: new Date(at).toISOString(),
    waterSaving: Math.round(40 + 35 * load),
    currentDefault: minutes,
    currentActual: taken,
    hoursDefault: durationText(minutes),
    hoursActual: durationText(taken),
  };
}

/**
 * Cycles without a temperature are removed before the cut, so they don't use up any of the ten
 * places.
 */
export const temperatureTrend = (cycles: readonly Cycle[]): TemperatureTrend =>
  cycles
    .flatMap(({ at, temperature }) => (temperature ? [{ date: new Date(at).toISOString(), temperature }] : []))
    .slice(-10);

function temperatureUsageOf(cycles: readonly Cycle[]): ProgramStatistics['temperatureUsage'] {
  const degrees = cycles.flatMap(({ temperature }) => temperature ?? []);
  // Prevents a division by zero in the shares.
  if (degrees.length === 0) return undefined;
  const upTo = (most: number) => Math.round((100 * degrees.filter((value) => value <= most).length) / degrees.length);
  // Differences of rounded running shares add up to exactly 100: one cycle each at 30, 40 and 60
  // degrees gives 33, 34 and 33.
  return { temp0to30: upTo(30), temp40: upTo(59) - upTo(30), temp60to90: 100 - upTo(59) };
}

export function programStatistics(cycles: readonly Cycle[]): ProgramStatistics {
  const last = cycles.at(-1);
  return {
    resultCode: '0',
    programsCounter: cycles.length,
    mostUsedPrograms: grouped(cycles, ({ prCode, programName }) => prCode ?? programName)
      .map(([name, { 0: first, length: count }]) => ({
        programName: first?.programName ?? name,
        prCode: first?.prCode,
        count,
      }))
      .sort((a, b) => b.count - a.count),
    temperatureUsage: temperatureUsageOf(cycles),
    loadingPercentage: cycles
      .slice(-7)
      .toReversed()
      .map(({ load, at }) => ({ current: load, max: 1, date: new Date(at).toISOString() })),
    lastCycle: last && lastCycleOf(last),
  };
}

const byDay = (cycles: readonly Cycle[], wanted: PeriodRequest) =>
  grouped(within(cycles, wanted), ({ at }) => dayThere(at, wanted));

export const programUses = (cycles: readonly Cycle[], wanted: PeriodRequest): ProgramUses =>
  Object.fromEntries(
    byDay(cycles, wanted).map(([date, ofDay]) => [
      date,
      grouped(ofDay, ({ programName, title }) => title ?? programName).map(([, same]) => {
        // Relies on `grouped` returning no empty groups.
        const { programName, title, course, mainIngredient } = same[0]!;
        return { date, programName, title, course, mainIngredient, counter: same.length };
      }),
    ]),
  );

/**
 * The greedy pattern cuts up to the last dot: PROGRAMS.OV.FAN becomes FAN.
 */
export const modeChanges = (cycles: readonly Cycle[], wanted: PeriodRequest): ModeChange[] =>
  within(cycles, wanted).map(({ at, programName }) => ({
    timestamp: new Date(at).toISOString(),
    value: programName.replace(/.*\./, ''),
  }));

export function smartGridSavings(cycles: readonly Cycle[], wanted: PeriodRequest): SmartGridStatistics {
  const days = byDay(cycles, wanted).map(([date, ofDay]) => ({
    date,
    consumption: rounded(sumOf(ofDay, ({ savedKWh }) => savedKWh)),
  }));
  // Adds the rounded days, so that the total matches the listed values.
  return { days, totalConsumption: rounded(sumOf(days, ({ consumption }) => consumption)) };
}

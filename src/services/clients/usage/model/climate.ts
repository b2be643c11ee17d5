import { parseISO, setHours } from 'date-fns';
import { HOUR_MS } from '@/app/core/durations';
import type { ClimateReadings, ClimateRequest, ProgramShares } from '@/services/model/records/statistics';
import { stepName } from '@/services/model/statisticsSteps';
import { chance, dayName, daysOf, dayThere, grouped, rounded, summerOf, sumOf, within, type Past } from './chance';

/** The use of a mode during a part of the hour that starts `at`. */
export interface Run {
  mode: string;
  at: number;
  hours: number;
}

/** The power consumption of a mode, and the room temperature with it. */
const effects: Readonly<Record<string, { kW: number; celsius: number } | undefined>> = {
  IOT_COOL: { kW: 0.62, celsius: 24.2 },
  IOT_HEAT: { kW: 0.78, celsius: 20.8 },
  IOT_AUTO: { kW: 0.5, celsius: 22.4 },
  IOT_DRY: { kW: 0.34, celsius: 23.1 },
};
const effectOf = ({ mode }: Run) => effects[mode] ?? { kW: 0.04, celsius: 22 };

/** The hours of use. All hours of a group have the same mode. */
const spells = [
  [6, 7, 8],
  [12, 13, 14, 15],
  [17, 18, 19, 20, 21, 22],
];

function modeOf(summer: number, draw: number) {
  if (draw < 0.14) return 'IOT_FAN';
  if (draw < 0.34) return 'IOT_AUTO';
  if (summer > 0.7) return 'IOT_COOL';
  return summer < 0.35 ? 'IOT_HEAT' : 'IOT_DRY';
}

/** Generates the runs: cooling in summer, heating in winter, and fewer runs in between. */
export const pastRuns = (seed: string, past: Past): Run[] =>
  daysOf(past).flatMap((day) =>
    spells.flatMap((hours, spell) => {
      const draw = (what: string | number) => chance(what, seed, dayName(day), spell);
      const summer = summerOf(day);
      if (draw('use') > 0.45 + Math.abs(summer - 0.5)) return [];
      const mode = modeOf(summer, draw('mode'));
      return hours
        .map((hour) => ({ mode, at: setHours(day, hour).getTime(), hours: 0.6 + 0.4 * draw(hour) }))
        .filter(({ at }) => at + HOUR_MS <= past.until);
    }),
  );

/** Groups items by the name of their step, or by the day in a custom period. Hours are the last 24, in UTC. */
function stepsOf<Item extends { at: number }>(items: readonly Item[], wanted: ClimateRequest) {
  const nameOf = (day: string) => (wanted.filter === 'custom' ? day : stepName(wanted.step, day));
  if (wanted.step !== 'hour') return grouped(within(items, wanted), ({ at }) => nameOf(dayThere(at, wanted)));
  const first = (Math.floor(Date.now() / HOUR_MS) - 23) * HOUR_MS;
  return grouped(
    items.filter(({ at }) => at >= first),
    ({ at }) => `${new Date(at).toISOString().slice(11, 13)}:00`,
  );
}

/** The share of each mode in the time that was asked for, also where nothing is recorded. */
export function modeShares(runs: readonly Run[], wanted: ClimateRequest): ProgramShares {
  const asked = { since: parseISO(wanted.from).getTime(), until: parseISO(wanted.to).getTime() };
  const noons = daysOf(asked).map((day) => ({ at: setHours(day, 12).getTime() }));
  const days = new Map(stepsOf(noons, wanted));
  const hoursOf = (name: string) => (wanted.step === 'hour' ? 1 : 24 * (days.get(name)?.length ?? 1));
  return Object.fromEntries(
    stepsOf(runs, wanted).map(([name, ofStep]) => [
      name,
      grouped(ofStep, ({ mode }) => mode).map(([programName, ofMode]) => ({
        programName,
        percentage: rounded((100 * sumOf(ofMode, ({ hours }) => hours)) / hoursOf(name), 1),
        ...(wanted.step === 'week' && { week: Number(name) }),
      })),
    ]),
  );
}

export const readingsOf = (runs: readonly Run[], wanted: ClimateRequest): ClimateReadings =>
  stepsOf(runs, wanted).map(([date, ofStep]) => ({
    date,
    kWh: rounded(sumOf(ofStep, (run) => run.hours * effectOf(run).kW)),
    roomTemperature: rounded(sumOf(ofStep, (run) => effectOf(run).celsius) / ofStep.length, 1),
  }));

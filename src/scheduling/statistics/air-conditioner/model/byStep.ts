import { eachDayOfInterval } from 'date-fns';
import { dateOf } from '@/app/core/dates';
import { numberOf } from '@/app/core/units';
import type { ClimateReadings, ClimateRequest, ModeShare, ProgramShares } from '@/services/model/records/statistics';
import { stepName } from '@/services/model/statisticsSteps';
import { isMoment, type ModeLayer } from './acChartData';
import type { AcPeriod } from './acPeriods';

const nameOf = (step: ClimateRequest['step'], date: string) => (isMoment(date) ? stepName(step, date) : date);

/** The step of each day. */
const stepsOfDays = ({ step, from, to }: Pick<ClimateRequest, 'step' | 'from' | 'to'>) =>
  eachDayOfInterval({ start: dateOf(from), end: dateOf(to) }).map((day) => stepName(step, day));

/** Each mode's share of the running time, in per cent. A bar counts by its days in the period, an hour as one. */
export function sharesOfTime(modes: readonly ModeLayer[], { labels, ...period }: AcPeriod): number[] {
  const days = period.step === 'hour' ? undefined : stepsOfDays(period);
  const lengths = labels.map((label) => days?.filter((step) => step === label).length ?? 1);
  const times = modes.map(({ values }) => values.reduce((sum, value, place) => sum + value * lengths[place]!, 0));
  const running = times.reduce((sum, time) => sum + time, 0);
  return times.map((time) => (100 * time) / running);
}

/** The modes of each step. The service may tell those of a custom period day by day. */
export function sharesByStep(shares: ProgramShares, period: ClimateRequest): ProgramShares {
  const { step } = period;
  if (step === 'hour') return shares;
  const days = stepsOfDays(period);
  const steps: Record<string, ModeShare[]> = {};
  for (const [date, modes] of Object.entries(shares)) {
    const name = nameOf(step, date);
    const parts = isMoment(date) ? days.filter((day) => day === name).length || 1 : 1;
    const ofStep = [modes].flat().map((mode) => ({ ...mode, percentage: (mode.percentage ?? 0) / parts }));
    (steps[name] ??= []).push(...ofStep);
  }
  return steps;
}

/** The mean of the readings that tell it. NaN if none does. */
export function roomTemperatureOf(readings: ClimateReadings): number {
  const known = readings.flatMap(({ roomTemperature }) => numberOf(roomTemperature) ?? []);
  return known.reduce((sum, celsius) => sum + celsius, 0) / known.length;
}

/** The same for the energy that the running has taken. */
export function readingsByStep(readings: ClimateReadings, { step }: ClimateRequest): ClimateReadings {
  if (step === 'hour') return readings;
  const steps = new Map<string, ClimateReadings[number][]>();
  for (const reading of readings) {
    const name = nameOf(step, reading.date);
    steps.set(name, [...(steps.get(name) ?? []), reading]);
  }
  return [...steps].map(([date, ofStep]) => ({
    date,
    kWh: ofStep.reduce((sum, { kWh }) => sum + (kWh ?? 0), 0),
    roomTemperature: roomTemperatureOf(ofStep),
  }));
}

import { eachDayOfInterval } from 'date-fns';
import { dateOf } from '@/app/core/dates';
import type { ClimateReadings, ClimateRequest, ModeShare, ProgramShares } from '@/services/model/records/statistics';
import { stepName } from '@/services/model/statisticsSteps';
import { isMoment } from './acChartData';

const nameOf = (step: ClimateRequest['step'], date: string) => (isMoment(date) ? stepName(step, date) : date);

/** The modes of each step. The service may tell those of a custom period day by day. */
export function sharesByStep(shares: ProgramShares, { step, from, to }: ClimateRequest): ProgramShares {
  if (step === 'hour') return shares;
  const days = eachDayOfInterval({ start: dateOf(from), end: dateOf(to) }).map((day) => stepName(step, day));
  const steps: Record<string, ModeShare[]> = {};
  for (const [date, modes] of Object.entries(shares)) {
    const name = nameOf(step, date);
    const parts = isMoment(date) ? days.filter((day) => day === name).length || 1 : 1;
    const ofStep = [modes].flat().map((mode) => ({ ...mode, percentage: (mode.percentage ?? 0) / parts }));
    (steps[name] ??= []).push(...ofStep);
  }
  return steps;
}

/** The same for the energy that the running has taken. */
export function readingsByStep(readings: ClimateReadings, { step }: ClimateRequest): ClimateReadings {
  if (step === 'hour') return readings;
  const steps = new Map<string, ClimateReadings[number][]>();
  for (const reading of readings) {
    const name = nameOf(step, reading.date);
    steps.set(name, [...(steps.get(name) ?? []), reading]);
  }
  return [...steps].map(([date, ofStep]) => {
    const sumOf = (value: 'kWh' | 'roomTemperature') => ofStep.reduce((sum, reading) => sum + reading[value], 0);
    return { date, kWh: sumOf('kWh'), roomTemperature: sumOf('roomTemperature') / ofStep.length };
  });
}

/*
 * Turns the simulated steps of `solarDay` into an inverter's records by hour, day or month. Steps
 * are limited to the requested dates and to the present, then grouped by the start of their period
 * and summed.
 */
import { lightFormat } from 'date-fns';
import type { InverterRecord, InverterRequest } from '@/services/model/records/statistics';
import { dayName, daysOf, grouped, rounded, timeThere, type Past } from './chance';
import { energyOf, solarDay, type EnergyStep } from './solarHouse';

/**
 * Parts of fixed width from year to minute make the text order the same as the time order, which
 * the comparison with `now` needs.
 */
const timeOf = ({ at }: EnergyStep) => lightFormat(at, "yyyy-MM-dd'T'HH:mm");
const hourOf = ({ at }: EnergyStep) => lightFormat(at, "yyyy-MM-dd'T'HH:00");

function stepOf(date: string, { aggregation }: InverterRequest) {
  if (aggregation === 'hour') return date;
  // For 2026-06-21T13:00, a month gives 2026-06-01 and any other remaining aggregation gives
  // 2026-06-21.
  return aggregation === 'month' ? `${date.slice(0, 7)}-01` : date.slice(0, 10);
}

/** An inverter's statistics until the end of `past`, in the time zone of the phone that asks. */
export function solarRecords(past: Past, wanted: InverterRequest, energyOn = solarDay): InverterRecord[] {
  const now = timeThere(past.until, wanted);
  // The phone's clock can be ahead of the local one, so the later time decides which days are
  // generated.
  const steps = daysOf({ ...past, until: Math.max(past.until, Date.parse(now)) })
    .filter((day) => dayName(day) >= wanted.from && dayName(day) <= wanted.to)
    .flatMap((day) => energyOn(day))
    .filter((step) => timeOf(step) <= now);
  return grouped(steps, (step) => stepOf(hourOf(step), wanted)).map(([date, ofStep]) => {
    const total = (flow: Parameters<typeof energyOf>[1]) => energyOf(ofStep, flow);
    return {
      date,
      pvTotalEnergy: rounded(total('sun')),
      solarProduction: rounded(total('sun') - total('exported')),
      gridTotalEnergyOut: rounded(total('exported')),
      gridTotalEnergyIn: rounded(total('imported')),
      batteryTotalChargedEnergy: rounded(total('charged')),
      batteryTotalDischargedEnergy: rounded(total('discharged')),
    };
  });
}

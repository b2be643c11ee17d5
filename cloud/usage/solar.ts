/*
 * Makes up the energy flows of a solar inverter hour by hour and sums them into the steps that a
 * request asks for. solarRecords chooses the days, hoursOf works out 24 hours for each, and the
 * hours are then grouped by the key from stepOf. No battery level passes from one day to the next,
 * so a day comes out the same whichever range is asked for.
 */
import { parseISO } from 'date-fns';
import type { InverterRecord, InverterRequest } from '@/services/model/records/statistics';
import {
  chance,
  dayName,
  daysOf,
  grouped,
  rounded,
  summerOf,
  sumOf,
  timeThere,
  type Past,
} from '@/services/clients/usage/model/chance';

const PEAK_KW = 5;
const BATTERY_KWH = 3.5;
/** What the house draws in each hour of the day. */
const HOUSE_KWH = [2, 2, 2, 2, 2, 3, 6, 8, 5, 3, 3, 4, 7, 5, 3, 3, 4, 7, 11, 10, 7, 6, 4, 3].map(
  (tenths) => tenths / 10,
);

/** The house takes the sun first, then the battery; what is left over charges that, and then goes to the grid. */
function hoursOf(seed: string, day: string): InverterRecord[] {
  const summer = summerOf(parseISO(day));
  const daylight = 8.5 + 7.5 * summer;
  const sky = 0.3 + 0.7 * chance('sky', seed, day);
  let stored = BATTERY_KWH * 0.4 * summer;
  return HOUSE_KWH.map((usual, hour) => {
    // With summer at 1 the daylight is 16 hours: the height is 1 at noon and 0 at 4 and 20. Beyond
    // that the maximum holds it at 0, as squaring a negative height would bring sun at night.
    const height = Math.max(0, 1 - ((2 * (hour - 12)) / daylight) ** 2);
    const sun = PEAK_KW * (0.45 + 0.4 * summer) * sky * height ** 2;
    const spare = sun - usual * (0.8 + 0.4 * chance(hour, seed, day));
    // With 3 kWh stored, a spare 1.2 charges 0.5 and exports 0.7. With 0.5 stored, a lack of 1.2
    // discharges 0.5 and draws 0.7 from the grid.
    const charged = Math.min(Math.max(spare, 0), BATTERY_KWH - stored);
    const discharged = Math.min(Math.max(-spare, 0), stored);
    const exported = Math.max(spare, 0) - charged;
    stored += charged - discharged;
    return {
      date: `${day}T${String(hour).padStart(2, '0')}:00`,
      pvTotalEnergy: sun,
      solarProduction: sun - exported,
      gridTotalEnergyOut: exported,
      gridTotalEnergyIn: Math.max(-spare, 0) - discharged,
      batteryTotalChargedEnergy: charged,
      batteryTotalDischargedEnergy: discharged,
    };
  });
}

function stepOf(date: string, { aggregation }: InverterRequest) {
  if (aggregation === 'hour') return date;
  return aggregation === 'month' ? `${date.slice(0, 7)}-01` : date.slice(0, 10);
}

/** Up to the present hour of the phone that asks. */
export function solarRecords(past: Past, wanted: InverterRequest): InverterRecord[] {
  // Compared as text further down, which follows the order of time because hours have two digits.
  const now = timeThere(past.until, wanted);
  // The phone's clock can be ahead and already in the next day. Moving the end brings that day in,
  // and the last filter drops its hours still to come.
  const hours = daysOf({ ...past, until: Math.max(past.until, parseISO(now).getTime()) })
    .map(dayName)
    .filter((day) => day >= wanted.from && day <= wanted.to)
    .flatMap((day) => hoursOf(wanted.macAddress, day))
    .filter(({ date }) => date <= now);
  return grouped(hours, ({ date }) => stepOf(date, wanted)).map(([date, ofStep]) => {
    // Rounded after summing, so the rounding of single hours doesn't add up.
    const total = (flow: Exclude<keyof InverterRecord, 'date'>) => rounded(sumOf(ofStep, (hour) => hour[flow]));
    return {
      date,
      pvTotalEnergy: total('pvTotalEnergy'),
      solarProduction: total('solarProduction'),
      gridTotalEnergyOut: total('gridTotalEnergyOut'),
      gridTotalEnergyIn: total('gridTotalEnergyIn'),
      batteryTotalChargedEnergy: total('batteryTotalChargedEnergy'),
      batteryTotalDischargedEnergy: total('batteryTotalDischargedEnergy'),
    };
  });
}

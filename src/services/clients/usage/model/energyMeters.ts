import { chance, dayName, daysOf, grouped, lastYear, rounded, summerOf, sumOf } from './chance';

const DAYS_KEPT = 62;

type Consumption<Source extends string> = (date: Date) => Record<Source, number>;

/**
 * A year of energy values in the format of an appliance's status: by day, by month and in total, for each source or
 * purpose.
 */
function metersOf<Source extends string>(names: readonly Source[], kWhOf: Consumption<Source>): Record<string, string> {
  const days = daysOf(lastYear()).map((date) => ({ day: dayName(date), kWh: kWhOf(date) }));
  const months = grouped(days, ({ day }) => day.slice(0, 7)).map(([, ofMonth]) => ofMonth);
  const meters = names.flatMap((name) => {
    const total = (some: typeof days) =>
      rounded(
        sumOf(some, ({ kWh }) => kWh[name]),
        1,
      );
    const lastDays = days.slice(-DAYS_KEPT).map(({ kWh }) => kWh[name]);
    return [
      [`energyDays${name}`, lastDays.join(';')],
      [`energyMonths${name}`, months.map(total).join(';')],
      [`energyTotal${name}`, String(total(days))],
    ];
  });
  return { ...Object.fromEntries(meters), energyDate: dayName(new Date()) };
}

/** The meters of a heat-pump water heater, whose heating element is also used on cold days. */
export const energyMeters = (seed: string) =>
  metersOf(['Cp', 'Ec'], (date) => {
    const day = dayName(date);
    const winter = 1 - summerOf(date);
    return {
      Cp: rounded((1.1 + 0.9 * winter) * (0.75 + 0.5 * chance('pump', seed, day)), 1),
      Ec: chance('element', seed, day) < 0.08 + 0.3 * winter ? rounded(0.5 + winter * chance(seed, day), 1) : 0,
    };
  });

/** The meters of a heat pump for heating, cooling and hot water. */
export const houseMeters = (seed: string) =>
  metersOf(['Heating', 'Cooling', 'HotWater'], (date) => {
    const summer = summerOf(date);
    const vary = (name: string, kWh: number) =>
      rounded(Math.max(0, kWh) * (0.7 + 0.6 * chance(name, seed, dayName(date))), 1);
    return {
      Heating: vary('heating', 26 * (0.6 - summer)),
      Cooling: vary('cooling', 18 * (summer - 0.75)),
      HotWater: vary('water', 2.6),
    };
  });

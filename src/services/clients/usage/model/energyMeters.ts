import { chance, dayName, daysOf, grouped, lastYear, rounded, summerOf, sumOf } from './chance';

const DAYS_KEPT = 62;

/** What a heat-pump water heater reports of a year's energy. Its heating element helps out on cold days. */
export function energyMeters(seed: string): Record<string, string> {
  const days = daysOf(lastYear()).map((date) => {
    const day = dayName(date);
    const winter = 1 - summerOf(date);
    const Cp = rounded((1.1 + 0.9 * winter) * (0.75 + 0.5 * chance('pump', seed, day)), 1);
    const Ec = chance('element', seed, day) < 0.08 + 0.3 * winter ? rounded(0.5 + winter * chance(seed, day), 1) : 0;
    return { day, Cp, Ec };
  });
  const months = grouped(days, ({ day }) => day.slice(0, 7)).map(([, ofMonth]) => ofMonth);
  const meters = Object.fromEntries(
    (['Cp', 'Ec'] as const).flatMap((source) => {
      const total = (some: typeof days) =>
        rounded(
          sumOf(some, (day) => day[source]),
          1,
        );
      return [
        [
          `energyDays${source}`,
          days
            .slice(-DAYS_KEPT)
            .map((day) => day[source])
            .join(';'),
        ],
        [`energyMonths${source}`, months.map(total).join(';')],
        [`energyTotal${source}`, String(total(days))],
      ];
    }),
  );
  return { ...meters, energyDate: dayName(new Date()) };
}

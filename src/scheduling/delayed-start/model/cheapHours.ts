import { colors } from '@/_shared/design-system/model/legacyColors';
import { isoDay } from '@/app/core/dates';
import { MINUTE_MS } from '@/app/core/durations';
import type { TariffHour } from '@/services/configuration/model/Configuration';
import { atTime } from '../../model/firings';
import { cheapestCluster } from '../tariff/model/priceBands';
import { fromNow } from '../tariff/model/timeSlots';
import type { Run } from './timing';

/** When energy is cheap in the next 24 hours, by a provider's tariff or by the hours that the person has set. */
export interface CheapHours {
  reason: 'smartTariff' | 'ecoDelay';
  isCheap: (moment: number) => boolean;
  /** For the time bar, from the present hour on. */
  slots: Pick<TariffHour, 'hour' | 'color'>[];
}

export function tariffHours(tariff: readonly TariffHour[], now: number): CheapHours {
  const cheapest = cheapestCluster(tariff);
  const hours = new Set(tariff.filter(({ cluster }) => cluster === cheapest).map(({ hour }) => hour % 24));
  return {
    reason: 'smartTariff',
    isCheap: (moment) => hours.has(new Date(moment).getHours()),
    slots: fromNow(tariff, now),
  };
}

export function ecoHours(today: readonly number[], tomorrow: readonly number[], now: number): CheapHours {
  const byDay = { [isoDay(now)]: today, [isoDay(atTime(now, '12:00', 1))]: tomorrow };
  const present = new Date(now).getHours();
  return {
    reason: 'ecoDelay',
    isCheap: (moment) => byDay[isoDay(moment)]?.includes(new Date(moment).getHours()) ?? false,
    slots: Array.from({ length: 24 }, (_, ahead) => {
      const hour = (present + ahead) % 24;
      return { hour, color: (hour < present ? tomorrow : today).includes(hour) ? colors.green : colors.disabled };
    }),
  };
}

const SAMPLE_MS = 10 * MINUTE_MS;

function cheapSamples({ start, end = start }: Run, { isCheap }: CheapHours) {
  const length = Math.ceil((end - start) / SAMPLE_MS);
  return Array.from({ length }, (_, index) => start + index * SAMPLE_MS).filter(isCheap).length;
}

/** Of the runs that start in a cheap hour, the one with the most time in cheap hours; of equal ones the earliest. */
export function cheapestRun(runs: readonly Run[], cheap: CheapHours): Run | undefined {
  const candidates = runs.filter(({ start }) => cheap.isCheap(start));
  const samples = candidates.map((run) => cheapSamples(run, cheap));
  return candidates[samples.indexOf(Math.max(...samples))];
}

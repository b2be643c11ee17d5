import type { TariffHour } from '@/services/configuration/model/Configuration';

export type PriceLevel = 'LOW' | 'MEDIUM' | 'HIGH';

interface PriceBand extends Pick<TariffHour, 'cluster' | 'color'> {
  level: PriceLevel;
}

/** A service may write the price with a decimal comma, or as a number. */
export const hourPrice = ({ PUN }: { PUN?: string | number }) => Number.parseFloat(String(PUN).replace(',', '.'));

/** A tariff's price bands, the cheapest first. Their numbers aren't in order of price. */
export function priceBands(tariff: readonly TariffHour[]): PriceBand[] {
  const byPrice = tariff.filter((slot) => Number.isFinite(hourPrice(slot))).sort((a, b) => hourPrice(a) - hourPrice(b));
  const bands = [...new Map(byPrice.map(({ cluster, color }) => [cluster, color]))];
  return bands.map(([cluster, color], place) => ({
    cluster,
    color,
    level: place === 0 ? 'LOW' : place === bands.length - 1 ? 'HIGH' : 'MEDIUM',
  }));
}

/** The band whose hours count as green. */
export const cheapestCluster = (tariff: readonly TariffHour[]) => priceBands(tariff)[0]?.cluster;

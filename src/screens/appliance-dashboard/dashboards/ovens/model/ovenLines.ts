import type { Appliance } from '@/appliances/model/Appliance';
import { CookingSeriesVersion } from '@/appliances/model/series';

/** The codes that an oven's `seriesVersion` is compared with. */
export const EnumApplianceSeries = CookingSeriesVersion;

type Oven = Pick<Appliance, 'series' | 'seriesVersion'> | null | undefined;

/** Some records only have the series, which is the same as the version for ovens. */
export const lineOf = (oven: Oven) => oven?.seriesVersion || oven?.series || undefined;

const isOf = (...lines: string[]) => {
  const codes = new Set<string | undefined>(lines);
  return (oven: Oven) => codes.has(lineOf(oven));
};

export const isOvenDunel = isOf(EnumApplianceSeries.DUNEL);
export const isOvenFvZero = isOf(EnumApplianceSeries.FV_ZERO);
export const isOvenVision = isOf(EnumApplianceSeries.VISION);

import type { Appliance } from '@/appliances/model/Appliance';
import { CookingSeriesVersion } from '@/appliances/model/series';

/** The codes that an oven's `seriesVersion` is compared with. */
export const EnumApplianceSeries = CookingSeriesVersion;

type Oven = Pick<Appliance, 'series' | 'seriesVersion'> | null | undefined;

/** Some records name only the series, which for ovens is the line as well. */
export const lineOf = (oven: Oven) => oven?.seriesVersion || oven?.series || undefined;

const isOf = (...lines: string[]) => {
  const codes = new Set<string | undefined>(lines);
  return (oven: Oven) => codes.has(lineOf(oven));
};

export const isOvenQem = isOf(EnumApplianceSeries.QEM);
export const isOvenNqs = isOf(EnumApplianceSeries.NQS);
export const isOvenZT4 = isOf(EnumApplianceSeries.ZT4);
export const isOvenZT4Brumafell = isOf(
  EnumApplianceSeries.ZT4_BRUMA_FELL_KNOB,
  EnumApplianceSeries.ZT4_BRUMA_FELL_NO_KNOB,
);
export const isOvenDunel = isOf(EnumApplianceSeries.DUNEL);
export const isOvenFvZero = isOf(EnumApplianceSeries.FV_ZERO);
export const isOvenVision = isOf(EnumApplianceSeries.VISION);

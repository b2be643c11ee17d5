import { isMW } from '@/appliances/model/ApplianceType';
import { CookingSeriesVersion } from '@/appliances/model/series';

const guidedSeries: Record<string, string | undefined> = {
  [CookingSeriesVersion.VISION]: 'vision_20',
  [CookingSeriesVersion.NQS]: 'nqs_base',
  [CookingSeriesVersion.ZT4]: 'zt_40',
  [CookingSeriesVersion.DUNEL]: 'dunel',
  [CookingSeriesVersion.FV_ZERO]: 'falvinaZero',
};

/** The series under the name that the guided cooking service uses. */
export function mapSeriesForGuidedCookingApi(
  seriesVersion: string | undefined,
  hasSteam: boolean,
  microwaveSeries: string | undefined,
  applianceType: string | undefined,
) {
  if (isMW(applianceType)) return microwaveSeries;
  if (seriesVersion === CookingSeriesVersion.QEM && hasSteam) return 'qem_steam';
  return guidedSeries[seriesVersion ?? ''] ?? 'qem';
}

const WITH_VARIANTS = new Set(['PROGRAMS.OV.GORVA_BAKE', 'PROGRAMS.OV.VEGETABLES']);

/** Some ovens only have variants of these two programs, such as one for each type of cleaning. */
export const getSuggestedPrName = (key: string, suffix?: string, programs?: Readonly<Record<string, unknown>>) =>
  WITH_VARIANTS.has(key) && suffix && !programs?.[key] ? `${key}_${suffix.toUpperCase()}` : key;

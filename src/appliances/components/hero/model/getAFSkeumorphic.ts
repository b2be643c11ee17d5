/*
 * Finds the picture in two tables, first by series and then by model code. `MORVAVIEW` isn't in
 * the first table, so a listed model overrides it: with `KUT7ME 204` it gives `SDA_AF_COMPACT`.
 * With neither, `SDA_AF` is the result.
 */
import { AFSeriesVersion, kSDAModels } from '@/appliances/model/series';

const bySeries: Readonly<Record<string, string | undefined>> = {
  [AFSeriesVersion.PELVA]: 'SDA_AF_PELVA',
  [AFSeriesVersion.DOBRENDRAWER]: 'SDA_AF_DOBREN_DRAWER',
  [AFSeriesVersion.SKELVDRAWER]: 'SDA_AF_SKELV_DOBREN_DRAWER',
};
const byModel: Readonly<Record<string, string | undefined>> = {
  [kSDAModels.KUT7R_204]: 'SDA_AF_SKELV_PROMO',
  [kSDAModels.KUT7R_203]: 'SDA_AF_SKELV_PROMO',
  [kSDAModels.KUT7ME_204]: 'SDA_AF_COMPACT',
  [kSDAModels.KUT7ME_203]: 'SDA_AF_COMPACT',
};

/** The name of an air fryer's picture: most series have one, else the model decides. */
export const getAFSkeumorphic = (modelCode = '', seriesVersion = '') =>
  bySeries[seriesVersion] ??
  byModel[modelCode] ??
  (seriesVersion === AFSeriesVersion.MORVAVIEW ? 'SDA_AF_MORVA_VIEW' : 'SDA_AF');

import type { Appliance } from './Appliance';
import { WineSeriesVersion } from './series';

/** A wine cellar with a freezer below it. */
export const isWcFreezer = (appliance?: Pick<Appliance, 'applianceTypeName' | 'seriesVersion'> | null) =>
  appliance?.applianceTypeName === 'WC' && appliance.seriesVersion === WineSeriesVersion.SV_3d60Kivra9;

import type { Appliance } from './Appliance';
import { WineSeries, WineSeriesVersion } from './series';

/** A wine cellar with a freezer below it. */
export const isWcFreezer = (appliance?: Pick<Appliance, 'applianceTypeName' | 'seriesVersion'> | null) =>
  appliance?.applianceTypeName === 'WC' && appliance.seriesVersion === WineSeriesVersion.SV_3d60Kivra9;

/** These cellars are offline when they are switched off. While they cool, they may report that they are off. */
export const isOfflineWhenOff = (appliance?: Pick<Appliance, 'applianceTypeName' | 'series' | 'seriesVersion'>) =>
  isWcFreezer(appliance) || (appliance?.applianceTypeName === 'WC' && appliance.series === WineSeries.WC562Rank8);

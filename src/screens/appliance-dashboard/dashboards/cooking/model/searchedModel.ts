import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { CookingSeriesVersion, HobSeriesEnum } from '@/appliances/model/series';
import type { RecipeSearch } from '@/services/model/records/recipeFilters';

const SMALL_APPLIANCES: readonly string[] = ['KT', 'BL', 'HB', 'MB', 'TO', 'CH', 'AF', 'CM'];

/** Ovens and hobs without a connection belong to no line that has recipes: they get those of the commonest. */
const contentsOnlyDefaults: Record<string, RecipeSearch> = {
  OV: { applianceType: 'OV', brand: 'pelva', seriesVersion: CookingSeriesVersion.QEM },
  IH: { applianceType: 'IH', brand: 'pelva', series: HobSeriesEnum.kivra6, monostepOnly: false },
};

export const isContentsOnlyOV_IH = (appliance: Appliance) =>
  appliance.applianceTypeName in contentsOnlyDefaults && isContentsOnly(appliance);

/** What a search for recipes says of the appliance. */
export function searchedModel(appliance: Appliance | undefined, probeType?: string): RecipeSearch {
  if (!appliance || appliance.applianceTypeName === 'SP') return {};
  const { macAddress, applianceTypeName: applianceType, brand, series, seriesVersion } = appliance;
  if (isContentsOnlyOV_IH(appliance)) return { macAddress, ...contentsOnlyDefaults[applianceType] };
  const model = { macAddress, applianceType, brand };
  if (applianceType === 'OV') return { ...model, seriesVersion, probeType };
  if (applianceType === 'IH' || SMALL_APPLIANCES.includes(applianceType))
    return { ...model, series, monostepOnly: false };
  return { ...model, series };
}

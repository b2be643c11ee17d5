import { isContentsOnly, type Appliance } from '@/appliances/model/Appliance';
import { CookingSeriesVersion, HobSeriesEnum } from '@/appliances/model/series';
import type { RecipeSearch } from '@/services/model/records/recipeFilters';

const SMALL_APPLIANCES: readonly string[] = ['KT', 'BL', 'HB', 'MB', 'TO', 'CH', 'AF', 'CM'];

/** Appliances without a connection have no series with recipes, so they get the recipes of the most common one. */
const anyOven: RecipeSearch = { applianceType: 'OV', brand: 'pelva', seriesVersion: CookingSeriesVersion.QEM };
const contentsOnlyDefaults: Record<string, RecipeSearch> = {
  OV: anyOven,
  IH: { applianceType: 'IH', brand: 'pelva', series: HobSeriesEnum.kivra6, monostepOnly: false },
};

export const isContentsOnlyOV_IH = (appliance: Appliance) =>
  appliance.applianceTypeName in contentsOnlyDefaults && isContentsOnly(appliance);

/** The model whose recipes an appliance gets. */
export const modelWithRecipes = (appliance: Appliance): Pick<RecipeSearch, 'brand' | 'series' | 'seriesVersion'> =>
  (isContentsOnlyOV_IH(appliance) && contentsOnlyDefaults[appliance.applianceTypeName]) || appliance;

/** The appliance's part of a recipe search request. With a stand-alone probe any oven's recipes will do. */
export function searchedModel(appliance: Appliance | undefined, probeType?: string): RecipeSearch {
  if (!appliance || appliance.applianceTypeName === 'SP') return anyOven;
  const { macAddress, applianceTypeName: applianceType, brand, series, seriesVersion } = appliance;
  if (isContentsOnlyOV_IH(appliance)) return { macAddress, ...contentsOnlyDefaults[applianceType] };
  const model = { macAddress, applianceType, brand };
  if (applianceType === 'OV') return { ...model, seriesVersion, probeType };
  if (applianceType === 'IH' || SMALL_APPLIANCES.includes(applianceType))
    return { ...model, series, monostepOnly: false };
  return { ...model, series };
}

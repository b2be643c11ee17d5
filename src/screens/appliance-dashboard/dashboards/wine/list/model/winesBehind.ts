import type { ParamsOf } from '@/app/core/Routes';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { grapeOf } from '../../model/statistics/cellarFigures';
import { winesOn } from './rack';

/** The wines that a statistic has counted for a country or a grape, or those on a shelf of the rack. */
export function winesBehind(
  { fromCountryStats, selectedCountry = '', selectedGrape, selectedType = 'ALL', shelf }: ParamsOf<'WineList'>,
  wines: readonly WineBottle[],
): readonly WineBottle[] {
  if (shelf) return winesOn(shelf, wines);
  return fromCountryStats
    ? wines.filter(({ country }) => country.toLowerCase() === selectedCountry.toLowerCase())
    : wines.filter((wine) => grapeOf(wine) === selectedGrape && (selectedType === 'ALL' || wine.type === selectedType));
}

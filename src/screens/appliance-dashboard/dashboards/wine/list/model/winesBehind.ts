import type { ParamsOf } from '@/app/core/Routes';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { grapeOf } from '../../model/statistics/cellarFigures';

/** The wines that a statistic has counted for a country or a grape. */
export const winesBehind = (
  { fromCountryStats, selectedCountry = '', selectedGrape }: ParamsOf<'WineList'>,
  wines: readonly WineBottle[],
): readonly WineBottle[] =>
  fromCountryStats
    ? wines.filter(({ country }) => country.toLowerCase() === selectedCountry.toLowerCase())
    : wines.filter((wine) => grapeOf(wine) === selectedGrape);

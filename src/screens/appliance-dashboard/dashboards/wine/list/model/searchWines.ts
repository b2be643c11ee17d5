import { plain } from '@/app/core/search';
import { spokenTexts, translate } from '@/app/core/translate';
import type { WineBottle, WineStaticData } from '@/services/model/records/wineRecords';
import { getCountryName, WineTypesText } from '../../model/wineTexts';

type Countries = WineStaticData['countryOrigin'];

/** A cache of the searched text by wine object, as a long list is searched at every keystroke. */
let cache = { texts: spokenTexts(), countries: undefined as Countries, searched: new WeakMap<WineBottle, string>() };

function searchedTextOf(wine: WineBottle, countries: Countries) {
  const texts = spokenTexts();
  if (cache.texts !== texts || cache.countries !== countries) cache = { texts, countries, searched: new WeakMap() };
  const known = cache.searched.get(wine);
  if (known !== undefined) return known;
  const { name, wineYard, region, year, grapes, type, country } = wine;
  const facts = [
    name,
    wineYard,
    region,
    year,
    grapes,
    translate(WineTypesText[type]),
    getCountryName(countries, country),
  ];
  const text = plain(facts.flat().join(' '));
  cache.searched.set(wine, text);
  return text;
}

/**
 * The wines that contain all words of the text in their name, producer, region, vintage or grapes, or in their type or
 * country as the person reads them.
 */
export function searchWines(wines: readonly WineBottle[], text: string, countries?: Countries): readonly WineBottle[] {
  const words = plain(text).split(/\s+/).filter(Boolean);
  return words.length === 0
    ? wines
    : wines.filter((wine) => words.every((word) => searchedTextOf(wine, countries).includes(word)));
}

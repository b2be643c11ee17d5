import { plain } from '@/app/core/search';
import type { WineBottle } from '@/services/model/records/wineRecords';

/** A cache of the searched text by wine object, as a long list is searched at every keystroke. */
const searched = new WeakMap<WineBottle, string>();

function searchedTextOf(wine: WineBottle) {
  const known = searched.get(wine);
  if (known !== undefined) return known;
  const text = plain([wine.name, wine.wineYard, wine.region, wine.year, wine.grapes].flat().join(' '));
  searched.set(wine, text);
  return text;
}

/** The wines that contain all words of the text in their name, producer, region, vintage or grapes. */
export function searchWines(wines: readonly WineBottle[], text: string): readonly WineBottle[] {
  const words = plain(text).split(/\s+/).filter(Boolean);
  return words.length === 0
    ? wines
    : wines.filter((wine) => words.every((word) => searchedTextOf(wine).includes(word)));
}

import { matchesSearch, plain } from '@/app/core/search';
import type { CatalogueIngredient } from '@/services/model/records/Recipe';
import { ingredientName } from './ingredientName';

const MOST_OFFERS = 5;

/**
 * The foods whose names have the typed words, those that begin with them first. The typed text follows, unless a food is
 * called that. `meant` is what Return adds.
 */
export function offersFor(catalogue: readonly Omit<CatalogueIngredient, 'id'>[], typed: string) {
  const own = { id: `typed/${typed.trim()}`, label: typed.trim() };
  const wanted = plain(typed);
  if (!wanted) return { offers: [] };
  const placeOf = (food: { label: string }) => {
    const name = plain(ingredientName(food));
    return name === wanted ? 0 : name.startsWith(wanted) ? 1 : 2;
  };
  const known = catalogue
    .filter((food) => matchesSearch(ingredientName(food), typed))
    .sort((one, other) => placeOf(one) - placeOf(other))
    .slice(0, MOST_OFFERS)
    .map(({ name: id, label }) => ({ id, label }));
  const [first] = known;
  return first && placeOf(first) === 0 ? { offers: known, meant: first } : { offers: [...known, own], meant: own };
}

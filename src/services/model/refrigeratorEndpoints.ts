/*
 * Two POST calls for refrigerators, both with delayed demo answers: drink options need a payload
 * with a list named `drinks`, while the food suggestions are typed with a bare `result` and have
 * no shape check.
 */
import { endpoints, type Body } from './endpoint';
import type { DrinkOptions, DrinkOptionsRequest } from './records/drinkOptions';
import { inDemo, listIn, post } from './rows';

type Id = string | number;

interface TarNixAdvice {
  suggestedTemp: number;
  /** Ids of food categories. */
  categoriesToMove: readonly Id[];
  categoriesInTarNix: readonly Id[];
}

export const refrigeratorEndpoints = endpoints({
  getSmartDrinkOptions: post<(where: DrinkOptionsRequest) => Body<DrinkOptions>>(
    'drink-options',
    listIn('drinks'),
    inDemo,
  ),
  retrieveVisualTarNixProSuggestions: post<
    (food: { categories: readonly Id[]; seriesVersion?: string }) => { result: TarNixAdvice }
  >('tar-nix-suggestions', inDemo),
});

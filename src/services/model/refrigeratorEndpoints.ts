import { endpoints, type Body } from './endpoint';
import { inDemo, post } from './rows';

type Id = string | number;

interface TarNixAdvice {
  suggestedTemp: number;
  /** Ids of food categories. */
  categoriesToMove: readonly Id[];
  categoriesInTarNix: readonly Id[];
}

export const refrigeratorEndpoints = endpoints({
  getSmartDrinkOptions: post<(drink: object) => Body<unknown>>('drink-options', inDemo),
  retrieveVisualTarNixProSuggestions: post<
    (food: { categories: readonly Id[]; seriesVersion?: string }) => { result: TarNixAdvice }
  >('tar-nix-suggestions', inDemo),
});

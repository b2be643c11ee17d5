import type { FoodCategory, SuggestionEntry } from '@/services/model/records/foodRecords';
import { getSuggestedProgram, isSameCategory } from '../../model/tarNixSuggestions';

/** The suggested setting for a TarNix room: a mode, or a temperature for the pro variant. */
export interface Advice {
  mode?: string;
  /** The text key of the mode's name. */
  modeName?: string;
  celsius?: number;
  /** The food that the setting is suitable for. */
  inside: readonly FoodCategory[];
  /** Food that should be stored elsewhere. */
  toMove: readonly FoodCategory[];
  /** False if the food shouldn't be stored together. The mode is then only the safest one. */
  isRecommended: boolean;
}

export interface Room {
  temperatureMatrix: readonly SuggestionEntry[];
  seriesVersion: string | undefined;
  hasCheeseProgram: boolean;
  hasTarNixPro: boolean;
}

/** The categories that occur in the table. */
export const advisable = (categories: readonly FoodCategory[], matrix: readonly SuggestionEntry[]) =>
  categories.filter(({ id }) =>
    matrix.some(({ category1, category2 }) => isSameCategory(category1, id) || isSameCategory(category2, id)),
  );

/**
 * Undefined if the suggestion has to come from the service: for a pro room with three categories, or with a pair that
 * isn't in the table.
 */
export function adviceOfTable(chosen: readonly FoodCategory[], room: Room): Advice | undefined {
  const { temperatureMatrix, seriesVersion, hasCheeseProgram, hasTarNixPro } = room;
  const found = getSuggestedProgram(temperatureMatrix, chosen, seriesVersion, hasCheeseProgram, hasTarNixPro);
  const food = { inside: chosen, toMove: [], isRecommended: found.isRecommended };
  if (!hasTarNixPro) return { ...food, mode: found.targetMode, modeName: found.name };
  return found.isRecommended && chosen.length <= 2 ? { ...food, celsius: Number(found.targetMode) } : undefined;
}

type Names = readonly (string | undefined)[];

export function adviceOfService(
  chosen: readonly FoodCategory[],
  answer: { suggestedTemp: number; categoriesInTarNix: Names; categoriesToMove: Names },
): Advice {
  const among = (names: Names) => chosen.filter(({ name }) => names.includes(name));
  return {
    celsius: answer.suggestedTemp,
    inside: among(answer.categoriesInTarNix),
    toMove: among(answer.categoriesToMove),
    isRecommended: true,
  };
}

import type { FoodCategory, SuggestionEntry } from '@/services/model/records/foodRecords';
import { getSuggestedProgram } from '../../model/tarNixSuggestions';

/** What a TarNix room should be set to for some food: a mode, or for the pro variant degrees. */
export interface Advice {
  mode?: string;
  /** The text key of the mode's name. */
  modeName?: string;
  celsius?: number;
  /** The food that the setting is for. */
  inside: readonly FoodCategory[];
  /** What would keep better elsewhere. */
  toMove: readonly FoodCategory[];
  /** False where the food doesn't get along, and the mode is only the safest one. */
  isRecommended: boolean;
}

export interface Room {
  temperatureMatrix: readonly SuggestionEntry[];
  seriesVersion: string | undefined;
  hasCheeseProgram: boolean;
  hasTarNixPro: boolean;
}

/** The categories of which the table knows anything. */
export const advisable = (categories: readonly FoodCategory[], matrix: readonly SuggestionEntry[]) =>
  categories.filter(({ id }) => matrix.some(({ category1, category2 }) => category1 === id || category2 === id));

/** Nothing where only the service can tell: for a pro room with three kinds of food, or two that aren't listed. */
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

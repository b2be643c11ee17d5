import { translate } from '@/app/core/translate';
import type { FoodCategory, SuggestionEntry } from '@/services/model/records/foodRecords';

export interface Suggestion {
  isRecommended: boolean;
  /** The mode, or the temperature for the pro variant. */
  targetMode?: string;
  /** The text key of the mode's name, or the temperature for the pro variant. */
  name: string;
}

export const TEMPERATURE_LEVEL = {
  ZERO_FRESH: 'PROGRAMS.REF.ZERO_FRESH',
  FRUIT_AND_VEG: 'PROGRAMS.REF.FRUIT_AND_VEG',
  CHEESE: 'PROGRAMS.REF.CHEESE',
  QUICK_COOL: 'PROGRAMS.REF.QUICK_COOL',
} as const;

/** By the last part of the key in the response. */
const suggestedModes = new Map<string | undefined, keyof typeof TEMPERATURE_LEVEL>([
  ['ZERO_FRESH', 'ZERO_FRESH'],
  ['FRUIT_VEG', 'FRUIT_AND_VEG'],
  ['FRUITS_AND_VEG', 'FRUIT_AND_VEG'],
  ['CHEESES', 'CHEESE'],
  ['CHEESE', 'CHEESE'],
  ['QUICK_COOL', 'QUICK_COOL'],
]);

export function checkSuggestedProgram(entry: SuggestionEntry | undefined, hasCheese: boolean): Suggestion {
  const suggested = suggestedModes.get(/^REF\.VISUAL_TAR_NIX\.(.+)$/.exec(entry?.suggestion ?? '')?.[1]);
  const targetMode = suggested === 'CHEESE' && !hasCheese ? 'QUICK_COOL' : (suggested ?? 'ZERO_FRESH');
  return { isRecommended: suggested !== undefined, targetMode, name: TEMPERATURE_LEVEL[targetMode] };
}

/** Extracts the digits, and a minus directly before them. Empty if there are none. */
const degreesIn = (text: string) => (/^\D*-\d/.test(text) ? '-' : '') + text.replaceAll(/\D/g, '');

/** Some services write the ids of food categories as numbers, others as texts. */
export const isSameCategory = (one?: FoodCategory['id'] | null, other?: FoodCategory['id'] | null) =>
  String(one ?? '') === String(other ?? '');

/**
 * The suggestion for the first two categories, in any order. Rows for this series have priority over rows for another
 * one.
 */
export function getSuggestedProgram(
  entries: readonly SuggestionEntry[],
  selected: readonly Partial<FoodCategory>[],
  series: string | undefined,
  hasCheese: boolean,
  isPro = false,
): Suggestion {
  const [first, second] = [selected[0]?.id, selected[1]?.id];
  const ofSeries = entries.filter((entry) => series && entry.series?.includes(series));
  const entry = (ofSeries.length > 0 ? ofSeries : entries).find(
    ({ category1, category2, suggestion }) =>
      /\d/.test(suggestion) === isPro &&
      ((isSameCategory(category1, first) && isSameCategory(category2, second)) ||
        (isSameCategory(category1, second) && isSameCategory(category2, first))),
  );
  if (!isPro) return checkSuggestedProgram(entry, hasCheese);
  const degrees = entry && degreesIn(entry.suggestion);
  return { isRecommended: entry !== undefined, targetMode: degrees, name: degrees ?? '' };
}

/** "Fish, Meat". */
export const getDescriptionVisualTarNix = (categories: readonly Partial<FoodCategory>[]) =>
  categories.flatMap(({ name }) => (name ? translate(name) : [])).join(', ');

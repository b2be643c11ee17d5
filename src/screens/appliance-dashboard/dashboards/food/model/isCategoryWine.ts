/**
 * Compares the text key, not a displayed name; undefined isn't wine.
 */
export const isCategoryWine = (category?: string) => category === 'REF.FOOD_CATEGORY.WINE';

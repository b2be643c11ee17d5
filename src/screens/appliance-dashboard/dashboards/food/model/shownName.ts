import { getTranslatedText } from '@/app/core/translate';

/** The most characters that an editor takes for a food's name. */
export const FOOD_NAME_LENGTH = 60;

/**
 * The displayed name of a food, a list, a place or a tag: a text key is translated, any other text returned unchanged.
 */
export const shownName = (name = '') => getTranslatedText(name);

import { getTranslatedText } from '@/app/core/translate';

/**
 * The displayed name of a food, a list, a place or a tag: a text key is translated, any other text returned unchanged.
 */
export const shownName = (name = '') => getTranslatedText(name);

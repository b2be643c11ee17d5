import { getTranslatedText } from '@/app/core/translate';

/** The name of a food, a list, a place or a tag: a known key in words, anything else as it was typed. */
export const shownName = (name = '') => getTranslatedText(name);

import { shownName } from '../../model/shownName';

/** The translated name of a known food, or its key if the translation is "N/A" or empty. */
export function foodName(name: string) {
  const text = shownName(name);
  return text === 'N/A' || text.trim() === '' ? name : text;
}

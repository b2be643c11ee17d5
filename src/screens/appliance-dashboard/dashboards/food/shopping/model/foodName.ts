import { shownName } from '../../model/shownName';

/** A known food in words. One whose text is marked as not applicable goes by its key. */
export function foodName(name: string) {
  const text = shownName(name);
  return text === 'N/A' || text.trim() === '' ? name : text;
}

import { spokenLanguage } from './translate';

/** The app's language as `Intl` names it. The app's English is that of Great Britain. */
export const languageTag = () => (spokenLanguage() === 'en' ? 'en-GB' : spokenLanguage().replace('_', '-'));

const collators = new Map<string, Intl.Collator>();

/** Sorts what people read as their language does: "Äpfel" stands before "Birnen", and "Zone 10" after "Zone 2". */
export function compareNames(one: string, other: string): number {
  const tag = languageTag();
  const collator = collators.get(tag) ?? new Intl.Collator(tag, { numeric: true });
  collators.set(tag, collator);
  return collator.compare(one, other);
}

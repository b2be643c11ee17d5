import { plain } from '@/app/core/search';

const MOST = 4;

/** The known texts that start with the typed one, also if that lacks their accents. */
export function suggestionsFor(typed: string, known: readonly string[]): string[] {
  const start = plain(typed);
  if (!start || known.some((text) => text.toLowerCase() === typed.trim().toLowerCase())) return [];
  return known.filter((text) => plain(text).startsWith(start)).slice(0, MOST);
}

const MOST = 4;

/** The known texts that start with the typed one. */
export function suggestionsFor(typed: string, known: readonly string[]): string[] {
  const start = typed.trim().toLowerCase();
  if (!start || known.some((text) => text.toLowerCase() === start)) return [];
  return known.filter((text) => text.toLowerCase().startsWith(start)).slice(0, MOST);
}

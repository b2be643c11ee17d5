const MOST = 4;

/** Of the texts that are known, those that go on where the typed one stops. */
export function suggestionsFor(typed: string, known: readonly string[]): string[] {
  const start = typed.trim().toLowerCase();
  if (!start || known.some((text) => text.toLowerCase() === start)) return [];
  return known.filter((text) => text.toLowerCase().startsWith(start)).slice(0, MOST);
}

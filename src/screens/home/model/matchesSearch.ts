/**
 * Looks for the trimmed text anywhere in the name, ignoring case; a blank search matches.
 */
export const matchesSearch = (name: string, search: string) =>
  name.toLocaleLowerCase().includes(search.trim().toLocaleLowerCase());

/** For comparing what people type: "Crème" equals "creme". Soft hyphens in the app's texts don't count. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u00ad]/g, '')
    .trim()
    .toLowerCase();

/** Whether a text has every word of a search, in any order. An empty search finds everything. */
export function matchesSearch(text: string, search: string): boolean {
  const searched = plain(text);
  return plain(search)
    .split(/\s+/)
    .every((word) => searched.includes(word));
}

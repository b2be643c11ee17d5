/** Letters that are typed differently, but don't fall apart into a letter and an accent. */
const typedAs: Readonly<Record<string, string>> = { œ: 'oe', æ: 'ae', ł: 'l', ø: 'o', ß: 'ss', '’': "'" };

/** For comparing what people type: "Crème" equals "creme". Soft hyphens in the app's texts don't count. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u00ad]/g, '')
    .trim()
    .toLowerCase()
    .replace(/[œæłøß’]/g, (letter) => typedAs[letter] ?? letter);

/** Whether a text that is already plain has every word of a search, in any order. An empty search finds everything. */
export const plainMatches = (plainText: string, search: string) =>
  plain(search)
    .split(/\s+/)
    .every((word) => plainText.includes(word));

export const matchesSearch = (text: string, search: string) => plainMatches(plain(text), search);

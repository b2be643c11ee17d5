/**
 * Our word to the maker's, for all names and values that the maker's cloud and appliances call differently: parameters,
 * attributes, members of records, states. `npm run assumptions` lists those that the maker hasn't stated.
 *
 *     { steamTankStatus: 'waterTankLevel' }
 *
 * A word is replaced wherever it's a whole text, also in push messages and after the "?" of an address. So one that
 * already means something else to the app can't stand on the right. The local cloud speaks by this table too.
 */
export const makerWords: Readonly<Record<string, string>> = {};

/** Replaces words in a JSON text. A quote after a backslash belongs to what somebody has typed. */
export function translator(words: Readonly<Record<string, string>>): (json: string) => string {
  const known = Object.keys(words).map((word) => word.replaceAll(/[^\w\s]/g, String.raw`\$&`));
  if (known.length === 0) return (json) => json;
  const whole = new RegExp(String.raw`(^|[^\\])"(${known.join('|')})"`, 'g');
  return (json) => json.replace(whole, (_, before: string, word: string) => before + JSON.stringify(words[word]));
}

export const inMakersWords = translator(makerWords);
export const inOurWords = translator(
  Object.fromEntries(Object.entries(makerWords).map(([our, theirs]) => [theirs, our])),
);

/** "½ clove", "1 clove", "1½ cloves". */
const oneOrOther = (count: number) => (count > 0 && count <= 1 ? 'one' : 'other');

/**
 * Rules for the languages that come with the app: the script engine of a phone may lack `Intl.PluralRules`, and a
 * browser takes longer to load them than to render a card.
 */
const ownRules: Readonly<Record<string, ((count: number) => string) | undefined>> = {
  en: oneOrOther,
  de: oneOrOther,
  es: oneOrOther,
  it: oneOrOther,
  fr: (count) => (Math.abs(count) < 2 ? 'one' : 'other'),
  pl(count) {
    if (!Number.isInteger(count)) return 'other';
    if (count === 1) return 'one';
    const isFew = /(^|[^1])[234]$/.test(String(count));
    return isFew ? 'few' : 'many';
  },
};

const systemRules = new Map<string, { select(count: number): string }>();

/** Which of a text's forms suits a number: "one", "few", "many" or "other". */
export function pluralForm(language: string, count: number): string {
  const own = ownRules[language];
  if (own) return own(count);
  // oxlint-disable-next-line no-restricted-properties -- phones go on without it
  const { PluralRules } = Intl;
  if (typeof PluralRules !== 'function') return oneOrOther(count);
  const rules = systemRules.get(language) ?? new PluralRules(language);
  systemRules.set(language, rules);
  return rules.select(count);
}

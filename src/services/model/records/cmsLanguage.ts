/** The languages of the content management system that aren't simply "xx-XX". */
const locales: Record<string, string> = {
  ar: 'ar-SA',
  cs: 'cs-CZ',
  da: 'da-DK',
  el: 'el-GR',
  en: 'en-GB',
  et: 'et-EE',
  gb: 'en-GB',
  he: 'he-IL',
  nb: 'nb-NO',
  nr: 'nr-ZA',
  sr: 'sr-RS',
  sv: 'sv-SE',
  uk: 'uk-UA',
  zh: 'zh-CN',
  'zh-hk': 'zh-HK',
};
const plain = new Set('it es fr de hr pl pt ro ru sk sl tr fi hu lt lv'.split(' '));

/** For whoever speaks none of the languages in which a content exists. */
const DEFAULT = 'en-YY';

/** The locale under which the content management system knows a language. `available` holds codes in capitals. */
export function getLiferayLanguage(language?: string, available: readonly string[] = []): string {
  if (language && available.length > 0 && !available.includes(language.toUpperCase())) return DEFAULT;
  const code = language?.toLowerCase() ?? '';
  return plain.has(code) ? `${code}-${code.toUpperCase()}` : (locales[code] ?? DEFAULT);
}

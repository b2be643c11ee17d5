/** The app's codes of the languages in which contents are written. */
export const BlogLanguageCodes = {
  Arabic: 'ar',
  Czech: 'cs',
  Italian: 'it',
  English: 'en',
  EnglishGb: 'gb',
  Spanish: 'es',
  French: 'fr',
  German: 'de',
  Greek: 'el',
  Croatian: 'hr',
  Dutch: 'nl',
  Polish: 'pl',
  Portuguese: 'pt',
  Romanian: 'ro',
  Russian: 'ru',
  Slovak: 'sk',
  Slovenian: 'sl',
  Serbian: 'sr',
  Turkish: 'tr',
  Chinese: 'zh',
  Finland: 'fi',
  Norway: 'nb',
  Danish: 'da',
  Estonian: 'et',
  Hebrew: 'he',
  Hungarian: 'hu',
  Lithuanian: 'lt',
  Latvian: 'lv',
  SouthNdebele: 'nr',
  Swedish: 'sv',
  Ukrainian: 'uk',
  ChineseTraditional: 'zh-hk',
} as const;
export type BlogLanguageCodes = (typeof BlogLanguageCodes)[keyof typeof BlogLanguageCodes];

/** The fallback if a content doesn't exist in the person's language. */
export const DEFAULT_CMS_LOCALE = 'en-YY';

/** The locales that aren't simply "xx-XX". */
const irregular: Partial<Record<BlogLanguageCodes, string>> = {
  ar: 'ar-SA',
  cs: 'cs-CZ',
  da: 'da-DK',
  el: 'el-GR',
  en: 'en-GB',
  et: 'et-EE',
  gb: 'en-GB',
  he: 'he-IL',
  nb: 'nb-NO',
  nl: DEFAULT_CMS_LOCALE,
  nr: 'nr-ZA',
  sr: 'sr-RS',
  sv: 'sv-SE',
  uk: 'uk-UA',
  zh: 'zh-CN',
  'zh-hk': 'zh-HK',
};

/** Converts a language code to the locale of the content management system. `available` contains codes in capitals. */
export function getLiferayLanguage(language?: string, available: readonly string[] = []): string {
  if (language && available.length > 0 && !available.includes(language.toUpperCase())) return DEFAULT_CMS_LOCALE;
  const code = Object.values(BlogLanguageCodes).find((known) => known === language?.toLowerCase());
  return code ? (irregular[code] ?? `${code}-${code.toUpperCase()}`) : DEFAULT_CMS_LOCALE;
}

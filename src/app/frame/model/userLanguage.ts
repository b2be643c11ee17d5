/** The locale codes of the cloud's services, by country or language code. */
export const userLanguage: Readonly<Record<string, string>> = {
  IT: 'it_IT',
  DE: 'de_DE',
  ES: 'es_ES',
  PL: 'pl_PL',
  CZ: 'cz_CZ',
  FR: 'fr_FR',
  SK: 'sk_SK',
  PT: 'pt_PT',
  GB: 'en_GB',
  EN: 'en_GB',
  GR: 'el_GR',
  RU: 'ru_RU',
  HU: 'hu_HU',
  BE: 'nl_BE',
  BG: 'bg_BG',
  AL: 'sq_AL',
  SL: 'sl_SL',
  RO: 'ro_RO',
  UA: 'uk_UA',
  LT: 'lt_LT',
  EE: 'et_EE',
  RS_latin: 'sr_RS_latin',
  HR: 'hr_HR',
  NL: 'nl_NL',
};

const switzerland: Readonly<Record<string, string>> = { it: 'it_IT', de: 'de_DE', fr: 'fr_FR' };

/** The locale code of a person's country. Where several languages are spoken, theirs decides. */
export function getUserLanguage(country: string, language: string): string {
  if (country === 'CH') return switzerland[language] ?? 'de_DE';
  if (country === 'BE') return language === 'fr' ? 'fr_FR' : 'nl_BE';
  if (language === 'it') return 'it_IT';
  return userLanguage[country] ?? 'en_GB';
}

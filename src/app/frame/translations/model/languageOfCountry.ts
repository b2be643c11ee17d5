/** The language that most people of a country read, by country. */
const countries = Object.entries({
  ar: 'AE DZ EG KW LB MA QA SA TN',
  bg: 'BG',
  cs: 'CZ',
  da: 'DK',
  de: 'AT CH DE LI',
  el: 'CY GR',
  en: 'AU GB IE IN MT NZ SG US ZA',
  es: 'AR CL CO ES MX PE UY',
  et: 'EE',
  fi: 'FI',
  fr: 'FR LU MC',
  he: 'IL',
  hr: 'HR',
  hu: 'HU',
  it: 'IT SM',
  lt: 'LT',
  lv: 'LV',
  nb: 'NO',
  nl: 'BE NL',
  pl: 'PL',
  pt: 'BR PT',
  ro: 'MD RO',
  ru: 'BY KZ RU',
  sk: 'SK',
  sl: 'SI',
  sq: 'AL XK',
  sr: 'BA ME RS',
  sv: 'SE',
  tr: 'TR',
  uk: 'UA',
  zh: 'CN HK TW',
});

/** English where nobody has told us. */
export const languageOfCountry = (country: string): string =>
  countries.find(([, codes]) => codes.split(' ').includes(country))?.[0] ?? 'en';

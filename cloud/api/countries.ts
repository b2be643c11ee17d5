import type { Country } from '@/account/model/ApplicationProfile';

const codes = 'AT BE BG CH CY CZ DE DK EE ES FI FR GB GR HR HU IE IS IT LT LU LV MT NL NO PL PT RO RS SE SI SK TR UA';

/** Where one can register, with the names that a language has for them: "de_DE". */
export function countriesIn(language = 'en_GB'): Country[] {
  const names = new Intl.DisplayNames(language.replaceAll('_', '-'), { type: 'region' });
  return codes.split(' ').map((code) => ({ 'alpha-2': code, name: names.of(code) ?? code }));
}

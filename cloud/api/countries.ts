import type { Country } from '@/account/model/ApplicationProfile';

const codes = 'AT BE BG CH CY CZ DE DK EE ES FI FR GB GR HR HU IE IS IT LT LU LV MT NL NO PL PT RO RS SE SI SK TR UA';
const names = new Intl.DisplayNames('en', { type: 'region' });

/** Where one can register. */
export const countries: Country[] = codes.split(' ').map((code) => ({ 'alpha-2': code, name: names.of(code) ?? code }));

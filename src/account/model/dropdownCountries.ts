import { compareNames } from '@/app/core/languageTag';
import type { Country } from './ApplicationProfile';

export interface DropdownCountry {
  id: string;
  label: string;
  selected: boolean;
}

/** The countries by name, with the device's own chosen. */
export function countryItems(countries: readonly Country[], deviceCountry: string | undefined): DropdownCountry[] {
  return [...countries]
    .sort((a, b) => compareNames(a.name, b.name))
    .map((country) => ({
      id: country['alpha-2'],
      label: country.name,
      selected: country['alpha-2'] === deviceCountry,
    }));
}

/** The code of the country with this name; empty when there is none. */
export const getCountryId = (label: string | undefined, countries: readonly Country[]) =>
  countries.find(({ name }) => name === label)?.['alpha-2'] ?? '';

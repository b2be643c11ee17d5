/*
 * Builds the country drop-down from the application profile and derives the chosen country's id
 * from the selected item.
 */
import { useState } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { locale } from '@/platform/locale/locale';
import { countryItems, getCountryId } from '../model/dropdownCountries';
import { authSlice } from '../state/authSlice';

/** The countries to choose from, fixed when the form is opened. */
export function useDropdownCountries() {
  const countries = useAppSelector(authSlice.selectors.getApplicationProfile)?.countries ?? [];
  // The initializer runs on the first render only, so a later profile doesn't replace the list or
  // the person's choice.
  const [dropdownCountries, setDropdownCountries] = useState(() => countryItems(countries, locale.country()));
  const chosen = dropdownCountries.find(({ selected }) => selected);
  return { dropdownCountries, setDropdownCountries, countryCode: getCountryId(chosen?.label, countries) };
}

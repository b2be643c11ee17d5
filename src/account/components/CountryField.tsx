/*
 * Shows the countries in a dropdown, with the choice kept as a flag in the list itself and no
 * state here.
 */
import { Dropdown } from '@/_shared/design-system/components/input/Dropdown';
import { translate } from '@/app/core/translate';
import type { DropdownCountry } from '../model/dropdownCountries';

interface CountryFieldProps {
  countries: readonly DropdownCountry[];
  /**
   * Receives a new list in which the chosen country alone is selected; the caller has to store it
   * and pass it back as countries.
   */
  onChange: (countries: DropdownCountry[]) => void;
  problem?: string;
}

export function CountryField({ countries, onChange, problem }: CountryFieldProps) {
  return (
    <Dropdown
      label={translate('CIAM.REGISTRATION.COUNTRY')}
      options={countries}
      selectedId={countries.find(({ selected }) => selected)?.id ?? ''}
      onSelect={({ id }) => onChange(countries.map((country) => ({ ...country, selected: country.id === id })))}
      errorMessage={problem}
    />
  );
}

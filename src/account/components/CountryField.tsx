import { TextField } from '@/_shared/design-system/components/input/TextField';
import { translate } from '@/app/core/translate';
import type { DropdownCountry } from '../model/dropdownCountries';

interface CountryFieldProps {
  countries: readonly DropdownCountry[];
  onChange: (countries: DropdownCountry[]) => void;
  problem?: string;
}

export function CountryField({ countries, problem }: CountryFieldProps) {
  return (
    <TextField
      label={translate('CIAM.REGISTRATION.COUNTRY')}
      value={countries.find(({ selected }) => selected)?.label ?? ''}
      errorMessage={problem}
    />
  );
}

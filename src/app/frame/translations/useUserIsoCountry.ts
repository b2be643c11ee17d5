import { useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';
import { languageOfCountry } from './model/languageOfCountry';

/** The locale of the signed-in person's country, such as "it_IT". */
export function useUserIsoCountry(): string {
  const country = useAppSelector(utilsSlice.selectors.getJWTCountry).toUpperCase() || 'GB';
  return `${languageOfCountry(country)}_${country}`;
}

import { useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';

/** Where the maker has a shop of its own. */
const countries = new Set(['AT', 'DE', 'ES', 'FR', 'GB', 'IT', 'PL', 'PT']);

export const isSupportedCountry = (country: string | undefined) => countries.has(country?.toUpperCase() ?? '');

export const useSupportedCountry = () =>
  useAppSelector((state) => isSupportedCountry(utilsSlice.selectors.getJWTCountry(state)));

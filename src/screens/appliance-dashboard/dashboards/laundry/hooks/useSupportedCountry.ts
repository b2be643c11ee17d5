import { useAppSelector } from '@/app/core/hooks';
import { utilsSlice } from '@/services/state/utilsSlice';

/** Countries in which the maker has its own shop. */
const countries = new Set(['AT', 'DE', 'ES', 'FR', 'GB', 'IT', 'PL', 'PT']);

export const isSupportedCountry = (country: string | undefined) => countries.has(country?.toUpperCase() ?? '');

export const useSupportedCountry = () =>
  useAppSelector((state) => isSupportedCountry(utilsSlice.selectors.getJWTCountry(state)));

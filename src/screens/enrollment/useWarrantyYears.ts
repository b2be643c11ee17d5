import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { warrantyFor } from './model/warranty';

/** How many years of warranty an appliance is offered in return for its date of purchase, if any. */
export function useWarrantyYears({ applianceTypeName, brand }: { applianceTypeName?: string; brand?: string }) {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(configSlice.actions.retrieveWarrantyConfig()), [dispatch]);
  const years = useAppSelector((state) => {
    const country = utilsSlice.selectors.getJWTCountry(state) ?? '';
    const config = configSlice.selectors.getWarrantyConfiguration(state);
    return warrantyFor(applianceTypeName, country, config, brand)?.years;
  });
  return Number(years) || undefined;
}

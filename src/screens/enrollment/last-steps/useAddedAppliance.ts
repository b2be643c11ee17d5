import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { goHome } from '@/app/frame/navigation/goHome';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { arriveHome } from '../connect/arriveHome';
import { warrantyFor } from '../model/warranty';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';

/** The appliance that has just been added, for the pages after the success page. Redirects home without one. */
export function useAddedAppliance() {
  const dispatch = useAppDispatch();
  // Read once, as the enrollment's state is reset while the page is still visible in the closing transition.
  const [appliance] = useState(useAppSelector(selectors.getApplianceData));
  const warranty = useAppSelector((state) =>
    warrantyFor(
      appliance.applianceTypeName,
      utilsSlice.selectors.getJWTCountry(state) ?? '',
      configSlice.selectors.getWarrantyConfiguration(state),
      appliance.brand,
    ),
  );

  useEffect(() => {
    if (!appliance.macAddress) return goHome();
    dispatch(actions.cleanEnrollmentTimer());
    dispatch(configSlice.actions.retrieveWarrantyConfig());
  }, [dispatch, appliance]);

  const finish = () => dispatch(arriveHome());
  return { appliance, years: Number(warranty?.years) || undefined, finish };
}

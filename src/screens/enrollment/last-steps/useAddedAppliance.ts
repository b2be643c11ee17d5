import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { goHome } from '@/app/frame/navigation/goHome';
import { arriveHome } from '../connect/arriveHome';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { useWarrantyYears } from '../useWarrantyYears';

/** The appliance that has just been added, for the pages after the success page. Redirects home without one. */
export function useAddedAppliance() {
  const dispatch = useAppDispatch();
  // Read once, as the enrollment's state is reset while the page is still visible in the closing transition.
  const [appliance] = useState(useAppSelector(selectors.getApplianceData));
  const years = useWarrantyYears(appliance);

  useEffect(() => {
    if (!appliance.macAddress) return goHome();
    dispatch(actions.cleanEnrollmentTimer());
  }, [dispatch, appliance]);

  const finish = () => dispatch(arriveHome());
  return { appliance, years, finish };
}

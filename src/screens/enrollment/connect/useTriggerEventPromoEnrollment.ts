import { useCallback } from 'react';
import { useAppSelector } from '@/app/core/hooks';
import { TriggerEventPromo } from '@/screens/content/promotions/model/promoEnums';
import { promoSlice } from '@/screens/content/promotions/state/promoSlice';
import { usePromo } from '@/screens/content/promotions/usePromo';

/** The promotion for people who have just added an appliance. */
export function useTriggerEventPromoEnrollment() {
  const { fetchAvailablePromoSpaces } = usePromo();
  const isPromoAvailable = useAppSelector(promoSlice.selectors.getPromoContent);
  const fetchEnrollmentPromo = useCallback(
    (applianceType?: string, brand?: string) =>
      void fetchAvailablePromoSpaces(TriggerEventPromo.ENROLLMENT, true, applianceType, brand),
    [fetchAvailablePromoSpaces],
  );
  return { fetchEnrollmentPromo, isPromoAvailable };
}

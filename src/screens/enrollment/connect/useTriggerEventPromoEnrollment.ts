/*
 * Wraps the general promotion request so that it asks for the enrollment event.
 */
import { useCallback } from 'react';
import { TriggerEventPromo } from '@/screens/content/promotions/model/promoEnums';
import { usePromo } from '@/screens/content/promotions/usePromo';

/** The promotion for people who have just added an appliance. */
export function useTriggerEventPromoEnrollment() {
  const { fetchAvailablePromoSpaces } = usePromo();
  // Kept stable between renders, as the success page has it among its effect's dependencies: a new
  // function each time would repeat the request.
  const fetchEnrollmentPromo = useCallback(
    (applianceType?: string, brand?: string) =>
      void fetchAvailablePromoSpaces(TriggerEventPromo.ENROLLMENT, true, applianceType, brand),
    [fetchAvailablePromoSpaces],
  );
  return { fetchEnrollmentPromo };
}

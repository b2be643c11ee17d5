import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { unitInSight } from '@/appliances/model/laundryUnits';

/** The active appliance's type; for a laundry centre, that of the unit that is shown. */
export const useLaundryType = () =>
  useFromAppliance((appliance) => unitInSight(appliance) || appliance?.applianceTypeName);

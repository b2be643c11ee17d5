import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { unitInSight } from '@/appliances/model/laundryUnits';

/** The type of the open appliance; of a laundry centre, that of the unit in sight. */
export const useLaundryType = () =>
  useFromAppliance((appliance) => unitInSight(appliance) || appliance?.applianceTypeName);

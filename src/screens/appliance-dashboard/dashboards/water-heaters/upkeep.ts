/*
 * Lists the maintenance sections by appliance type; both types share the service section, and HW
 * has one for its air filter before it.
 */
import { CareCheckUp, CareFilter } from '@/generated/icons/care';
import { care, inDays } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

const service = care('serviceCounter', 'ANODE', CareCheckUp, inDays);

export const upkeep: SectionsByType = {
  WH: [service],
  HW: [care('filterCleaning', 'AIR_FILTER', CareFilter, inDays), service],
};

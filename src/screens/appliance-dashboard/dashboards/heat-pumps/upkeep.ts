/*
 * Lists the maintenance sections by appliance type: AW has coil cleaning and the service counter,
 * WT the counter alone, all with `inDays`.
 */
import { CareAir, CareCheckUp } from '@/generated/icons/care';
import { care, inDays } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

export const upkeep: SectionsByType = {
  AW: [care('coilCleaning', 'OUTDOOR_UNIT', CareAir, inDays), care('serviceCounter', 'SERVICE', CareCheckUp, inDays)],
  WT: [care('serviceCounter', 'SERVICE', CareCheckUp, inDays)],
};

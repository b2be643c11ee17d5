/*
 * Lists the care tasks of the type WC, carbonFilter and coilCleaning, both with `inDays`.
 */
import { CareAir, CareBrush } from '@/generated/icons/care';
import { care, inDays } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

export const upkeep: SectionsByType = {
  WC: [care('carbonFilter', 'CARBON_FILTER', CareAir, inDays), care('coilCleaning', 'COILS', CareBrush, inDays)],
};

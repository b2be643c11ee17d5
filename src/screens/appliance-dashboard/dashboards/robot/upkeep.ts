/*
 * Sets up the upkeep of the type `RVC`: one entry for cleaning the filter and one for the brush,
 * both with `inDays`.
 */
import { CareBrush, CareFilter } from '@/generated/icons/care';
import { care, inDays } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

export const upkeep: SectionsByType = {
  RVC: [care('filterCleaning', 'DUST_FILTER', CareFilter, inDays), care('brushCleaning', 'BRUSH', CareBrush, inDays)],
};

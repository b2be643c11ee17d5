/*
 * Lists the upkeep entries of the CVC type, two filters and a brush. A filterCleaningName has to
 * equal a counter in filterCare.ts, or filterCareOf finds no instructions; the brush has none.
 */
import { CareAir, CareBrush, CareFilter } from '@/generated/icons/care';
import { TutorialParamsApplianceHelp as help } from '@/notifications/model/TutorialParamsApplianceHelp';
import { care, inDays } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

export const upkeep: SectionsByType = {
  CVC: [
    care('filterCleaning', 'DUST_FILTER', CareFilter, {
      ...inDays,
      filterCleaningName: 'filterCleaning',
      tutorial: help.FILTER_CLEANING,
    }),
    care('motorFilter', 'MOTOR_FILTER', CareAir, { ...inDays, filterCleaningName: 'motorFilter' }),
    care('brushCleaning', 'BRUSH', CareBrush, inDays),
  ],
};

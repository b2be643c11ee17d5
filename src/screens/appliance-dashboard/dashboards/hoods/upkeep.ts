/*
 * Lists the two filters of a hood that need care. Both share the `inDays` options, and only the
 * grease filter adds a tutorial.
 */
import { CareAir, CareFilter } from '@/generated/icons/care';
import { TutorialParamsApplianceHelp as help } from '@/notifications/model/TutorialParamsApplianceHelp';
import { care, inDays } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

export const upkeep: SectionsByType = {
  HO: [
    care('filterCleaning', 'GREASE_FILTER', CareFilter, { ...inDays, tutorial: help.FILTER_CLEANING }),
    care('carbonFilter', 'CARBON_FILTER', CareAir, inDays),
  ],
};

/*
 * Defines the maintenance counters for refrigerators and freezers, all with the settings in
 * `inDays`. The screens for maintenance can look them up by appliance type.
 */
import { CareBrush, CareFrost, CareSparkles, CareWater } from '@/generated/icons/care';
import { TutorialParamsApplianceHelp as help } from '@/notifications/model/TutorialParamsApplianceHelp';
import { care, inDays } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

/**
 * Shared, as both types have coils to clean.
 */
const coils = care('coilCleaning', 'COILS', CareBrush, inDays);

export const upkeep: SectionsByType = {
  REF: [
    care('waterFilter', 'WATER_FILTER', CareWater, { ...inDays, tutorial: help.FILTER_REPLACE }),
    care('cleaningCounter', 'SHELVES', CareSparkles, inDays),
    coils,
  ],
  FRE: [care('cleaningCounter', 'DEFROST', CareFrost, inDays), coils],
};

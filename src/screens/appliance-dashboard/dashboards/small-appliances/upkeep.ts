/*
 * Assigns maintenance sections to the small appliance types. Types with the same upkeep share one
 * array, so a change to `descaling`, `parts` or `basket` reaches each type that lists it.
 */
import { CareBrush, CareSparkles, CareWater } from '@/generated/icons/care';
import { care, inDays } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

const descaling = [care('descalingCounter', 'DESCALING', CareWater, inDays)];
const parts = [care('cleaningCounter', 'PARTS', CareSparkles, inDays)];
const basket = [care('cleaningCounter', 'FRYER', CareSparkles, inDays)];

export const upkeep: SectionsByType = {
  KT: descaling,
  CM: descaling,
  AF: basket,
  MAF: basket,
  MB: parts,
  BL: parts,
  CH: parts,
  HB: parts,
  TO: [care('cleaningCounter', 'CRUMB_TRAY', CareBrush, inDays)],
};

/*
 * Declares the hob's maintenance section, a single cleaning task, under the appliance type IH.
 */
import { CareSparkles } from '@/generated/icons/care';
import { care, inDays } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

export const upkeep: SectionsByType = { IH: [care('cleaningCounter', 'HOB', CareSparkles, inDays)] };

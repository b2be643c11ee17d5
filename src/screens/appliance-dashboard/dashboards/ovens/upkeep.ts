/*
 * Lists the maintenance sections by appliance type: ovens and microwaves get a cleaning counter as
 * a gauge, and ovens also their programs.
 */
import { CareSparkles } from '@/generated/icons/care';
import { care } from '@/screens/support/maintenance/model/care';
import type { SectionsByType } from '@/screens/support/maintenance/model/MaintenanceSection';

export const upkeep: SectionsByType = {
  OV: [care('cleaningCounter', 'OVEN', CareSparkles, { look: 'gauge' }), { kind: 'ovenPrograms' }],
  MW: [care('cleaningCounter', 'MICROWAVE', CareSparkles, { look: 'gauge' })],
};

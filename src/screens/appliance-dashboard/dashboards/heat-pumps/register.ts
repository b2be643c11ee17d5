import type { Subsystem } from '@/app/core/Subsystem';
import { dashboardModules } from '@/appliances/modules/modulePoints';

export const heatPumps: Subsystem = {
  name: 'heatPumps',
  logic: { slices: ['airToWater'], load: async () => (await import('./logic')).logic },
  brings: [dashboardModules.with({ for: ['AW'], load: async () => (await import('./dashboardRows')).dashboardRows })],
};

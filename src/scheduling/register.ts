import type { Subsystem } from '@/app/core/Subsystem';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { SCHEDULED_TYPES } from './model/scheduledTypes';

export const scheduling: Subsystem = {
  name: 'scheduling',
  logic: { slices: ['schedule', 'airConditioner'], load: async () => (await import('./logic')).logic },
  brings: [
    dashboardModules.with({
      for: [...SCHEDULED_TYPES, 'AC', 'GROUP'],
      load: async () => (await import('./dashboardRows')).dashboardRows,
    }),
  ],
};

/*
 * Assigns one of two dashboard bodies to each appliance type listed. A body's code is imported
 * only when its `load` is called.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { contentsOnlyBodies } from '../model/dashboardBodies';

export const contentsOnly: Subsystem = {
  name: 'contentsOnly',
  brings: [
    contentsOnlyBodies.with({
      for: ['IH', 'OV', 'MW'],
      load: async () => (await import('./CookingContentsOnlyDashboard')).CookingContentsOnlyDashboard,
    }),
    contentsOnlyBodies.with({
      for: ['KT', 'TO', 'BL', 'CH', 'HB', 'MB', 'AF', 'MAF', 'CM'],
      load: async () => (await import('./KsdaContentsDashboard')).KsdaContentsDashboard,
    }),
  ],
};

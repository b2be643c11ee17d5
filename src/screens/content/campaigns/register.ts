/*
 * Registers the campaigns subsystem, importing its logic only when `load` is called.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const campaigns: Subsystem = {
  name: 'campaigns',
  logic: { slices: ['campaigns'], load: async () => (await import('./logic')).logic },
};

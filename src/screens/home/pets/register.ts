/*
 * Registers the `pets` slice and its home rows, whose code is imported only when `load` runs.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { homeModules } from '@/appliances/modules/modulePoints';

export const petData: Subsystem = {
  name: 'petData',
  logic: { slices: ['pets'], load: async () => (await import('./logic')).logic },
  brings: [homeModules.with({ load: async () => (await import('./homeRows')).homeRows })],
};

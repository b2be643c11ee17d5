/*
 * Ties two slices to logic that a dynamic import fetches when `load` runs.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const enrollmentRadios: Subsystem = {
  name: 'enrollmentRadios',
  logic: { slices: ['easyEnroll', 'stdEnroll'], load: async () => (await import('./logic')).logic },
};

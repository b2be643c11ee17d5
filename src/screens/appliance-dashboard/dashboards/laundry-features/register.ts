import type { Subsystem } from '@/app/core/Subsystem';

export const laundryFeatures: Subsystem = {
  name: 'laundryFeatures',
  logic: { slices: ['garments'], load: async () => (await import('./logic')).logic },
};

import type { Subsystem } from '@/app/core/Subsystem';

export const energy: Subsystem = {
  name: 'energy',
  logic: { slices: ['energy'], load: async () => (await import('./logic')).logic },
};

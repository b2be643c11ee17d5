import type { Subsystem } from '@/app/core/Subsystem';

export const refrigerators: Subsystem = {
  name: 'refrigerators',
  logic: { slices: ['refrigerator'], load: async () => (await import('./logic')).logic },
};

import type { Subsystem } from '@/app/core/Subsystem';

export const waterHeaters: Subsystem = {
  name: 'waterHeaters',
  logic: { slices: ['hpwh'], load: async () => (await import('./logic')).logic },
};

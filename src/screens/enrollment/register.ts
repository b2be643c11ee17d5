import type { Subsystem } from '@/app/core/Subsystem';
import { homeModules } from '@/appliances/modules/modulePoints';

export const enrollment: Subsystem = {
  name: 'enrollment',
  logic: { slices: ['ota'], load: async () => (await import('./logic')).logic },
  brings: [homeModules.with({ load: async () => (await import('./homeRows')).homeRows })],
};

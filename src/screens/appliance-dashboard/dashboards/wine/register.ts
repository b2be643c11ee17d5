import type { Subsystem } from '@/app/core/Subsystem';
import { homeModules } from '@/appliances/modules/modulePoints';

export const wine: Subsystem = {
  name: 'wine',
  logic: { slices: ['wineCellar'], load: async () => (await import('./logic')).logic },
  brings: [homeModules.with({ load: async () => (await import('./homeRows')).homeRows })],
};

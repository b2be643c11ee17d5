import type { Subsystem } from '@/app/core/Subsystem';
import { COOKING_TYPES } from '@/appliances/modules/model/typeGroups';
import { dashboardModules } from '@/appliances/modules/modulePoints';

export const cooking: Subsystem = {
  name: 'cooking',
  logic: { slices: ['hobs'], load: async () => (await import('./logic')).logic },
  brings: [
    dashboardModules.with({ for: COOKING_TYPES, load: async () => (await import('./dashboardRows')).dashboardRows }),
  ],
};

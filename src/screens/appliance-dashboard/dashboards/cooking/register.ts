import type { Subsystem } from '@/app/core/Subsystem';
import { COOKING_TYPES } from '@/appliances/modules/model/typeGroups';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { noticeFinders } from '@/notifications/noticeFinders';
import { menusFor } from '../../menus/model/applianceMenus';

export const cooking: Subsystem = {
  name: 'cooking',
  logic: { slices: ['hobs'], load: async () => (await import('./logic')).logic },
  brings: [
    ...menusFor(['HO', 'IH'], async () => (await import('./cookingMenus')).menus),

    noticeFinders.with({
      for: ['OV', 'MW', 'IH', 'HO'],
      load: async () => (await import('./notices/CookNotice')).CookNotice,
    }),

    dashboardModules.with({ for: COOKING_TYPES, load: async () => (await import('./dashboardRows')).dashboardRows }),
  ],
};

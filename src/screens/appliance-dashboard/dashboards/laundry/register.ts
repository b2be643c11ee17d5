import type { Subsystem } from '@/app/core/Subsystem';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { noticeFinders } from '@/notifications/noticeFinders';
import { menusFor } from '../../menus/model/applianceMenus';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

export const laundry: Subsystem = {
  name: 'laundry',
  brings: [
    ...menusFor(['WM', 'WD', 'TD', 'DW', 'LC', 'NC'], async () => (await import('./laundryMenus')).menus),
    ...settingsFor(['WM', 'WD', 'TD', 'DW', 'LC', 'NC'], async () => (await import('./laundrySettings')).settings),

    noticeFinders.with({
      for: ['WM', 'WD', 'TD', 'DW', 'LC', 'NC'],
      load: async () => (await import('./notices/WashNotice')).WashNotice,
    }),

    maintenanceSections.with({
      for: ['WM', 'WD', 'LC', 'TD', 'NC', 'DW'],
      load: async () => (await import('./upkeep')).upkeep,
    }),
  ],
};

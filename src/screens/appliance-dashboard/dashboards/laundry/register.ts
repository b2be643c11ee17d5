import type { Subsystem } from '@/app/core/Subsystem';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { noticeFinders } from '@/notifications/noticeFinders';
import { menusFor } from '../../menus/model/applianceMenus';
import { contentsOnlyBodies, dashboardBodies } from '../../model/dashboardBodies';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

export const laundry: Subsystem = {
  name: 'laundry',
  logic: {
    // A notification can postpone the check-up before any dashboard was opened.
    on: [{ type: 'maintenance/SET_CHECKUP_REQUIRED' }],
    slices: ['washing'],
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    UserRankingDemo: {
      load: async () => (await import('./ranking/UserRankingDemoScreen')).UserRankingDemo,
      header: async () => (await import('@/screens/content/contentHeaders')).rankings,
      subject: { activeAppliance: true },
    },
  },
  brings: [
    ...menusFor(['WM', 'WD', 'TD', 'DW', 'LC', 'NC'], async () => (await import('./laundryMenus')).menus),
    ...settingsFor(['WM', 'WD', 'TD', 'DW', 'LC', 'NC'], async () => (await import('./laundrySettings')).settings),

    dashboardBodies.with({
      for: ['WM', 'WD', 'TD', 'DW', 'LC', 'NC'],
      load: async () => (await import('./LaundryDashboard')).LaundryDashboard,
    }),
    contentsOnlyBodies.with({
      for: ['WM', 'WD', 'TD', 'DW'],
      load: async () => (await import('./ContentsOnlyLaundry')).ContentsOnlyLaundry,
    }),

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

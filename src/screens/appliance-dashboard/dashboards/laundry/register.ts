/*
 * Declares what the laundry appliances add to the app: logic, screens, and entries for shared
 * registries such as menus, settings, dashboards and notices. Most entries name the appliance
 * types they are for and a function that imports the code, so this module can be read without
 * loading the screens. The walkthroughs name a route instead, which has to be a key under
 * `screens`.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { walkthroughs } from '@/screens/content/tutorials/model/walkthroughs';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { noticeFinders } from '@/notifications/noticeFinders';
import { menusFor } from '../../menus/model/applianceMenus';
import { contentsOnlyBodies, dashboardBodies } from '../../model/dashboardBodies';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

export const laundry: Subsystem = {
  name: 'laundry',
  subject: { activeAppliance: true },
  logic: {
    // A notification can postpone the check-up before any dashboard was opened.
    on: [{ type: 'maintenance/SET_CHECKUP_REQUIRED' }],
    slices: ['washing'],
    // The function resolves to the named export, not to the module. Renaming an export means
    // changing its line here too.
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    UserRankingDemo: {
      load: async () => (await import('./ranking/UserRankingDemoScreen')).UserRankingDemo,
      // The header comes from a module of its own, apart from the screen's.
      header: async () => (await import('@/screens/content/contentHeaders')).rankings,
    },
    EcoDelayWalkthrough: {
      // The first walkthrough below refers to this screen by its key, so both have to be renamed
      // together.
      load: async () => (await import('./tutorials/EcoDelayWalkthroughScreen')).EcoDelayWalkthroughScreen,
    },
    WalkthroughScreen: { load: async () => (await import('./tutorials/WalkthroughScreen')).WalkthroughScreen },
  },
  brings: [
    ...menusFor(['WM', 'WD', 'TD', 'DW', 'LC', 'NC'], async () => (await import('./laundryMenus')).menus),
    ...settingsFor(['WM', 'WD', 'TD', 'DW', 'LC', 'NC'], async () => (await import('./laundrySettings')).settings),

    dashboardBodies.with({
      for: ['WM', 'WD', 'TD', 'DW', 'LC', 'NC'],
      // This body covers all six types, while the one with contents only leaves out 'LC' and 'NC'.
      load: async () => (await import('./LaundryDashboard')).LaundryDashboard,
    }),
    contentsOnlyBodies.with({
      for: ['WM', 'WD', 'TD', 'DW'],
      load: async () => (await import('./ContentsOnlyLaundry')).ContentsOnlyLaundry,
    }),

    walkthroughs.with(
      {
        for: ['WM', 'WD', 'TD', 'DW'],
        route: 'EcoDelayWalkthrough',
        title: 'WALKTHROUGH.ECO_DELAY.NAME',
        description: 'WALKTHROUGH.ECO_DELAY.TITLE_STEP_1',
      },
      {
        for: ['WM', 'WD', 'DW'],
        route: 'WalkthroughScreen',
        title: 'SNAP_AND_WASH.TUTORIAL.NAME',
        description: 'SNAP_AND_WASH.TUTORIAL.SUMMARY',
      },
    ),

    noticeFinders.with({
      for: ['WM', 'WD', 'TD', 'DW', 'LC', 'NC'],
      load: async () => (await import('./notices/WashNotice')).WashNotice,
    }),

    maintenanceSections.with({
      for: ['WM', 'WD', 'LC', 'TD', 'NC', 'DW'],
      // The order of the types differs from the other lists, but the set is the same.
      load: async () => (await import('./upkeep')).upkeep,
    }),
  ],
};

/*
 * Describes the water heaters to the rest of the app: their logic, their screens and what they add
 * to shared lists such as menus, dashboard bodies and card lines. Most entries serve both WH and
 * HW, while the settings here are for WH only, and walkthroughs and card lines have one entry per
 * type. Modules behind a `load` are imported dynamically, so they're requested only when it's
 * called.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { ownScheduleLists } from '@/scheduling/lists/model/ownScheduleLists';
import { firstSteps, walkthroughs } from '@/screens/content/tutorials/model/walkthroughs';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { menusFor } from '../../menus/model/applianceMenus';
import { dashboardBodies } from '../../model/dashboardBodies';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

/**
 * A static import of one of the modules loaded below would defeat their loading on demand.
 */
export const waterHeaters: Subsystem = {
  name: 'waterHeaters',
  subject: { activeAppliance: true },
  logic: { slices: ['hpwh', 'water-heater'], load: async () => (await import('./logic')).logic },
  screens: {
    [Screen.ElecWHModeSettings]: {
      // `load` gives the component itself, not its module, so the export is picked by name here.
      load: async () => (await import('./electric/ElecWHModeSettingsScreen')).ElecWHModeSettingsScreen,
    },
    WaterHeaterStatistics: {
      load: async () => (await import('./electric/WaterHeaterStatisticsScreen')).WaterHeaterStatisticsScreen,
    },
    [Screen.SmartEnergy]: { load: async () => (await import('./schedules/SmartEnergyScreen')).SmartEnergyScreen },
    WHWalkthrough: { load: async () => (await import('./tutorials/WHWalkthroughScreen')).WHWalkthroughScreen },
    HPWHWalkthrough: { load: async () => (await import('./tutorials/HPWHWalkthroughScreen')).HPWHWalkthroughScreen },
  },
  brings: [
    ...menusFor(['WH', 'HW'], async () => (await import('./waterHeaterMenus')).menus),
    ...settingsFor(['WH'], async () => (await import('./waterHeaterSettings')).settings),

    dashboardBodies.with({
      for: ['WH', 'HW'],
      // One component serves both types, so a change to it affects electric heaters and heat pumps
      // alike.
      load: async () => (await import('./dashboard/WaterHeaterDashboard')).WaterHeaterDashboard,
    }),
    walkthroughs.with(
      { ...firstSteps, for: ['WH'], route: 'WHWalkthrough', atFirstOpening: () => 'WH_Walkthrough' },
      { ...firstSteps, for: ['HW'], route: 'HPWHWalkthrough', atFirstOpening: () => 'HPWH_Walkthrough' },
    ),
    ownScheduleLists.with({
      for: ['WH', 'HW'],
      // Also shared by both types, unlike the card lines below.
      load: async () => (await import('./schedules/WaterHeaterSchedules')).WaterHeaterSchedules,
    }),
    maintenanceSections.with({ for: ['WH', 'HW'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['WH'], load: async () => (await import('./ActivityInfoWH')).ActivityInfoWH }),
    cardLines.with({ for: ['HW'], load: async () => (await import('./ActivityInfoHW')).ActivityInfoHW }),
  ],
};

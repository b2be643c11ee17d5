/*
 * Describes the heat pump subsystem to the app: its state slice and logic, its screens, and what
 * it contributes to other parts such as menus, settings, home cards and maintenance. The screens,
 * headers and contributed modules sit behind dynamic imports, so their code is loaded when the
 * matching function is called. The `for` lists limit each contribution to certain appliances:
 * menus, maintenance and card lines go to AW and WT, while the dashboard body, the settings and
 * the dashboard modules are for AW alone.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { firstSteps, walkthroughs } from '@/screens/content/tutorials/model/walkthroughs';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { menusFor } from '../../menus/model/applianceMenus';
import { dashboardBodies } from '../../model/dashboardBodies';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

/**
 * The slice is given by name, while the logic comes from an import of its own.
 */
export const heatPumps: Subsystem = {
  name: 'heatPumps',
  subject: { activeAppliance: true },
  logic: { slices: ['airToWater'], load: async () => (await import('./logic')).logic },
  screens: {
    HeatPumpModes: {
      // The key above is the route name that the screen also gives to `useKuvRoute`, so the two
      // have to change together. The loader returns the named export, not the module.
      load: async () => (await import('./modes/HeatPumpModesScreen')).HeatPumpModes,
      // Headers live in a module apart from the screens, so a header can be loaded without its
      // screen.
      header: async () => (await import('./heatPumpHeaders')).heatPumpMode,
    },
    [Screen.TurboMode]: {
      load: async () => (await import('./modes/TurboModeScreen')).TurboMode,
      header: async () => (await import('./heatPumpHeaders')).heatPumpTurbo,
    },
    [Screen.OperatingDetails]: { load: async () => (await import('./OperatingDetailsScreen')).OperatingDetails },
    HeatPumpStatistics: {
      load: async () => (await import('./statistics/HeatPumpStatisticsScreen')).HeatPumpStatistics,
    },
    ATWWalkthrough: { load: async () => (await import('./tutorials/ATWWalkthroughScreen')).ATWWalkthroughScreen },
    WTWalkthrough: { load: async () => (await import('./tutorials/WTWalkthroughScreen')).WTWalkthroughScreen },
  },
  brings: [
    dashboardBodies.with({ for: ['AW'], load: async () => (await import('./dashboard/AwDashboard')).AwDashboard }),
    walkthroughs.with(
      { ...firstSteps, for: ['AW'], route: 'ATWWalkthrough', atFirstOpening: () => 'ATW_Walkthrough' },
      { ...firstSteps, for: ['WT'], route: 'WTWalkthrough', atFirstOpening: () => 'WT_Walkthrough' },
    ),
    ...menusFor(['AW', 'WT'], async () => (await import('./heatPumpMenus')).menus),
    ...settingsFor(['AW'], async () => (await import('./heatPumpSettings')).settings),

    maintenanceSections.with({ for: ['AW', 'WT'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['AW', 'WT'], load: async () => (await import('./ActivityInfoAW')).ActivityInfoAW }),
    dashboardModules.with({ for: ['AW'], load: async () => (await import('./dashboardRows')).dashboardRows }),
  ],
};

import type { Subsystem } from '@/app/core/Subsystem';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { menusFor } from '../../menus/model/applianceMenus';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

export const heatPumps: Subsystem = {
  name: 'heatPumps',
  logic: { slices: ['airToWater'], load: async () => (await import('./logic')).logic },
  brings: [
    ...menusFor(['AW', 'WT'], async () => (await import('./heatPumpMenus')).menus),
    ...settingsFor(['AW'], async () => (await import('./heatPumpSettings')).settings),

    maintenanceSections.with({ for: ['AW', 'WT'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['AW', 'WT'], load: async () => (await import('./ActivityInfoAW')).ActivityInfoAW }),
    dashboardModules.with({ for: ['AW'], load: async () => (await import('./dashboardRows')).dashboardRows }),
  ],
};

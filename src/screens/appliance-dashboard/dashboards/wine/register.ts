/*
 * Declares what the wine cellar adds to the app: its state slice and logic, menus, settings,
 * maintenance, card lines and home rows. The parts are imported dynamically, so each module is
 * loaded only when its `load` function runs.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { homeModules } from '@/appliances/modules/modulePoints';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { menusFor } from '../../menus/model/applianceMenus';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

/**
 * `wineCellar` is also the name in `wineCellarSlice`; change both together.
 */
export const wine: Subsystem = {
  name: 'wine',
  logic: { slices: ['wineCellar'], load: async () => (await import('./logic')).logic },
  brings: [
    ...menusFor(['WC'], async () => (await import('./wineMenus')).menus),
    ...settingsFor(['WC'], async () => (await import('./wineSettings')).settings),

    maintenanceSections.with({ for: ['WC'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['WC'], load: async () => (await import('./ActivityInfoWC')).ActivityInfoWC }),
    homeModules.with({ load: async () => (await import('./homeRows')).homeRows }),
  ],
};

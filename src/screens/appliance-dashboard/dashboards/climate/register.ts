/*
 * Describes the climate subsystem as a list of contributions: menus, settings, maintenance
 * sections and card lines. Each names its appliance types and a loader with a dynamic import, so
 * its module isn't loaded with this one. The type lists differ: VE has maintenance sections alone.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { menusFor } from '../../menus/model/applianceMenus';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

export const climate: Subsystem = {
  name: 'climate',
  brings: [
    ...menusFor(['AC', 'AC_GROUP', 'AP', 'AS'], async () => (await import('./climateMenus')).menus),
    ...settingsFor(['AC', 'AP', 'AS'], async () => (await import('./climateSettings')).settings),

    maintenanceSections.with({ for: ['AC', 'VE', 'AS', 'AP'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['AP', 'AS'], load: async () => (await import('./ActivityInfoAP')).ActivityInfoAP }),
  ],
};

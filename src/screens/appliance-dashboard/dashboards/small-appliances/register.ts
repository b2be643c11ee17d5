/*
 * Declares what the small appliances add to the app: menus, settings, program pages, notices,
 * maintenance sections and card lines. Each entry pairs appliance codes with a loader. The dynamic
 * imports run when a loader is called, so importing this module doesn't load the screens behind
 * them.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { programPages } from '@/programs/model/programPages';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { noticeFinders } from '@/notifications/noticeFinders';
import { menusFor } from '../../menus/model/applianceMenus';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

/**
 * The lists of codes differ by purpose, so a new appliance must be added to each one it needs. AP,
 * for instance, is only among the notices, and AF has a program page while CH has none.
 */
export const smallAppliances: Subsystem = {
  name: 'smallAppliances',
  brings: [
    ...menusFor(
      ['BL', 'KT', 'TO', 'CH', 'HB', 'MB', 'AF', 'MAF', 'CM'],
      async () => (await import('./kitchenMenus')).kitchenMenus,
    ),
    ...settingsFor(['KT', 'BL'], async () => (await import('./kitchenSettings')).settings),

    programPages.with({
      for: ['KT', 'BL', 'TO', 'AF'],
      // Resolves to a function that navigates, not to a component.
      load: async () => (await import('./programs/openProgram')).openProgram,
    }),
    noticeFinders.with({
      for: ['KT', 'TO', 'BL', 'AF', 'MAF', 'AP'],
      // This one is a component, although it draws nothing, because its finder depends on hooks.
      load: async () => (await import('./notices/SdaNotice')).SdaNotice,
    }),

    maintenanceSections.with({
      for: ['KT', 'CM', 'AF', 'MAF', 'MB', 'BL', 'CH', 'HB', 'TO'],
      load: async () => (await import('./upkeep')).upkeep,
    }),
    cardLines.with({ for: ['KT'], load: async () => (await import('./ActivityInfoKT')).ActivityInfoKT }),
    cardLines.with({ for: ['TO'], load: async () => (await import('./ActivityInfoTO')).ActivityInfoTO }),
    cardLines.with({ for: ['AF', 'MAF'], load: async () => (await import('./ContentsCardLine')).ActivityInfoAF }),
    cardLines.with({ for: ['CH'], load: async () => (await import('./ContentsCardLine')).ActivityInfoCH }),
    cardLines.with({ for: ['CM'], load: async () => (await import('./ContentsCardLine')).ActivityInfoCM }),
    cardLines.with({ for: ['HB'], load: async () => (await import('./ContentsCardLine')).ActivityInfoHB }),
    cardLines.with({ for: ['MB'], load: async () => (await import('./ContentsCardLine')).ActivityInfoMB }),
  ],
};

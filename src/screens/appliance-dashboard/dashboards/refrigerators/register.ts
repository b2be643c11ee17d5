import type { Subsystem } from '@/app/core/Subsystem';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { noticeFinders } from '@/notifications/noticeFinders';
import { menusFor } from '../../menus/model/applianceMenus';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

export const refrigerators: Subsystem = {
  name: 'refrigerators',
  logic: { slices: ['refrigerator'], load: async () => (await import('./logic')).logic },
  brings: [
    ...menusFor(['REF', 'FRE'], async () => (await import('./refrigeratorMenus')).menus),
    ...settingsFor(['REF', 'FRE'], async () => (await import('./refrigeratorSettings')).settings),

    noticeFinders.with({
      for: ['REF', 'FRE', 'WC'],
      load: async () => (await import('./notices/CoolNotice')).CoolNotice,
    }),

    maintenanceSections.with({ for: ['REF', 'FRE'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['REF'], load: async () => (await import('./ActivityInfoREF')).ActivityInfoREF }),
    cardLines.with({ for: ['FRE'], load: async () => (await import('./ActivityInfoFRE')).ActivityInfoFRE }),
  ],
};

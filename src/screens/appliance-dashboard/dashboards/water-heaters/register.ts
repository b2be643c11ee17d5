import type { Subsystem } from '@/app/core/Subsystem';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { menusFor } from '../../menus/model/applianceMenus';

export const waterHeaters: Subsystem = {
  name: 'waterHeaters',
  logic: { slices: ['hpwh'], load: async () => (await import('./logic')).logic },
  brings: [
    ...menusFor(['WH', 'HW', 'IN'], async () => (await import('./waterHeaterMenus')).menus),

    maintenanceSections.with({ for: ['WH', 'HW'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['WH'], load: async () => (await import('./ActivityInfoWH')).ActivityInfoWH }),
    cardLines.with({ for: ['HW'], load: async () => (await import('./ActivityInfoHW')).ActivityInfoHW }),
    cardLines.with({ for: ['IN'], load: async () => (await import('./ActivityInfoIN')).ActivityInfoIN }),
  ],
};

import type { Subsystem } from '@/app/core/Subsystem';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { settingsFor } from '../../settings/model/settingsOfFamilies';

export const hoods: Subsystem = {
  name: 'hoods',
  logic: { slices: ['hood'], load: async () => (await import('./logic')).logic },
  brings: [
    ...settingsFor(['HO'], async () => (await import('./hoodSettings')).settings),
    maintenanceSections.with({ for: ['HO'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['HO'], load: async () => (await import('./ActivityInfoHO')).ActivityInfoHO }),
  ],
};

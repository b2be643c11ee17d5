import type { Subsystem } from '@/app/core/Subsystem';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';

export const hobs: Subsystem = {
  name: 'hobs',
  brings: [
    maintenanceSections.with({ for: ['IH'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['IH'], load: async () => (await import('./ActivityInfoIH')).ActivityInfoIH }),
  ],
};

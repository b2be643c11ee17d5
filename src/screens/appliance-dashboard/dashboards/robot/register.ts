import type { Subsystem } from '@/app/core/Subsystem';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';

export const robot: Subsystem = {
  name: 'robot',
  brings: [
    maintenanceSections.with({ for: ['RVC'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['RVC'], load: async () => (await import('./ActivityInfoRVC')).ActivityInfoRVC }),
  ],
};

import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;

export const wineExport: Subsystem = {
  name: 'wine-export',
  screens: {
    ExportWineList: { load: async () => (await import('./ExportWineListScreen')).ExportWineList, subject },
    RestoreWineList: { load: async () => (await import('./RestoreWineListScreen')).RestoreWineList, subject },
  },
};

/*
 * Describes the wine export subsystem, whose two screens are imported dynamically when their
 * `load` is called.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const wineExport: Subsystem = {
  name: 'wine-export',
  subject: { activeAppliance: true },
  screens: {
    ExportWineList: { load: async () => (await import('./ExportWineListScreen')).ExportWineList },
    RestoreWineList: { load: async () => (await import('./RestoreWineListScreen')).RestoreWineList },
  },
};

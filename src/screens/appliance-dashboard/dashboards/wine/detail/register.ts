/*
 * Declares the wine detail screens, with a loader and the required parameters for each. The
 * screens are imported inside `load`, so their code isn't fetched before a loader is called.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const wineDetail: Subsystem = {
  name: 'wineDetail',
  subject: { activeAppliance: true },
  screens: {
    VirtualWineDetails: {
      // The component is picked from the module by its export name, so the two must be renamed
      // together.
      load: async () => (await import('./VirtualWineDetailsScreen')).VirtualWineDetailsScreen,
      subject: { params: { item: 'object' } },
    },
    // No active appliance is required, as a food inventory may belong to none.
    WineDetails: {
      load: async () => (await import('./WineDetailsScreen')).WineDetailsScreen,
      subject: { activeAppliance: 'kept', params: { item: 'object' } },
    },
    EditBottleParameter: {
      load: async () => (await import('./EditBottleParameterScreen')).EditBottleParameterScreen,
      subject: { params: { item: 'object', parameter: 'string' } },
    },
    SingleBottleView: {
      load: async () => (await import('./SingleBottleViewScreen')).SingleBottleViewScreen,
      subject: { params: { id: 'string' } },
    },
  },
};

import type { Subsystem } from '@/app/core/Subsystem';

const ofWine = { activeAppliance: true, params: { item: 'object' } } as const;

export const wineDetail: Subsystem = {
  name: 'wineDetail',
  screens: {
    VirtualWineDetails: {
      load: async () => (await import('./VirtualWineDetailsScreen')).VirtualWineDetailsScreen,
      subject: ofWine,
    },
    // No active appliance is required, as a food inventory may belong to none.
    WineDetails: {
      load: async () => (await import('./WineDetailsScreen')).WineDetailsScreen,
      subject: { params: { item: 'object' } },
    },
    EditBottleParameter: {
      load: async () => (await import('./EditBottleParameterScreen')).EditBottleParameterScreen,
      subject: { activeAppliance: true, params: { item: 'object', parameter: 'string' } },
    },
    SingleBottleView: {
      load: async () => (await import('./SingleBottleViewScreen')).SingleBottleViewScreen,
      subject: { activeAppliance: true, params: { id: 'string' } },
    },
  },
};

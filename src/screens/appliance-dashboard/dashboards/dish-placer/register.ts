import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;

export const dishPlacer: Subsystem = {
  name: 'dishPlacer',
  logic: { slices: ['dishPlacer'], load: async () => (await import('./logic')).logic },
  screens: {
    CrockerySelection: {
      load: async () => (await import('./CrockerySelectionScreen')).CrockerySelection,
      subject,
    },
    TypologySelection: {
      load: async () => (await import('./TypologySelectionScreen')).TypologySelection,
      subject,
    },
    SuggestedBasket: { load: async () => (await import('./SuggestedBasketScreen')).SuggestedBasket, subject },
  },
};

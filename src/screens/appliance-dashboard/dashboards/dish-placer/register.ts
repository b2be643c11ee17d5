/*
 * Describes the dish placer to the app, with its logic and screens imported only on demand. The
 * slice is therefore named by a string, which has to equal the `name` in `dishPlacerSlice`.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const dishPlacer: Subsystem = {
  name: 'dishPlacer',
  subject: { activeAppliance: true },
  logic: { slices: ['dishPlacer'], load: async () => (await import('./logic')).logic },
  screens: {
    CrockerySelection: { load: async () => (await import('./CrockerySelectionScreen')).CrockerySelection },
    TypologySelection: { load: async () => (await import('./TypologySelectionScreen')).TypologySelection },
    SuggestedBasket: { load: async () => (await import('./SuggestedBasketScreen')).SuggestedBasket },
  },
};

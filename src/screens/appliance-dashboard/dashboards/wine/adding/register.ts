/*
 * Registers the two screens for adding a bottle; their modules are imported only when a screen is
 * loaded.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

export const wineAdding: Subsystem = {
  name: 'wineAdding',
  screens: {
    [Screen.AddBottle]: { load: async () => (await import('./AddBottleScreen')).AddBottleScreen },
    BottlePhotoUpload: { load: async () => (await import('./BottlePhotoUploadScreen')).BottlePhotoUploadScreen },
  },
};

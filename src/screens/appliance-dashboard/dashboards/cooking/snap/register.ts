/*
 * Registers the camera and list screens under their route names, each loading its component
 * through a dynamic import on demand.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const snapAndCook: Subsystem = {
  name: 'snapAndCook',
  subject: { activeAppliance: true },
  screens: {
    QemSnapPicture: { load: async () => (await import('./SnapPictureScreen')).SnapPictureScreen },
    SnapAndCookIngredients: { load: async () => (await import('./SnapAndCookIngredients')).SnapAndCookIngredients },
  },
};

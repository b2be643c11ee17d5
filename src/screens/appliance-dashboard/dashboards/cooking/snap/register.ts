import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;

export const snapAndCook: Subsystem = {
  name: 'snapAndCook',
  screens: {
    QemSnapPicture: { load: async () => (await import('./SnapPictureScreen')).SnapPictureScreen, subject },
    SnapAndCookIngredients: {
      load: async () => (await import('./SnapAndCookIngredients')).SnapAndCookIngredients,
      subject,
    },
  },
};

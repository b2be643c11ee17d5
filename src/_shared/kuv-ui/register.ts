/*
 * Lists two screens under their route names. Each entry holds a loader that imports the component
 * only when it's called, so reading this table doesn't load either page.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

/** Pages that several features open. */
export const sharedUi: Subsystem = {
  name: 'sharedUi',
  screens: {
    [Screen.FullScreenPopUp]: {
      load: async () => (await import('./components/flows/FullScreenPopUpScreen')).FullScreenPopUpScreen,
      subject: { params: { renderData: 'object' } },
    },
    PermissionDeniedScreen: {
      load: async () => (await import('./components/camera/CameraPermissionDeniedPage')).CameraPermissionDeniedPage,
      header: async () => () => ({ kind: 'DefaultHeader', back: true }),
    },
  },
};

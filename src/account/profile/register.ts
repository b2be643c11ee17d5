/*
 * Registers the profile's two screens, whose modules are imported only when their `load` is
 * called.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

export const profile: Subsystem = {
  name: 'profile',
  screens: {
    [Screen.Profile]: { load: async () => (await import('./ProfileScreen')).ProfileScreen },
    MyProfileView: {
      load: async () => (await import('./MyProfileViewScreen')).MyProfileViewScreen,
      presentation: 'modal',
    },
  },
};

import { CoreScreen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

export const home: Subsystem = {
  name: 'home',
  screens: {
    [CoreScreen.MyAppliances]: { load: async () => (await import('./MyAppliancesScreen')).MyAppliancesScreen },
  },
};

import { CoreScreen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { widgetsSlice } from './state/widgetsSlice';

export const home: Subsystem = {
  name: 'home',
  slices: [widgetsSlice],
  screens: {
    [CoreScreen.MyAppliances]: { load: async () => (await import('./MyAppliancesScreen')).MyAppliancesScreen },
  },
};

import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';

export const climate: Subsystem = {
  name: 'climate',
  screens: {
    [Screen.AirConditionerGroupCreation]: {
      load: async () => (await import('../../pages/GroupEditorScreen')).GroupEditorScreen,
      header: async () => (await import('./climateHeaders')).airConditionerGroup,
    },
  },
};

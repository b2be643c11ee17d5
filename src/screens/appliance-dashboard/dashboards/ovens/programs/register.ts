import type { Subsystem } from '@/app/core/Subsystem';

const aProgram = { activeAppliance: true, params: { selectedProgram: 'object' } } as const;

export const cookingPrograms: Subsystem = {
  name: 'cookingPrograms',
  screens: {
    QemPrograms: {
      load: async () => (await import('./list/QemPrograms')).QemPrograms,
      subject: { activeAppliance: true },
    },
    MicrowavePrograms: {
      load: async () => (await import('./list/MicrowavePrograms')).MicrowavePrograms,
      subject: { activeAppliance: true },
    },
    QemProgramDetail: {
      load: async () => (await import('./detail/QemProgramDetail')).QemProgramDetail,
      subject: aProgram,
    },
    MWProgramDetails: {
      load: async () => (await import('./detail/MWProgramDetails')).MWProgramDetails,
      subject: aProgram,
    },
  },
};

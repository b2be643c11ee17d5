/*
 * Registers the list and detail screens for the programs of ovens and microwaves. Their code is
 * imported when a screen is loaded, and the detail screens name a selectedProgram object as their
 * subject.
 */
import type { Subsystem } from '@/app/core/Subsystem';

const aProgram = { params: { selectedProgram: 'object' } } as const;

export const cookingPrograms: Subsystem = {
  name: 'cookingPrograms',
  subject: { activeAppliance: true },
  screens: {
    QemPrograms: { load: async () => (await import('./list/QemPrograms')).QemPrograms },
    MicrowavePrograms: { load: async () => (await import('./list/MicrowavePrograms')).MicrowavePrograms },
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

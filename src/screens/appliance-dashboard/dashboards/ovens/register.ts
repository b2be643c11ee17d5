import type { Subsystem } from '@/app/core/Subsystem';
import { COOKING_TYPES } from '@/appliances/modules/model/typeGroups';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { probeEpics } from './probeEpics';
import { probeSlice } from './state/probeSlice';

export const ovens: Subsystem = {
  name: 'ovens',
  // Probes stand on the home among the appliances.
  slices: [probeSlice],
  epics: probeEpics,
  logic: { slices: ['ovenFeatures'], load: async () => (await import('./logic')).logic },
  brings: [
    dashboardModules.with({
      for: COOKING_TYPES.filter((type) => type !== 'IH'),
      load: async () => (await import('./dashboardRows')).dashboardRows,
    }),
  ],
};

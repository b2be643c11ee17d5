import type { Subsystem } from '@/app/core/Subsystem';
import { COOKING_TYPES, LAUNDRY_TYPES } from '@/appliances/modules/model/typeGroups';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';

const { actions } = appliancesSlice;

export const programs: Subsystem = {
  name: 'programs',
  logic: {
    slices: ['programs'],
    on: [
      selectedCommandSlice.actions.openProgram,
      actions.commandAccepted,
      actions.retrieveFavoriteCommandDetail,
      actions.updateFavoriteReminder,
      actions.deleteFavoriteReminder,
    ],
    load: async () => (await import('./logic')).logic,
  },
  brings: [
    dashboardModules.with({
      for: [...LAUNDRY_TYPES, ...COOKING_TYPES, 'NC', 'WC', 'AC', 'KT', 'BL'],
      load: async () => (await import('./dashboardRows')).dashboardRows,
    }),
  ],
};

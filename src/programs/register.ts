/*
 * Declares what the programs subsystem contributes to the app: the actions tied to its logic, its
 * screens and its rows for the dashboard. The logic, the rows and the screens written out here sit
 * behind a dynamic `import()`, so their modules are evaluated only once a `load` runs. A static
 * import of one of them at the top would undo that. `detailScreens` is such a static import, and
 * its entries are merged into the same table.
 */
import { Screen } from '@/app/core/Screen';
import type { Screens, Subsystem } from '@/app/core/Subsystem';
import { COOKING_TYPES, LAUNDRY_TYPES } from '@/appliances/modules/model/typeGroups';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { detailScreens } from './detail/detailScreens';

const { actions } = appliancesSlice;

/**
 * Shared by the routes `AllPrograms` and `ProgramsListPage`, so a change here reaches both.
 */
const programList: Screens['AllPrograms'] = {
  load: async () => (await import('./list/ProgramListScreen')).ProgramListScreen,
};

export const programs: Subsystem = {
  name: 'programs',
  subject: { activeAppliance: true },
  logic: {
    slices: ['programs'],
    on: [
      selectedCommandSlice.actions.openProgram,
      actions.commandAccepted,
      actions.updateFavoriteReminder,
      actions.deleteFavoriteReminder,
    ],
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    [Screen.AllPrograms]: programList,
    [Screen.ProgramsListPage]: programList,
    [Screen.CabinetProgramList]: {
      load: async () => (await import('./list/CabinetProgramListScreen')).CabinetProgramListScreen,
    },
    [Screen.ProgramsFilterPage]: {
      load: async () => (await import('./list/ProgramsFilterScreen')).ProgramsFilterScreen,
    },
    AdditionalInformation: {
      // `texts` is an array, which `typeof` reports as "object"; the optional `image` and
      // `illustrationName` aren't among the params listed below.
      load: async () => (await import('./AdditionalInformationScreen')).AdditionalInformationScreen,
      subject: { activeAppliance: 'kept', params: { title: 'string', texts: 'object' } },
    },
    Favourites: { load: async () => (await import('./favourites/FavouritesScreen')).FavouritesScreen },
    Favourite: {
      load: async () => (await import('./favourites/FavouriteScreen')).FavouriteScreen,
      subject: { params: { selectedCommandValues: 'object' } },
    },
    JollyCycleList: {
      load: async () => (await import('./favourites/star-cycle/JollyCycleListScreen')).JollyCycleListScreen,
    },
    ...detailScreens,
    [Screen.SmartAiInfo]: { load: async () => (await import('./start/smart-ai/SmartAiInfoScreen')).SmartAiInfoScreen },
  },
  brings: [
    dashboardModules.with({
      for: [...LAUNDRY_TYPES, ...COOKING_TYPES, 'NC', 'WC', 'AC', 'KT', 'BL', 'RVC'],
      load: async () => (await import('./dashboardRows')).dashboardRows,
    }),
  ],
};

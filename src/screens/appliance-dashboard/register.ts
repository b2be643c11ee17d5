import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { DashboardPage } from './model/pages';

const favourite = { load: async () => (await import('./pages/FavouriteScreen')).FavouriteScreen };

export const applianceDashboard: Subsystem = {
  name: 'appliance-dashboard',
  screens: {
    [Screen.ApplianceDashboardWithTab]: {
      load: async () => (await import('./ApplianceDashboardScreen')).ApplianceDashboardScreen,
    },
    [Screen.ApplianceInfo]: { load: async () => (await import('./pages/ApplianceInfoScreen')).ApplianceInfoScreen },
    [DashboardPage.ApplianceName]: {
      load: async () => (await import('./pages/ApplianceNameScreen')).ApplianceNameScreen,
    },
    [DashboardPage.ApplianceHistory]: {
      load: async () => (await import('./pages/ApplianceHistoryScreen')).ApplianceHistoryScreen,
    },

    [DashboardPage.Favourites]: { load: async () => (await import('./pages/FavouritesScreen')).FavouritesScreen },
    [DashboardPage.NewFavourite]: { load: async () => (await import('./pages/NewFavouriteScreen')).NewFavouriteScreen },
    [DashboardPage.FavouriteReminder]: {
      load: async () => (await import('./pages/FavouriteReminderScreen')).FavouriteReminderScreen,
    },
    // The final program details are to come: until then both show a favourite.
    [Screen.ProgramCycleDetails]: favourite,
    [Screen.ProgramDetailTresk]: favourite,

    [Screen.AirConditionerHub]: { load: async () => (await import('./pages/GroupsScreen')).GroupsScreen },
    [Screen.GroupPage]: { load: async () => (await import('./pages/GroupScreen')).GroupScreen },
    [Screen.AirConditionerGroupCreation]: {
      load: async () => (await import('./pages/GroupEditorScreen')).GroupEditorScreen,
    },
  },
};

import { defineEpic, silently } from '@/app/core/defineEpic';
import { Screen } from '@/app/core/Screen';
import type { ScreenEntry, Subsystem } from '@/app/core/Subsystem';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { DashboardPage } from './model/pages';

/** By now the appliance has been drawn, and its further pages come without holding it up. */
const PRELOAD_MS = 1000;

const favourite = { load: async () => (await import('./pages/FavouriteScreen')).FavouriteScreen };

const pages: Record<string, ScreenEntry> = {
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
};

/** In a browser a page that has never been opened would need the network. */
const preloadPages = () => Promise.allSettled(Object.values(pages).map(({ load }) => load()));

/** What people open from the home comes as soon as that stands. */
const preloadDashboard = defineEpic('preloadDashboard', sessionSlice.actions.homeShown, 'latest', () =>
  silently(import('./ApplianceDashboardScreen')),
);

export const applianceDashboard: Subsystem = {
  name: 'appliance-dashboard',
  epics: [preloadDashboard],
  screens: {
    [Screen.ApplianceDashboardWithTab]: {
      async load() {
        const { ApplianceDashboardScreen } = await import('./ApplianceDashboardScreen');
        setTimeout(preloadPages, PRELOAD_MS);
        return ApplianceDashboardScreen;
      },
    },
    ...pages,
  },
};

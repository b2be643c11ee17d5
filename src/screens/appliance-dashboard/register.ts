import { defineEpic, silently } from '@/app/core/defineEpic';
import { Screen } from '@/app/core/Screen';
import type { Screens, Subsystem } from '@/app/core/Subsystem';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { defaultScreenOptions, tabViewScreenOptions } from './frame/model/screenOptions';
import { isAboutAppliance } from './frame/state/dashboardSubject';

/** By now the appliance has been drawn, and its further pages come without holding it up. */
const PRELOAD_MS = 1000;

const pages: Screens = {
  ApplianceHistory: {
    load: async () => (await import('./pages/ApplianceHistoryScreen')).ApplianceHistoryScreen,
    subject: { activeAppliance: true },
  },
};

/** In a browser a page that has never been opened would need the network. */
const preloadPages = () =>
  Promise.allSettled([
    ...Object.values(pages).map(({ load }) => load()),
    import('./settings/logic'),
    import('./settings/info/ApplianceInfoScreen'),
  ]);

/** What people open from the home comes as soon as that stands. */
const preloadDashboard = defineEpic('preloadDashboard', sessionSlice.actions.homeShown, 'latest', () =>
  silently(Promise.all([import('./frame/ApplianceMenuDashboard'), import('@/app/frame/navigation/withSubject')])),
);

export const applianceDashboard: Subsystem = {
  name: 'appliance-dashboard',
  epics: [preloadDashboard],
  screens: {
    [Screen.ApplianceDashboardWithTab]: {
      async load() {
        const { ApplianceMenuDashboard } = await import('./frame/ApplianceMenuDashboard');
        setTimeout(preloadPages, PRELOAD_MS);
        return ApplianceMenuDashboard;
      },
      subject: { activeAppliance: isAboutAppliance },
      ...tabViewScreenOptions,
    },
    [Screen.ApplianceDashboard]: {
      load: async () => (await import('./frame/IntoFrameScreen')).IntoFrameScreen,
      ...defaultScreenOptions,
    },
    [Screen.More]: {
      load: async () => (await import('./menus/MoreScreen')).MoreScreen,
      subject: { activeAppliance: isAboutAppliance },
    },
    ...pages,
  },
};

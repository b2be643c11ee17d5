/*
 * Registers the appliance dashboard's screens and two epics that fetch code ahead of use. The
 * screens are loaded through dynamic imports, so their code isn't part of the start. Once the home
 * is shown, the dashboard's frame is fetched and prepared; when an appliance becomes active, two
 * further pages follow after a delay. Both epics do nothing if the connection is set to save data.
 */
import { concatMap, from, timer } from 'rxjs';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { registeredScreens } from '@/app/core/registeredScreens';
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { sessionSlice } from '@/app/frame/state/sessionSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { connectivity } from '@/platform/connectivity/connectivity';
import { defaultScreenOptions, tabViewScreenOptions } from './frame/model/screenOptions';
import { isAboutAppliance } from './frame/state/dashboardSubject';

/** Delay, so that preloading further pages doesn't slow down rendering the dashboard. */
const PRELOAD_MS = 2000;

/** Preloads pages so that they also open offline, as browsers download their code on first use. */
const preloadPages = defineEpic(
  'preloadPages',
  appliancesSlice.actions.setActiveApplianceId,
  'latest',
  ({ payload }) => {
    // Null means that no appliance is active any more, so there is nothing to preload for.
    if (payload === null || connectivity.savesData()) return [];
    // A function, so the downloads don't begin until the timer below has fired.
    const preload = () => Promise.all((['ApplianceHistory', 'ApplianceInfo'] as const).map(registeredScreens.preload));
    // The session's end is tied to the timer alone: it can cancel the wait, but not a preload that
    // has begun.
    return silently(untilSessionEnds(timer(PRELOAD_MS)).pipe(concatMap(preload)));
  },
);

/** Preloads the code of the dashboards once the home is shown. */
const preloadDashboard = defineEpic('preloadDashboard', sessionSlice.actions.homeShown, 'latest', (_, state) => {
  if (connectivity.savesData()) return [];
  // Both downloads start here at once and side by side; preparing has to wait for both, since it
  // comes from the first module.
  const frame = Promise.all([
    import('./frame/prepareDashboards'),
    registeredScreens.preload(Screen.ApplianceDashboardWithTab),
  ]);
  // Here the guard spans the preparation too, not just the wait for the downloads.
  return silently(untilSessionEnds(from(frame).pipe(concatMap(([{ prepareDashboards }]) => prepareDashboards(state)))));
});

/**
 * The spread options come last in their entries, so they would win over a field of the same name
 * above them.
 */
export const applianceDashboard: Subsystem = {
  name: 'appliance-dashboard',
  epics: [preloadDashboard, preloadPages],
  screens: {
    [Screen.ApplianceDashboardWithTab]: {
      load: async () => (await import('./frame/ApplianceMenuDashboard')).ApplianceMenuDashboard,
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
    ApplianceHistory: {
      load: async () => (await import('./pages/ApplianceHistoryScreen')).ApplianceHistoryScreen,
      subject: { activeAppliance: true },
    },
  },
};

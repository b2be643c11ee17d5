/*
 * Declares what the wine list adds to the app: its screens, the dashboard and filter page for 'WC'
 * appliances, and their walkthrough. The code behind them is imported dynamically, so registering
 * doesn't load the screens themselves.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { firstSteps, walkthroughs } from '@/screens/content/tutorials/model/walkthroughs';
import { ownFilterPages } from '../../cooking/lists/model/ownFilterPages';
import { dashboardBodies } from '../../../model/dashboardBodies';

/**
 * The slice's name is given here as text because `logic.ts` is loaded later; it matches the name
 * in `wineFiltersSlice`.
 */
export const wineList: Subsystem = {
  name: 'wine-list',
  subject: { activeAppliance: true },
  logic: { slices: ['wineFilters'], load: async () => (await import('./logic')).logic },
  screens: {
    WineList: {
      load: async () => (await import('./WineListScreen')).WineListScreen,
      header: async () => (await import('../wineHeaders')).wineList,
    },
    WCWalkthrough: { load: async () => (await import('./WCWalkthroughScreen')).WCWalkthrough },
  },
  brings: [
    dashboardBodies.with({
      for: ['WC'],
      load: async () => (await import('./WineCellarDashboard')).WineCellarDashboard,
    }),
    ownFilterPages.with({ for: ['WC'], load: async () => (await import('./VWCFilters')).VWCFilters }),
    walkthroughs.with({
      ...firstSteps,
      for: ['WC'],
      route: 'WCWalkthrough',
      atFirstOpening: () => 'WC_Walkthrough',
    }),
  ],
};

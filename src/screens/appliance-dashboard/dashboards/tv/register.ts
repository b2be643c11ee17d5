/*
 * Registers what the app needs for televisions: the walkthrough screen, and for type "TV" the
 * dashboard, menus, card contents and first steps. The components sit behind dynamic imports, so
 * this module can be loaded without them.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { firstSteps, walkthroughs } from '@/screens/content/tutorials/model/walkthroughs';
import { cardInteractions, cardLines } from '@/screens/home/cards/model/cardLines';
import { menusFor } from '../../menus/model/applianceMenus';
import { dashboardBodies } from '../../model/dashboardBodies';

/**
 * In the walkthrough entry `firstSteps` is spread first, so that the `for` and `route` given after
 * it win.
 */
export const televisions: Subsystem = {
  name: 'televisions',
  subject: { activeAppliance: true },
  screens: {
    TVWalkthrough: {
      load: async () => (await import('./tutorials/TVWalkthroughScreen')).TVWalkthroughScreen,
      animation: 'none',
      unmountOnBlur: true,
    },
  },
  brings: [
    dashboardBodies.with({ for: ['TV'], load: async () => (await import('./TvDashboard')).TvDashboard }),
    ...menusFor(['TV'], async () => (await import('./tvMenus')).menus),
    cardInteractions.with({
      for: ['TV'],
      load: async () => (await import('./ApplianceCardInteractionTV')).ApplianceCardInteractionTV,
    }),
    cardLines.with({ for: ['TV'], load: async () => (await import('./ActivityInfoTV')).ActivityInfoTV }),
    walkthroughs.with({
      ...firstSteps,
      for: ['TV'],
      route: Screen.TVWalkthrough,
    }),
  ],
};

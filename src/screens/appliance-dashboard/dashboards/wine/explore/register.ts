/*
 * Registers the wine pages, their state and the wine cellar's content for the shared tabs. Every
 * implementation sits behind a dynamic import inside a `load` function, so registering doesn't
 * load the pages themselves.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { isAboutAppliance } from '../../../frame/state/dashboardSubject';
import { exploreTabs, shopTabs } from './model/familyTabs';

/** Requires an appliance, or something else with a dashboard. */
const subject = { activeAppliance: isAboutAppliance };

/**
 * The slice is given by name, the same one as in `wineShopSlice`, because its module is loaded
 * later.
 */
export const wineExplore: Subsystem = {
  name: 'wine-explore',
  logic: { slices: ['wineShop'], load: async () => (await import('./logic')).logic },
  screens: {
    [Screen.Blog]: { load: async () => (await import('./FamilyTabs')).Blog, subject },
    [Screen.EStore]: { load: async () => (await import('./FamilyTabs')).EStore, subject },
    WineOffer: {
      // Unlike the two tab pages, this one needs a string `id` and no active appliance.
      load: async () => (await import('./WineOfferScreen')).WineOffer,
      subject: { params: { id: 'string' } },
    },
  },
  brings: [
    exploreTabs.with({ for: ['WC'], load: async () => (await import('./DashboardContentList')).DashboardContentList }),
    shopTabs.with({ for: ['WC'], load: async () => (await import('./shop/WineShop')).WineShop }),
  ],
};

/*
 * Declares what ovens, microwaves and toaster ovens add to the app: logic, screens, and entries
 * for shared points such as dashboard bodies, menus and settings. Screens and other larger parts
 * sit behind dynamic imports in `load` functions, so evaluating this module doesn't load them;
 * what is imported statically at the top is loaded with it. The `for` lists decide which appliance
 * types receive an entry.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { COOKING_TYPES } from '@/appliances/modules/model/typeGroups';
import { dashboardModules } from '@/appliances/modules/modulePoints';
import { firstSteps, walkthroughs } from '@/screens/content/tutorials/model/walkthroughs';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { menusFor } from '../../menus/model/applianceMenus';
import { dashboardBodies } from '../../model/dashboardBodies';
import { settingsFor } from '../../settings/model/settingsOfFamilies';
import { firstOvenTutorial } from './walkthroughs/firstOvenTutorial';

/**
 * Two screens below come from this one module. The import is cached, so whichever opens second
 * reuses what the first has loaded.
 */
const troubleshooting = () => import('./walkthroughs/MicrowaveTroubleshootingScreen');

export const ovens: Subsystem = {
  name: 'ovens',
  subject: { activeAppliance: true },
  logic: { slices: ['ovenFeatures'], load: async () => (await import('./logic')).logic },
  screens: {
    SpecialFeatures: { load: async () => (await import('./dashboard/SpecialFeaturesScreen')).SpecialFeaturesScreen },
    OVWalkthrough: { load: async () => (await import('./walkthroughs/OVWalkthroughScreen')).OVWalkthroughScreen },
    SnapAndCookWalkthrough: {
      load: async () => (await import('./walkthroughs/SnapAndCookWalkthroughScreen')).SnapAndCookWalkthroughScreen,
    },
    OVCleaningWalkFWalkthrough: {
      load: async () => (await import('./walkthroughs/CleaningWalkthroughOV')).CleaningWalkthroughOV,
      subject: { params: { data: 'object' } },
    },
    MicrowaveTroubleshootingScreen: { load: async () => (await troubleshooting()).MicrowaveTroubleshootingScreen },
    ApplianceSingleTroubleshootingMicrowave: {
      load: async () => (await troubleshooting()).ApplianceSingleTroubleshootingMicrowave,
      subject: { params: { category: 'string' } },
    },
  },
  brings: [
    dashboardBodies.with({
      for: ['OV', 'MW'],
      // One component serves both types, so a change to it for ovens reaches microwaves too.
      load: async () => (await import('./dashboard/CookingDashboard')).CookingDashboard,
    }),
    dashboardBodies.with({
      for: ['TO'],
      // Toaster ovens have a body of their own and are absent from the OV and MW entries for
      // menus, settings and maintenance.
      load: async () => (await import('./toaster/ToasterDashboardContainer')).ToasterDashboardContainer,
    }),
    walkthroughs.with({
      ...firstSteps,
      for: ['OV'],
      route: 'OVWalkthrough',
      atFirstOpening: firstOvenTutorial,
    }),
    ...menusFor(['OV', 'MW'], async () => (await import('./ovenMenus')).menus),
    ...settingsFor(['OV', 'MW'], async () => (await import('./ovenSettings')).settings),
    maintenanceSections.with({ for: ['OV', 'MW'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['OV'], load: async () => (await import('./ActivityInfoOV')).ActivityInfoOV }),
    dashboardModules.with({
      for: COOKING_TYPES.filter((type) => type !== 'IH'),
      // The types come from a shared list with only IH taken out, so a type added to
      // `COOKING_TYPES` gets these rows without a change here.
      load: async () => (await import('./dashboardRows')).dashboardRows,
    }),
  ],
};

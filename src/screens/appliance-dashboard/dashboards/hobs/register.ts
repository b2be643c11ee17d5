/*
 * Describes the hobs part of the app as plain data: the screens it owns, and what it adds to lists
 * that other parts define. Its entries hold load functions with dynamic imports, so reading this
 * object doesn't import a screen, and the import runs when load is called. The additions under
 * `brings` are registered for 'IH' and cover the dashboard's body, a walkthrough, the maintenance
 * section and the card line.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { walkthroughs } from '@/screens/content/tutorials/model/walkthroughs';
import { cardLines } from '@/screens/home/cards/model/cardLines';
import { maintenanceSections } from '@/screens/support/maintenance/model/maintenanceSections';
import { dashboardBodies } from '../../model/dashboardBodies';

/**
 * The route 'HOBWalkthrough' under `brings` is also a key of `screens`, so the two have to be
 * renamed together. A load function resolves to the named export, not to the module.
 */
export const hobs: Subsystem = {
  name: 'hobs',
  subject: { activeAppliance: true },
  screens: {
    [Screen.HobPrograms]: { load: async () => (await import('./programs/HobProgramsScreen')).HobProgramsScreen },
    [Screen.HobManualProgram]: {
      load: async () => (await import('./manual/HobManualProgramScreen')).HobManualProgramScreen,
    },
    [Screen.CookingDetail]: {
      load: async () => (await import('./detail/CookingDetailScreen')).CookingDetailScreen,
      subject: { params: { command: 'object' } },
    },
    HobsPowerManagment: { load: async () => (await import('./power/HobsPowerManagment')).HobsPowerManagment },
    HobsStatistics: { load: async () => (await import('./statistics/HobsStatistics')).HobsStatistics },
    HOBWalkthrough: { load: async () => (await import('./tutorials/HOBWalkthrough')).HOBWalkthrough },
    CookingWalkthrough: { load: async () => (await import('./recipe/CookingWalkthrough')).CookingWalkthrough },
  },
  brings: [
    dashboardBodies.with({ for: ['IH'], load: async () => (await import('./dashboard/HobDashboard')).HobDashboard }),
    walkthroughs.with({
      for: ['IH'],
      route: 'HOBWalkthrough',
      title: 'SUPPORT.FIRST_ONBOARDING_TITLE',
      description: 'IH.WALKTHROUGH.DESCRIPTION',
    }),
    maintenanceSections.with({ for: ['IH'], load: async () => (await import('./upkeep')).upkeep }),
    cardLines.with({ for: ['IH'], load: async () => (await import('./ActivityInfoIH')).ActivityInfoIH }),
  ],
};

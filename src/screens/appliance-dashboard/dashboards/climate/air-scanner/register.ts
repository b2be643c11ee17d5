/*
 * Registers the air scanner with the app: its logic, screens, dashboard body, popups and
 * walkthrough. The larger parts sit behind dynamic imports, so their code is fetched when a load
 * function is called and not when this object is created.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { firstSteps, walkthroughs } from '@/screens/content/tutorials/model/walkthroughs';
import { tabBarCompanions } from '../../../frame/model/framePoints';
import { dashboardBodies } from '../../../model/dashboardBodies';

/**
 * The slice name 'air-scanner' must equal AIR_SCANNER_STATE_KEY. Importing that constant here
 * would pull the slice in at once and undo the lazy loading.
 */
export const airScanners: Subsystem = {
  name: 'airScanners',
  subject: { activeAppliance: true },
  logic: { slices: ['air-scanner'], load: async () => (await import('./logic')).logic },
  screens: {
    [Screen.AirTracking]: { load: async () => (await import('./indoor/IndoorAirQualityScreen')).IndoorAirQuality },
    ASWalkthrough: { load: async () => (await import('./ASWalkthroughScreen')).ASWalkthrough },
  },
  brings: [
    dashboardBodies.with({
      for: ['AS'],
      load: async () => (await import('./dashboard/AirScannerDashboard')).AirScannerDashboard,
    }),
    tabBarCompanions.with({
      for: ['AS'],
      load: async () => (await import('./dashboard/ScannerPopups')).ScannerPopups,
    }),
    walkthroughs.with({
      ...firstSteps,
      for: ['AS'],
      route: 'ASWalkthrough',
      atFirstOpening: () => 'AS_Walkthrough',
    }),
  ],
};

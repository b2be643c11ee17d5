/*
 * Describes the laundry screens, their state logic and a drawer as one `Subsystem` object, without
 * importing their code up front. Screens, headers and logic sit behind dynamic imports, so a
 * module is first fetched when its `load` or `header` function is called. The slice names and the
 * action type under `on` are plain data, readable before the logic is loaded.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { ownHeaders } from '@/app/frame/headers/ownHeaders';

/**
 * Three screens pick their header from this module. The module system caches it, so repeated calls
 * evaluate it once.
 */
const headers = () => import('./garmentHeaders');
/**
 * Shared by the screens that need an active appliance in any case; `TankPassSubscription` spreads
 * it and adds its own params.
 */
const subject = { activeAppliance: true } as const;

export const laundryFeatures: Subsystem = {
  name: 'laundryFeatures',
  logic: {
    slices: ['garments', 'tankPass'],
    on: [{ type: 'notifications/START_DOSIVANT_TANK_EXHAUSTED' }],
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    ScanOrWardrobe: {
      load: async () => (await import('./wardrobe/ScanOrWardrobeScreen')).ScanOrWardrobeScreen,
      header: async () => (await headers()).scanToCare,
    },
    Wardrobe: { load: async () => (await import('./wardrobe/WardrobeScreen')).WardrobeScreen },
    GarmentLabelScan: { load: async () => (await import('./wardrobe/GarmentLabelScanScreen')).GarmentLabelScanScreen },
    LabelInventoryNewItemDetails: {
      load: async () => (await import('./wardrobe/NewGarmentScreen')).NewGarmentScreen,
      header: async () => (await headers()).garmentDetails,
    },
    GarmentDetailView: {
      // The subject below asks for an active appliance only if the route has the key
      // `activeApplianceId`. `in` tests the key and not its value, so a key that holds undefined
      // counts as well.
      load: async () => (await import('./wardrobe/GarmentScreen')).GarmentScreen,
      subject: { activeAppliance: (_, params) => 'activeApplianceId' in params, params: { id: 'string' } },
    },
    EditGarment: {
      load: async () => (await import('./wardrobe/EditGarmentScreen')).EditGarmentScreen,
      header: async () => (await headers()).editGarment,
      subject: { params: { id: 'string' } },
    },

    GuidedWashing: {
      load: async () => (await import('./suggestions/GuidedWashingScreen')).GuidedWashingScreen,
      subject,
    },
    GuidedStarCycle: {
      load: async () => (await import('./suggestions/GuidedStarCycleScreen')).GuidedStarCycleScreen,
      subject,
    },
    SnapAndWash: { load: async () => (await import('./suggestions/SnapAndWashScreen')).SnapAndWashScreen, subject },
    SnapAndDry: { load: async () => (await import('./suggestions/SnapAndDryScreen')).SnapAndDryScreen, subject },

    TankPass: {
      load: async () => (await import('./tank-pass/TankPassScreen')).TankPassScreen,
      header: async () => (await import('./tank-pass/tankPassHeader')).tankPassHeader,
      subject,
    },
    TankPassSubscription: {
      load: async () => (await import('./tank-pass/SubscriptionPageScreen')).SubscriptionPageScreen,
      subject: { ...subject, params: { salesforceId: 'string', subscriptionNumber: 'string' } },
    },
    ApplianceRedeem: {
      load: async () => (await import('./tank-pass/ApplianceRedeemScreen')).ApplianceRedeemScreen,
      subject: { params: { options: 'object' } },
    },
  },
  brings: [
    ownHeaders.with({
      for: ['LabelInventoryDrawer'],
      load: async () => (await import('./wardrobe/components/LabelInventoryDrawer')).LabelInventoryDrawer,
    }),
  ],
};

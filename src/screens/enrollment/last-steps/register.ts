/*
 * Registers the pages that can follow the success page. Screens and headers are imported inside
 * functions, so their code is loaded when one is called and not with this registration.
 */
import type { Subsystem } from '@/app/core/Subsystem';

/**
 * Shared by the two pages about the warranty; the download page has its own.
 */
const header = async () => (await import('../enrollmentHeaders')).appliancePaired;

/** Optional steps after the cloud has confirmed an appliance. */
export const enrollmentLastSteps: Subsystem = {
  name: 'enrollmentLastSteps',
  screens: {
    EppDownloadTimer: {
      load: async () => (await import('./EppDownloadTimerScreen')).EppDownloadTimerScreen,
      header: async () => (await import('../enrollmentHeaders')).addApplianceAlone,
    },
    ExtendedWarranty: { load: async () => (await import('./ExtendedWarrantyScreen')).ExtendedWarrantyScreen, header },
    AppliancePurchaseDate: {
      load: async () => (await import('./AppliancePurchaseDateScreen')).AppliancePurchaseDateScreen,
      header,
    },
  },
};

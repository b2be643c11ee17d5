/*
 * Declares the maintenance subsystem: its slice, the two actions it adds to `openToNotices`, and
 * its screens. Logic and screens are imported dynamically, so their code loads when `load` is
 * called.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { openToNotices } from '@/notifications/openToNotices';

/**
 * Shared by three route names, which therefore show the same component.
 */
const page = {
  load: async () => (await import('./MaintenanceScreen')).MaintenanceScreen,
} as const;

export const maintenance: Subsystem = {
  name: 'maintenance',
  subject: { activeAppliance: true },
  logic: { slices: ['maintenance'], load: async () => (await import('./logic')).logic },
  brings: [openToNotices.with('maintenance/SET_CHECKUP_REQUIRED', 'maintenance/RESET_CLEANING_COUNTER_MAINTENANCE')],
  screens: {
    Maintenance: page,
    MaintenanceAP: page,
    MaintenanceCVC: page,
    SmartCheckUp: { load: async () => (await import('./check-up/SmartCheckUpScreen')).SmartCheckUpScreen },
  },
};

/*
 * Declares what small kitchen appliances add to the app: three screens, dashboard bodies by
 * appliance type, a companion for the tab bar and a slot in the main view. Screens, dashboards and
 * the companion come through dynamic imports, so their modules are requested only when `load` is
 * called. `InfusionReminder` is imported directly instead, and puts off loading its own larger
 * part.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { mainViewSlots } from '@/session/delayed/slots';
import { tabBarCompanions } from '../../../frame/model/framePoints';
import { dashboardBodies } from '../../../model/dashboardBodies';
import { InfusionReminder } from '../infusion/InfusionReminder';

/** Kettles, blenders and air fryers, and the programs of these and of toaster ovens. */
export const smallKitchen: Subsystem = {
  name: 'smallKitchen',
  subject: { activeAppliance: true },
  screens: {
    [Screen.KsdaProgramList]: {
      load: async () => (await import('../programs/KsdaProgramListScreen')).KsdaProgramListScreen,
    },
    [Screen.KsdaProgramDetails]: {
      load: async () => (await import('../programs/KsdaProgramDetailsScreen')).KsdaProgramDetailsScreen,
      subject: { params: { selectedProgram: 'object' } },
    },
    [Screen.InfusionTimerScreen]: {
      load: async () => (await import('../infusion/InfusionTimerScreen')).InfusionTimerScreen,
    },
  },
  brings: [
    dashboardBodies.with({
      for: ['KT', 'BL'],
      load: async () => (await import('./SmallApplianceDashboard')).SmallApplianceDashboard,
    }),
    dashboardBodies.with({ for: ['AF'], load: async () => (await import('./AirFryerDashboard')).AirFryerDashboard }),
    tabBarCompanions.with({
      for: ['KT', 'BL'],
      // Registered for the same types as the dashboard above, but it draws nothing while the
      // active appliance has no infusion timer.
      load: async () => (await import('../infusion/InfusionTimerReminder')).InfusionTimerCompanion,
    }),
    mainViewSlots.with({ InfusionReminder }),
  ],
};

/*
 * Registers one screen under two route names, so both lead to the same place; the screen and its
 * header are imported only when their loaders are called.
 */
import { Screen } from '@/app/core/Screen';
import type { ScreenEntry, Subsystem } from '@/app/core/Subsystem';

const screen: ScreenEntry = {
  load: async () => (await import('./DelayedStartScreen')).DelayedStartScreen,
  header: async () => (await import('@/screens/appliance-dashboard/dashboards/laundry/laundryHeaders')).scheduleCycle,
};

export const delayedStart: Subsystem = {
  name: 'delayedStart',
  subject: { activeAppliance: true },
  screens: { [Screen.NewScheduleProgram]: screen, ScheduleCycle: screen },
};

/*
 * Translates the reset of one maintenance counter into the Redux actions for it, which the caller
 * has to dispatch. The counter's name decides between the maintenance slice and the notifications
 * slice, and for the latter the appliance type decides how many actions there are.
 */
import type { Action } from '@reduxjs/toolkit';
import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import type { Appliance } from '@/appliances/model/Appliance';
import { isDW } from '@/appliances/model/ApplianceType';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';

const { resetCounterDW, clearFilterCleaningCount } = notificationsSlice.actions;

/** Filter, spray arms and drawer have requests of their own; every other counter is reset by its name. */
export function resetActions(
  { macAddress, applianceTypeName }: Pick<Appliance, 'macAddress' | 'applianceTypeName'>,
  counterName: CounterName,
): Action[] {
  const isSprayArms = counterName === 'sprayArmsCleaning';
  const isDrawer = counterName === 'drawerCleaning';
  if (!isSprayArms && !isDrawer && counterName !== 'filterCleaning') {
    return [maintenanceSlice.actions.startResetCounterCleaningManteinance({ applianceId: macAddress, counterName })];
  }
  // For `filterCleaning`, a dishwasher yields `resetCounterDW` followed by
  // `clearFilterCleaningCount`, while another appliance yields just the second.
  return [
    ...(isDW(applianceTypeName)
      ? [resetCounterDW({ macAddress, counterType: isSprayArms ? 'sprayArmsCleaning' : 'filterCleaning' })]
      : []),
    isDrawer ? resetCounterDW({ macAddress, counterType: 'drawerCleaning' }) : clearFilterCleaningCount(macAddress),
  ];
}

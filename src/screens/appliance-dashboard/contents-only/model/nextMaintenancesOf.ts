/*
 * Joins each care section with its counter and sorts the pairs by what remains. Days and uses are
 * compared as plain numbers, so 2 uses go before 3 days.
 */
import { counterOf, type ApplianceMaintenance } from '@/appliances/maintenance/model/ApplianceMaintenance';
import type { MaintenanceSection } from '@/screens/support/maintenance/model/MaintenanceSection';

/** The care that the cloud counts down, the most urgent first. */
export const nextMaintenancesOf = (
  sections: readonly MaintenanceSection[],
  maintenanceInfo: Partial<ApplianceMaintenance> | null | undefined,
) =>
  sections
    .flatMap((care) => {
      if (care.kind !== 'care') return [];
      const counter = counterOf(maintenanceInfo, care.counter);
      // Care without a counter is dropped, but care with 0 remaining stays.
      return counter ? [{ care, remaining: counter.remaining }] : [];
    })
    .sort((one, other) => one.remaining - other.remaining);

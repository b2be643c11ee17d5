/*
 * Picks the instructions that fit a care task and wraps them in a function, so nothing opens until
 * it is called. The counter is handed on to the help screen with a tutorial.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { Appliance } from '@/appliances/model/Appliance';
import type { Care } from './model/MaintenanceSection';
import { navigateToDiscoverOrApplianceHelp } from './navigateToDiscoverOrApplianceHelp';

/** A function that opens the instructions; undefined if there are none. */
export function helpFor(
  appliance: Omit<Appliance, 'lastShadow'>,
  { tutorial, filterCleaningName, counter }: Partial<Pick<Care, 'tutorial' | 'filterCleaningName' | 'counter'>>,
) {
  // Comes first, so a filter name wins over a tutorial when a task has both.
  if (filterCleaningName) return () => navigateToDiscoverOrApplianceHelp(appliance, filterCleaningName);
  if (tutorial)
    return () =>
      NavigationService.navigate(Screen.ApplianceHelp, {
        tutorial,
        applianceId: appliance.macAddress,
        category: 'maintenance',
        counter,
      });
  return undefined;
}

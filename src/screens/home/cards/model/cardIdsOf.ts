import type { Appliance } from '@/appliances/model/Appliance';
import { isSP } from '@/appliances/model/ApplianceType';
import { groupAirConditioner, isAirConditionerFilter, isGroupEntry } from './groupAirConditioner';

export const ALL_PROBES = 'group#SP';
export const ADD_APPLIANCE = 'addAppliance';

/**
 * The ids of the cards for these appliances: a MAC address, or the name of a card for several appliances. The air
 * conditioners' card is included even if they are all pinned and so not in `listed`, as it leads to their groups.
 */
export function cardIdsOf(listed: readonly Appliance[], all: readonly Appliance[], canAdd: boolean): string[] {
  const units = all.filter(isAirConditionerFilter);
  const ungrouped = units.length > 1 ? [...new Set([...listed, ...units])] : listed;
  const foldsProbes = listed.filter(({ applianceTypeName }) => isSP(applianceTypeName)).length > 1;
  const ids = groupAirConditioner(ungrouped).map((entry) => {
    if (isGroupEntry(entry)) return entry.SK;
    return foldsProbes && isSP(entry.applianceTypeName) ? ALL_PROBES : entry.macAddress;
  });
  // Not on an empty home, which shows its own page for adding an appliance.
  return [...new Set(ids), ...(canAdd && all.length > 0 ? [ADD_APPLIANCE] : [])];
}

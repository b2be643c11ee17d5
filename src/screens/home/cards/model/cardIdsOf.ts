import type { Appliance } from '@/appliances/model/Appliance';
import { isSP } from '@/appliances/model/ApplianceType';
import { groupAirConditioner, isAirConditionerFilter, isGroupEntry } from './groupAirConditioner';

export const ALL_PROBES = 'group#SP';
export const ADD_APPLIANCE = 'addAppliance';

interface Offer {
  /** There is a page that lists the probes, so one card can stand for all. */
  groupsProbes: boolean;
  canAdd: boolean;
}

/**
 * The cards for the listed appliances: an address each, or the name of a card that stands for no single one. The air
 * conditioners' card is there also when some of them are pinned, and so not listed: it's the way to their groups.
 */
export function cardIdsOf(listed: readonly Appliance[], all: readonly Appliance[], offer: Offer): string[] {
  const units = all.filter(isAirConditionerFilter);
  const ungrouped = units.length > 1 ? [...new Set([...listed, ...units])] : listed;
  const foldsProbes =
    offer.groupsProbes && listed.filter(({ applianceTypeName }) => isSP(applianceTypeName)).length > 1;
  const ids = groupAirConditioner(ungrouped).map((entry) => {
    if (isGroupEntry(entry)) return entry.SK;
    return foldsProbes && isSP(entry.applianceTypeName) ? ALL_PROBES : entry.macAddress;
  });
  // An empty home has a page of its own that offers to add one.
  return [...new Set(ids), ...(offer.canAdd && all.length > 0 ? [ADD_APPLIANCE] : [])];
}

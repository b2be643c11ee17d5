import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { ApplianceGroup, isAC } from '@/appliances/model/ApplianceType';

/** An entry in a list of appliances that represents several air conditioners. */
export interface GroupEntry extends Pick<Appliance, 'PK' | 'enrollmentDate' | 'brand' | 'connectionStatus'> {
  isGroup: true;
  SK: string;
  applianceTypeName: typeof ApplianceGroup.AC_GROUP;
  applianceGroupNumber: number;
  /** The id of a group that the person has created, or the MAC addresses if all air conditioners are one entry. */
  macAddress: string | readonly string[];
  appliances?: readonly string[];
  nickName: string;
}

export type GridEntry = Appliance | GroupEntry;

export const ALL_AIR_CONDITIONERS = `group#${ApplianceGroup.AC_GROUP}`;

export const isGroupEntry = (entry: GridEntry): entry is GroupEntry => 'isGroup' in entry;
export const isAirConditionerFilter = ({ applianceTypeName }: Appliance) => isAC(applianceTypeName);
export const isNotAirConditionerFilter = (appliance: Appliance) => !isAirConditionerFilter(appliance);

/** If there are groups, returns only them. Otherwise merges two or more air conditioners into one entry at the end. */
export function groupAirConditioner(
  appliances: readonly Appliance[],
  groups: readonly ApplianceGroupRecord[] = [],
): readonly GridEntry[] {
  const units = appliances.filter(isAirConditionerFilter);
  if (units.length < 2 && groups.length === 0) return appliances;

  const [first] = units;
  const isConnected = units.some(({ connectionStatus }) => connectionStatus?.category === 'CONNECTED');
  const common = {
    isGroup: true,
    applianceTypeName: ApplianceGroup.AC_GROUP,
    enrollmentDate: first?.enrollmentDate,
    brand: first?.brand,
    connectionStatus: { category: isConnected ? 'CONNECTED' : 'DISCONNECTED' },
  } as const;

  if (groups.length > 0) {
    return groups.map((group, place) => ({
      ...common,
      SK: `${ALL_AIR_CONDITIONERS}#${place}`,
      applianceGroupNumber: group.appliances.length,
      appliances: group.appliances,
      macAddress: group.id,
      nickName: group.name,
    }));
  }
  const all: GroupEntry = {
    ...common,
    PK: first?.PK,
    SK: ALL_AIR_CONDITIONERS,
    applianceGroupNumber: units.length,
    macAddress: units.map(({ macAddress }) => macAddress),
    nickName: translate('AC.DASHBOARD.HOME_GROUP_TITLE'),
  };
  return [...appliances.filter(isNotAirConditionerFilter), all];
}

import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { typeToFullTypeName } from '@/appliances/model/applianceNames';
import { ApplianceCommandStatus } from './GroupStatus';

/** The minimum for creating a group. An existing group may have fewer. */
export const FEWEST_MEMBERS = 2;

export const isSelectedAcGroup = (key: string, lists: Readonly<Record<string, readonly unknown[] | undefined>>) =>
  !!lists[key]?.length;

/** All groups that the unit is in. */
export const isApplianceInGroup = (macAddress: string, groups: readonly ApplianceGroupRecord[]) =>
  groups.filter(({ appliances }) => appliances.includes(macAddress));

/** False while the person's id is unknown. */
export const isOwnedBy = ({ PK }: Pick<Appliance, 'PK'>, identityId: string | null | undefined) =>
  !!identityId && !!PK?.includes(identityId);

/** Units without a name get a number, which is their position in the list. */
export const unitTitle = ({ nickName, applianceTypeName }: Appliance, place: number) =>
  nickName?.trim() || `${typeToFullTypeName(applianceTypeName)} ${place + 1}`;

/** "Group 3" if there are two others, or the next free number. */
export function proposedGroupName(groups: readonly ApplianceGroupRecord[]) {
  const nameOf = (place: number) => translate('AC.GROUP_CREATION.PROPOSED_NAME', { number: groups.length + place + 1 });
  const free = groups.map((_, place) => nameOf(place)).find((name) => !groups.some((group) => group.name === name));
  return free ?? nameOf(groups.length);
}

/** The cloud's record of one member. Its key contains the member's MAC address. */
export interface MemberEntry {
  PK?: string;
  status?: string;
}

function commandStatusOf(entries: readonly MemberEntry[] | undefined, macAddress: string) {
  const entry = entries?.find(({ PK }) => PK?.includes(macAddress));
  const known = Object.values(ApplianceCommandStatus).find((status) => status === entry?.status);
  return entry && (known ?? ApplianceCommandStatus.INACTIVE);
}

/** The appliances in these records, each with whether it follows the group. */
export const getWorkingAppliances = (
  entries: readonly MemberEntry[] | undefined,
  appliances: Readonly<Record<string, Pick<Appliance, 'nickName'>>>,
) =>
  Object.entries(appliances).flatMap(([macAddress, { nickName: name = '' }]) => {
    const status = commandStatusOf(entries, macAddress);
    return status ? [{ macAddress, name, status }] : [];
  });

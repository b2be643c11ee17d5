import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { typeToFullTypeName } from '@/appliances/model/applianceNames';
import { ApplianceCommandStatus } from './GroupStatus';

/** So many units it takes to make a group. One that shrinks afterwards stays until it's empty. */
export const FEWEST_MEMBERS = 2;

export const isSelectedAcGroup = (key: string, lists: Readonly<Record<string, readonly unknown[] | undefined>>) =>
  !!lists[key]?.length;

/** All groups that the unit is in. */
export const isApplianceInGroup = (macAddress: string, groups: readonly ApplianceGroupRecord[]) =>
  groups.filter(({ appliances }) => appliances.includes(macAddress));

/** Nobody owns anything while it isn't known who they are. */
export const isOwnedBy = ({ PK }: Pick<Appliance, 'PK'>, identityId: string | null | undefined) =>
  !!identityId && !!PK?.includes(identityId);

/** Units without a name are told apart by their place in the list. */
export const unitTitle = ({ nickName, applianceTypeName }: Appliance, place: number) =>
  nickName?.trim() || `${typeToFullTypeName(applianceTypeName)} ${place + 1}`;

/** "Group 3" beside two others, or the next number that is free. */
export function proposedGroupName(groups: readonly ApplianceGroupRecord[]) {
  const nameOf = (place: number) => translate('AC.GROUP_CREATION.PROPOSED_NAME', { number: groups.length + place + 1 });
  const free = groups.map((_, place) => nameOf(place)).find((name) => !groups.some((group) => group.name === name));
  return free ?? nameOf(groups.length);
}

/** What the cloud says of one member. Its key contains the member's MAC address. */
export interface MemberEntry {
  PK?: string;
  status?: string;
}

function commandStatusOf(entries: readonly MemberEntry[] | undefined, macAddress: string) {
  const entry = entries?.find(({ PK }) => PK?.includes(macAddress));
  const known = Object.values(ApplianceCommandStatus).find((status) => status === entry?.status);
  return entry && (known ?? ApplianceCommandStatus.INACTIVE);
}

/** The appliances that an entry names, and whether each works in the group. */
export const getWorkingAppliances = (
  entries: readonly MemberEntry[] | undefined,
  appliances: Readonly<Record<string, Pick<Appliance, 'nickName'>>>,
) =>
  Object.entries(appliances).flatMap(([macAddress, { nickName: name = '' }]) => {
    const status = commandStatusOf(entries, macAddress);
    return status ? [{ macAddress, name, status }] : [];
  });

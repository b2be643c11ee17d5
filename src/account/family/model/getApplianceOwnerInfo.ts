import type { GroupMember, SharingGroup } from '@/account/model/SharingGroup';
import type { Appliance } from '@/appliances/model/Appliance';

/** Who of the family owns an appliance; nothing when it's nobody of them. */
export function getApplianceOwnerInfo(
  appliance: Pick<Appliance, 'PK'> | undefined,
  group: SharingGroup | null | undefined,
): GroupMember | undefined {
  const users = new Map((group?.users ?? []).map((user) => [user.id, user]));
  return appliance?.PK ? users.get(appliance.PK.replace('user#', '')) : undefined;
}

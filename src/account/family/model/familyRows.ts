import type { UserInfo } from '@/account/model/AuthData';
import type { GroupMember, SharingGroup } from '@/account/model/SharingGroup';
import { translate } from '@/app/core/translate';

/** Somebody who belongs to the family, or wants to. */
export interface FamilyPerson {
  userGroupId: string;
  name: string;
  email: string;
}

export interface MemberRow extends FamilyPerson {
  isCurrentUser: boolean;
  isOwner: boolean;
}

/** Who shares with nobody yet. There's no family that they could leave, so they have no id in one. */
export const aloneRow = ({ fullName, email }: UserInfo): MemberRow => ({
  userGroupId: '',
  name: fullName || email,
  email,
  isCurrentUser: true,
  isOwner: true,
});

const personOf = ({ userGroupId, id, name, email }: GroupMember): FamilyPerson => ({
  userGroupId: userGroupId ?? id,
  name: name || email,
  email,
});

const withStatus = (group: SharingGroup | null, status: GroupMember['status']) =>
  (group?.users ?? []).filter((user) => user.status === status);

/** The signed-in person. */
type Me = Pick<UserInfo, 'cognitoIdentityId' | 'email'> | null | undefined;

/** The person's own record. Their address may be written with other capitals than at the sign-in. */
export function ownRecord(group: SharingGroup | null, me: Me): GroupMember | undefined {
  const users = group?.users ?? [];
  const address = me?.email.toLowerCase();
  return (
    users.find(({ id }) => !!id && id === me?.cognitoIdentityId) ??
    users.find(({ email }) => !!email && email.toLowerCase() === address)
  );
}

/** Who belongs to the family. */
export function memberRows(group: SharingGroup | null, me: Me): MemberRow[] {
  const own = ownRecord(group, me);
  return withStatus(group, 'MEMBER').map((user) => ({
    ...personOf(user),
    isCurrentUser: user === own,
    isOwner: user.isOwner,
  }));
}

/** The people who want to join. Only the owner decides on them, so nobody else sees them. */
export const requestRows = (group: SharingGroup | null, me: Me): FamilyPerson[] =>
  ownRecord(group, me)?.isOwner ? withStatus(group, 'PENDING').map(personOf) : [];

/** The person's own request to join a family, which its owner hasn't answered yet. */
export interface OwnRequest {
  userGroupId: string;
  ownerName: string;
}

export function ownRequest(group: SharingGroup | null, me: Me): OwnRequest | undefined {
  const own = ownRecord(group, me);
  if (own?.status !== 'PENDING') return undefined;
  // Who only wants to join may not get to know the family's people.
  const owner = group?.users.find(({ isOwner }) => isOwner);
  return {
    userGroupId: personOf(own).userGroupId,
    ownerName: owner ? personOf(owner).name : translate('MULTI_ACCOUNT.THE_OWNER'),
  };
}

export type RowAction = 'chooseOwner' | 'leave' | 'ownerStays' | 'remove';

/** The action at the end of a member's row. */
export function rowAction({ isCurrentUser, isOwner }: MemberRow, memberCount: number): RowAction {
  if (isCurrentUser) return isOwner && memberCount > 1 ? 'chooseOwner' : 'leave';
  return isOwner ? 'ownerStays' : 'remove';
}

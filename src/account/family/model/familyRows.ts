import type { GroupMember, SharingGroup } from '@/account/model/SharingGroup';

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

const personOf = ({ userGroupId, id, name, email }: GroupMember): FamilyPerson => ({
  userGroupId: userGroupId ?? id,
  name: name || email,
  email,
});

const withStatus = (group: SharingGroup | null, status: GroupMember['status']) =>
  (group?.users ?? []).filter((user) => user.status === status);

/** Who belongs to the family. */
export const memberRows = (group: SharingGroup | null, ownEmail: string | undefined): MemberRow[] =>
  withStatus(group, 'MEMBER').map((user) => ({
    ...personOf(user),
    isCurrentUser: user.email === ownEmail,
    isOwner: user.isOwner,
  }));

/** The people who want to join. */
export const requestRows = (group: SharingGroup | null): FamilyPerson[] => withStatus(group, 'PENDING').map(personOf);

/** The owner whose confirmation is pending. */
export const awaitedOwner = (group: SharingGroup | null, ownEmail: string | undefined): FamilyPerson | undefined => {
  const isWaiting = withStatus(group, 'PENDING').some(({ email }) => email === ownEmail);
  const owner = isWaiting && group?.users.find(({ isOwner }) => isOwner);
  return owner ? personOf(owner) : undefined;
};

export type RowAction = 'chooseOwner' | 'leave' | 'ownerStays' | 'remove';

/** The action at the end of a member's row. */
export function rowAction({ isCurrentUser, isOwner }: MemberRow, memberCount: number): RowAction {
  if (isCurrentUser) return isOwner && memberCount > 1 ? 'chooseOwner' : 'leave';
  return isOwner ? 'ownerStays' : 'remove';
}

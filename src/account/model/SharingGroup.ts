import type { InvitationStatus, MemberStatus } from '../family/model/sharingStatuses';

/** Who shares appliances with whom. */
export interface SharingGroup {
  id: string;
  /** With the people who want to join. A person whose request is pending only gets the owner and themselves. */
  users: readonly GroupMember[];
}

export interface GroupMember {
  /** The identity that the appliances of this person are filed under. */
  id: string;
  email: string;
  name?: string;
  status: MemberStatus;
  isOwner: boolean;
  /** The id by which the owner accepts or removes a member. */
  userGroupId?: string;
}

export interface SharingInvitation {
  /** Stands in the invitation's link and QR code. */
  code: string;
  /** Who invites. */
  from?: { name: string; email: string };
  status?: InvitationStatus;
  /** ISO 8601. */
  expiresAt?: string;
}

/** Whether people in a country can share appliances. */
export interface SharingConfiguration {
  id: string;
  groupExperience: boolean;
  invitation: boolean;
}

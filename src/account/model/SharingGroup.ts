/** Who shares appliances with whom. */
export interface SharingGroup {
  id: string;
  users: readonly GroupMember[];
}

export interface GroupMember {
  /** The identity that the appliances of this person are filed under. */
  id: string;
  email: string;
  status: 'MEMBER' | 'PENDING';
  isOwner: boolean;
  /** By which the owner takes somebody out. */
  userGroupId?: string;
}

export interface SharingInvitation {
  /** Stands in the invitation's link and QR code. */
  code: string;
  link: string;
  status?: string;
  /** ISO 8601. */
  expiresAt?: string;
}

/** Whether people in a country can share appliances. */
export interface SharingConfiguration {
  id: string;
  groupExperience: boolean;
  invitation: boolean;
}

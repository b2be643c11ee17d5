/** Why the cloud refuses something about a family: the `code` of its `error`. */
export const SharingRefusal = {
  INVITATION_NOT_FOUND: 'INVITATION_NOT_FOUND',
  INVITATION_EXPIRED: 'INVITATION_EXPIRED',
  INVITATION_USED: 'INVITATION_USED',
  /** One's own, or one into the family that one belongs to. */
  INVITATION_NOT_FOR_YOU: 'INVITATION_NOT_FOR_YOU',
  /** Who shares appliances with others leaves them first. */
  ALREADY_IN_FAMILY: 'ALREADY_IN_FAMILY',
  /** An owner who leaves others behind has to name the next one. */
  OWNER_NEEDED: 'OWNER_NEEDED',
  /** The person has left meanwhile, or has taken their request back. */
  NOT_IN_FAMILY: 'NOT_IN_FAMILY',
  ONLY_OWNER: 'ONLY_OWNER',
} as const;
export type SharingRefusal = keyof typeof SharingRefusal;

/** What one can say to an invitation, or to somebody who wants to join. */
export const RequestStatus = {
  ACCEPTED: 'ACCEPTED',
  CONFIRMED: 'CONFIRMED',
  DECLINED: 'DECLINED',
  REJECTED: 'REJECTED',
  DELETE: 'DELETE',
} as const;
export type RequestStatus = keyof typeof RequestStatus;

export const MemberStatus = { MEMBER: 'MEMBER', PENDING: 'PENDING' } as const;
export type MemberStatus = keyof typeof MemberStatus;

/** Who is invited accepts or declines; then the owner confirms or rejects. */
export const InvitationStatus = {
  ACCEPTED: 'ACCEPTED',
  REJECTED: 'REJECTED',
  DECLINED: 'DECLINED',
  CONFIRMED: 'CONFIRMED',
  EXPIRED: 'EXPIRED',
} as const;
export type InvitationStatus = keyof typeof InvitationStatus;

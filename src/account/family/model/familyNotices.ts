/** What the cloud tells the people of a family as soon as it happens. */
export const FamilyNotice = {
  /** To the owner: somebody wants to join. */
  NEW_ACCESS_REQUEST: 'MULTI_ACCOUNT_NEW_ACCESS_REQUEST',
  /** To who wanted to join. */
  ACCESS_REQUEST_DECLINED: 'MULTI_ACCOUNT_ACCESS_REQUEST_DECLINED',
  NEW_USER_JOINED: 'MULTI_ACCOUNT_NEW_USER_JOINED',
  NEW_OWNER: 'MULTI_ACCOUNT_NEW_OWNER',
  GROUP_CHANGE: 'MULTI_ACCOUNT_GROUP_CHANGE',
} as const;
export type FamilyNotice = (typeof FamilyNotice)[keyof typeof FamilyNotice];

export const isFamilyNotice = (category: string | undefined): category is FamilyNotice =>
  Object.values<string | undefined>(FamilyNotice).includes(category);

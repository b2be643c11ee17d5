/** The messages that the cloud pushes to the members of a family. */
export const FamilyNotice = {
  /** To the owner: somebody wants to join. */
  NEW_ACCESS_REQUEST: 'MULTI_ACCOUNT_NEW_ACCESS_REQUEST',
  /** To who wanted to join. */
  ACCESS_REQUEST_DECLINED: 'MULTI_ACCOUNT_ACCESS_REQUEST_DECLINED',
  NEW_USER_JOINED: 'MULTI_ACCOUNT_NEW_USER_JOINED',
  NEW_OWNER: 'MULTI_ACCOUNT_NEW_OWNER',
  GROUP_CHANGE: 'MULTI_ACCOUNT_GROUP_CHANGE',
  REMOVED_APPLIANCE: 'MULTI_ACCOUNT_REMOVED_APPLIANCE',
  /** Sharing has ended in the person's country. */
  FUNCTIONALITY_NOT_AVAILABLE: 'MULTI_ACCOUNT_FUNCTIONALITY_NOT_AVAILABLE',
} as const;
export type FamilyNotice = (typeof FamilyNotice)[keyof typeof FamilyNotice];

export const isFamilyNotice = (category: string | undefined): category is FamilyNotice =>
  Object.values<string | undefined>(FamilyNotice).includes(category);

const is = (notice: FamilyNotice) => (type: string | undefined) => type === notice;

export const isMultiAccountNewAccessRequest = is(FamilyNotice.NEW_ACCESS_REQUEST);
export const isMultiAccountNewAccessRequestDeclined = is(FamilyNotice.ACCESS_REQUEST_DECLINED);
export const isMultiAccountNewUserConfirmedJoinNotification = is(FamilyNotice.NEW_USER_JOINED);
export const isMultiAccountNewOwnerNotification = is(FamilyNotice.NEW_OWNER);
export const isMultiAccountGroupChangeNotification = is(FamilyNotice.GROUP_CHANGE);
export const isMultiAccountRemovedAppliance = is(FamilyNotice.REMOVED_APPLIANCE);
export const isMultiAccountFunctionalityNotAvailable = is(FamilyNotice.FUNCTIONALITY_NOT_AVAILABLE);

/** Whether the list of appliances may have changed after this message. */
export const changesAppliances = (type: string | undefined) =>
  [
    isMultiAccountNewOwnerNotification,
    isMultiAccountGroupChangeNotification,
    isMultiAccountNewUserConfirmedJoinNotification,
    isMultiAccountRemovedAppliance,
    isMultiAccountNewAccessRequestDeclined,
  ].some((fits) => fits(type));

/*
 * Maps changes in a family to the texts of their notices, one table for the other members and one
 * for the person concerned. The second has titles only, and only for two changes. Both are
 * partial, so a lookup can give undefined.
 */
import { FamilyNotice } from '@/notifications/model/familyNotices';
import type { Notice } from '@/notifications/model/Notice';

/**
 * Spread into the news that should open the family screen; entries without it define no confirm
 * button.
 */
const toFamily = {
  confirmLabel: 'NOTICES.FAMILY.OPEN',
  confirmAction: { type: 'IN_APP_SCREEN', screen: 'FamilySharing' },
};

/** What the others read when a family changes. */
export const familyNews: { [Type in FamilyNotice]?: Partial<Notice> } = {
  [FamilyNotice.NEW_ACCESS_REQUEST]: {
    title: 'NOTICES.FAMILY.ASKS_TITLE',
    message: 'NOTICES.FAMILY.ASKS',
    ...toFamily,
  },
  [FamilyNotice.ACCESS_REQUEST_DECLINED]: {
    title: 'NOTICES.FAMILY.DECLINED_TITLE',
    message: 'NOTICES.FAMILY.DECLINED',
  },
  [FamilyNotice.NEW_USER_JOINED]: {
    title: 'NOTICES.FAMILY.JOINED_TITLE',
    message: 'NOTICES.FAMILY.JOINED',
  },
  [FamilyNotice.NEW_OWNER]: {
    title: 'NOTICES.FAMILY.OWNER_TITLE',
    message: 'NOTICES.FAMILY.OWNER',
    ...toFamily,
  },
  [FamilyNotice.GROUP_CHANGE]: {
    title: 'NOTICES.FAMILY.CHANGED_TITLE',
    message: 'NOTICES.FAMILY.CHANGED',
  },
};

/** The same for the person whom it's about. */
export const ownNews: { [Type in FamilyNotice]?: Partial<Notice> } = {
  [FamilyNotice.NEW_USER_JOINED]: { title: 'NOTICES.FAMILY.JOINED_YOU_TITLE' },
  [FamilyNotice.NEW_OWNER]: { title: 'NOTICES.FAMILY.OWNER_YOU_TITLE' },
};

import { NotificationIds, type NotificationId } from '@/notifications/model/NotificationIds';

const ids = NotificationIds.MULTIACCOUNT_ID;

interface OutcomeToast {
  textKey: string;
  /** Under which the text knows the person's name. The maker's own texts do so, too: one has a capital letter. */
  variable?: 'user' | 'User';
  /** What the person themselves reads. */
  ownTextKey?: string;
}

/** What is said when something about the family has, or hasn't, worked. */
export const outcomeToasts: Partial<Record<NotificationId, OutcomeToast>> = {
  [ids.INVITATION_REQUEST_CONFIRMED]: { textKey: 'MULTI_ACCOUNT.INVITATION_REQUEST_CONFIRMED', variable: 'user' },
  [ids.INVITATION_REQUEST_REJECTED]: { textKey: 'MULTI_ACCOUNT.INVITATION_REQUEST_REJECTED', variable: 'User' },
  [ids.REMOVE_USER_FROM_GROUP_SUCCESS]: {
    textKey: 'MULTI_ACCOUNT.REMOVE_USER_FROM_GROUP_SUCCESS',
    variable: 'user',
    ownTextKey: 'MULTI_ACCOUNT.LEFT_GROUP',
  },
  [ids.REMOVE_USER_FROM_GROUP_ERROR]: { textKey: 'MULTI_ACCOUNT.REMOVE_USER_FROM_GROUP_ERROR' },
  /** A request to join couldn't be answered, or taken back. */
  [NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG]: { textKey: 'MULTI_ACCOUNT.ANSWER_FAILED' },
};

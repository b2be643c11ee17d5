/*
 * Turns a press on a member's row into the step that fits it. `rowAction` decides from the row and
 * the number of members; the result is a change of screen, a toast, or a popup whose confirmation
 * hands the row to `useRemoval`.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { rowAction, type MemberRow } from './model/familyRows';
import { useRemoval } from './useRemoval';

const { REMOVE_USER_FROM_GROUP, MEMBER_REMOVE_OWNER } = NotificationIds.MULTIACCOUNT_ID;

/** The action of a member's row: leaving, or removing the member. Both need a confirmation. */
export function useMemberPress(memberCount: number) {
  const { immersivePopupV2, toastMessageV2, closeNotificationsByTypeId } = useNotification();
  const { remove } = useRemoval();

  // The popup keeps the member it was opened for, so the confirmation acts on the row that was
  // pressed. Cancelling and closing send nothing.
  const ask = (member: MemberRow, title: string, description: string, label: string) => {
    const close = () => closeNotificationsByTypeId(REMOVE_USER_FROM_GROUP);
    immersivePopupV2(REMOVE_USER_FROM_GROUP, {
      contents: [{ title, description }],
      primaryButton: {
        variant: 'dangerPrimary',
        label,
        onPress() {
          // The popup goes before the request is sent and doesn't wait for it; `remove` shows
          // success or failure in a toast of its own.
          close();
          void remove(member);
        },
      },
      secondaryButton: {
        variant: 'secondary',
        label: translate('MULTI_ACCOUNT.INVITATION_REQUEST_MODAL_CANCEL'),
        onPress: close,
      },
      onCloseHandler: close,
    });
  };

  return (member: MemberRow) => {
    const { name } = member;
    switch (rowAction(member, memberCount)) {
      case 'chooseOwner':
        // Nothing is removed here: the next owner, which `remove` accepts as newOwnerId, has to be
        // chosen first.
        return NavigationService.navigate(Screen.OwnerChoice);
      case 'leave':
        // This case and 'remove' differ only in their texts. Both end in the same `remove` call,
        // which looks at isCurrentUser to tell leaving from removing.
        return ask(
          member,
          translate('MULTI_ACCOUNT.LEAVE_THE_GROUP_MODAL_TITLE', { name }),
          translate('MULTI_ACCOUNT.LEAVE_THE_GROUP_MODAL_DESCRIPTION'),
          translate('MULTI_ACCOUNT.LEAVE'),
        );
      case 'remove':
        return ask(
          member,
          translate('MULTI_ACCOUNT.ARE_YOU_SURE_TO_REMOVE_MODAL_TITLE', { user: name }),
          translate('MULTI_ACCOUNT.ARE_YOU_SURE_TO_REMOVE_MODAL_DESCRIPTION', { user: name }),
          translate('GLOBALS.GENERAL.REMOVE'),
        );
      case 'ownerStays':
        return toastMessageV2(MEMBER_REMOVE_OWNER, {
          text: translate('MULTI_ACCOUNT.OWNER_CANNOT_BE_REMOVED'),
          icon: { name: 'icon.cross.info' },
        });
    }
  };
}

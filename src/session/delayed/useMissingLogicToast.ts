/*
 * Turns the session's mark for dropped actions into one toast: the mark is taken down first, and
 * the toast is pushed unless one with the same id is already there.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useWhen } from '@/app/core/useWhen';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { sessionSlice } from '@/app/frame/state/sessionSlice';

const id = NotificationIds.GENERAL_ID.SOMETHING_WENT_WRONG;

/** Shows a toast when an action was dropped because the code that handles it couldn't be loaded. */
export function useMissingLogicToast() {
  const hasDropped = useAppSelector(sessionSlice.selectors.hasDroppedActions);
  const notification = useNotification();
  const dispatch = useAppDispatch();

  useWhen(hasDropped, () => {
    // This comes before the check below, so the mark is taken down even when no toast follows, and
    // a later drop can raise it again.
    dispatch(sessionSlice.actions.setDroppedActions(false));
    if (notification.isAlreadyPushed(id)) return;
    notification.toastMessage(id, { message: translate('APP.PART_NOT_LOADED'), icon: 'exclamation-circle' });
  });
}

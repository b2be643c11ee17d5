/*
 * Connects the draft's changed flag to the leave guard and shows the guard's question as a popup,
 * whose primary button carries on with leaving.
 */
import { useRef } from 'react';
import { useLeaveGuard } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';

const id = NotificationIds.COOL_ID.AC_SCENARY_NOT_SAVE;

/** Asks for confirmation before unsaved changes to a scenario are lost. Call the returned function after saving. */
export function useAskBeforeLeaving(isChanged: boolean) {
  const { immersivePopup, isAlreadyPushed } = usePageNotification();
  // A ref and not a state, because the guard must see the new value at once: the caller navigates
  // right after saving, before another render.
  const isSaved = useRef(false);
  const ask = (onPressPrimaryButton: () => void) => {
    // A repeated attempt to leave does not stack a second popup.
    if (isAlreadyPushed(id)) return;
    immersivePopup(id, {
      title: translate('AC.CYCLE_DETAILS.POPUP_EXIT_TITLE'),
      description: translate('AC.CYCLE_DETAILS.POPUP_EXIT_DESCRIPTION'),
      primaryButtonText: translate('GLOBALS.GENERAL.YES_QUIT'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      onPressPrimaryButton,
    });
  };
  useLeaveGuard(isChanged, ask, { isOver: () => isSaved.current });
  return () => void (isSaved.current = true);
}

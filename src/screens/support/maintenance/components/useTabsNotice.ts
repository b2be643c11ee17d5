/*
 * Opens an explanation when the calling component mounts, unless storage says it was dismissed for
 * good. The read is asynchronous, so the popup waits for it; the primary button writes the
 * checkbox back for the next visit.
 */
import { useEffect, useEffectEvent } from 'react';
import { personalValue } from '@/account/session/personalStorage';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';

const { MAINTENANCE_MODAL_FIRST_TIME } = NotificationIds.WASH_ID;

const isNoticeSeen = personalValue<boolean>('maintenance.tabsNoticeSeen');
const log = (error: unknown) => logger.warn('[maintenance] the storage failed', error);

/** Explains the tab counter at each visit, until the person chooses "Don't show this again". */
export function useTabsNotice() {
  const { immersivePopup, isAlreadyPushed } = useNotification();

  // As an effect event it sees the current notification functions, though the effect below runs
  // once and doesn't list them.
  const show = useEffectEvent(() => {
    if (isAlreadyPushed(MAINTENANCE_MODAL_FIRST_TIME)) return;
    immersivePopup(MAINTENANCE_MODAL_FIRST_TIME, {
      title: translate('WASHING_CMD&CTRL.MAINTENANCE_TABS_COUNTER.MODAL_FIRST_TIME_TITLE'),
      description: translate('WASHING_CMD&CTRL.MAINTENANCE_TABS_COUNTER.MODAL_FIRST_TIME_SUBTITLE'),
      primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT_2'),
      isCloseButtonVisible: true,
      hasCheckboxButton: true,
      checkBoxValue: true,
      // Stores the checkbox as it stands: true ends the notices, false lets them come back.
      // Closing has no handler here, so it stores nothing.
      onPressPrimaryButton: (isChecked) => void isNoticeSeen.set(isChecked).catch(log),
    });
  });

  useEffect(() => {
    // The read can finish after the person has left, and the popup would then open over another
    // screen. A failed read is logged and shows nothing.
    let left = false;
    isNoticeSeen.get().then((isSeen) => isSeen || left || show(), log);
    return () => {
      left = true;
    };
  }, []);
}

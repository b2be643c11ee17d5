/*
 * Puts a confirmation popup in front of a save: the caller passes the save as a callback, and it
 * runs once the popup has been confirmed.
 */
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { usePageNotification } from '@/notifications/usePageNotification';

const id = NotificationIds.COOL_ID.AC_SCHEDULED_PROGRAMS_CONFLICT_IMMERSIVE;

/** Asks before saving a schedule that overlaps another. Closing the popup cancels. */
export function useSchedulingConflict() {
  const { show, isAlreadyPushed } = usePageNotification();

  async function ask() {
    // The buttons don't return an answer, so the primary one sets this flag and any other way out
    // leaves it false. It is read after the awaited show has finished.
    let isConfirmed = false;
    await show({
      id,
      notificationTypes: 'immersivePopupV2',
      props: {
        illustrationName: 'DANGER',
        contents: [
          {
            title: translate('AC.PROGRAM_SCHEDULE.MODAL_CONFLICT_TITLE'),
            description: translate('AC.PROGRAM_SCHEDULE.MODAL_CONFLICT_DESCRIPTION'),
          },
        ],
        primaryButton: { label: translate('GLOBALS.GENERAL.YES_CONFIRM'), onPress: () => void (isConfirmed = true) },
        secondaryButton: { label: translate('REF.PROACTIVE_TEMPERATURE_MY_HABITS_TEMPERATURE.CANCEL'), onPress() {} },
      },
    });
    return isConfirmed;
  }

  return {
    openSchedulingConflictModal: (onConfirm: () => void) => {
      // While the popup is already up, a further call is dropped together with its callback, so a
      // double press can't save twice.
      if (!isAlreadyPushed(id)) void ask().then((isConfirmed) => isConfirmed && onConfirm());
    },
  };
}

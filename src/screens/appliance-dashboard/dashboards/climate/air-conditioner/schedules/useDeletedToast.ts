import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { programTitle } from '@/scheduling/forms/model/stepValues';
import type { SchedulingInfo } from '@/scheduling/model/schedulingInfo';

const id = NotificationIds.COOL_ID.AC_SCHEDULED_PROGRAMS_SUCCESS_TOAST;

/** Shows a toast after a schedule was deleted. It stays while the form closes and the list opens. */
export function useDeletedToast() {
  const { toastMessage, isAlreadyPushed } = useNotification();
  return ({ programName, favouriteName }: SchedulingInfo) => {
    if (!programName || isAlreadyPushed(id)) return;
    const program_name = programTitle(programName, favouriteName);
    toastMessage(id, {
      message: translate('AC.SCHEDULED_PROGRAM.TOAST_DELETE_SCHEDULED_SUCCESS_TEXT', { program_name }),
      buttonCloseText: translate('GLOBALS.GENERAL.GOT_IT'),
    });
  };
}

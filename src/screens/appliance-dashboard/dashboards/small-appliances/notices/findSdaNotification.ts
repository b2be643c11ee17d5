import { errorRow } from '@/notifications/manager/findCoreNotification';
import { hideNotice, popupFrom, type NoticeRows } from '@/notifications/manager/noticePopup';
import type { NoticeFinderInput } from '@/notifications/noticeFinders';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';

interface SdaInput extends NoticeFinderInput {
  KSDAErrorsWithoutCheckbox: (status: string, applianceType?: string) => boolean;
}

const rows: NoticeRows = {
  END_PROGRAM: { picture: 'notice-tea', title: 'NOTICES.SDA.DONE_TITLE', hideBy: hideNotice },
  INFUSION_TIMER: {
    picture: 'notice-tea',
    title: 'NOTICES.SDA.INFUSION_TITLE',
    onEnd: ({ activeNotification: { macAddress = '' }, dispatch }) =>
      void dispatch(notificationsSlice.actions.deleteNotificationInfusionTimerKettle(macAddress)),
  },
};

/** Kettles, toasters, blenders, fryers and air purifiers. */
export function findSdaNotification(given: SdaInput) {
  const { activeNotification, appliance, KSDAErrorsWithoutCheckbox } = given;
  const isAlwaysTold = KSDAErrorsWithoutCheckbox(activeNotification.type, appliance?.applianceTypeName);
  return popupFrom({ ...rows, ERROR: { ...errorRow, hideBy: isAlwaysTold ? undefined : hideNotice } }, given);
}

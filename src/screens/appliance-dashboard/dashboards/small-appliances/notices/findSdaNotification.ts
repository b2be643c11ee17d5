import { isKT } from '@/appliances/model/ApplianceType';
import { errorRow, toAppliance } from '@/notifications/manager/findCoreNotification';
import { hideNotice, popupFrom, type NoticeRow, type NoticeRows } from '@/notifications/manager/noticePopup';
import { hiddenNameOf } from '@/notifications/model/hiddenNotices';
import type { NoticeFinderInput } from '@/notifications/noticeFinders';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';

interface SdaInput extends NoticeFinderInput {
  KSDAErrorsWithoutCheckbox: (status: string, applianceType?: string) => boolean;
  setAromaDiffuserParams: (macAddress?: string) => void;
}

const rows: NoticeRows = {
  INFUSION_TIMER: {
    picture: 'notice-tea',
    title: 'NOTICES.SDA.INFUSION_TITLE',
    onEnd: ({ activeNotification: { macAddress = '' }, dispatch }) =>
      void dispatch(notificationsSlice.actions.deleteNotificationInfusionTimerKettle(macAddress)),
  },
};

/** The dashboard then shows whether the purifier has accepted the command. */
const sanitisingRow = ({ setAromaDiffuserParams }: SdaInput): NoticeRow => ({
  picture: 'notice-care',
  title: 'NOTICES.SDA.SANITISING_TITLE',
  message: 'NOTICES.SDA.SANITISING_MESSAGE',
  confirmLabel: 'NOTICES.SDA.SANITISING_CONFIRM',
  cancelLabel: 'GLOBALS.GENERAL.WILL_DO_LATER',
  onConfirm(given) {
    setAromaDiffuserParams(given.activeNotification.macAddress);
    toAppliance.onConfirm?.(given);
  },
});

/** Kettles, toasters, blenders, fryers and air purifiers. */
export function findSdaNotification(given: SdaInput) {
  const { activeNotification, appliance, KSDAErrorsWithoutCheckbox } = given;
  const isAlwaysTold = KSDAErrorsWithoutCheckbox(activeNotification.type, appliance?.applianceTypeName);
  // Only the faults that were in sight: another one may have been reported since.
  const hideFaults = () => popupsSlice.actions.hidePopup(hiddenNameOf(activeNotification, appliance));
  return popupFrom(
    {
      ...rows,
      END_PROGRAM: {
        picture: isKT(appliance?.applianceTypeName) ? 'notice-tea' : 'notice-cooked',
        title: 'NOTICES.SDA.DONE_TITLE',
        hideBy: hideNotice,
      },
      SANITISING_REMINDER: sanitisingRow(given),
      ERROR: { ...errorRow, hideBy: isAlwaysTold ? undefined : hideFaults },
    },
    given,
  );
}

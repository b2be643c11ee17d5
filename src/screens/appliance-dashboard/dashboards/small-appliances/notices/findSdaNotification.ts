/*
 * Turns a small appliance's active notification into the content of its popup. Fixed rows and two
 * rows that depend on the appliance are merged into one table on each call, which goes to
 * popupFrom with the same input. Dispatches sit in callbacks, so building the table changes no
 * state.
 */
import { isKT } from '@/appliances/model/ApplianceType';
import { openDashboard } from '@/notifications/actions/openDashboard';
import { openPage } from '@/notifications/actions/openPage';
import { errorRow } from '@/notifications/manager/findCoreNotification';
import { hideNotice, popupFrom, type NoticeRows } from '@/notifications/manager/noticePopup';
import { hiddenNameOf } from '@/notifications/model/hiddenNotices';
import type { NoticeFinderInput } from '@/notifications/noticeFinders';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { popupsSlice } from '@/notifications/state/popupsSlice';

interface SdaInput extends NoticeFinderInput {
  KSDAErrorsWithoutCheckbox: (status: string, applianceType?: string) => boolean;
}

const rows: NoticeRows = {
  INFUSION_TIMER: {
    picture: 'notice-tea',
    title: 'NOTICES.SDA.INFUSION_TITLE',
    onEnd: ({ activeNotification: { macAddress = '' }, dispatch }) =>
      void dispatch(notificationsSlice.actions.deleteNotificationInfusionTimerKettle(macAddress)),
  },
  SANITISING_REMINDER: {
    picture: 'notice-care',
    title: 'NOTICES.SDA.SANITISING_TITLE',
    message: 'NOTICES.SDA.SANITISING_MESSAGE',
    confirmLabel: 'AP.Q_BREVIA.SANITISE_NOW',
    cancelLabel: 'GLOBALS.GENERAL.WILL_DO_LATER',
    // The whole household gets this: the page asks whether the room is empty.
    onConfirm({ activeNotification, dispatch }) {
      // The dashboard comes first: if openDashboard returns a falsy value, the command page isn't
      // opened either.
      if (!openDashboard(activeNotification)) return;
      const params = { activeApplianceId: activeNotification.macAddress };
      // openPage gives several actions, which are dispatched in their order.
      for (const action of openPage('ApplianceCommandPage', params)) dispatch(action);
    },
  },
};

/** Kettles, toasters, blenders, fryers and air purifiers. */
export function findSdaNotification(given: SdaInput) {
  const { activeNotification, appliance, KSDAErrorsWithoutCheckbox } = given;
  // True for an ERROR of a blender, a kettle or a toaster oven. Without an appliance the type
  // defaults to an empty text, which is in no list, so the result is false.
  const isAlwaysTold = KSDAErrorsWithoutCheckbox(activeNotification.type, appliance?.applianceTypeName);
  // Only the faults that were in sight: another one may have been reported since.
  const hideFaults = () => popupsSlice.actions.hidePopup(hiddenNameOf(activeNotification, appliance));
  // Later keys replace equal ones from the fixed rows. In the ERROR row, hideBy is set even when
  // it's undefined, so it also overrides a hideBy that errorRow may bring.
  return popupFrom(
    {
      ...rows,
      END_PROGRAM: {
        picture: isKT(appliance?.applianceTypeName) ? 'notice-tea' : 'notice-cooked',
        title: 'NOTICES.SDA.DONE_TITLE',
        hideBy: hideNotice,
      },
      ERROR: { ...errorRow, hideBy: isAlwaysTold ? undefined : hideFaults },
    },
    given,
  );
}

/*
 * Chooses how a notice is shown when its family has no answer of its own. A notice with a `uiType`
 * becomes a popup, from its row in the table or else from its own texts; one without becomes a
 * toast. The rows hold defaults and extra button actions, which `noticePopup` merges with the
 * notice.
 */
import { isFamilyNotice } from '../model/familyNotices';
import { timeOf } from '@/app/core/timeOf';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { isWC } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { systemSettings } from '@/platform/settings/systemSettings';
import { utilsSlice } from '@/services/state/utilsSlice';
import { openDashboard } from '../actions/openDashboard';
import { NotificationTypes } from '../model/NotificationRequest';
import { noticeVariables } from '../model/noticeVariables';
import type { NoticeFinder } from '../noticeFinders';
import { noticePopup, popupFrom, type NoticeRow, type NoticeRows } from './noticePopup';

/** For notices whose button leads to their appliance. */
export const toAppliance: NoticeRow = {
  confirmLabel: 'GLOBALS.GENERAL.VIEW_APPLIANCE',
  onConfirm({ activeNotification }) {
    // `noticePopup` calls this before it dispatches `confirmNotice`, which runs the notice's own
    // action. Opening the dashboard as well would give one press two effects.
    if (!activeNotification.confirmAction) openDashboard(activeNotification);
  },
};

export const errorRow: NoticeRow = {
  ...toAppliance,
  isAlarm: true,
  title: 'NOTICES.ERROR.TITLE',
  message: 'NOTICES.ERROR.MESSAGE',
};

/**
 * An unknown date counts as 0, which puts the appliance last and keeps NaN out of the sort's
 * comparison.
 */
const addedAt = ({ enrollmentDate }: Appliance) => timeOf(enrollmentDate) || 0;

/**
 * Built once, when the module loads. If `canOpen` is false then, LOCATION_NEEDED gets no labels
 * from its row: the main button falls back to GOT_IT and there's no second text.
 */
const rows: NoticeRows = {
  ERROR: errorRow,
  ENERGY_PLAN_MISSED: {
    ...toAppliance,
    isAlarm: true,
    title: 'NOTICES.ENERGY_PLAN_MISSED.TITLE',
    message: 'NOTICES.ENERGY_PLAN_MISSED.MESSAGE',
  },
  LOCATION_NEEDED: {
    title: 'NOTICES.LOCATION_NEEDED.TITLE',
    message: 'NOTICES.LOCATION_NEEDED.MESSAGE',
    ...(systemSettings.canOpen && {
      confirmLabel: 'GLOBALS.GENERAL.GO_TO_MY_SETTINGS',
      cancelLabel: 'NOTICES.NO_THANKS',
      onConfirm: ({ dispatch }) => void dispatch(utilsSlice.actions.openSettings()),
    }),
  },
  MAINTENANCE_DUE: { ...toAppliance, picture: 'notice-care' },
  VWC_ENROLLMENT_NOTIFICATION: {
    confirmLabel: 'GLOBALS.GENERAL.VIEW_APPLIANCE',
    cancelLabel: 'NOTICES.NO_THANKS',
    picture: 'notice-wine',
    title: 'NOTICES.WINE_LIST.TITLE',
    message: 'NOTICES.WINE_LIST.MESSAGE',
    // `state` dates from when the popup was built, so a cellar added while it's open isn't
    // considered.
    onConfirm({ state }) {
      const appliances = Object.values(appliancesSlice.selectors.getAppliances(state));
      const cellars = appliances.filter(({ applianceTypeName }) => isWC(applianceTypeName));
      // Newest first: of the dates 2020, 2026 and 2025 the one of 2026 is taken. `filter` has made
      // a new array, so sorting in place doesn't touch the store.
      const [newest] = cellars.sort((one, other) => addedAt(other) - addedAt(one));
      openDashboard({ macAddress: newest?.macAddress });
    },
    // Runs however the user answers, so that the completed action named like the notice's type is
    // removed even after a refusal.
    onEnd: ({ activeNotification: { type }, dispatch }) =>
      void dispatch(utilsSlice.actions.removeCompletedActions({ actions: [type] })),
  },
};

/** The finder for notices that are the same for all families, and for those that no family handles. */
export const findCoreNotification: NoticeFinder = (given) => {
  const { activeNotification: notice, applianceName } = given;
  // A toast has a single text, so the title steps in for a missing message.
  const { type, uiType, title, message = title } = notice;
  // This branch always returns: a notice with a `uiType` but without any text gives undefined and
  // never turns into a toast.
  if (uiType)
    return popupFrom(rows, given) ?? noticePopup(given, isFamilyNotice(type) ? { picture: 'notice-family' } : {});
  if (!message) return undefined;
  return {
    id: '',
    category: type,
    notificationTypes: NotificationTypes.ToastMessageV2,
    props: {
      text: translate(message, noticeVariables(notice, applianceName)),
      icon: { name: 'icon.cross.notifications' },
    },
  };
};

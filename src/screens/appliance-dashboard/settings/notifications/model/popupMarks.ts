import { isWashing } from '@/appliances/model/ApplianceType';
import { members } from '@/appliances/model/phases/members';
import type { NotificationSettings } from '@/notifications/model/notificationRecords';
import { NotificationIds } from '@/notifications/model/NotificationIds';

export const EnumNotificationSettings = members('APPLIANCE_OPERATIONS', 'WARNING');
export type EnumNotificationSettings = keyof typeof EnumNotificationSettings;

/** The keys under which "Don't show this again" is stored for the questions about laundry programs. */
export const WashPopupSettings = {
  STOP: 'WashStopModal',
  SCHEDULE: 'WashScheduleModal',
  NOT_SAVE: 'WashNotSaveModal',
  REMOVE_FAVORITE: 'WashRemoveFavoriteModal',
  ADD_FAVORITE: NotificationIds.WASH_ID.WASH_PROGRAM_DETAIL_CREATE_FAVORITE,
} as const;

export const WINE_HOW_TO_SCAN_POPUP = 'CloseVWCModalHowToScan';

const { STOP, SCHEDULE, NOT_SAVE, REMOVE_FAVORITE, ADD_FAVORITE } = WashPopupSettings;
const { WASH_ID } = NotificationIds;

/** The questions on the way to a start. */
const startQuestions = [
  WASH_ID.BAD_WEATHER_MODAL,
  WASH_ID.PROGRAM_CYCLE_DETAIL_IMMERSIVE_START,
  WASH_ID.START_ECO_DELAY,
  WASH_ID.START_NIGHT_DAY,
  WASH_ID.START_SILENT_CYCLE,
  WASH_ID.START_TUMBLING,
  'CloseActivateOpenDoor',
  'CloseStainWarning',
];

export const operationPopupsOf = (type: string) => [
  ...(isWashing(type) ? [STOP, SCHEDULE, NOT_SAVE] : []),
  REMOVE_FAVORITE,
  ADD_FAVORITE,
  ...(isWashing(type) ? startQuestions : []),
];

/** The state before the switch is changed. */
interface Circumstances {
  applianceTypeName: string;
  areOperationsOn: boolean;
  /** As stored. Until somebody changes them there are none, and warnings are shown as on. */
  notificationsSettings: NotificationSettings | undefined;
  areWarningsOn: boolean;
  /** The appliance's own notices that were hidden. */
  hiddenNotices: readonly string[];
  disableRemind: (popup: string) => void;
  enableRemind: (popup: string) => void;
}

/** When a notification switch changes, also updates "Don't show this again" for the related popups. */
export function mirrorIntoPopups(kind: EnumNotificationSettings, given: Circumstances) {
  const { applianceTypeName, areOperationsOn, notificationsSettings, areWarningsOn, hiddenNotices } = given;
  const { disableRemind, enableRemind } = given;
  const mark = (wasOn: boolean | undefined, popup: string) => (wasOn ? disableRemind(popup) : enableRemind(popup));
  if (kind === EnumNotificationSettings.APPLIANCE_OPERATIONS)
    for (const popup of operationPopupsOf(applianceTypeName)) mark(areOperationsOn, popup);
  else {
    if (applianceTypeName === 'WC') mark(notificationsSettings?.warnings, WINE_HOW_TO_SCAN_POPUP);
    if (!areWarningsOn) hiddenNotices.forEach(enableRemind);
  }
}

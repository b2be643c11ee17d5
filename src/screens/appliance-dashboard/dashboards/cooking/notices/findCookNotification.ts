/*
 * Turns the notices of cooking appliances into popups. A table holds a row of picture, text keys
 * and callbacks for each notice type, and popupFrom combines the matching row with the notice.
 * Only the end of a hob zone takes a detour: if finishedZoneText can name the zone, its text
 * replaces the row's general message.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { toAppliance } from '@/notifications/manager/findCoreNotification';
import { popupFrom, type NoticeRow, type NoticeRows } from '@/notifications/manager/noticePopup';
import { OVEN_MODAL_TYPE, type OvenModalType } from '@/notifications/model/modalTypes';
import { NoticeType } from '@/notifications/model/NoticeType';
import type { NoticeFinder } from '@/notifications/noticeFinders';
import { setOvenModal } from '@/notifications/state/modalsSlice';
import { finishedZoneText } from './finishedZone';

const cooked: NoticeRow = { picture: 'notice-cooked', title: 'NOTICES.COOK.DONE_TITLE', message: 'NOTICES.COOK.DONE' };

const dischargeRow = (flag: OvenModalType, title: string, message: string): NoticeRow => ({
  picture: 'notice-oven-water',
  title,
  message,
  // Resets the flag of the same modal type that the row belongs to, so each discharge notice
  // clears only its own. The void drops what dispatch returns.
  onEnd: ({ dispatch }) => void dispatch(setOvenModal({ type: flag, isVisible: false })),
});

/**
 * Spread order matters in these rows: the fields of cooked win over those of toAppliance, and the
 * hob's row then replaces just the message of cooked.
 */
const rows: NoticeRows = {
  END_CYCLE_COOKING: { ...toAppliance, ...cooked },
  END_CYCLE_CLASSIC_IH: { ...cooked, message: 'NOTICES.COOK.ZONE_DONE' },
  END_PREHEATING: { picture: 'notice-oven-heat', title: 'NOTICES.COOK.HOT_TITLE', message: 'NOTICES.COOK.HOT' },
  WATER_DISCHARGE_IN_PROGRESS: dischargeRow(
    OVEN_MODAL_TYPE.WATER_DISCHARGE_IN_PROGRESS,
    'NOTICES.COOK.DRAINING_TITLE',
    'NOTICES.COOK.DRAINING',
  ),
  WATER_DISCHARGE_FINISHED: dischargeRow(
    OVEN_MODAL_TYPE.WATER_DISCHARGE_FINISHED,
    'NOTICES.COOK.DRAINED_TITLE',
    'NOTICES.COOK.DRAINED',
  ),
  NEW_SEASONAL_RECIPES: {
    picture: 'notice-cooked',
    title: 'IH.RECIPES.NEW_SEASONAL_RECIPES_MODAL_TITLE',
    message: 'IH.RECIPES.NEW_SEASONAL_RECIPES_MODAL_DESC',
    confirmLabel: 'OV.EMPTY_STATE.GO_RECIPES',
    cancelLabel: 'NOTICES.NO_THANKS',
    // Navigation waits for the confirming button. The notice's macAddress becomes the applianceId
    // of the route.
    onConfirm: ({ activeNotification: { macAddress } }) =>
      NavigationService.navigate('NewSeasonalRecipes', { applianceId: macAddress }),
  },
};

/** Ovens, microwaves, hobs and hoods. */
export const findCookNotification: NoticeFinder = (given) => {
  const { activeNotification: notice } = given;
  const message = notice.type === NoticeType.END_CYCLE_CLASSIC_IH ? finishedZoneText(given) : undefined;
  // The message goes into a copy, so the notice in the store stays unchanged. Without one, the
  // row's own text is shown.
  return popupFrom(rows, message ? { ...given, activeNotification: { ...notice, message } } : given);
};

/*
 * Says which popup belongs to which end of a cycle, and builds the reminder shown later at home
 * from the same pictures and texts. A notice's type leads through `popupTypeOf` to a popup type,
 * and that to an entry of `endOfCyclePopups`: `END_CYCLE_DW` gives `REMOVE_DISHES` and so the
 * picture `notice-dishes`.
 */
import { translate } from '@/app/core/translate';
import { GeoFenceActionName } from '@/session/geofence/model/geofence';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { Notice } from '../../model/Notice';
import { noticePicture, type NoticePicture } from '../../model/noticePicture';
import { NoticeType } from '../../model/NoticeType';
import type { NotificationAction } from '../../model/NotificationAction';

/**
 * Serves as values and, under the same name, as the type of its keys; each key must equal its
 * value.
 */
export const EndOfCyclePopUpType = {
  REMOVE_LAUNDRY: 'REMOVE_LAUNDRY',
  REMOVE_LAUNDRY_AND_DRY: 'REMOVE_LAUNDRY_AND_DRY',
  REMOVE_DISHES: 'REMOVE_DISHES',
} as const;
export type EndOfCyclePopUpType = keyof typeof EndOfCyclePopUpType;

/**
 * Shared by both laundry popups, which differ only in their picture.
 */
const laundry = {
  title: 'WASHING_CMD&CTRL.MODAL_END_CYCLE.TITLE_REMOVE_LAUNDRY',
  message: 'WASHING_CMD&CTRL.MODAL_END_CYCLE.DESCRIPTION_REMOVE_LAUNDRY',
};

export const endOfCyclePopups: Record<EndOfCyclePopUpType, { picture: NoticePicture; title: string; message: string }> =
  {
    REMOVE_LAUNDRY: { ...laundry, picture: 'notice-laundry' },
    REMOVE_LAUNDRY_AND_DRY: { ...laundry, picture: 'notice-dry-laundry' },
    REMOVE_DISHES: {
      picture: 'notice-dishes',
      title: 'WASHING_CMD&CTRL.MODAL_END_CYCLE.TITLE_REMOVE_DISHES',
      message: 'WASHING_CMD&CTRL.MODAL_END_CYCLE.DESCRIPTION_REMOVE_DISHES',
    },
  };

/**
 * Being listed here also makes a type eligible for a reminder at home, since `isWantedAtHome` asks
 * `popupTypeOf`. The keys are plain strings, so a notice of whatever type can be looked up.
 */
const popupTypes = new Map<string, EndOfCyclePopUpType>([
  [NoticeType.END_CYCLE, 'REMOVE_LAUNDRY'],
  [NoticeType.END_CYCLE_TAMBLO_VIRE_TUMBLING, 'REMOVE_LAUNDRY'],
  [NoticeType.END_CYCLE_WASH_AND_DRY, 'REMOVE_LAUNDRY_AND_DRY'],
  [NoticeType.END_CYCLE_ASK_TUMBLING, 'REMOVE_LAUNDRY_AND_DRY'],
  [NoticeType.END_CYCLE_SYNC_WMTD, 'REMOVE_LAUNDRY_AND_DRY'],
  [NoticeType.END_CYCLE_DW, 'REMOVE_DISHES'],
]);

/** Nothing for a notice that isn't about the end of a cycle. */
export const popupTypeOf = ({ type }: Notice) => popupTypes.get(type);

/**
 * Pairs the action with whether its popup is to be opened; `openPopUp` is passed through as given.
 */
export interface EndOfCycleAction {
  openPopUp: boolean;
  action: NotificationAction;
}

/** The reminder to unload, in the form of a notice's action. */
export function isEndOfCyclePopupContent(
  openPopUp: boolean,
  popupType: EndOfCyclePopUpType | undefined,
  { macAddress }: Notice,
  assets: Assets | undefined,
  applianceName: string,
): EndOfCycleAction | undefined {
  // Lets callers pass the result of `popupTypeOf` unchecked: no popup type, no reminder.
  if (!popupType) return undefined;
  const { picture, title, message } = endOfCyclePopups[popupType];
  // The texts are translated here, so the action carries finished sentences in the language of
  // this moment, with the appliance's name filled in.
  return {
    openPopUp,
    action: {
      type: 'REDUX_ACTION',
      actionName: GeoFenceActionName.OPEN_POPUP,
      macAddress,
      popupInfo: {
        asset: noticePicture(picture, assets),
        title: translate(title, { applianceName }),
        description: translate(message, { applianceName }),
        primaryButton: translate('GLOBALS.GENERAL.DONE'),
        checkbox: true,
      },
      actionData: { payload: null },
    },
  };
}

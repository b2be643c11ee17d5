/*
 * Defines which popups an oven's dashboard can show, in two lists: one about steam and water, one
 * about the camera and the jolly function. Each entry pairs a condition with a content builder,
 * and both receive the same facts, which the caller supplies together with callbacks such as
 * drain. The texts and buttons come from two shared builders, except for the camera's popup.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { cleaningProgramData } from '@/screens/support/maintenance/model/cleaningProgramData';
import type { DashboardPopup } from '../../../model/DashboardPopup';

const { COOK_ID } = NotificationIds;

/**
 * One name leads to the picture and both texts: "TANK" gives "oven-popup-TANK" and the keys under
 * "OVEN_DASHBOARD.POPUP.TANK". A new name therefore needs an entry in the pictures and in the
 * translations.
 */
const said = (name: string) => ({
  imageUri: packagedAddress(`oven-popup-${name}`),
  title: translate(`OVEN_DASHBOARD.POPUP.${name}.TITLE`),
  description: translate(`OVEN_DASHBOARD.POPUP.${name}.MESSAGE`),
});
const onlyTold = (name: string) => ({
  ...said(name),
  primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT'),
  noSecondaryButton: true,
});
/**
 * Besides the title and message, the name needs a CONFIRM text, which onlyTold doesn't use.
 */
const offer = (name: string, onPressPrimaryButton: () => void) => ({
  ...said(name),
  primaryButtonText: translate(`OVEN_DASHBOARD.POPUP.${name}.CONFIRM`),
  secondaryButtonText: translate('GLOBALS.GENERAL.ILL_DO_IT_LATER'),
  onPressPrimaryButton,
});

interface SteamFacts {
  isTankEmpty: boolean;
  hasWaterLeft: boolean;
  needsDescaling: boolean;
  /** It can be controlled, and has no program running. */
  isReady: boolean;
  drain: () => void;
}

const openDescaling = () =>
  NavigationService.navigate(Screen.OVCleaningWalkFWalkthrough, {
    data: cleaningProgramData.descalingData,
    genericPrograms: true,
  });

export const steamPopups: readonly DashboardPopup<SteamFacts>[] = [
  { id: COOK_ID.STEAM_TANK_EMPTY, isDue: (is) => is.isTankEmpty, content: () => onlyTold('TANK') },
  {
    id: COOK_ID.STEAM_WATER_LEFT,
    // The primary button starts an action on the oven, so the popup waits until the oven can be
    // controlled and is idle. The empty tank above is only reported and needs no such condition.
    isDue: (is) => is.hasWaterLeft && is.isReady,
    content: ({ drain }) => offer('DRAIN', drain),
  },
  {
    id: COOK_ID.STEAM_DESCALING,
    isDue: (is) => is.needsDescaling && is.isReady,
    isOnce: true,
    content: () => offer('DESCALE', openDescaling),
  },
];

interface OvenFacts {
  hasCameraFault: boolean;
  isJollySaved: boolean;
  hasJollyFailed: boolean;
  forgetJollyChange: () => void;
}

export const ovenPopups: readonly DashboardPopup<OvenFacts>[] = [
  {
    id: COOK_ID.GALLERY_INTEGRATED_CAMERA_ERROR,
    isDue: (is) => is.hasCameraFault,
    // These texts are general ones from outside "OVEN_DASHBOARD.POPUP", so said can't build them;
    // only the picture follows its naming.
    content: () => ({
      imageUri: packagedAddress('oven-popup-CAMERA'),
      title: translate('HO.DASHBOARD.ERROR_ALERT_TITLE'),
      description: translate('GLOBALS.NOTIFICATIONS_LIST.CHECK_APPLIANCE_STATUS'),
      primaryButtonText: translate('GLOBALS.GENERAL.TRY_AGAIN'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      onPressPrimaryButton: () => NavigationService.navigate(Screen.IntegratedWebcam),
    }),
  },
  {
    id: COOK_ID.JOLLY_FUNCTION_SAVED,
    isDue: (is) => is.isJollySaved,
    // The caller's callback is handed over as the popup's completion handler, since onlyTold sets
    // none.
    content: (is) => ({ ...onlyTold('JOLLY_SAVED'), completeImmersivePopup: is.forgetJollyChange }),
  },
  {
    id: COOK_ID.JOLLY_FUNCTION_FAILED,
    isDue: (is) => is.hasJollyFailed,
    content: (is) => ({ ...onlyTold('JOLLY_FAILED'), completeImmersivePopup: is.forgetJollyChange }),
  },
];

/*
 * Explains on request why something doesn't work or how to do it. The connection and the error are
 * explained in a popup through the `show` callback, while pausing and the dishwasher's remote
 * control open the page 'AdditionalInformation'. The pages prefer a picture from the configured
 * assets and fall back to a packaged one, so they have a picture even before the assets are
 * loaded.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { ModelAttributes } from '@/appliances/model/ModelAttributes';
import type { NotificationProps } from '@/notifications/model/NotificationRequest';
import type { Assets } from '@/services/configuration/model/Configuration';
import {
  AdditionalInformationTypes,
  getAdditionalInformationImage,
  getAdditionalInformationTexts,
} from '../model/additionalInformation';
import { getPauseContent, PAUSE_PICTURE, unlockTheDoorContent } from '../model/pauseContent';

// Shows a requested explanation.

type Show = (popup: NotificationProps['immersivePopup']) => void;

const NO_CONNECTION = 'GENERAL_CMD&CTRL.NO_APPLIANCE_CONNECTION_MODAL';

/**
 * The main button leads to the Wi-Fi settings of the app. There is no handler for cancelling, as
 * nothing has to be undone.
 */
export function explainNoConnection(show: Show) {
  show({
    imageUri: packagedAddress('laundry-no-answer'),
    description: translate(`${NO_CONNECTION}.DESCRIPTION`),
    primaryButtonText: translate(`${NO_CONNECTION}.CONFIRM_CALL_TO_ACTION`).toLocaleUpperCase(),
    secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL').toLocaleUpperCase(),
    onPressPrimaryButton: () => NavigationService.navigate(Screen.ChangeWifiNetwork),
  });
}

export function explainError(show: Show) {
  show({
    title: translate('LAUNDRY.HELP.ERROR'),
    description: translate('WASHING_CMD&CTRL.DASHBOARD_PHASE_ERROR.DESCRIPTION'),
    primaryButtonText: translate('WASHING_CMD&CTRL.DASHBOARD_PHASE_ERROR.GOT_IT'),
    noSecondaryButton: true,
  });
}

/** Explains how to pause and open the door: specific to the series, or general. */
export function explainPause(_: Show, assets: Assets | undefined, series = '') {
  const { PAUSE } = AdditionalInformationTypes;
  const { text, image } = getPauseContent(series);
  // A series without unlocking steps, or no series at all, gives an empty list, so only the
  // general steps remain.
  const unlocking = unlockTheDoorContent(assets)[series] ?? [];
  // Unlocking comes before the general steps. Both lists hold text keys, whereas `text` is
  // displayed as it is.
  const steps = [...unlocking.map((step) => step.text), ...(getAdditionalInformationTexts(PAUSE, true) ?? [])];
  // Empty texts are dropped, so a series without a text of its own leaves no gap. For the picture
  // the most specific source wins: the first unlocking step, then the series, the general picture
  // and the packaged one.
  NavigationService.navigate('AdditionalInformation', {
    title: translate('LAUNDRY.HELP.OPEN_DOOR'),
    texts: [text, ...steps.map((step) => translate(step))].filter(Boolean),
    image:
      unlocking[0]?.image ??
      getAssetByKey(image, assets)?.assetPath ??
      getAdditionalInformationImage(PAUSE, assets, true) ??
      packagedAddress(PAUSE_PICTURE),
  });
}

/**
 * On free-standing dishwashers with a smooth panel, remote control is enabled by a Wi-Fi button, on the others by the
 * program selector.
 */
export function explainDishwasherRemoteControl(assets: Assets | undefined, model: ModelAttributes) {
  // Both conditions are needed: a 'SMOOTH' panel with another installation than 'FS' still gets
  // the explanation for the program selector. Picture and message both depend on this value, so
  // they match.
  const hasKey = model.userInterface === 'SMOOTH' && model.installation === 'FS';
  const picture = getAssetByKey(`DW.MODAL.REMOTE_CONTROL_OFF_${hasKey ? 'WIFI' : 'PROGRAMS'}`, assets)?.assetPath;
  NavigationService.navigate('AdditionalInformation', {
    title: translate('DW_DASHBOARD.MODAL_REMOTE_CONTROL.TITLE'),
    texts: [translate(`DW_DASHBOARD.MODAL_REMOTE_CONTROL.${hasKey ? 'WIFI' : 'PROGRAMS'}_OFF_MESSAGE`)],
    image: picture ?? packagedAddress('laundry-dishes-remote'),
  });
}

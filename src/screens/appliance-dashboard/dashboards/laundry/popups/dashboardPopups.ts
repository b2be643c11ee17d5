/*
 * Declares the popups that follow from the state of a laundry appliance. Each entry pairs a
 * condition, `isDue`, with `content`, which builds the texts, picture and buttons from the same
 * facts. The buttons don't change the facts directly: they dispatch actions or navigate, and a
 * popup is no longer due once the store gives different facts. Two flags in the washing slice keep
 * the check-up and the water tank from being announced again.
 */
import type { Action } from '@reduxjs/toolkit';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { problemTexts } from '@/appliances/model/commandProblems';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { noticePicture } from '@/notifications/model/noticePicture';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { DashboardPopup } from '../../../model/DashboardPopup';
import { isIdle } from '../model/runningCycle';
import { errorModalText } from '../model/smartGridTexts';
import type { ErrorTypesEnum } from '../model/vocabulary';
import type { DashboardFacts } from '../state/dashboardFacts';
import { washingSlice } from '../state/washingSlice';

/**
 * Adds to the facts from the store what the buttons and pictures need. `dispatch` is passed in
 * because the entries are plain functions and can't use hooks.
 */
export interface PopupFacts extends DashboardFacts {
  assets: Assets | undefined;
  dispatch: (action: Action) => unknown;
  /** Undefined until the appliance's check-up program is known. */
  startCheckUp?: () => void;
}

const { WASH_ID } = NotificationIds;
const { sendApplianceLastCommand, storeApplianceTimeoutError } = appliancesSlice.actions;
const { setIsWaterBoxFullAsError, storeCheckUpTold } = washingSlice.actions;
const TEXTS = 'WASHING_CMD&CTRL';

/**
 * The dishwasher's name has a key of its own, the others follow a pattern: 'TD' gives
 * GLOBALS.APPLIANCES_NAME.TD.
 */
const applianceName = (type: string) => translate(type === 'DW' ? 'DW.NAME' : `GLOBALS.APPLIANCES_NAME.${type}`);

/**
 * The order decides when several reasons apply. An appliance that is offline and has remote
 * control disabled gives 'LOST_CONNECTION', as remote control can't help without a connection. The
 * phase ERROR counts only if neither of the others applies.
 */
function smartGridErrorOf({ isOffline, phase, remoteControlDisabled }: DashboardFacts): ErrorTypesEnum | undefined {
  if (isOffline || phase === 'NOTCONNECTED') return 'LOST_CONNECTION';
  if (remoteControlDisabled) return 'RC_OFF';
  return phase === 'ERROR' ? 'ERROR' : undefined;
}

export const dashboardPopups: readonly DashboardPopup<PopupFacts>[] = [
  {
    id: WASH_ID.APPLIANCE_TIMEOUT_ERROR,
    // Any stored problem makes the popup due; `content` finds the matching texts for it.
    isDue: ({ timeoutError }) => !!timeoutError,
    // `isDue` already requires a `timeoutError`, so the default only matters if `content` is
    // called without one.
    content({ timeoutError = 'COMMAND_NOT_RECEIVED', failedCommand, macAddress, assets, dispatch }) {
      const { title, description, confirmText, cancelText } = problemTexts(timeoutError, failedCommand);
      // Storing the address without an error clears the problem. Otherwise `isDue` would remain
      // true after the popup was closed.
      const clear = () => dispatch(storeApplianceTimeoutError({ macAddress }));
      return {
        imageUri: getAssetByKey('GENERAL.TRIANGLE_ALERT', assets)?.assetPath ?? packagedAddress('laundry-no-answer'),
        title: translate(title),
        description: translate(description),
        primaryButtonText: translate(confirmText),
        secondaryButtonText: translate(cancelText),
        // Repeats the last command of this appliance, so only the address is needed.
        onPressPrimaryButton: () => dispatch(sendApplianceLastCommand(macAddress)),
        // That ends this problem itself, and may store the next one.
        ignoreCompleteOnPrimaryPress: true,
        onPressSecondaryButton: clear,
        completeImmersivePopup: clear,
      };
    },
  },
  {
    id: WASH_ID.DRY_DASHBOARD_CHECK_UP_REQUIRED_IMMERSIVE,
    // The check-up can only be offered if it can start right away: its program is known, remote
    // control is enabled and no cycle is running. Without the check of `startCheckUp` the main
    // button would have no handler.
    isDue: (is) =>
      is.isCheckUpRequired && !is.isCheckUpTold && !!is.startCheckUp && !is.remoteControlDisabled && isIdle(is.phase),
    isOnce: true,
    content({ macAddress, applianceType, assets, startCheckUp, dispatch }) {
      // After it was postponed, the check-up is only listed on the maintenance page, so that the popup doesn't appear
      // at every opening.
      const putOff = () => dispatch(storeCheckUpTold(macAddress));
      // The secondary button and the end of the popup share `putOff`, so closing the popup counts
      // as postponing.
      return {
        imageUri: noticePicture('notice-care', assets),
        description: translate(`${TEXTS}.MAINTENANCE.CHECKUP_REQUIRED_DESCRIPTION`, {
          applianceName: applianceName(applianceType),
        }),
        primaryButtonText: translate(`${TEXTS}.COMMANDS.START_NOW`),
        secondaryButtonText: translate('GLOBALS.GENERAL.ILL_DO_IT_LATER'),
        onPressPrimaryButton: startCheckUp,
        onPressSecondaryButton: putOff,
        completeImmersivePopup: putOff,
      };
    },
  },
  {
    id: WASH_ID.DISHWASHER_PAUSE_INFO_MODAL,
    // Only dishwashers get this hint. It has a single button and a checkbox against showing it
    // again, and needs nothing from the facts but this condition.
    isDue: ({ applianceType, phase }) => applianceType === 'DW' && phase === 'PAUSE',
    isOnce: true,
    content: () => ({
      imageUri: packagedAddress('laundry-dishes-pause'),
      title: translate(`${TEXTS}.MODAL_PAUSE.NEXT_REMEMBER`),
      description: translate(`${TEXTS}.MODAL_PAUSE.NEXT_RESUME_PROGRAM`),
      tipText: translate(`${TEXTS}.MODAL_PAUSE.NEXT_STOP_CYCLE`),
      primaryButtonText: translate(`${TEXTS}.GENERAL.GOT_IT`),
      noSecondaryButton: true,
      dontShowPopupAgainCheckboxVisible: true,
    }),
  },
  {
    id: WASH_ID.WASH_DASHBOARD_SMART_GRID_ERROR,
    // Without an activated plan the same errors don't lead to this popup.
    isDue: (facts) => facts.smartGridActivated && !!smartGridErrorOf(facts),
    content(facts) {
      // Works out the same error as `isDue`, so the fallback only satisfies the type as long as
      // the popup is due.
      const error = smartGridErrorOf(facts) ?? 'ERROR';
      const { textTitle, textSubtitle } = errorModalText(error, facts.providerName, facts.applianceType);
      // For a fault, `errorModalText` may return one key twice. A dryer in the phase ERROR then
      // gets just a title, while a dishwasher gets a title and a description.
      return {
        title: translate(textTitle),
        description: textSubtitle === textTitle ? undefined : translate(textSubtitle),
        primaryButtonText: translate('GLOBALS.GENERAL.GOT_IT'),
        noSecondaryButton: true,
      };
    },
  },
  {
    id: WASH_ID.DRY_DASHBOARD_WATER_TANK_FULL,
    // `isWaterBoxFullAsError` means that the full tank has been announced. The row WATER_TANK_FULL
    // in findWashNotification sets it too, so a notice that was already shown keeps this popup
    // from appearing.
    isDue: (is) => is.applianceType === 'TD' && is.isWaterTankFull && !is.isWaterBoxFullAsError && !is.isOffline,
    content: ({ macAddress, assets, dispatch }) => ({
      imageUri:
        getAssetByKey('GENERAL.WATER_TANK_ERROR', assets)?.assetPath ?? noticePicture('notice-water-tank', assets),
      title: translate('TD.NOTIFICATIONS_LIST.WATER_TANK_FULL_TITLE', { applianceName: applianceName('TD') }),
      description: translate('TD.NOTIFICATIONS_LIST.WATER_TANK_FULL_SUBTITLE'),
      primaryButtonText: translate('GLOBALS.GENERAL.DONE'),
      secondaryButtonText: translate('GLOBALS.GENERAL.READ_TUTORIAL'),
      isCloseButtonVisible: true,
      ignoreCompleteOnPrimaryPress: true,
      onPressSecondaryButton: openWaterTankHelp,
      completeImmersivePopup: () => dispatch(setIsWaterBoxFullAsError({ macAddress, isError: true })),
    }),
  },
];

/**
 * Opens the general troubleshooting at one error code. No appliance is passed along, unlike in the
 * filter help of findWashNotification.
 */
export function openWaterTankHelp() {
  NavigationService.navigate(Screen.ApplianceHelp, {
    tutorial: TutorialParamsApplianceHelp.TROUBLESHOOTING,
    errorCode: '01',
  });
}

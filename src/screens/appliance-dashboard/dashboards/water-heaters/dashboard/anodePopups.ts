/*
 * Defines the two anode fault popups as data: when each is due and what it says. The conditions
 * exclude each other, so at most one is due for the same facts. Both share one content builder,
 * which differs by error code.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import type { Assets } from '@/services/configuration/model/Configuration';
import type { DashboardPopup } from '../../../model/DashboardPopup';

interface AnodeFacts {
  macAddress: string;
  isConnected: boolean;
  anodeLowLevelIndicate?: string;
  anodeCommunicationStatus?: string;
  assets?: Assets;
}

const { ERROR_LOW_LEVEL_INDICATE, ERROR_COMMUNICATION_STATUS } = NotificationIds.HPWH_ID;

/**
 * Takes the error code first and the facts later, so texts and picture are looked up when the
 * content is built, not when the module loads. 'B2' leads to NOTIFICATION.ERROR_B2.DESCRIPTION and
 * is also passed to the help page. The packaged picture is used if the assets have none.
 */
const contentOf =
  (errorCode: string): DashboardPopup<AnodeFacts>['content'] =>
  ({ macAddress, assets }) => ({
    isCloseButtonVisible: true,
    noSecondaryButton: true,
    imageUri: getAssetByKey('DASHBOARD.ERROR_ALERT', assets)?.assetPath ?? packagedAddress('heater-anode'),
    title: translate('GLOBALS.APPLIANCE_STATUS.DETECTED_ERROR'),
    description: translate(`NOTIFICATION.ERROR_${errorCode}.DESCRIPTION`),
    primaryButtonText: translate('AC.DASHBOARD.TROUBLESHOOTING'),
    onPressPrimaryButton: () =>
      NavigationService.navigate(Screen.ApplianceHelp, { applianceId: macAddress, errorCode }),
  });

/** Faults of the anode that protects the tank from rust. A low level has priority over a missing signal. */
export const anodePopups: readonly DashboardPopup<AnodeFacts>[] = [
  {
    id: ERROR_LOW_LEVEL_INDICATE,
    // Reported values are strings, so the test is for '1'. A value that is missing counts as no
    // fault.
    isDue: ({ isConnected, anodeLowLevelIndicate }) => isConnected && anodeLowLevelIndicate === '1',
    isOnce: true,
    content: contentOf('B2'),
  },
  {
    id: ERROR_COMMUNICATION_STATUS,
    // With both values at '1', just the low level popup is due. With a level of '0' or none and a
    // status of '1', this one is.
    isDue: ({ isConnected, anodeLowLevelIndicate, anodeCommunicationStatus }) =>
      isConnected && anodeLowLevelIndicate !== '1' && anodeCommunicationStatus === '1',
    isOnce: true,
    content: contentOf('B1'),
  },
];

/*
 * Asks during the enrollment whether to update the firmware now or to go on. Updating opens the
 * firmware screen in its ready state, while skipping opens the step that the route names.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { EnrollmentPage } from '../../components/EnrollmentPage';
import { button } from '../../components/pageTexts';
import { openInstead } from '../../steps';
import { FirmwareUpdateState } from './model/firmwareRecords';

/**
 * Replaces this page, so going back from the update doesn't lead to the offer again.
 */
const update = () =>
  NavigationService.replace('FirmwareUpdateScreen', { statusType: FirmwareUpdateState.FIRMWARE_UPDATE_READY });

/** Offers newer firmware between two steps of the enrollment. */
export function ApplianceConnectionStatusLocalOtaUpdateScreen() {
  // A route that names no next step leads to the list of appliances when the update is skipped.
  const { navScreen = 'MyAppliances', navParams } = useKuvRoute<'ApplianceConnectionStatusLocalOtaUpdate'>().params;
  const skip = () => openInstead({ screen: navScreen, params: navParams });
  return (
    <EnrollmentPage
      title={translate('ENROLLMENT_COMMON.FIRMWARE_UPDATE.START_OTA_TITLE')}
      description={translate('ENROLLMENT_COMMON.FIRMWARE_UPDATE.START_OTA_DESC')}
      illustrationName="APPLIANCE_UPDATE"
      status="brand"
      primary={button('ENROLLMENT_COMMON.FIRMWARE_UPDATE.START_OTA_UPDATE', update)}
      ghost={button('ENROLLMENT_COMMON.FIRMWARE_UPDATE.START_OTA_SKIP', skip)}
    />
  );
}

/*
 * Introduces a firmware update and sends the person to the choice of appliance type. A flag in the
 * store marks the detour: it is set on start and cleared when this page unmounts.
 */
import { useEffect } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { utilsSlice } from '@/services/state/utilsSlice';
import { EnrollmentPage } from '../../components/EnrollmentPage';
import { button } from '../../components/pageTexts';
import { enrollmentActions } from '../../state/enrollmentSlice';

const { setFirmwareUpdate } = utilsSlice.actions;

/** While this page is in the history, the first enrollment steps lead to a firmware update instead. */
export function FirmwareUpdateInfoScreen() {
  const dispatch = useAppDispatch();
  // The effect does nothing on mount; only its cleanup matters. Without it, a later enrollment
  // would still be treated as an update.
  useEffect(() => () => void dispatch(setFirmwareUpdate(false)), [dispatch]);

  function start() {
    // Set before navigating, so that the next page already finds the flag.
    dispatch(setFirmwareUpdate(true));
    dispatch(enrollmentActions.setIsCheckingPrerequisites(false));
    NavigationService.navigate('SelectApplianceType');
  }
  return (
    <EnrollmentPage
      title={translate('ENROLLMENT_COMMON.FIRMWARE_UPDATE.INFO_TITLE')}
      description={translate('ENROLLMENT_COMMON.FIRMWARE_UPDATE.INFO_DESCRIPTION')}
      illustrationName="APPLIANCE_UPDATE"
      primary={button('GLOBALS.GENERAL.START_NOW', start)}
    />
  );
}

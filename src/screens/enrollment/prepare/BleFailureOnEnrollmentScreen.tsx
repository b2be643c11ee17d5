/*
 * Serves two failures with one page, told apart by the Bluetooth status alone: `Unsupported` means
 * that there is no Bluetooth, and any other status is treated as a refused permission. Trying
 * again runs the flow's check anew, which decides where to go next. The access point remains as an
 * alternative, if the appliance supports it.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { IS_IOS } from '@/platform/platformFlags';
import { systemSettings } from '@/platform/settings/systemSettings';
import { utilsSlice } from '@/services/state/utilsSlice';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { BleState } from '../radio/model/BleState';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { enrollmentActions as actions } from '../state/enrollmentSlice';
import { useAccessPointInstead } from './useAccessPointInstead';

/** Shown if the Bluetooth permission is missing, or the device has no Bluetooth. */
export function BleFailureOnEnrollmentScreen() {
  const dispatch = useAppDispatch();
  const isMissing = useAppSelector((state) => easyEnrollSlice.selectors.bleStatus(state) === BleState.Unsupported);
  const accessPointInstead = useAccessPointInstead();
  const toSettings = button('GLOBALS.GENERAL.GO_TO_MY_SETTINGS', () => dispatch(utilsSlice.actions.openSettings()));
  const texts = pageTexts(isMissing ? 'ENROLLMENT_COMMON.BLE_MISSING' : 'ENROLLMENT_COMMON.BLE_REFUSED');
  // Android's settings don't call this permission Bluetooth.
  if (!isMissing && !IS_IOS) texts.description = translate('ENROLLMENT_COMMON.BLE_REFUSED.ON_ANDROID');
  // The settings are offered only if the app can open them and Bluetooth exists, because no
  // setting can help a phone without it.
  return (
    <EnrollmentPage
      {...texts}
      illustrationName="BLUETOOTH"
      status="danger"
      stage="search"
      primary={button('GLOBALS.GENERAL.TRY_AGAIN', () => dispatch(actions.disambiguationFlowAfterCheck()))}
      secondary={systemSettings.canOpen && !isMissing ? toSettings : undefined}
      ghost={accessPointInstead}
    />
  );
}

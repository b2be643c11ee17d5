/*
 * Hands whatever the scanner reads to `take`, which stores the credentials and then lets
 * `credentialsProblem` decide how to go on. The credentials form opens in both cases. With usable
 * credentials, the check for the local update page is dispatched on top of that, so the person
 * needn't confirm the form.
 */
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { CodeScanner } from '../components/CodeScanner';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { Tips } from '../components/Tips';
import type { WifiCredentials } from '../model/enrollmentRecords';
import { credentialsProblem, readWifiQrCode } from '../model/networks';
import { enrollmentActions as actions } from '../state/enrollmentSlice';
import { otaSlice } from '../state/otaSlice';
import { handOverStep } from '../steps';

/** Reads the Wi-Fi credentials from a QR code on a router or another phone. */
export function WifiQrCodeScanningScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();

  function take(credentials: WifiCredentials) {
    dispatch(actions.saveCredentialsWifi(credentials));
    // Invalid credentials are opened in the form, to be corrected there.
    const isUsable = !credentialsProblem(credentials);
    dispatch(actions.setRequiredCredentialsFlow(!isUsable));
    NavigationService.navigate('WifiCredentials', { wifiName: undefined });
    // The state is read here, after the dispatches above, so that the step is worked out from the
    // credentials just scanned. A value selected during the last render would still be the one
    // from before the scan.
    if (isUsable) dispatch(otaSlice.actions.checkLocalOtaPage(handOverStep(store.getState())));
  }

  return (
    <EnrollmentPage title={translate('ENROLLMENT_COMMON.WIFI_QR.TITLE')} stage="network">
      <CodeScanner texts="ENROLLMENT_COMMON.WIFI_QR.SCANNER" read={readWifiQrCode} onRead={take} />
      <Tips keys={['ENROLLMENT_COMMON.WIFI_QR.ON_ROUTER', 'ENROLLMENT_COMMON.WIFI_QR.ON_PHONE']} />
    </EnrollmentPage>
  );
}

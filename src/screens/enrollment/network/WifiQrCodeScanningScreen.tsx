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

/** Takes name and password of the home network from the code that a router or another phone shows. */
export function WifiQrCodeScanningScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();

  function take(credentials: WifiCredentials) {
    dispatch(actions.saveCredentialsWifi(credentials));
    // What an appliance can't be given is mended in the form.
    const isUsable = !credentialsProblem(credentials);
    dispatch(actions.setRequiredCredentialsFlow(!isUsable));
    NavigationService.navigate('WifiCredentials', { wifiName: undefined });
    if (isUsable) dispatch(otaSlice.actions.checkLocalOtaPage(handOverStep(store.getState())));
  }

  return (
    <EnrollmentPage title={translate('ENROLLMENT_COMMON.WIFI_QR.TITLE')} stage="network">
      <CodeScanner texts="ENROLLMENT_COMMON.WIFI_QR.SCANNER" read={readWifiQrCode} onRead={take} />
      <Tips keys={['ENROLLMENT_COMMON.WIFI_QR.ON_ROUTER', 'ENROLLMENT_COMMON.WIFI_QR.ON_PHONE']} />
    </EnrollmentPage>
  );
}

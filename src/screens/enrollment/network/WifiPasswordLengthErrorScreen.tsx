/*
 * Tells the person that the Wi-Fi password has an unacceptable length. Trying again replaces this
 * page with the credentials form instead of stacking the form on top, so going back from there
 * doesn't lead to the error again.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button } from '../components/pageTexts';

export const WifiPasswordLengthErrorScreen = () => (
  <EnrollmentPage
    title={translate('ENROLLMENT_COMMON.HOME_WIFI_CREDENTIALS.ERROR_PASSWORD_LENGTH_TITLE')}
    description={translate('ENROLLMENT_COMMON.HOME_WIFI_CREDENTIALS.ERROR_PASSWORD_LENGTH_SUBTITLE')}
    illustrationName="PASSWORD"
    status="danger"
    stage="prepare"
    primary={{
      ...button('GLOBALS.GENERAL.TRY_AGAIN', () => NavigationService.replace('WifiCredentials')),
      variant: 'primaryNeutral',
    }}
  />
);

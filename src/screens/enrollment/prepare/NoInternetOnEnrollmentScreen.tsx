/*
 * Waits for the connection and has no retry button, as the change of state moves the person on.
 * The only button leads to the settings, and it is left out where the app can't open them.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useWhen } from '@/app/core/useWhen';
import { systemSettings } from '@/platform/settings/systemSettings';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { openInstead } from '../steps';
import { useNoInternetOnEnrollment } from './useNoInternetOnEnrollment';

/** Shown while offline. Continues automatically when the phone is online again. */
export function NoInternetOnEnrollmentScreen() {
  const { next } = useKuvRoute<'NoInternetOnEnrollment'>().params;
  const { isWifiConnected, openSettings } = useNoInternetOnEnrollment();
  // With a `next` step in the route, that step takes the place of this page; without one, the page
  // that was interrupted is shown again.
  useWhen(isWifiConnected, () => (next ? openInstead(next) : NavigationService.goBack()));
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.NO_INTERNET')}
      illustrationName="WIFI_UNAVAILABLE"
      status="danger"
      stage="prepare"
      primary={systemSettings.canOpen ? button('GLOBALS.GENERAL.GO_TO_MY_SETTINGS', openSettings) : undefined}
    />
  );
}

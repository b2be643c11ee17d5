/*
 * Offers to go back and try again, or to open the settings that fit the cause. Going back is
 * enough for a retry, because the Bluetooth search checks the location service whenever it regains
 * focus.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { permissions } from '@/platform/permissions/permissions';
import { systemSettings } from '@/platform/settings/systemSettings';
import { utilsSlice } from '@/services/state/utilsSlice';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { useNoGpsOnEnrollment } from '../components/useNoGpsOnEnrollment';

/** Asks for the location service, without which phones can't search for devices and networks. */
export function NoGpsOnEnrollmentScreen() {
  const dispatch = useAppDispatch();
  const { geolocalPermission, openLocationSett } = useNoGpsOnEnrollment();
  const openSettings = async () => {
    // The accuracy is queried only after the permission is granted. Reduced accuracy counts as not
    // allowed, just like a refusal.
    const isAllowed =
      (await geolocalPermission()) === 'granted' && (await permissions.locationAccuracy()) !== 'reduced';
    // With the permission in place, only the location service itself can be the cause; otherwise
    // the app's permission has to be changed first.
    if (isAllowed) openLocationSett();
    else dispatch(utilsSlice.actions.openSettings());
  };
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.NO_GPS')}
      illustrationName="GPS_UNAVAILABLE"
      status="danger"
      stage="search"
      primary={button('GLOBALS.GENERAL.TRY_AGAIN', NavigationService.goBack)}
      secondary={systemSettings.canOpen ? button('GLOBALS.GENERAL.GO_TO_MY_SETTINGS', openSettings) : undefined}
    />
  );
}
